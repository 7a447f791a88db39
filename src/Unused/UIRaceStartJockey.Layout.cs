/*
 * Builds the row for one jockey: picture and name on the left, odds and hire button on the right,
 * and the price in the lower part. The free label, the ad icon and the currency icon begin at the
 * same spot, which works because show hides them before the caller turns on what it needs. The
 * component sits on the background box, whose object is returned as the row.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UIRaceStartJockey
{
    [Template("UI/Prefab/UIRaceStartJockey")]
    private static SceneObject build()
    {
        var row = new UIRaceStartJockey { m_selectBgColor = Theme.Star.Lighter(0.6f) };
        FaceButton hire = Ui.button("Hire", RectTransform.At(Anchor.Right, -10f, 0f, 118f, 50f), StringHelper.get("label_hire"), row.onHire);
        row.m_hireText = hire.text;
        row.m_hireButton = Ui.interactable(hire);
        row.m_bg = Ui.box("Jockey", new RectTransform { SizeDelta = new(0f, 74f) }, Theme.Row,
            row.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 58f, 58f), "avatar_01"),
            row.m_name = Ui.label("Name", RectTransform.TopBar(32f, 78f, 214f, 6f), "", 21f, Theme.Ink, Anchor.Left),
            row.m_free = Ui.label("Free", RectTransform.BottomBar(28f, 78f, 214f, 6f), StringHelper.get("label_free"), 19f, Theme.Go, Anchor.Left).Owner,
            row.m_ad = Ui.icon("Break", RectTransform.At(Anchor.BottomLeft, 78f, 4f, 30f, 30f), "icon_ads").Owner,
            row.m_currencyIcon = Ui.icon("Currency", RectTransform.At(Anchor.BottomLeft, 78f, 4f, 30f, 30f), null),
            row.m_currencyValue = Ui.label("Price", RectTransform.BottomBar(28f, 112f, 214f, 6f), "", 19f, Theme.Ink, Anchor.Left, FontWeight.Black),
            row.m_odds = Ui.label("Odds", RectTransform.RightBar(74f, right: 136f), "", 21f, Theme.Ink, Anchor.Right, FontWeight.Black),
            hire);
        // A name is shown letter for letter, so that signs in it cannot act as markup.
        row.m_name.HasMarkup = false;
        return row.m_bg.Owner.Add(row).Owner;
    }
}
