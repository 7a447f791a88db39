/*
 * Builds the stamina bar: a dark track with its fill, and an icon at the left end.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceStaminaGauge
{
    [Template("UI/Prefab/UIRaceStaminaGauge")]
    private static SceneObject build()
    {
        // Two objects come back: the track, which is restyled and placed, and the fill, whose
        // UIGaugeImage becomes m_gauge for setCurValue to move.
        Box track = Ui.gauge("Gauge", RectTransform.Fill(26f, 7f, 0f, 7f), Theme.Endurance, 1f, out Box fill);
        track.Style = new BoxStyle { Radius = 100f, Top = Color.Hex(0x141A44, 0.7f) };
        var gauge = new UIRaceStaminaGauge { m_gauge = fill.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount }) };
        return new("UIRaceStaminaGauge", new RectTransform { SizeDelta = new(190f, 36f) })
        {
            Components = [gauge, new CanvasGroup { StopsPointer = false }],
            Children = [track, Ui.icon("Icon", RectTransform.At(Anchor.Left, -4f, 0f, 38f, 38f), "Stat_Endurance")],
        };
    }
}
