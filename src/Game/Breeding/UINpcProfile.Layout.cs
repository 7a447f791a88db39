/*
 * Builds the staff card in one nested expression: each widget that UINpcProfile later writes to is
 * stored in its field while the tree around it is being made. The buttons are bound to methods of
 * the same instance, which is why the profile exists before the card and joins it last. The texts
 * start empty and are filled once initialize has run.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UINpcProfile
{
    /// <summary>A card as wide as that of a horse.</summary>
    internal static UINpcProfile build(RectTransform rect)
    {
        var profile = new UINpcProfile();
        // Idle and Busy take the same strip at the bottom, so only one of them may be active at a
        // time; eventNone and showStatus switch between them. Count has the same rectangle as
        // Progress and comes after it, so that the number is read on top of the bar.
        Box card = Ui.card("Staff", rect,
            profile.m_imgNpc = Ui.icon("Picture", RectTransform.At(Anchor.TopLeft, 12f, -10f, 62f, 62f), null),
            profile.m_txtName = Ui.label("Name", RectTransform.TopBar(28f, 82f, 50f, 8f), "", 20f, Theme.Ink, Anchor.Left, FontWeight.Black),
            Ui.icon("Star", RectTransform.At(Anchor.TopRight, -12f, -8f, 34f, 34f), "mark_star"),
            profile.m_textGrade = Ui.bold("Grade", RectTransform.At(Anchor.TopRight, -12f, -9f, 34f, 34f), "", 17f, Color.Hex(0x9C4A10)),
            Ui.gauge("Progress", RectTransform.TopBar(24f, 82f, 14f, 44f), Theme.Go, 0f, out profile.m_imgBar),
            profile.m_txtItemCount = Ui.bold("Count", RectTransform.TopBar(24f, 82f, 14f, 44f), "", 16f),
            profile.m_objDesc = Ui.group("Idle", RectTransform.BottomBar(50f, 12f, 12f, 8f),
                Ui.iconButton("Previous", RectTransform.At(Anchor.Left, 0f, 0f, 54f, 48f), "mark_back", profile.onPrevNpc),
                profile.m_txtNpcCount = Ui.label("Place", RectTransform.Fill(60f, 0f, 60f), "", 20f, Theme.InkSoft),
                Ui.iconButton("Next", RectTransform.At(Anchor.Right, 0f, 0f, 54f, 48f), "mark_next", profile.onNextNpc)),
            profile.m_objStatus = Ui.group("Busy", RectTransform.BottomBar(50f, 12f, 12f, 8f),
                profile.m_textStatus = Ui.label("Status", RectTransform.Fill(0f, 0f, 118f, 26f), "", 17f, Theme.InkSoft, Anchor.Left),
                profile.m_textTimer = Ui.label("Left", RectTransform.Fill(0f, 24f, 118f), "", 20f, Theme.Warm, Anchor.Left, FontWeight.Black),
                Ui.button("Skip", RectTransform.At(Anchor.Right, 0f, 0f, 112f, 48f), StringHelper.get("label_speed_up"), profile.OnClickSkip, eButtonLook.Magic)));
        return card.Owner.Add(profile);
    }
}
