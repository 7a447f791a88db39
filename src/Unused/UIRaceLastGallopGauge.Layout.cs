/*
 * Builds a small gauge with a horse icon that rocks at its left end. The track holds two bars, the
 * effect bar that Ui.gauge hands out and a value bar added here, and each gets a UIGaugeImage for
 * the gauge component to drive. The icon's StateAnimator goes to the same component; its states
 * are named after members of eDashMotion, and it starts in the slow rocking.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UIRaceLastGallopGauge
{
    [Template("UI/Prefab/UIRaceLastGallopGauge")]
    private static SceneObject build()
    {
        Box track = Ui.gauge("Gauge", RectTransform.Fill(26f, 7f, 0f, 7f), Color.Hex(0xFFE9A8), 0f, out Box effect);
        track.Style = new BoxStyle { Radius = 100f, Top = Color.Hex(0x141A44, 0.7f) };
        Box fill = new SceneObject("Value", RectTransform.Fill(3f, 3f, 3f, 3f)).Add(new Box { Style = Theme.bar(Theme.Gallop), FillAmount = 0f, IsTarget = false });
        fill.Owner.SetParent(track.Owner, keepWorld: false);
        Image horse = Ui.icon("Horse", RectTransform.At(Anchor.Left, -4f, 0f, 42f, 42f), "race_gallop");
        var gauge = new UIRaceLastGallopGauge
        {
            m_gaugeSpeed = 45f,
            m_gauge = fill.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount }),
            m_gaugeEffect = effect.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount }),
            m_dash = horse.Owner.Add(new StateAnimator
            {
                IsUnscaled = false,
                DefaultState = nameof(eDashMotion.GallopHorseAni02),
                States =
                {
                    [nameof(eDashMotion.GallopHorseAniStop)] = new Clip(0f).Track(_ => horse.Transform.LocalEuler = default),
                    [nameof(eDashMotion.GallopHorseAni01)] = rock(horse, 0.34f, 12f),
                    [nameof(eDashMotion.GallopHorseAni02)] = rock(horse, 0.8f, 4f),
                },
            }),
        };
        return new("UIRaceLastGallopGauge", new RectTransform { SizeDelta = new(190f, 36f) })
        {
            Components = [gauge, new CanvasGroup { StopsPointer = false }],
            Children = [track, horse],
        };
    }

    /// <summary>
    /// Turns the icon by degrees times the cosine of one full circle per clip. With 0.34 seconds
    /// and 12 degrees it stands at 12 at the start, at -12 after 0.17 seconds and at 12 again at
    /// the end, so the loop closes without a jump.
    /// </summary>
    private static Clip rock(Image horse, float seconds, float degrees) => new Clip(seconds) { Loops = true }
        .Track(time => horse.Transform.LocalEuler = new(0f, 0f, degrees * MathF.Cos(time / seconds * MathF.Tau)));
}
