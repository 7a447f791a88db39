/*
 * Builds the race info: the clock, the length left, the chips for the state of the track, and a
 * small map with dots for start, goal and the player's horse. The dots are children of the map, so
 * place can set them from its middle. Everything sits on an inner panel, which the animator fades
 * and moves while the root keeps its position.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceInfo
{
    [Template("UI/Prefab/UIRaceInfo")]
    private static SceneObject build()
    {
        var info = new UIRaceInfo
        {
            m_raceTime = Ui.bold("Time", RectTransform.At(Anchor.TopLeft, 16f, -8f, 104f, 30f), "00:00.00", 20f, align: Anchor.Left),
            m_lastLength = Ui.bold("LastLength", RectTransform.At(Anchor.TopRight, -14f, -4f, 100f, 36f), "", 29f, Color.Hex(0x9C4A10), Anchor.Right),
            m_trackStatusRate = UITrackStatusRate.create(RectTransform.At(Anchor.BottomLeft, 8f, -38f, 130f, 34f)),
            m_Start = marker("Start", 9f, Color.White),
            m_Goal = marker("Goal", 12f, Theme.Bad),
            m_myHorse = marker("MyHorse", 17f, Theme.Star),
        };
        info.m_lastLength.BottomColor = Color.Hex(0xFFE27A);
        // The turns lie 250 m from the middle and are about 110 m wide.
        float width = 720f * info.m_miniTrackRate, height = 220f * info.m_miniTrackRate;
        // Twice 250 + 110 m makes 720 and twice 110 m makes 220, so at a rate of 0.18 the map is
        // 129.6 by 39.6. place uses the same rate for the dots; changing it after the build would
        // move them but not the outline.
        SceneObject map = Ui.group("Map", new RectTransform { SizeDelta = new(width, height), AnchoredPosition = new(0f, -18f) },
            Ui.box("Track", RectTransform.Fill(), new BoxStyle { Radius = 100f, Top = Color.Clear, Border = Color.Hex(0x8FD97A), BorderWidth = 5f }),
            info.m_Start, info.m_Goal, info.m_myHorse);
        Box panel = Ui.box("Panel", RectTransform.Fill(), Theme.Toast with { Radius = 20f }, info.m_raceTime, info.m_lastLength, map, info.m_trackStatusRate);
        panel.IsTarget = false;
        var fade = panel.Owner.Add(new CanvasGroup { StopsPointer = false });
        // setActive plays these states by the text of eMotion, so each key must equal the name of
        // its member.
        info.m_animator = new StateAnimator
        {
            States =
            {
                [nameof(eMotion.Active)] = new Clip(0.25f).Fade(fade, 0f, 1f).Move(panel, new(0f, 60f), default),
                [nameof(eMotion.Inactive)] = new Clip(0.2f).Fade(fade, 1f, 0f).Move(panel, default, new(0f, 60f), Ease.In),
            },
        };
        return new("UIRaceInfo", new RectTransform { Pivot = new(1f, 1f), SizeDelta = new(238f, 104f) }) { Components = [info, info.m_animator], Children = [panel] };
    }

    private static SceneObject marker(string name, float size, Color color)
    {
        Box dot = Ui.box(name, new RectTransform { SizeDelta = new(size) }, new BoxStyle { Radius = 100f, Top = color, Border = Theme.InkDark, BorderWidth = 2f });
        dot.IsTarget = false;
        return dot;
    }
}
