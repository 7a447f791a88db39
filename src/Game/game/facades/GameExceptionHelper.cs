namespace Fernhoof;

/// <summary>Tells the player that something broke, offers to send a report, and ends the game.</summary>
public class GameExceptionHelper : ExceptionHelper<GameExceptionHelper>
{
    protected override void openSendMailMsgBox(string condition, string stackTrace)
    {
        // An error before there is a screen: the log has it, and a game that can't ask must not stay open dead.
        if (UIHelper.isNullInstance() || UIHelper.instance.mainCanvas is null)
        {
            quitApplication();
            return;
        }

        GameUIHelper.getInstance().openOkCancelMsgBox(
            StringHelper.get("common_information"),
            StringHelper.get("system_exception_msg"),
            eResource.UIMsgBoxCommon,
            () =>
            {
                if (DebugSettings.instance.isDebug)
                    sendDataMail(condition, stackTrace);
                else
                    sendMail(condition, stackTrace, null);
                quitApplication();
            },
            quitApplication);
    }

    /// <summary>With the farm itself, so that its builders can look into it.</summary>
    public void sendDataMail(string condition, string stackTrace) => sendMail(condition, stackTrace, CloudDataParser.getData());

    protected override void openEditorMsgBox(string condition, string stackTrace) => GameUIHelper.getInstance().openCenterMsgBox(
        StringHelper.get("common_information"), StringHelper.get("system_exception_msg"), eResource.UIMsgBoxCommon, quitApplication);
}
