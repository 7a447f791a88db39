using Engine.Hosting;

namespace Fernhoof.Online;

/// <summary>A copy in a plain file beside the player's data, for trying things out without any service.</summary>
public sealed class EditorCloud : SocialCloud
{
    private string path => FileHelper.combine(AppInfo.DataFolder + "/../", m_filename);

    public override bool isLoggedIn() => true;

    public override void login(Action<bool, string> callback) => callback(true, "");

    public override void save(Action<eResult> callback) =>
        callback(FileHelper.writeStream(path, CloudDataParser.getData()) ? eResult.SUCCESS : eResult.FAIL);

    public override void load(Action<eResult> callback) =>
        callback(FileHelper.readStream(path) is { } data && CloudDataParser.setData(data) ? eResult.SUCCESS : eResult.FAIL);

    public override void getSavedDataTime(Action<string?> callback) => callback(getNowSavedTimeString());
}
