/*
 * Extends the inherited sign-in by a second step: once the platform has accepted the player, a
 * server code is requested and kept for getAuth. The caller's callback runs only after both steps,
 * or straight after a failed first one.
 */
using Fernhoof.Services;

namespace Fernhoof.Online;

/// <summary>Signs in to the games service, and asks it to vouch for the player at the league service.</summary>
public class SocialGoogle : SocialMurvex
{
    private string m_authCode = "";

    public static bool isGoogleLoginCancel(string error) => error == "Authentication canceled";

    public override void initialize()
    {
        Logx.trace("GameSocialGoogle config");
        Logx.trace("GameSocialGoogle DebugLogEnabled");
        Logx.trace("GameSocialGoogle Activate");
        service.activate(isLogging: true);
    }

    public override void login(bool isDownloadProfile, Action<bool, string> callback) => base.login(isDownloadProfile, (isSuccess, error) =>
    {
        if (!isSuccess)
        {
            callback(false, error);
            return;
        }

        Logx.trace("Call RequestServerSideAccess()");
        // A missing code does not fail the login: it is stored as empty text, which also clears
        // the code of an earlier sign-in. It is stored before the callback runs, so the callback
        // can already read getAuth.
        service.requestServerAuth(Answer.once<string?>(code =>
        {
            m_authCode = code ?? "";
            callback(true, error);
        }, silence: null));
    });

    public override string getProfileUrl()
    {
        string url = service.player?.ImageUrl ?? "";
        Logx.trace("google play games user image url {0}", url);
        return url;
    }

    /// <summary>Valid for one use.</summary>
    public override string getAuth() => m_authCode;
}
