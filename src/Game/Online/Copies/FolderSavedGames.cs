using System.Security.Cryptography;
using System.Text.Json;
using Engine.Hosting;

namespace Fernhoof.Online;

/// <summary>
/// Copies in a folder. It may lie on another drive, or be one that is kept the same on several computers. A file begins
/// with a line that describes it; it is written beside the old one, which it then replaces.
/// </summary>
public sealed class FolderSavedGames(string folder) : ISavedGames
{
    /// <summary>The player may have chosen another folder.</summary>
    public const string FolderKey = "SavedGamesFolder";

    public static string folderOfPlayer => PreferenceStore.Current.GetString(FolderKey, Path.Combine(AppInfo.DataFolder, "copies"));

    public static FolderSavedGames ofPlayer() => new(folderOfPlayer);

    /// <summary>From now on copies lie there. False, with nothing changed, when the game may not write there.</summary>
    public static bool choose(string folder)
    {
        try
        {
            AppInfo.CheckWritable(folder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Copies can't lie in '{folder}': {e.Message}");
            return false;
        }

        PreferenceStore.Current.SetString(FolderKey, folder);
        PreferenceStore.Current.Flush();
        return true;
    }

    public void open(string name, Action<SavedGameInfo?> done) => reply(done, () =>
        read(name) is { Line: var line } ? new SavedGameInfo(line.PlayedTime, line.Description) : null);

    public void read(string name, Action<byte[]?> done) => reply(done, () =>
        read(name) is not { } copy ? null
        : copy.Line.Checksum is null || copy.Line.Checksum == checksum(copy.Data) ? copy.Data
        : throw new JsonException($"'{name}' is damaged."));

    public void commit(string name, byte[] data, SavedGameInfo info, Action<bool> done) => reply(done, () =>
    {
        Directory.CreateDirectory(folder);
        string path = Path.Combine(folder, name);
        using (FileStream file = File.Create(path + ".new"))
        {
            file.Write([.. JsonSerializer.SerializeToUtf8Bytes(new FirstLine(info.PlayedTime, info.Description, checksum(data))), (byte)'\n', .. data]);
            // Else a power cut could leave neither the old copy nor the new one.
            file.Flush(flushToDisk: true);
        }

        File.Move(path + ".new", path, overwrite: true);
        return true;
    });

    private (FirstLine Line, byte[] Data)? read(string name)
    {
        string path = Path.Combine(folder, name);
        if (!File.Exists(path))
            return null;

        byte[] file = File.ReadAllBytes(path);
        int lineEnd = Array.IndexOf(file, (byte)'\n');
        return lineEnd >= 0 && JsonSerializer.Deserialize<FirstLine>(file.AsSpan(0, lineEnd)) is { } line
            ? (line, file[(lineEnd + 1)..])
            : null;
    }

    private static string checksum(byte[] data) => Convert.ToHexString(SHA256.HashData(data));

    private void reply<T>(Action<T?> done, Func<T?> act) => World.Current.NextFrame(() =>
    {
        T? answer = default;
        try
        {
            answer = act();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"The copies in '{folder}' can't be used: {e.Message}");
        }

        done(answer);
    });

    /// <summary>The first copies have no checksum.</summary>
    private sealed record FirstLine(long PlayedTime, string Description, string? Checksum);
}
