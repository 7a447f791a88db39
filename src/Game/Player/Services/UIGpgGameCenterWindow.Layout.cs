/*
 * Builds the window for both states at once: caption and sign-in button for who is signed out, the
 * two service buttons and sign-out for who is signed in. Both sets lie over the same places, so
 * setActiveLoginOut has to show one and hide the other.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

public partial class UIGpgGameCenterWindow
{
    [Template("UI/Prefab/UIPlatformWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIGpgGameCenterWindow
        {
            m_loginText = Ui.paragraph("Caption", RectTransform.TopBar(110f, 44f, 44f, 74f), "", 25f, align: Anchor.Center),
        };
        window.m_archieve = Ui.button("Achievements", RectTransform.TopBar(66f, 70f, 70f, 62f), StringHelper.get("service_achievements"), window.onArchieve, eButtonLook.Warm, "icon_ribbon").Owner;
        window.m_leaderboard = Ui.button("Leaderboard", RectTransform.TopBar(66f, 70f, 70f, 142f), StringHelper.get("service_leaderboard"), window.onLeaderboard, eButtonLook.Calm, "cup").Owner;
        // Has the same place as sign-out, so the two must not be active together.
        window.m_loginButton = Ui.button("SignIn", RectTransform.BottomBar(66f, 70f, 70f, 34f), StringHelper.get("common_sign_in"), window.onLogin).Owner;
        window.m_logoutButton = Ui.button("SignOut", RectTransform.BottomBar(66f, 70f, 70f, 34f), StringHelper.get("common_sign_out"), window.onLogout, eButtonLook.Quiet).Owner;
        return Ui.asWindow(window, Ui.window("UIPlatformWindow", 520f, 336f, StringHelper.get(eString.GooglePlay), window.onClose,
            window.m_loginText, window.m_archieve, window.m_leaderboard, window.m_loginButton, window.m_logoutButton));
    }
}
