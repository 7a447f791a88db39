using Fernhoof.Client;

namespace Fernhoof.Races;

// What others ask of the race, and what the player does in it.
public partial class RaceHorseHelper
{
    public IRaceCamera? getCamera() => m_raceCamera;

    /// <summary>By place in the list; 0 also gives the first runner.</summary>
    public RaceHorse? getHorse(int horseNumber) =>
        horseNumber < 0 ? null : m_horses.ElementAtOrDefault(Math.Max(horseNumber - 1, 0));

    /// <summary>Null in a race without the player, as test races are.</summary>
    public RaceHorse? getMyHorse() => myHorseNumber > 0 ? getHorse(myHorseNumber) : null;

    public RaceHorse? getHorseByHorseNumber(int number) => m_horses.Find(horse => horse.horseNumber == number);

    public IReadOnlyList<RaceHorse> getHorses() => m_horses;

    public SceneObject getStartPosition() => m_stadium.findStarterPosition();

    public SceneObject getEndPosition() => m_stadium.findEndPosition();

    /// <summary>The runners now, the leader first.</summary>
    public List<RaceRanking.RacingRanking> getRacingRanking() => m_ranking.getRacingRanking(m_horses);

    /// <summary>In the order of the finish.</summary>
    public List<RaceRanking.FinalRanking> getFinalRanking() => m_ranking.getFinalRanking();

    /// <summary>The place of a runner when the order was last asked for, from 0.</summary>
    public int getHorseRanking(int horseNumber) => m_ranking.getHorseNumber(horseNumber);

    /// <summary>Metres of the course that the leader has behind him.</summary>
    public float getRankFirstTrackLength() => getRacingRanking() is [var first, ..] ? first.raceLength : 0f;

    /// <summary>The player's place, from 1; the last one so far when the horse is not in yet.</summary>
    public int findMyHorseFinalRanking()
    {
        var ranking = getFinalRanking();
        int index = ranking.FindIndex(entry => entry.horseNumber == myHorseNumber);
        return index < 0 ? ranking.Count : index + 1;
    }

    public ePreferencePosition getMyPreferencePosition() => getMyHorse()?.preferencePosition ?? ePreferencePosition.One;

    /// <summary>The player's horse runs where it likes to in the field.</summary>
    public bool isInMyPreferencePositionField() => m_preferencePositionChecker is { isInField: true };

    /// <summary>What the next tap earns beyond its own worth.</summary>
    public int getPreferencePositionCharge() => m_preferencePositionChecker?.chargeCount ?? 0;

    public void registRaceTimeEvent(Action<float> callback) => raceTimeChanged += callback;

    public void registMyAbsRaceLengthEvent(Action<int> callback) => getMyHorse()?.registAbsRaceLengthEvent(callback);

    public void registMyHorsePositionEvent(Action<float, float> callback) => getMyHorse()?.registHorsePositionEvent(callback);

    /// <summary>Shows the field in which a runner decides, or hides it.</summary>
    public void setDecisionField(bool toggle, RaceHorse horse)
    {
        if (m_preferencePositionField is null)
            return;

        // Hidden while it moves: else it would sweep over the runners on its way.
        m_preferencePositionField.setEnable(false);
        m_preferencePositionField.setTabPosition(horse, RaceHorseMyRun.DecisionDistance);
        m_preferencePositionField.setEnable(toggle);
    }

    /// <summary>A runner reached the decision field.</summary>
    public void startTabDecision(SceneObject runner)
    {
        if (runner.GetComponent<RaceHorse>() is { isMyHorse: true } horse)
            setHorseAuto(horse);
    }

    public void setHorseAuto(RaceHorse horse)
    {
        if (raceControlMode == eGameWatchType.Auto)
            horse.setDecision();
        else
            GameMsgHelper.post(new moveRaceTab());
    }

    /// <summary>The player tapped: fills the gauge and tells what it holds now.</summary>
    public float setMyHorseGallop(float charge)
    {
        if (getMyHorse() is not { } horse)
            return 0f;

        horse.setGallopGauge(charge);
        return horse.getMyHorseStat().gallopGauge;
    }

    public void setMyHorseGallopStatus(eHorseStatus status) => getMyHorse()?.SetGallopStatus(status);

    /// <summary>-1 to the inner rail, 1 outwards, 0 straight on.</summary>
    public void setMyHorseSteering(float side) => getMyHorse()?.steer(side);

    /// <summary>For the goal photo.</summary>
    public void setActiveOnlyMyHorse() => m_horses.ForEach(static horse => horse.Owner.SetActive(horse.isMyHorse));

    public void setEnableWind(bool toggle) => m_raceCamera?.setEnableWindEffect(toggle);
}
