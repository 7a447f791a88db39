
namespace Fernhoof.Services;

/// <summary>The operating system around the game, as far as the game asks it for something.</summary>
public interface IDevice
{
    /// <summary>Name and version. The number after the first "-" is the API level.</summary>
    string operatingSystem { get; }

    /// <summary>Paths of the player's pictures.</summary>
    IEnumerable<string> images { get; }

    /// <summary>Whether a program can be started from outside.</summary>
    bool canLaunch(string packageName);

    /// <summary>Whether the game may use the player's pictures.</summary>
    NativeGallery.Permission checkGallery(NativeGallery.PermissionType type);

    /// <summary>Adds a picture to an album of the player's.</summary>
    void saveImage(byte[] png, string album, string filename);

    /// <summary>Lets the player pass a picture on.</summary>
    void share(string fullPath, string title, string description);

    /// <summary>Asks the player whether the game may use his pictures. Answers once, on a later frame.</summary>
    void requestGallery(Action<bool> answer);
}
