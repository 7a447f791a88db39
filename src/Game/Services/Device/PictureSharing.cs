namespace Fernhoof.Services;

/// <summary>The player shows his pictures to others.</summary>
public static class PictureSharing
{
    extension(GraphicHelper)
    {
        /// <summary>Lets the player share a picture of the screen. Without needCapture it is the one taken before.</summary>
        public static void shareScreenShot(
            Component owner, string title, string description, string filename, bool needCapture, Action? callback = null) =>
            AndroidHelper.shareScreenShot(owner, title, description, filename, needCapture, callback);
    }
}
