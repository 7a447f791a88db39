/*
 * Builds the scene objects of the box result window and of two item cards, each under its own
 * template path. The window component is created first, and its fields are filled while the parts
 * are made, so it holds direct references to them. Ui.asWindow finally joins the component to the
 * finished tree.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UIBoxResultWindow
{
    [Template("UI/Prefab/UIBoxResultWindow")]
    private static SceneObject build()
    {
        var window = new UIBoxResultWindow();
        // The picture starts disabled and is no target.
        SceneObject chest = new("Chest", new RectTransform { SizeDelta = new(480f, 480f), AnchoredPosition = new(0f, -130f) }) { Components = [new RawImage { IsTarget = false, Enabled = false }] };
        window.m_chest = chest.Add(new UIChestPicture());
        window.m_path = [place("From", -120f), place("To", 150f)];
        window.m_card = UIItemProfile.received("Card", 1.3f).GetComponent<UIItemProfile>()!;
        // The same height as the To mark in m_path, so the card rests where the path ends; change
        // both together.
        window.m_card.Rect().AnchoredPosition = new(0f, 150f);
        window.m_cards = Ui.group("Cards", RectTransform.Fill());
        // The chest, marks and cards must exist before this line, which gathers them under one
        // parent. m_lastCount is assigned inside the expression.
        window.m_content = Ui.group("Content", RectTransform.Fill(), [chest, .. window.m_path, window.m_cards, window.m_card,
            Ui.box("Left", RectTransform.At(Anchor.BottomRight, -28f, 26f, 132f, 54f), Theme.Pill,
                Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 4f, 46f, 58f), "card_back"),
                window.m_lastCount = Ui.bold("Value", RectTransform.Fill(58f, 2f, 12f, 2f), "", 28f))]);
        window.m_final = Ui.row("Final", new RectTransform { SizeDelta = new(1200f, 220f) }, 12f, Anchor.Center);
        window.m_boxButton = Ui.tapArea("Box", RectTransform.Fill(), window.onClickBox);
        window.m_hint = Ui.toast("Hint", RectTransform.At(Anchor.Bottom, 0f, 28f, 320f, 50f), StringHelper.get("label_tap_to_continue"), out _).Owner;
        return Ui.asWindow(window, Ui.group("UIBoxResultWindow", RectTransform.Fill(),
            Ui.box("Veil", RectTransform.Fill(), Theme.Stage),
            Ui.group("Panel", RectTransform.Fill(), window.m_content, window.m_final, window.m_hint, window.m_boxButton)));
    }

    /// <summary>
    /// Uses the same 1.3f as the card inside the window.
    /// </summary>
    [Template("UI/Prefab/UIItemProfileCard")]
    private static SceneObject buildCard() => UIItemProfile.received("UIItemProfileCard", 1.3f);

    [Template("UI/Prefab/UIItemProfileCardMini")]
    private static SceneObject buildCardMini() => UIItemProfile.received("UIItemProfileCardMini", 0.85f);

    /// <summary>
    /// An empty group that only marks a position, centred sideways at x 0.
    /// </summary>
    private static SceneObject place(string name, float high) => Ui.group(name, new RectTransform { SizeDelta = new(10f), AnchoredPosition = new(0f, high) });
}
