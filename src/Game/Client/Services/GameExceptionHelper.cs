using Engine.Hosting;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Tells the player that something broke, offers to send a report, and ends the game.</summary>
public class GameExceptionHelper : ExceptionHelper<GameExceptionHelper>
{
    // Above loading screens and whatever else an error may leave in place.
    private const int Order = 1000;

    protected override void openSendMailMsgBox(string condition, string stackTrace)
    {
        var layer = new SceneObject("ReportCanvas", new RectTransform()) { Components = [new CanvasRoot { Order = Order }, new DontDestroyObject()] };
        string? report = hasNoAddress ? saveReport(condition, stackTrace) : null;
        UIMsgBox? box = UIHelper.isNullInstance() ? null : UIHelper.instance.openMsgBoxWithData(new UIMsgBoxData
        {
            name = nameof(UIMsgBox),
            resPath = GameTableHelper.instance.getResourcePath((int)eResource.UIMsgBoxCommon) ?? "",
            title = StringHelper.get("common_information"),
            body = report is null ? StringHelper.get("system_exception_msg") : StringHelper.get("system_exception_saved", report),
            type = UIMsgBox.eType.OkCancel,
            isInactiveCurrent = false,
            isMsgBox = true,
            parent = World.Current.Add(layer),
            okCallback = () =>
            {
                if (hasNoAddress)
                    Desktop.ShowFolder(Path.GetDirectoryName(report) ?? AppInfo.DataFolder);
                else if (DebugSettings.instance.isDebug)
                    sendDataMail(stackTrace);
                else
                    sendMail(stackTrace, null);
            },
            // By a button, the back key or the end of its scene: nobody plays on with a broken game.
            destroyCallback = quitApplication,
        });

        box?.setButtons(hasNoAddress ? "report_show" : "report_write", "report_skip");

        // An error before there are windows: the log has it.
        if (box is null)
            quitApplication();
    }

    /// <summary>With the farm itself, so that its builders can look into it.</summary>
    public void sendDataMail(string stackTrace) => sendMail(stackTrace, CloudDataParser.getData());

    protected override void openEditorMsgBox(string condition, string stackTrace) => GameUIHelper.getInstance().openCenterMsgBox(
        StringHelper.get("common_information"), StringHelper.get("system_exception_msg"), eResource.UIMsgBoxCommon, quitApplication);
}
