using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceTabCircle
{
    private const float Size = 340f;

    // In sizes of the ring, which takes two seconds from 1 to nothing. Most people tap within 70 ms of the moment that they aim at, and
    // within 120 on their first evening: gold is a small triumph, green is easy.
    private const float GoodInner = 0.28f;
    private const float PerfectInner = 0.335f;
    private const float PerfectOuter = 0.385f;
    private const float GoodOuter = 0.44f;

    private static readonly Color s_perfect = Theme.Star.WithAlpha(0.92f);
    private static readonly Color s_good = Color.Hex(0x6FE05A, 0.8f);

    /// <summary>When a tap counts, as sizes of the ring. The golden band is hit for a tenth of a second, with the green ones around it a tap counts for a third.</summary>
    public static List<Region> bands() =>
    [
        new() { type = eRaceTabRegion.Perfect, start = PerfectInner, end = PerfectOuter },
        new() { type = eRaceTabRegion.Good, start = GoodInner, end = PerfectInner },
        new() { type = eRaceTabRegion.Good, start = PerfectOuter, end = GoodOuter },
    ];

    [Template("UI/Prefab/UIRaceTargetStart")]
    private static SceneObject buildStart()
    {
        SceneObject target = build(new UIRaceStartTabBar(), "UIRaceTargetStart");
        var circle = target.GetComponent<UIRaceTabCircle>()!;
        circle.m_txtCountDown = Ui.bold("Count", new RectTransform { SizeDelta = new(90f) }, "3", 58f);
        circle.m_txtCountDown.Owner.SetParent(target.Find("Target")!, keepWorld: false);
        return target;
    }

    [Template("UI/Prefab/UIRaceTargetRun")]
    private static SceneObject buildRun() => build(new UIRaceRunTabBar(), "UIRaceTargetRun");

    private static SceneObject build(UIRaceTabCircle circle, string name)
    {
        circle.m_regions = bands();
        circle.m_regionCanvasGroup = new CanvasGroup { StopsPointer = false };
        circle.m_imgCenter = disc("Center", GoodInner, Color.White.WithAlpha(0.85f));
        SceneObject target = Ui.group("Target", new RectTransform { SizeDelta = new(Size) },
            disc("Ground", GoodOuter + 0.06f, Color.Hex(0x141A44, 0.4f)),
            band("GoodOuter", PerfectOuter, GoodOuter, s_good),
            band("Perfect", PerfectInner, PerfectOuter, s_perfect),
            band("GoodInner", GoodInner, PerfectInner, s_good),
            circle.m_imgCenter,
            RaceKeys.cap(RaceKeys.Tap, new RectTransform { SizeDelta = new(86f, 26f), AnchoredPosition = new(0f, -(Size * (GoodOuter + 0.06f) * 0.5f) - 4f) }));
        target.Add(circle.m_regionCanvasGroup);
        circle.m_ring = movingRing();
        circle.m_objEffect = burst();
        circle.m_clickHandDummy = Ui.group("ClickHand", new RectTransform { SizeDelta = default, AnchoredPosition = new(46f, -41f) });
        circle.m_objTextDecision.AddRange(
        [
            decision("Perfect", "common_perfect", 60f, Color.Hex(0xFFE27A), Color.Hex(0x9C4A10)),
            decision("Good", "common_good", 52f, Color.Hex(0xB8F59A), Color.Hex(0x1D6A2B)),
            decision("Miss", "common_miss", 46f, Color.Hex(0xD8DEF2), Color.Hex(0x4A5278)),
        ]);
        return new(name, new RectTransform { SizeDelta = new(Size) })
        {
            Components = [circle],
            Children = [target, circle.m_ring, circle.m_objEffect, .. circle.m_objTextDecision, circle.m_clickHandDummy],
        };
    }

    /// <summary>It covers the golden band when it has to be tapped.</summary>
    private static RingArt movingRing() => new SceneObject("Ring", new RectTransform { SizeDelta = new(Size) })
        .Add(new RingArt { width = (PerfectOuter - PerfectInner) * Size * 0.5f, keepsWidth = true, outline = Color.Hex(0x141A44, 0.55f) });

    private static RingArt ring(string name, float scale, float width, Color color) =>
        new SceneObject(name, new RectTransform { SizeDelta = new(Size * scale) }).Add(new RingArt { width = width, Color = color });

    private static RingArt disc(string name, float scale, Color color) => ring(name, scale, Size, color);

    private static RingArt band(string name, float inner, float outer, Color color) => ring(name, outer, (outer - inner) * Size * 0.5f, color);

    private static SceneObject decision(string name, string code, float size, Color color, Color edge)
    {
        Label label = Ui.bold(name, new RectTransform { SizeDelta = new(340f, 80f), AnchoredPosition = new(0f, Size * 0.42f) }, StringHelper.get(code), size, edge);
        label.BottomColor = color;
        label.Owner.SetActive(false);
        return label;
    }

    /// <summary>A wave that runs outwards when the tap was a hit.</summary>
    private static SceneObject burst()
    {
        RingArt wave = ring("Effect", 0.5f, 12f, Theme.Star);
        wave.Owner.Add(new StateAnimator
        {
            IsUnscaled = false,
            States = { ["Burst"] = new Clip(0.45f).Scale(wave, 0.7f, 2.1f).Tint(wave, Theme.Star, Theme.Star.WithAlpha(0f)) },
            DefaultState = "Burst",
        });
        wave.Owner.Add(new Replays { m_state = "Burst" });
        wave.Owner.SetActive(false);
        return wave;
    }

    /// <summary>Plays its state each time that the object is shown.</summary>
    private sealed class Replays : Component
    {
        public string m_state = "";

        protected override void OnEnabled() => GetComponent<StateAnimator>()?.Play(m_state);
    }
}
