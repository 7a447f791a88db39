using System.Collections;
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Care;

// What befalls the player's horse by itself while nobody asks anything of it.
public partial class HorseEventHandler
{
    // Who has just come to the farm has other things to look at.
    private const float FirstWait = 60f;
    private const float Interval = 10f;

    // At each look at a horse that was worn out.
    private const float IllnessChance = 0.01f;

    private static readonly eItemEvent[] s_wishes =
        [eItemEvent.Race, eItemEvent.Training, eItemEvent.Play, eItemEvent.TakePicture, eItemEvent.MiniGame];

    /// <summary>False when all is well, or chance was kind.</summary>
    public bool runDiseaseEvent(HorseDiseaseEventRow row, LocalMyHorse horse)
    {
        if (!isWithin(row.conditionRange, horse) || !ProbabilityHelper.isIn(IllnessChance))
            return false;

        requestHorseInjuryDiseaseEvent(row);
        return true;
    }

    /// <summary>A hungry horse asks for its feed.</summary>
    public bool runFeedEvent(HorseFeedEventRow row, LocalMyHorse horse)
    {
        if (!isWithin(row.conditionRange, horse))
            return false;

        setFeedEvent();
        return true;
    }

    private static bool isWithin(iMinMax range, LocalMyHorse horse) => horse.condition >= range.min && horse.condition <= range.max;

    private IEnumerator coRun()
    {
        yield return Wait.Seconds(FirstWait);
        while (true)
        {
            if (!isPause && !TimeHelper.isCoolTime(m_nextEventCoolTime) && FarmPause.isPastureFree)
                goOn();
            yield return Wait.Seconds(Interval);
        }
    }

    private void goOn()
    {
        if (isUserLate)
            endEvent();
        else if (m_horseEvent == eItemEvent.None && farm?.findCurrentHorse() is not null && findFreeHorse() is { subEvent: not eItemEvent.ReadyPotential } horse)
            beginAny(horse);
    }

    private void beginAny(LocalMyHorse horse)
    {
        if (m_activeKinds.Contains(eItemEvent.Disease)
            && tables.getRow<HorseDiseaseEventRow>(eTable.HorseDiseaseEvent, 1) is { } illness && runDiseaseEvent(illness, horse))
            return;
        if (m_activeKinds.Contains(eItemEvent.Feed)
            && tables.getRow<HorseFeedEventRow>(eTable.HorseFeedEvent, 1) is { } hunger && runFeedEvent(hunger, horse))
            return;

        // Each kind rests after its turn; in a fixed order the last ones would never come.
        foreach (eItemEvent wish in s_wishes.OrderBy(static _ => RandomSource.Current.Range(0f, 1f)).ToArray())
        {
            if (m_activeKinds.Contains(wish) && runEvent(wish))
                return;
        }
    }
}
