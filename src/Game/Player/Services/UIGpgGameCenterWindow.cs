/*
 * Keeps the window in step with the sign-in state of SocialHelper. setActiveLoginOut reads that
 * state, remembers it in m_isLoggedIn and switches the two sets of controls. It runs at opening,
 * after signing in or out, and from the checker when the state differs from the remembered one.
 * The achievement and leaderboard buttons hand over to the platform's screens.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Signs in to the games service of the platform, and leads to its own screens.</summary>
public partial class UIGpgGameCenterWindow : UIGameWindow
{
    /// <summary>
    /// Seconds between two looks at the sign-in state.
    /// </summary>
    private const float CheckTime = 0.5f;

    public SceneObject m_loginButton = null!;
    public SceneObject m_logoutButton = null!;
    public Label m_loginText = null!;
    public SceneObject m_leaderboard = null!;
    public SceneObject m_archieve = null!;

    /// <summary>
    /// The state that the controls show now, which can lag behind the real one.
    /// </summary>
    private bool m_isLoggedIn;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        setActiveLoginOut();
    }

    public void onLogin()
    {
        if (isLoggedIn())
            return;

        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: true, (isSuccess, error) =>
        {
            if (!isSuccess)
            {
                openCenterMsgBox(error);
                return;
            }

            // The answer may come after the window has closed; the league login is asked for all
            // the same.
            if (this.IsAlive())
                setActiveLoginOut();
            GameServer.getInstance().requestLeagueLogin();
        });
    }

    public void onLogout()
    {
        if (!isLoggedIn())
            return;

        SocialHelper.instance.logout(eSocialMedia.Google);
        setActiveLoginOut();
    }

    public void onArchieve() => SocialHelper.instance.showAchievementsUI();

    public void onLeaderboard() => SocialHelper.instance.showLeaderboardUI();

    /// <summary>Follows a sign-in that happens elsewhere, as long as it runs.</summary>
    public IEnumerator coLoggedInChecker()
    {
        // Has no end of its own; it goes on until whoever runs it stops it.
        while (true)
        {
            if (isLoggedIn() != m_isLoggedIn)
                setActiveLoginOut();
            yield return Wait.Seconds(CheckTime);
        }
    }

    private static bool isLoggedIn() => SocialHelper.instance.isLoggedIn(eSocialMedia.Google);

    private static void openCenterMsgBox(string error) =>
        GameUIHelper.getInstance().openCenterMsgBox(StringHelper.get("common_information"), error);

    private void setActiveLoginOut()
    {
        // Stored first, so that all controls follow one reading.
        m_isLoggedIn = isLoggedIn();
        m_loginButton.SetActive(!m_isLoggedIn);
        m_logoutButton.SetActive(m_isLoggedIn);
        m_leaderboard.SetActive(m_isLoggedIn);
        m_archieve.SetActive(m_isLoggedIn);
        m_loginText.Owner.SetActive(!m_isLoggedIn);
        if (!m_isLoggedIn)
            setLoginText();
    }

    private void setLoginText() => m_loginText.Text = StringHelper.get(eString.GooglePlayLogin);
}
