/*
 * Builds the window's tree and fills the label and group fields that UIBoxStatusWindow writes to.
 * Most labels start blank, since setInfo fills them once the chest is known. The three button
 * groups lie on the same bar at the bottom, and show() leaves one of them active.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIBoxStatusWindow
{
    [Template("UI/Prefab/UIBoxStatusWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIBoxStatusWindow();
        SceneObject picture = new("Chest", RectTransform.Fill(6f, 6f, 6f, 6f)) { Components = [new RawImage { IsTarget = false, Enabled = false }] };
        window.m_chest = picture.Add(new UIChestPicture());
        // In a window 640 wide, margins of 40 on each side leave 560, so the two buttons of 272
        // stand 16 apart.
        FaceButton pay = Ui.priceButton("Pay", RectTransform.At(Anchor.Right, 0f, 0f, 272f, 76f), "Cash", "", window.onClickCash, eButtonLook.Magic);
        window.m_price = pay.text;
        FaceButton ad = Ui.button("Break", RectTransform.At(Anchor.Left, 0f, 0f, 272f, 76f), "", window.onClickAds, eButtonLook.Calm, "mark_play");
        window.m_adTimer = ad.text;
        // A function rather than a variable, so that each of the three groups gets a RectTransform
        // of its own.
        RectTransform buttons() => RectTransform.BottomBar(76f, 40f, 40f, 30f);
        window.m_ad = Ui.group("Shorten", buttons(), ad, pay);
        window.m_open = Ui.group("Open", buttons(), Ui.button("Start", new RectTransform { SizeDelta = new(300f, 76f) }, StringHelper.get("chest_start"), window.OnClickBox));
        window.m_another = Ui.group("Another", buttons(),
            Ui.box("Ground", RectTransform.Fill(), Theme.Hollow, Ui.paragraph("Text", RectTransform.Fill(16f, 4f, 16f, 4f), StringHelper.get("chest_another"), 21f, align: Anchor.Center)));

        SceneObject tree = Ui.window("UIBoxStatusWindow", 640f, 500f, " ", window.onClose,
            Ui.box("Frame", RectTransform.At(Anchor.TopLeft, 40f, -62f, 262f, 300f), Theme.well(Theme.Calm), picture),
            window.m_info = Ui.label("Info", RectTransform.TopBar(34f, 326f, 36f, 66f), "", 23f, Theme.Ink, Anchor.Left, FontWeight.Black),
            line("Cards", 110f, "card_back", out window.m_rewardCard),
            line("Gold", 186f, "Gold", out window.m_rewardGold),
            line("Time", 262f, "icon_clock", out window.m_timer),
            window.m_ad, window.m_open, window.m_another);
        // Ui.window makes the title itself, so its label can be fetched only after the tree is
        // built.
        window.m_title = Ui.titleOf(tree);
        return Ui.asWindow(window, tree);
    }

    /// <summary>
    /// Rows are 66 high and their tops 76 apart (110, 186, 262), which leaves gaps of 10. The box
    /// is returned for the tree, the label through value.
    /// </summary>
    private static SceneObject line(string name, float top, string icon, out Label value) => Ui.box(name, RectTransform.TopBar(66f, 322f, 40f, top), Theme.Row,
        Ui.icon("Icon", RectTransform.At(Anchor.Left, 16f, 0f, 46f, 46f), icon),
        value = Ui.label("Value", RectTransform.Fill(78f, 0f, 14f, 0f), "", 25f, Theme.Ink, Anchor.Left, FontWeight.Black));
}
