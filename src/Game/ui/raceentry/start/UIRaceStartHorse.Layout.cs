/*
 * Builds a runner's row for the list of the field: a highlight, the name and the odds. The
 * highlight is made first and fills the row, and set later switches it and fills in the texts.
 */
namespace Fernhoof;

public partial class UIRaceStartHorse
{
    [Template("UI/Prefab/UIRaceStartHorse")]
    private static SceneObject build()
    {
        var row = new UIRaceStartHorse();
        SceneObject tree = Ui.box("Runner", new RectTransform { SizeDelta = new(0f, 39f) }, Theme.Row with { Radius = 12f },
            row.m_myBg = Ui.box("Mine", RectTransform.Fill(), Theme.RowChosen with { Radius = 12f }).Owner,
            row.m_name = Ui.label("Name", RectTransform.Fill(16f, 2f, 88f, 3f), "", 19f, Theme.Ink, Anchor.Left),
            row.m_odds = Ui.label("Odds", RectTransform.RightBar(80f, right: 12f), "", 19f, Theme.Ink, Anchor.Right, FontWeight.Black));
        // Names are shown literally, not read as markup.
        row.m_name.HasMarkup = false;
        tree.Add(row);
        return tree;
    }
}
