/*
 * Builds the bubble as a child of a root that keeps the horse's place. UIHorseEventIcons reads the
 * root's position as home, while only the child sways and is shifted aside.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

public partial class UIHorseEventIcon
{
    private static readonly BoxStyle s_done = Theme.Bubble with { Radius = 100f, Top = Color.Hex(0xFFE9A8), Bottom = Color.Hex(0xFFC65C) };

    [Template("UI/Prefab/UIHorseEventIcon")]
    private static SceneObject build()
    {
        var icon = new UIHorseEventIcon { m_openSfxId = eSfxId.None, m_closeSfxId = eSfxId.None };
        Box bubble = Ui.box("Bubble", new RectTransform { SizeDelta = new(76f), AnchoredPosition = new(0f, UIHorseEventIcons.BubbleHeight) }, Theme.Bubble with { Radius = 100f },
            icon.m_done = Ui.box("Done", RectTransform.Fill(), s_done).Owner,
            icon.m_icon = Ui.icon("Icon", RectTransform.Fill(13f, 13f, 13f, 13f), null));
        icon.m_bg = bubble.Owner;
        Ui.pressable(bubble, icon.onClick);
        // A loop lasts 1.8 seconds and swings 3 units around BubbleHeight, so from 23 to 29 when
        // there is no shift. icon.shift is read at each step, which is how the overlay's moves
        // reach the bubble.
        var sway = new Clip(1.8f) { Loops = true }.Track(time => bubble.Rect().AnchoredPosition = icon.shift + new System.Numerics.Vector2(0f, UIHorseEventIcons.BubbleHeight + (3f * MathF.Sin(time / 1.8f * MathF.Tau))));
        bubble.Owner.Add(new StateAnimator { DefaultState = "Sway", States = { ["Sway"] = sway } });
        return new SceneObject("UIHorseEventIcon", new RectTransform { SizeDelta = new(76f) }) { Components = [icon], Children = [bubble] };
    }
}
