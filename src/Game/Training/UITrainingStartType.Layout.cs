/*
 * Builds the row for one stat: icon, track with two bars, and the buttons around the points.
 * create makes the component first, as the buttons need its onDec and onInc, then fills its fields
 * and returns it, already added to the row.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public partial class UITrainingStartType
{
    private static readonly BoxStyle s_track = new() { Radius = 100f, Top = Color.Hex(0x313A86), Bottom = Color.Hex(0x3C479E) };

    internal static UITrainingStartType create(eTraining kind, RectTransform rect)
    {
        var (icon, color, _) = Ui.statLook(kind);
        var type = new UITrainingStartType { m_trainingType = kind };
        Button less = Ui.iconButton("Less", RectTransform.At(Anchor.Right, -128f, 0f, 56f, 52f), "mark_minus", type.onDec);
        Button more = Ui.iconButton("More", RectTransform.At(Anchor.Right, -4f, 0f, 56f, 52f), "mark_plus", type.onInc, eButtonLook.Go);
        less.Owner.Add(new HoldToRepeat());
        more.Owner.Add(new HoldToRepeat());
        type.m_decButton = Ui.interactable(less);
        type.m_incButton = Ui.interactable(more);
        // Both bars fill the same area and Planned is never shorter than Current, so it goes into
        // the track first; on top it would hide Current.
        type.m_planned = Ui.box("Planned", RectTransform.Fill(2f, 2f, 2f, 2f), Theme.bar(Color.Hex(0x7BF300)));
        type.m_current = Ui.box("Current", RectTransform.Fill(2f, 2f, 2f, 2f), Theme.bar(color));
        type.m_trainingStatText = Ui.bold("Points", RectTransform.At(Anchor.Right, -62f, 0f, 64f, 52f), "", 24f);
        // The track is 250 narrower than the row and moved 71 to the left. With a centred pivot
        // that leaves 125 - 71 = 54 on the left for the icon and 125 + 71 = 196 on the right for
        // points and buttons.
        SceneObject row = Ui.group(kind.ToString(), rect,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 44f, 44f), icon),
            Ui.box("Track", new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(1f, 0.5f), SizeDelta = new(-250f, 40f), AnchoredPosition = new(-71f, 0f) }, s_track,
                type.m_planned, type.m_current,
                type.m_currentMaxStatText = Ui.bold("Value", RectTransform.Fill(14f, 0f, 14f, 2f), "", 21f, Color.Hex(0x161B52), Anchor.Right)),
            less, type.m_trainingStatText, more);
        return row.Add(type);
    }
}
