/*
 * Builds the guide panel, three rings and a text on a toast, with the component that shows and
 * hides it. Its two clips are stored under the names of the eMotion values, since setActive plays
 * them by that name. Both drive the same fade group and panel, so one motion ends where the other
 * begins.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceTargetGuide
{
    [Template("UI/Prefab/UIRaceTargetGuide")]
    private static SceneObject build()
    {
        var fade = new CanvasGroup { StopsPointer = false };
        // Sizes are diameters and widths run inwards: Good covers radii 30 to 13, and Perfect,
        // drawn over it, 24 to 19.
        Box panel = Ui.box("Panel", new RectTransform { SizeDelta = new(470f, 84f) }, Theme.Toast,
            ring("Good", 60f, 17f, Color.Hex(0x6FE05A)), ring("Perfect", 48f, 5f, Theme.Star), ring("Ring", 76f, 4f, Color.White),
            Ui.label("Text", RectTransform.Fill(96f, 8f, 18f, 8f), StringHelper.get("race_target_guide"), 19f, Color.White, Anchor.Left));
        panel.IsTarget = false;
        var guide = new UIRaceTargetGuide
        {
            m_animator = new StateAnimator
            {
                States =
                {
                    [nameof(eMotion.Active)] = new Clip(0.3f).Fade(fade, 0f, 1f).Move(panel, new(0f, 40f), default, Ease.BackOut),
                    [nameof(eMotion.Inactive)] = new Clip(0.2f).Fade(fade, 1f, 0f).Move(panel, default, new(0f, 40f), Ease.In),
                },
            },
        };
        // Found by the name given above; renaming the label there breaks this line.
        var text = panel.Owner.Find("Text")!.GetComponent<Label>()!;
        text.Wraps = true;
        return new("UIRaceTargetGuide", new RectTransform { SizeDelta = new(470f, 84f) }) { Components = [guide, fade, guide.m_animator], Children = [panel] };
    }

    private static SceneObject ring(string name, float size, float width, Color color) =>
        new SceneObject(name, new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(0f, 0.5f), AnchoredPosition = new(48f, 0f), SizeDelta = new(size) })
            .Add(new RingArt { width = width, Color = color });
}
