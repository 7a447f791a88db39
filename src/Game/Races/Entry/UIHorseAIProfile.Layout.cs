/*
 * Lays out a rival's card in three bands: the horse on its turf, a row of facts, and the ability
 * bars. build stores each changeable widget in the profile, which setInfo and its helpers fill
 * later. The fields m_txtGrade and m_imgHorse get no widget here; setGrade and setIcon check them
 * for null.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIHorseAIProfile
{
    private static readonly Color s_turf = Color.Hex(0x7FCB7A);

    /// <summary>The runner on the turf with what is known of it, and its abilities below.</summary>
    internal static UIHorseAIProfile build(RectTransform rect)
    {
        // Heights of the lower bands, from which the others are placed. The bars take 196, the
        // facts run from 204 to 254, and the stage starts at 50 + 196 + 20 = 266 above the bottom.
        const float Facts = 50f;
        const float Stats = 196f;
        var profile = new UIHorseAIProfile();
        Box stage = Ui.box("Stage", RectTransform.Fill(0f, 0f, 0f, Facts + Stats + 20f), Theme.well(s_turf),
            profile.m_slot = Ui.portrait("Horse", RectTransform.Fill(10f, 50f, 10f, 34f)),
            profile.m_txtName = Ui.bold("Name", RectTransform.TopBar(44f, 20f, 20f, 10f), "", 34f, Color.Hex(0x1D6A2B), Anchor.Left),
            profile.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 18f, -58f, 220f, 30f)),
            profile.previousButton(RectTransform.At(Anchor.Left, 12f, -10f, 56f, 64f)),
            profile.nextButton(RectTransform.At(Anchor.Right, -12f, -10f, 56f, 64f)),
            Ui.box("CountGround", RectTransform.At(Anchor.Bottom, 0f, 10f, 84f, 32f), Theme.Pill,
                profile.m_txtHorseCount = Ui.label("Count", RectTransform.Fill(6f, 0f, 6f, 2f), "", 20f, Color.White)));
        // The name is shown literally, even if it contains characters that look like tags.
        profile.m_txtName.HasMarkup = false;
        profile.m_BarAbility = Ui.statBars("Stats", RectTransform.BottomBar(Stats, 4f, 4f), UIGaugeAdd.eValueDisplay.CurItem);
        // Add hands back the profile, so the caller gets the component and not the scene object.
        return Ui.group("Horse", rect,
            stage,
            Ui.box("Facts", RectTransform.BottomBar(Facts, bottom: Stats + 8f), Theme.Row,
                profile.m_imgTrack = Ui.icon("Ground", RectTransform.At(Anchor.Left, 14f, 0f, 34f, 34f), null),
                profile.m_textTrack = Ui.label("GroundName", RectTransform.At(Anchor.Left, 54f, 0f, 110f, 34f), "", 20f, Theme.Ink, Anchor.Left),
                profile.m_preference = Ui.preference("Style", RectTransform.Fill(176f, 8f, 12f, 8f))),
            profile.m_BarAbility).Add(profile);
    }
}
