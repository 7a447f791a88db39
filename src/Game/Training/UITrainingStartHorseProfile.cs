/*
 * Fills the panel about one horse. setHorse overwrites every field's content from the given horse,
 * so the same component can show one horse after another; the fields must have been assigned
 * before the first call.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>Who is to learn, and what it can do already.</summary>
public class UITrainingStartHorseProfile : Component
{
    public UIHorsePortrait m_portrait = null!;
    public Label m_horseName = null!;
    public Image m_horseGender = null!;
    public UIHorseQuality m_horseQuality = null!;
    public UIHorseGrade m_horseGrade = null!;
    public UIPotential m_potential = null!;
    public Image m_trackIcon = null!;
    public UIPreference m_preference = null!;
    public Label m_totalStat = null!;

    public void setHorse(LocalMyHorse horse)
    {
        GameResourceHelper resources = GameResourceHelper.getInstance();
        m_portrait.show(horse.uuid, eProfileMode.TrainHouse);
        m_horseName.Text = horse.name;
        m_horseGender.Sprite = resources.getSprite(horse.gender);
        m_horseQuality.setQuality(horse.quality);
        m_horseGrade.initialize(horse.grade);
        m_potential.setPotential(horse);
        m_trackIcon.Sprite = resources.getSprite(horse.preferTrack);
        // The number is padded to two digits: a track with the value 3 asks for horse_track_03.
        Ui.tip(m_trackIcon, FormattableString.Invariant($"horse_track_{(int)horse.preferTrack:00}"));
        m_preference.initialize(horse.preferencePosition);
        // What the horse has stands on the left, what it can reach on the right; Invariant keeps
        // the device's culture out of the formatting.
        m_totalStat.Text = FormattableString.Invariant(
            $"<color=#FEB241>{HorseStats.getCurrent(horse).totalStat}</color> / <color=#7BF300>{HorseStats.getCeiling(horse).totalStat}</color>");
    }
}
