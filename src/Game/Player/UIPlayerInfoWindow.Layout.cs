/*
 * Lays out the window: a card on the left with picture, name, level, experience and horse count,
 * and the list of houses beside it. The window object is made first, because buttons take its
 * methods and the tree stores its controls in its fields while it is built. The texts start empty
 * and are filled by initialize and refresh.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

public partial class UIPlayerInfoWindow
{
    [Template("UI/Prefab/UIPlayerInfoWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIPlayerInfoWindow();
        Box picture = Ui.box("Picture", RectTransform.At(Anchor.Top, 0f, -28f, 170f, 170f), Theme.slot(Theme.Calm),
            window.m_imgAvatar = Ui.icon("Avatar", RectTransform.Fill(8f, 8f, 8f, 8f), "avatar_01"),
            window.m_imgFlag = Ui.icon("Flag", RectTransform.At(Anchor.BottomLeft, -14f, -12f, 52f, 52f), null),
            window.m_changePicture = Ui.iconButton("Change", RectTransform.At(Anchor.BottomRight, 14f, -14f, 54f, 54f), "mark_edit", window.onChangeProfile, eButtonLook.Calm, tip: "player_picture").Owner);
        // The whole picture can be pressed as well as its small edit button; both lead to the same
        // method.
        window.m_picture = Ui.pressable(picture, window.onChangeProfile);
        window.m_playerName = Ui.label("Name", RectTransform.TopBar(44f, 56f, 56f, 210f), "", 28f, weight: FontWeight.Black);
        // The name is the player's own text, so it is shown as typed.
        window.m_playerName.HasMarkup = false;
        window.m_rename = Ui.iconButton("Rename", RectTransform.At(Anchor.TopRight, -10f, -210f, 44f, 44f), "mark_edit", window.onRename, eButtonLook.Calm, tip: "label_rename").Owner;
        window.m_exp = Ui.valueGauge("Exp", RectTransform.TopBar(30f, 30f, 30f, 304f), Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        // The one prefab here has index 0, which the scroll view asks for when it makes its rows.
        window.m_scrollView = Ui.list("Houses", RectTransform.Fill(366f, 52f, 20f, 26f), 10f).Owner.Add(new UIPlayerInfoScrollView { m_itemPrefabs = [UIPlayerInfoScrollItem.build] });
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIPlayerInfoWindow", 940f, 560f, StringHelper.get("player_title"), window.onClose,
            Ui.card("Player", RectTransform.LeftBar(320f, 60f, 34f, 34f), picture,
                window.m_playerName, window.m_rename,
                window.m_playerLevel = Ui.label("Level", RectTransform.TopBar(36f, 16f, 16f, 258f), "", 26f, Theme.Warm, weight: FontWeight.Black),
                window.m_exp,
                window.m_playerHorseCount = Ui.paragraph("Horses", RectTransform.BottomBar(80f, 24f, 24f, 24f), "", 20f, Theme.InkSoft, Anchor.Center)),
            window.m_scrollView)));
    }
}
