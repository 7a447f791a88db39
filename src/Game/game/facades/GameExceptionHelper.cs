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
                sendMail(condition, stackTrace, DebugSettings.instance.isDebug ? CloudDataParser.getData() : null);
                quitApplication();
            },
            quitApplication);
    }
}
