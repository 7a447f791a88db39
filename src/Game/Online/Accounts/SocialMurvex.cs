/*
 * Connects the SocialMedia calls to the games service held by SocialHelper. A login authenticates,
 * clears the stored sign-out mark and takes the service's player over as m_user, at once or after
 * a picture download. Signing out only sets that mark, so isLoggedIn depends on both the service's
 * player and the mark.
 */
using System.Collections;
using Engine.Rendering;
using Fernhoof.Services;

namespace Fernhoof.Online;

/// <summary>Signs in to the games service of the platform, whoever runs it.</summary>
public class SocialMurvex : SocialMedia
{
    private const string NoAnswer = "No answer";

    private const string SignedOutKey = "SignedOut";

    public override bool isLoggedIn => service.player is not null && !isSignedOut;

    /// <summary>The service keeps its player; it is the game that no longer uses him.</summary>
    public override bool isSignedOut => PreferenceStore.Current.HasKey(SignedOutKey);

    protected static IGamesService service => SocialHelper.instance.service;

    public override void login(bool isDownloadProfile, Action<bool, string> callback)
    {
        Logx.trace("Social Authenticate");
        service.authenticate(Answer.once<string?>(error =>
        {
            // Success needs a player as well: no error but no player becomes NoAnswer, while a
            // reason that the service gave is kept.
            if (service.player is null)
                error ??= NoAnswer;
            Logx.trace("Social Authenticate success {0}, error {1}", error is null, error);
            if (error is null)
            {
                // Removed only on success, so a failed attempt leaves a signed-out player signed
                // out. It happens before the callback, which therefore already sees isLoggedIn as
                // true.
                PreferenceStore.Current.DeleteKey(SignedOutKey);
                takeOver(service.player!, isDownloadProfile);
            }

            // When a picture is being downloaded, m_user may not be set yet at this point.
            callback(error is null, error ?? "");
        }, silence: NoAnswer));
    }

    public override void logout()
    {
        // Only the presence of the key counts; its value is never read.
        PreferenceStore.Current.SetString(SignedOutKey, "1");
        PreferenceStore.Current.Flush();
    }

    public override void showLeaderboardUI() => service.showLeaderboard();

    public override void showAchievementsUI() => service.showAchievements();

    public override void setAchievement(string achievementId, double progress, Action<bool> callback) =>
        service.reportProgress(achievementId, progress, Answer.once(callback, silence: false));

    public override void setLeaderboard(long score, string board, Action<bool> callback) =>
        service.reportScore(score, board, Answer.once(callback, silence: false));

    private void takeOver(GamesPlayer player, bool isDownloadProfile)
    {
        if (isDownloadProfile)
            StartRoutine(coDownloadProfile(player));
        else
            setUser(player.Id, player.Name, player.Image);
    }

    private IEnumerator coDownloadProfile(GamesPlayer player)
    {
        Texture? picture = null;
        // The address comes from the virtual getProfileUrl, which is empty here and overridden in
        // SocialGoogle. If no texture arrives, the player's own Image is used, and the user is set
        // either way.
        yield return GraphicHelper.coDownloadTexture(getProfileUrl(), (texture, _) => picture = texture);
        setUser(player.Id, player.Name, picture ?? player.Image);
    }
}
