/*
 * Builds the ranking list: fixed place numbers on the left, an empty holder for the rows beside
 * them, a line for the player's running style on top and the speed-up sign. The rows themselves
 * are added later by initialize.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceRanking
{
    [Template("UI/Prefab/UIRaceRanking")]
    private static SceneObject build()
    {
        var rows = new RankingRows();
        var ranking = new UIRaceRanking
        {
            m_objRanking = new("Rows", RectTransform.Fill(26f, 34f, 0f, 0f)) { Components = [rows] },
            m_txtMyPosition = Ui.bold("Position", RectTransform.Fill(32f, 0f, 8f, 2f), "", 16f, align: Anchor.Left),
            m_speedUpArrow = Ui.icon("Icon", RectTransform.At(Anchor.Left, 6f, 0f, 26f, 26f), "mark_up"),
        };
        // Places count from 1. RankingRows gets them too, as it shows just as many numbers as
        // there are active rows.
        SceneObject[] places = [.. Enumerable.Range(1, RowCount).Select(RankingRows.placeNumber)];
        rows.setPlaces(places);
        Box style = Ui.box("Style", RectTransform.At(Anchor.TopLeft, 26f, 0f, 172f, 28f), new BoxStyle { Radius = 14f, Top = Color.Hex(0x141A44, 0.75f) },
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 4f, 0f, 26f, 26f), "mark_star"), ranking.m_txtMyPosition);
        ranking.m_speedUpObj = Ui.box("SpeedUp", RectTransform.At(Anchor.TopLeft, 204f, 2f, 152f, 32f), Theme.Ribbon with { LipHeight = 0f, Radius = 16f },
            ranking.m_speedUpArrow, Ui.bold("Text", RectTransform.Fill(34f, 0f, 6f, 2f), StringHelper.get("race_speed_up"), 16f, Color.Hex(0x9C4A10)));
        return new("UIRaceRanking", new RectTransform { Pivot = new(0f, 1f), SizeDelta = new(222f, 440f) })
        {
            // Numbers and rows both start 34 from the top, so that each number stands beside its
            // row; change them together.
            Components = [ranking, new CanvasGroup { StopsPointer = false }],
            Children = [Ui.group("Places", RectTransform.Fill(0f, 34f, 0f, 0f), places), ranking.m_objRanking, style, ranking.m_speedUpObj],
        };
    }
}
