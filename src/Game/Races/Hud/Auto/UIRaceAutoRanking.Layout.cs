/*
 * Builds the label that setRanking fills. The sizes replace the defaults of the component: the
 * place is written at 72 and the number of horses at 36.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceAutoRanking
{
    [Template("UI/Prefab/UIRaceSpinRanking")]
    private static SceneObject build()
    {
        var ranking = new UIRaceAutoRanking { m_minSize = 72, m_maxSize = 36, m_txtjRanking = Ui.bold("Ranking", RectTransform.Fill(), "", 72f, Color.Hex(0x9C4A10)) };
        ranking.m_txtjRanking.BottomColor = Color.Hex(0xFFE27A);
        return new("UIRaceSpinRanking", new RectTransform { SizeDelta = new(200f, 100f) }) { Components = [ranking], Children = [ranking.m_txtjRanking] };
    }
}
