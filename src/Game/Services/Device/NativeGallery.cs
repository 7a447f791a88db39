using Engine.Rendering;

namespace Fernhoof.Services;

/// <summary>The player's own pictures, where he finds those that the game saves.</summary>
public static class NativeGallery
{
    public enum Permission
    {
        Denied = 0,
        Granted = 1,
        ShouldAsk = 2,
    }

    public enum PermissionType
    {
        Read = 0,
        Write = 1,
    }

    public static Permission CheckPermission(PermissionType type) => AndroidHelper.device.checkGallery(type);

    /// <summary>Answers once; silence means no.</summary>
    public static void RequestPermission(Action<Permission> callback) => AndroidHelper.device.requestGallery(
        Answer.once<bool>(isGranted => callback(isGranted ? Permission.Granted : Permission.Denied), silence: false));

    /// <summary>False when it could not be written. It never takes the place of another picture.</summary>
    public static bool SaveImageToGallery(Texture picture, string album, string filename)
    {
        try
        {
            AndroidHelper.device.saveImage(picture.ToPng(), album, filename);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The picture could not be saved: {e.Message}");
            return false;
        }
    }
}
