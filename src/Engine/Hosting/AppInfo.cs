using System.Reflection;

namespace Engine.Hosting;

/// <summary>What the program is called and where it keeps its files. The program sets the name once, first of all.</summary>
public static class AppInfo
{
    private static string? s_dataFolder;
    private static string? s_picturesFolder;

    public static string Name { get; set; } = "Game";

    /// <summary>The same in every language and version; stores and desktops know the program by it.</summary>
    public static string Identifier { get; set; } = "game";

    public static string Version { get; set; } =
        Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "1.0.0";

    public static string ProgramFolder => AppContext.BaseDirectory;

    /// <summary>Where <see cref="DataFolder"/> is or will be; it need not be there, nor be possible to make.</summary>
    public static string DataFolderPath => s_dataFolder ?? Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), Name);

    /// <summary>The player's own folder for this program; made when first asked for.</summary>
    public static string DataFolder
    {
        get => s_dataFolder ??= Directory.CreateDirectory(DataFolderPath).FullName;
        set => s_dataFolder = Directory.CreateDirectory(value).FullName;
    }

    /// <summary>Throws as any file operation does when nothing can be written into the folder.</summary>
    public static void CheckWritable(string folder)
    {
        using var _ = new FileStream(Path.Combine(folder, ".writable"), FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
    }

    /// <summary>Where the player looks for pictures. He may delete it while the game runs: each use makes it again.</summary>
    public static string PicturesFolder
    {
        get => Directory.CreateDirectory(s_picturesFolder ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.Create), Name)).FullName;
        set => s_picturesFolder = Directory.CreateDirectory(value).FullName;
    }
}
