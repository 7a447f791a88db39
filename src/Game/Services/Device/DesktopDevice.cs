using System.Globalization;
using System.Runtime.InteropServices;
using Engine.Hosting;

namespace Fernhoof.Services;

/// <summary>A desktop computer. It can do whatever the newest phones can.</summary>
public sealed class DesktopDevice : IDevice
{
    private const int ApiLevel = 36;

    public string operatingSystem => FormattableString.Invariant($"Desktop API-{ApiLevel} / {RuntimeInformation.OSDescription}");

    public IEnumerable<string> images
    {
        get
        {
            string pictures = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures);
            return pictures.Length == 0
                ? []
                : Directory.EnumerateFiles(pictures, "*", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true });
        }
    }

    /// <summary>Looks for the entry that installed programs have in the desktop's menu.</summary>
    public bool canLaunch(string packageName)
    {
        string shared = Environment.GetEnvironmentVariable("XDG_DATA_DIRS") is { Length: > 0 } folders ? folders : "/usr/local/share:/usr/share";
        string own = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        return shared.Split(':').Append(own).Any(folder => File.Exists(Path.Combine(folder, "applications", packageName + ".desktop")));
    }

    public NativeGallery.Permission checkGallery(NativeGallery.PermissionType type) => NativeGallery.Permission.Granted;

    /// <summary>The album is a folder; the time of the picture is added to its name.</summary>
    public void saveImage(byte[] png, string album, string filename)
    {
        string path = findFreePath(Path.GetFileNameWithoutExtension(filename), Path.GetExtension(filename));
        File.WriteAllBytes(path, png);
    }

    /// <summary>
    /// Puts the picture among the player's own pictures and shows it to him there: from there he can share it as he likes.
    /// </summary>
    public void share(string fullPath, string title, string description)
    {
        File.Copy(fullPath, findFreePath(title, Path.GetExtension(fullPath)));
        Desktop.ShowFolder(AppInfo.PicturesFolder);
    }

    /// <summary>Programs of a desktop need not ask.</summary>
    public void requestGallery(Action<bool> answer) => World.Current.NextFrame(() => answer(true));

    private static string findFreePath(string title, string extension)
    {
        string time = Clock.Current.Now.ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture);
        string name = string.Concat($"{title} {time}".Split(Path.GetInvalidFileNameChars()));
        string path = Path.Combine(AppInfo.PicturesFolder, name + extension);
        for (int number = 2; File.Exists(path); number++)
            path = Path.Combine(AppInfo.PicturesFolder, FormattableString.Invariant($"{name} ({number}){extension}"));
        return path;
    }
}
