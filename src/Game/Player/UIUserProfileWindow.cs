/*
 * Lets the player pick a profile picture from a grid and sends the choice to the server. The
 * static build makes the grid and wires both buttons, then initialize seeds the grid with the
 * current picture and has each pick stored in m_profileName. Nothing leaves the window until
 * onSelect runs.
 */
using Fernhoof.Client;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>The pictures that a player can go by.</summary>
public class UIUserProfileWindow : UIGameWindow
{
    private UIUserProfileScrollView m_scrollView = null!;
    private string m_profileName = "";

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_scrollView.initialize(new UIUserProfileScrollView.Data { profileName = PlayFabHelper.Instance.myAvatarUrl, cbSelect = name => m_profileName = name });
    }

    public void onSelect()
    {
        // A missing reply fails this pattern just as a refused one does, so the window stays open
        // and nothing is refreshed.
        if (GameServer.getInstance().request<S2C_ChangeProfile>(new C2S_ChangeProfile { profileName = m_profileName }) is not { isSuccess: true })
            return;

        GameMsgHelper.post(new RefreshUserNameMsg());
        onClose();
    }

    [Template("UI/Prefab/UIUserProfileWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIUserProfileWindow();
        ScrollRect pictures = Ui.grid("Pictures", RectTransform.Fill(36f, 54f, 24f, 116f), UIUserProfileScrollItem.Side, UIUserProfileScrollItem.Side, 16f);
        // Must be set here, since initialize uses the scroll view without a null check.
        window.m_scrollView = pictures.Owner.Add(new UIUserProfileScrollView { m_itemPrefabs = [UIUserProfileScrollItem.build] });
        return Ui.asWindow(window, Ui.window("UIUserProfileWindow", 652f, 472f, StringHelper.get("player_picture"), window.onClose,
            pictures, Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 30f, 240f, 74f), StringHelper.get("label_select"), window.onSelect))));
    }
}
