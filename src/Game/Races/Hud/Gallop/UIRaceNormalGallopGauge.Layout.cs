/*
 * Builds the object tree of the round gallop gauge and hands the pieces that change during a race
 * to the gauge's fields. build sets out the rings, the horse and two trouble marks, with art, fill
 * and mark each making one piece. run makes the looping clips of the horse's motion, which differ
 * in pace, height and tilt only.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceNormalGallopGauge
{
    /// <summary>
    /// Width of the ground ring, from which the rest is measured: the fills are 216 - 6 = 210 wide
    /// and the glow 216 + 26 = 242.
    /// </summary>
    private const float Size = 216f;

    // The horse leaves room for the button's caption below it.
    private const float Middle = 16f;

    [Template("UI/Prefab/UIRaceNormalGallopGauge")]
    private static SceneObject build()
    {
        var gauge = new UIRaceNormalGallopGauge { m_gaugeSpeed = 45f };
        RingArt ground = art("Ground", Size, 27f, Color.Hex(0x141A44, 0.7f));
        gauge.m_gaugeEffect = fill("Effect", Color.Hex(0xFFE9A8));
        gauge.m_gauge = fill("Fill", Theme.Gallop.Lighter(0.12f));
        RingArt glow = art("Glow", Size + 26f, 12f, Theme.Star);
        gauge.m_gallopEffectCanvasGroup = glow.Owner.Add(new CanvasGroup { StopsPointer = false });
        glow.Owner.Add(new StateAnimator { DefaultState = "Beat", States = { ["Beat"] = new Clip(0.36f) { Loops = true }.Scale(glow, 0.97f, 1.05f, Ease.InOut) } });

        Image horse = Ui.icon("Horse", new RectTransform { SizeDelta = new(92f), AnchoredPosition = new(0f, Middle) }, "race_gallop");
        SceneObject state = Ui.group("RaceState", new RectTransform { SizeDelta = new(120f) }, horse);
        // One swell along half a sine wave: scale 1 at the start, 1.35 after 0.175 s, and 1 again
        // at 0.35 s. Math.Min holds later times at the end of the wave.
        gauge.m_raceStateAnimator = state.Add(new StateAnimator
        {
            States = { ["RaceStateScale"] = new Clip(0.35f).Track(time => state.Transform.LocalScale = new(1f + (0.35f * MathF.Sin(Math.Min(time / 0.35f, 1f) * MathF.PI)))) },
        });
        // The states are keyed by the names of eDashMotion, so a state can be played by the name
        // of its enum member. The stop state has no leap or tilt, but still writes the rest pose,
        // which brings the horse back from wherever a run left it.
        gauge.m_dash = horse.Owner.Add(new StateAnimator
        {
            IsUnscaled = false,
            DefaultState = nameof(eDashMotion.GallopHorseAni02),
            States =
            {
                [nameof(eDashMotion.GallopHorseAniStop)] = run(horse, 1f, 0f, 0f),
                [nameof(eDashMotion.GallopHorseAni01)] = run(horse, 0.34f, 11f, 9f),
                [nameof(eDashMotion.GallopHorseAni02)] = run(horse, 0.8f, 3f, 2.5f),
            },
        });
        gauge.m_injury = mark("Injury", "icon_event_injury", -34f);
        gauge.m_stamina = mark("Stamina", "race_tired", 34f);
        return new("UIRaceNormalGallopGauge", new RectTransform { SizeDelta = new(Size) })
        {
            Components = [gauge, new CanvasGroup { StopsPointer = false }],
            Children = [glow, ground, gauge.m_gaugeEffect, gauge.m_gauge, state, gauge.m_injury, gauge.m_stamina],
        };
    }

    private static RingArt art(string name, float size, float width, Color color) =>
        new SceneObject(name, new RectTransform { SizeDelta = new(size) }).Add(new RingArt { width = width, Color = color });

    private static UIGaugeImage fill(string name, Color color)
    {
        Image ring = Ui.icon(name, new RectTransform { SizeDelta = new(Size - 6f) }, "race_ring");
        ring.FillMode = FillMode.Clockwise;
        ring.Color = color;
        return ring.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount });
    }

    private static SceneObject mark(string name, string icon, float x)
    {
        // 216 / 2 + 20 = 128, so the mark's middle lies 20 above the ring's upper edge.
        SceneObject mark = Ui.icon(name, new RectTransform { SizeDelta = new(46f), AnchoredPosition = new(x, (Size * 0.5f) + 20f) }, icon);
        mark.SetActive(false);
        return mark;
    }

    /// <summary>The horse rocks forwards and leaps, once a round.</summary>
    private static Clip run(Image horse, float seconds, float leap, float turn) => new Clip(seconds) { Loops = true }.Track(time =>
    {
        // One clip is one full turn of the phase, so its end meets its start and the loop doesn't
        // jump. In the 0.8 s clip the horse is highest after 0.2 s, at 16 + 3 = 19, and level at
        // that moment.
        float phase = time / seconds * MathF.Tau;
        horse.Rect().AnchoredPosition = new(0f, Middle + (leap * MathF.Sin(phase)));
        horse.Transform.LocalEuler = new(0f, 0f, turn * MathF.Cos(phase));
    });
}
