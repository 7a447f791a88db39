/*
 * Signs the player in through the platform's games service and keeps the resulting user and server
 * code. login authenticates first, then sets the user, then asks for the code, and reports success
 * only when that last answer has come. getAuth therefore holds a usable code only after login's
 * callback.
 */
using System.Collections;
using Engine.Rendering;

namespace Fernhoof;

/// <summary>Signs in to the platform's games service.</summary>
public class SocialGoogle : SocialMedia
{
    private const string NoAnswer = "No answer";

    private string m_authCode = "";

    private static IGamesService service => SocialHelper.instance.service;

    public override bool isLoggedIn => service.player is not null;

    public override void login(bool isDownloadProfile, Action<bool, string> callback) =>
        service.authenticate(Answer.once<string?>(error =>
        {
            if (Logx.isActive)
                Logx.trace("Social Authenticate success {0}, error {1}", error is null, error);
            // Success without a player counts as a failure too, and then carries NoAnswer as its
            // reason.
            if (error is not null || service.player is not { } player)
            {
                callback(false, error ?? NoAnswer);
                return;
            }

            // With a picture to fetch, m_user is set only when the download ends, which may be
            // after the callback.
            if (isDownloadProfile && player.ImageUrl.Length > 0)
                StartRoutine(coDownloadProfile(player));
            else
                setUser(player, player.Image);

            service.requestServerAuth(Answer.once<string?>(code =>
            {
                // A missing code doesn't fail the login; getAuth then returns an empty string.
                m_authCode = code ?? "";
                callback(true, "");
            }, silence: null));
        }, silence: NoAnswer));

    public override string getProfileUrl() => service.player?.ImageUrl ?? "";

    public override string getAuth() => m_authCode;

    public override void showLeaderboardUI() => service.showLeaderboard();

    public override void showAchievementsUI() => service.showAchievements();

    private IEnumerator coDownloadProfile(GamesPlayer player) =>
        GraphicHelper.coDownloadTexture(player.ImageUrl, (texture, _) => setUser(player, texture ?? player.Image));

    private void setUser(GamesPlayer player, Texture? texture) => m_user = new SocialUser(player.Id, player.Name, texture);
}
