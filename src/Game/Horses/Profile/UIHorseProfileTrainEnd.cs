/*
 * Adds the gains of a training to the profile. initialize lets the base class show the horse
 * first, then setActiveArrow fills one Result per ability.
 */
namespace Fernhoof.Horses;

/// <summary>A horse back from training: what it has gained stands beside its stats.</summary>
public class UIHorseProfileTrainEnd : UIHorseProfile
{
    /// <summary>In the order of <see cref="RaceHorseStat.Abilities"/>.</summary>
    public List<Result> m_trainResults = [];

    public override void initialize(
        string horseUuid, bool isActiveHelpButton, bool isActiveNamingButton, eGender gender, eProfileMode mode, LocalTraining? training)
    {
        base.initialize(horseUuid, isActiveHelpButton, isActiveNamingButton, gender, mode, training);
        setActiveArrow(training);
    }

    public void setActiveArrow(LocalTraining? training)
    {
        // All are cleared first, because the training lists only its own stats and older gains
        // would otherwise stay.
        foreach (Result result in m_trainResults)
            result.show(0);

        if (training is null)
            return;

        // Types count from 1 and the list from 0: type 3 goes to entry 2. A type without an entry
        // is skipped.
        for (IEnumerator<LocalTraining.Stat> stats = training.getStatEnumerator(); stats.MoveNext();)
            m_trainResults.ElementAtOrDefault((int)stats.Current.type - 1)?.show(stats.Current.value);
    }

    public sealed record Result(SceneObject arrow, Label value)
    {
        public void show(int gain)
        {
            // Zero and losses are hidden.
            arrow.SetActive(gain > 0);
            value.Owner.SetActive(gain > 0);
            value.Text = FormattableString.Invariant($"(+{gain})");
        }
    }
}
