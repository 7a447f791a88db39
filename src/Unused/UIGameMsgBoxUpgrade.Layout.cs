/*
 * Builds the upgrade box and hands its parts to the fields that initialize fills. The two level
 * panels come from one helper, status, which also stores their labels in m_current and m_next, so
 * those must exist before build runs.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UIGameMsgBoxUpgrade
{
    [Template("UI/Prefab/UIGameMsgBoxUpgrade")]
    private static SceneObject build()
    {
        var box = new UIGameMsgBoxUpgrade();
        FaceButton pay = Ui.priceButton("Ok", RectTransform.At(Anchor.Bottom, 0f, 28f, 300f, 76f), "Gold", "", box.onOk);
        box.m_ok = pay;
        box.m_priceIcon = pay.icon;
        box.m_txtPrice = pay.text;
        // Lies over the place of the pay button and starts hidden; refuse shows it and hides the
        // button.
        Box disable = Ui.box("Disable", RectTransform.At(Anchor.Bottom, 0f, 30f, 420f, 66f), Theme.Hollow,
            box.m_txtDisable = Ui.label("Text", RectTransform.Fill(16f, 4f, 16f, 4f), "", 23f, Theme.Bad));
        disable.Owner.SetActive(false);
        box.m_objDisable = disable;
        // In the window of 680 the panels reach from 44 to 294 and from 386 to 636. The arrow, 50
        // wide in the middle, has 21 free on either side.
        Image arrow = Ui.icon("Arrow", RectTransform.At(Anchor.Bottom, 0f, 166f, 50f, 50f), "mark_next");
        arrow.Color = Theme.Calm;
        box.m_arrow = arrow;
        return Ui.asWindow(box, Ui.window("UIGameMsgBoxUpgrade", 680f, 480f, "", box.onClose,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out box.m_title),
            Ui.slot("Building", RectTransform.At(Anchor.TopLeft, 40f, -62f, 128f, 128f), null, Theme.Calm, out box.m_icon),
            box.m_body = Ui.paragraph("Body", RectTransform.TopBar(128f, 190f, 44f, 62f), "", 24f, align: Anchor.Left),
            status("Current", RectTransform.At(Anchor.BottomLeft, 44f, 126f, 250f, 130f), Theme.Row, box.m_current),
            arrow,
            status("Next", RectTransform.At(Anchor.BottomRight, -44f, 126f, 250f, 130f), Theme.RowChosen, box.m_next),
            pay, disable));
    }

    /// <summary>
    /// Both labels are direct children of the box returned. Status finds its panel as the parent of
    /// the level label, so a group put in between would break hide and stayAlone.
    /// </summary>
    private static Box status(string name, RectTransform rect, BoxStyle style, Status status) => Ui.box(name, rect, style,
        status.level = Ui.label("Level", RectTransform.TopBar(44f, 12f, 12f, 12f), "", 24f, Theme.InkSoft),
        status.value = Ui.label("Value", RectTransform.BottomBar(62f, 12f, 12f, 10f), "", 38f, Theme.Ink, Anchor.Center, FontWeight.Black));
}
