/*
 * Fills the horse card with the state of one horse. initialize writes the picture, name and marks,
 * sets the two bars, and then starts the pages, which decide by the ranking whether the bonus is
 * offered. The fields come from the build half of the class, so build has to run first.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The card of the player's horse after a race: what the race took out of it, and how near its next talent is.</summary>
public partial class UIHorseProfileResult : Component
{
    private const int FullCondition = Define.MAX_CONDITION;
    private const int BarSteps = 100;

    private Label? m_txtName;
    private UIHorseGrade? m_grade;
    private UIHorseQuality? m_quality;
    private UIHorseLevelExp? m_conditionBar;
    private UIHorseLevelExp? m_potentialBar;
    private Image? m_imgHorse;
    private Image? m_gender;
    private UIPotential? m_potential;
    private UIPreference? m_preference;
    private UIHorseProfileResultScrollView m_scrollView = null!;

    public void initialize(LocalMyHorse horse, int raceId)
    {
        GameResourceHelper resources = GameResourceHelper.getInstance();
        if (m_imgHorse is not null)
            m_imgHorse.Sprite = resources.getItemSprite(horse.id);
        if (m_txtName is not null)
            m_txtName.Text = horse.name;
        if (m_gender is not null)
            m_gender.Sprite = resources.getSprite(horse.gender);
        m_grade?.initialize(horse.grade);
        m_quality?.setQuality(horse.quality);
        m_preference?.initialize(horse.preferencePosition);
        m_potential?.setPotential(horse);
        // Empty places say nothing here; the bar above tells how near the first talent is.
        m_potential?.Owner.SetActive(horse.potential != ePotential.None);
        // It starts from full and ends at the present condition, the other way round from the
        // talent bar, which starts at 0. The cast drops the fraction.
        m_conditionBar?.setDirect(new LevelExp(1, FullCondition), new LevelExp(1, (int)horse.condition), FullCondition);
        setPotentialBar(horse);
        m_scrollView.initialize(raceId);
    }

    /// <summary>Races that the next talent of a horse needs.</summary>
    public static int getPotentialGoal(LocalMyHorse horse, HorseDefaultRow row)
    {
        // While a talent waits to be woken, the goal stays one step back: a horse at Second gets
        // race_Potential2 when ready and race_Potential3 otherwise. None has no step before it and
        // gets race_Potential1 in both cases.
        bool isReady = horse.subEvent == eItemEvent.ReadyPotential;
        return horse.potential switch
        {
            ePotential.First => isReady ? row.race_Potential1 : row.race_Potential2,
            ePotential.Second => isReady ? row.race_Potential2 : row.race_Potential3,
            ePotential.Third => isReady ? row.race_Potential3 : row.race_Potential4,
            _ => row.race_Potential1,
        };
    }

    private void setPotentialBar(LocalMyHorse horse)
    {
        if (m_potentialBar is null || GameTableHelper.instance.getRow<HorseDefaultRow>(eTable.HorseDefault, 1) is not { } row)
            return;

        int goal = getPotentialGoal(horse, row);
        // Each race counts as 100 steps on both sides, so the share stays the same: 7 races of 20
        // give 700 of 2000. Above the goal the count is cut, so 25 of 20 gives 2000 of 2000.
        m_potentialBar.setDirect(new LevelExp(1, 0), new LevelExp(1, Math.Min(horse.enterPotenCount, goal) * BarSteps), goal * BarSteps);
    }
}
