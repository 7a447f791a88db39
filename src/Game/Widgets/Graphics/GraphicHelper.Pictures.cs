using System.Collections;
using System.Globalization;
using Engine.Hosting;
using Engine.Rendering;

namespace MurvexHelper;

/// <summary>Colours as text, and pictures from the web and of the screen.</summary>
public static partial class GraphicHelper
{
    /// <summary>From RRGGBB; white for anything else.</summary>
    public static Color hexToColor(string hex) =>
        int.TryParse(hex, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out int rgb) ? Color.Hex(rgb) : Color.White;

    /// <summary>RRGGBB, without alpha.</summary>
    public static string colorToHex(Color color) =>
        string.Create(CultureInfo.InvariantCulture, $"{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}");

    public static Sprite? texture2DToSprite(Texture? texture) => texture is null ? null : Sprite.FromTexture(texture);

    /// <summary>Calls back with the picture, or with null and the reason.</summary>
    public static IEnumerator coDownloadTexture(string url, Action<Texture?, string?> callback)
    {
        if (string.IsNullOrEmpty(url))
        {
            callback(null, "imageUrl is empty");
            yield break;
        }

        using var download = new Download(url);
        yield return download;

        Texture? texture = download.Bytes is { } bytes ? Texture.Decode(bytes, url) : null;
        string? error = texture is null ? download.Error ?? "This is no picture." : null;
        if (error is not null && Logx.isActive)
            Logx.error("Failed download profile, error : {0}", error);
        callback(texture, error);
    }

    public static string getScreenShotFullPath(string filename)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(filename), "filename is null or empty");
        return FileHelper.makePersistentDataPath(filename);
    }

    /// <summary>Writes a picture as PNG beside the program's folder. False when that failed.</summary>
    public static bool saveTextureInProject(Texture texture, string filename) =>
        trySave(texture, FileHelper.makeProjectPath(filename));

    /// <summary>0 in colour to 1 in greys.</summary>
    public static void setGrayScale(Image image, float value) => image.GrayScale = value;

    /// <summary>Writes what is seen as PNG. Calls back with the picture, which belongs to the caller, even when it could not be written.</summary>
    public static IEnumerator coCaptureScreenShot(string fullPathFileName, Action<Texture?>? callback = null)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(fullPathFileName), "fullPathFileName is null or empty");

        var capture = ScreenCapture.Request();
        yield return capture;
        trySave(capture.Result!, fullPathFileName);
        if (callback is null)
            capture.Result!.Dispose();
        else
            callback(capture.Result);
    }

    private static bool trySave(Texture texture, string path)
    {
        try
        {
            texture.SavePng(path);
            if (Logx.isActive)
                Logx.trace("Screenshot to: {0}", path);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Could not write '{path}': {e.Message}");
            return false;
        }
    }
}
