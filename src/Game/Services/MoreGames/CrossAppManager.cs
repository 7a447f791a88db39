using System.Collections;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Engine.Hosting;
using Engine.Rendering;

namespace Fernhoof.Services;

/// <summary>
/// The maker's other games: the list on the web if there is an address, else the one that ships. It is read once in a
/// run. Pictures from the web are kept until the list has a newer version.
/// </summary>
public class CrossAppManager : MonoSingleton<CrossAppManager>
{
    public enum BuildType
    {
        /// <summary>The list and the pictures that ship with the game.</summary>
        Local = 0,

        /// <summary>The list that <see cref="SetRawJson"/> was given.</summary>
        NetworkTest = 1,

        NetworkLive = 2,
    }

    private const string ShippedPath = "Settings/MoreGames";
    private const string VersionSaveKey = "appversion1234";
    private const string VerstionIconPrefix = "ca_icon_";

    private bool m_recvSuccess;

    public BuildType buildType { get; set; } = isPage(GameSettings.instance.app.moreGamesUrl) ? BuildType.NetworkLive : BuildType.Local;

    /// <summary>Null until there is one.</summary>
    public AppData? appData { get; private set; }

    /// <summary>Whether the list has changed since the player saw it last.</summary>
    public bool isNewVersion { get; private set; }

    /// <summary>Calls back whether there is a list.</summary>
    public void RequestAppData(Action<bool> callback)
    {
        if (m_recvSuccess)
            callback(true);
        else if (buildType == BuildType.NetworkLive)
            StartRoutine(coRequest(GameSettings.instance.app.moreGamesUrl, callback));
        else
            callback((buildType == BuildType.NetworkTest || SetRawJson(ResourceStore.Load<string>(ShippedPath))) && CheckAppData());
    }

    /// <summary>False, with the list unchanged, when the text is none.</summary>
    public bool SetRawJson(string? text)
    {
        try
        {
            if (RecordSerializer.FromJson<AppData>(text) is not { } fresh)
                return false;

            appData = fresh;
            m_recvSuccess = false;
            return true;
        }
        catch (JsonException)
        {
            Log.Warning("The list of other games can't be read.");
            return false;
        }
    }

    public string GetRawJson() => RecordSerializer.ToJson(appData);

    public NormalData? GetAppData(string package) => appData?.normalDatas.Find(app => app.package == package);

    /// <summary>Whether there is anything to show besides this game.</summary>
    public bool isAnyOther => appData is { } apps && (apps.mainData.title.Length > 0 || apps.normalDatas.Exists(static app => !isOwn(app.package)));

    /// <summary>Our games keep the player's data side by side, each under its title.</summary>
    public static bool IsAppInstalled(string title) => title.Length > 0 && Path.GetFileName(title) == title
        && Path.GetDirectoryName(AppInfo.DataFolderPath) is { } folder && Directory.Exists(Path.Combine(folder, title));

    /// <summary>Whether an entry is this game itself.</summary>
    public static bool isOwn(string package) => package.EndsWith(AppInfo.Identifier, StringComparison.Ordinal);

    /// <summary>Shows the page of a game. A list from the web can't open anything else, and never starts a program.</summary>
    /// <returns>Whether there was a page to show.</returns>
    public static bool StartStore(string package)
    {
        if (!isPage(package))
            return false;

        SystemHelper.openUrl(package);
        return true;
    }

    /// <summary>Calls back once, with null for a picture that can't be had.</summary>
    public void RequestImage(string fileId, Action<Texture?> callback)
    {
        if (!isPage(fileId))
            callback(null);
        else if (PreferenceStore.Current.GetInt(VerstionIconPrefix + fileId, -1) >= (appData?.ver ?? 0) && LoadImage(fileId) is { } kept)
            callback(kept);
        else
            StartRoutine(GraphicHelper.coDownloadTexture(fileId, (texture, _) =>
            {
                if (texture is not null)
                    SaveImage(texture, fileId);
                callback(texture);
            }));
    }

    /// <summary>An icon that ships with the game; null when there is none of that name.</summary>
    public static Sprite? RequestLocalImage(string fileName) => Sprites.Exists(fileName) ? Sprites.Find(fileName) : null;

    /// <summary>Ends all downloads; nobody is called back.</summary>
    public void stopRequestData() => StopAllRoutines();

    private static bool isPage(string address) => address.StartsWith("https://", StringComparison.Ordinal);

    private IEnumerator coRequest(string url, Action<bool> callback)
    {
        using var download = new Download(url);
        yield return download;
        callback(download.Bytes is { } bytes && SetRawJson(Encoding.UTF8.GetString(bytes)) && CheckAppData());
    }

    private bool CheckAppData()
    {
        if (appData is null)
            return false;

        if (PreferenceStore.Current.GetInt(VersionSaveKey, 0) < appData.ver)
        {
            isNewVersion = true;
            PreferenceStore.Current.SetInt(VersionSaveKey, appData.ver);
            PreferenceStore.Current.Flush();
        }

        return m_recvSuccess = true;
    }

    private void SaveImage(Texture texture, string fileId)
    {
        try
        {
            File.WriteAllBytes(findPath(fileId), texture.ToPng());
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The picture of a game can't be kept: {e.Message}");
            return;
        }

        PreferenceStore.Current.SetInt(VerstionIconPrefix + fileId, appData?.ver ?? 0);
        PreferenceStore.Current.Flush();
    }

    private static Texture? LoadImage(string fileId)
    {
        string path = findPath(fileId);
        return File.Exists(path) ? Texture.Decode(File.ReadAllBytes(path), fileId) : null;
    }

    /// <summary>Addresses make no file names.</summary>
    private static string findPath(string fileId) =>
        FileHelper.makePersistentDataPath(Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(fileId)))[..32] + ".png");
}
