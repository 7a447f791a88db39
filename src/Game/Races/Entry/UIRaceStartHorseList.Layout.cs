/*
 * Builds the card around a scrolling list, puts the list component on that list's own object, and
 * hands it back through the out parameter for the caller to fill.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceStartHorseList
{
    /// <summary>A card with a field to bet on.</summary>
    internal static SceneObject buildBets(RectTransform rect, out UIRaceStartHorseList list)
    {
        ScrollRect rows = Ui.list("Rows", RectTransform.Fill(10f, 50f, 6f, 10f), 4f);
        // Rows spawned later are parented to the scrolled content, not to the card.
        list = rows.Owner.Add(new UIRaceStartHorseList { m_listParent = rows.Content.Owner });
        return Ui.card("Field", rect,
            Ui.label("Title", RectTransform.TopBar(38f, 22f, 100f, 10f), StringHelper.get("label_runners"), 20f, Theme.InkSoft, Anchor.Left),
            Ui.label("OddsTitle", RectTransform.TopBar(38f, 160f, 34f, 10f), StringHelper.get("chance_column"), 20f, Theme.InkSoft, Anchor.Right),
            rows);
    }
}
