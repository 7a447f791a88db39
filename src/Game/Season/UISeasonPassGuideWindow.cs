/*
 * Lists what each kind of season point is worth: one row with the action's name and its passExp
 * for every eSeasonPassPoint that has a row in the PassGetPoint table.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>What brings points for the season.</summary>
public class UISeasonPassGuideWindow : UIGameWindow
{
    [Template("UI/Prefab/UISeasonPassGuideWindow")]
    private static SceneObject build()
    {
        var window = new UISeasonPassGuideWindow();
        PassGetPointTable table = GameTableHelper.instance.getTable<PassGetPointTable>(eTable.PassGetPoint);
        // The rows follow the order of the enum's values; a kind for which findRow gives null is
        // dropped by OfType.
        PassGetPointRow[] rows = [.. Enum.GetValues<eSeasonPassPoint>().Select(table.findRow).OfType<PassGetPointRow>()];
        // Each row needs 58, its height of 50 and the gap of 8, so 4 rows make the window 342
        // high.
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UISeasonPassGuideWindow", 600f, 110f + (rows.Length * 58f), StringHelper.get("season_guide"), window.onClose,
            Ui.column("Points", RectTransform.Fill(36f, 64f, 36f, 20f), 8f, fits: false, rows.Select(static row => (SceneObject)Ui.box(row.pointType.ToString(), new RectTransform { SizeDelta = new(0f, 50f) }, Theme.Row,
                Ui.label("Text", RectTransform.Fill(22f, 2f, 140f, 2f), StringHelper.get(row.pointTypeNameId), 22f, align: Anchor.Left),
                Ui.label("Value", RectTransform.RightBar(120f), StringHelper.get("job_plus", row.passExp), 24f, Theme.Magic, weight: FontWeight.Black)))))));
    }
}
