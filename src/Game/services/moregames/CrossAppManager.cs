using System.Collections;
using System.Text;
using System.Text.Json;
using Engine.Hosting;

namespace Fernhoof;

/// <summary>Reads the list of the maker's other games: the one on the web if there is an address, else the one that ships.</summary>
public class CrossAppManager : Component
{
    private const string ShippedPath = "Settings/MoreGames";

    /// <summary>Null until it was read. It is read once in a run.</summary>
    public AppData? appData { get; private set; }

    /// <summary>Calls back whether there is a list.</summary>
    public void RequestAppData(Action<bool> callback)
    {
        string url = GameSettings.instance.app.moreGamesUrl;
        if (appData is not null)
            callback(true);
        else if (isPage(url))
            StartRoutine(coRequest(url, callback));
        else
            callback(read(ResourceStore.Load<string>(ShippedPath)));
    }

    /// <summary>Shows the page of a game; a list from the web can't open anything else.</summary>
    public static void openPage(string address)
    {
        if (isPage(address))
            SystemHelper.openUrl(address);
    }

    /// <summary>Calls back once, with null for a picture that can't be had.</summary>
    public void RequestImage(string icon, Action<Sprite?> callback)
    {
        if (isPage(icon))
            StartRoutine(GraphicHelper.coDownloadTexture(icon, (texture, _) => callback(GraphicHelper.texture2DToSprite(texture))));
        else
            callback(Sprites.Exists(icon) ? Sprites.Find(icon) : null);
    }

    private static bool isPage(string address) => address.StartsWith("https://", StringComparison.Ordinal);

    private IEnumerator coRequest(string url, Action<bool> callback)
    {
        using var download = new Download(url);
        yield return download;
        callback(download.Bytes is { } bytes && read(Encoding.UTF8.GetString(bytes)));
    }

    private bool read(string? text)
    {
        try
        {
            appData = RecordSerializer.FromJson<AppData>(text);
        }
        catch (JsonException)
        {
            Log.Warning("The list of other games can't be read.");
        }

        return appData is not null;
    }
}
