namespace Fernhoof.Races;

/// <summary>Who is ahead, and who came in when.</summary>
public class RaceRanking
{
    // Metres a second with which at least a runner is expected to come in.
    private const float LeastSpeed = 1f;

    private readonly List<RacingRanking> m_racingRanking = [];
    private readonly List<FinalRanking> m_finalRanking = [];

    public void initialize(int horseCount)
    {
        clear();
        initRacingRanking(horseCount);
    }

    public void clear()
    {
        m_racingRanking.Clear();
        m_finalRanking.Clear();
    }

    public void initRacingRanking(int horseCount)
    {
        for (int i = 0; i < horseCount; i++)
            m_racingRanking.Add(new RacingRanking());
    }

    /// <summary>The runners now, the leader first. Who is in keeps his place, however far the others run on.</summary>
    public List<RacingRanking> getRacingRanking(IReadOnlyList<RaceHorse> horses)
    {
        for (int i = 0; i < horses.Count; i++)
        {
            m_racingRanking[i].horseNumber = horses[i].horseNumber;
            m_racingRanking[i].raceLength = horses[i].courseLength;
            m_racingRanking[i].finalPlace = findFinalPlace(horses[i].horseNumber);
            m_racingRanking[i].horseName = horses[i].horseName;
        }

        m_racingRanking.Sort(static (a, b) => a.finalPlace != b.finalPlace ? a.finalPlace.CompareTo(b.finalPlace) : b.raceLength.CompareTo(a.raceLength));
        return m_racingRanking;
    }

    /// <summary>The place of a runner when the order was last asked for, from 0; 0 for nobody.</summary>
    public int getHorseNumber(int horseNumber) =>
        Math.Max(m_racingRanking.FindIndex(entry => entry.horseNumber == horseNumber), 0);

    public int getFirstHorseNumber(int exceptHorseNumber) =>
        m_racingRanking.Find(entry => entry.horseNumber != exceptHorseNumber)?.horseNumber ?? 0;

    public int getLastHorseNumber(int exceptHorseNumber) =>
        m_racingRanking.FindLast(entry => entry.horseNumber != exceptHorseNumber)?.horseNumber ?? 0;

    /// <summary>A runner came in. The second time it changes nothing.</summary>
    public void addFinalRanking(int horseNumber, RaceHorseHelper race)
    {
        if (Logx.isActive)
            Logx.assert(horseNumber > 0, "Invalid horse number {0}", horseNumber);
        if (isIn(horseNumber))
            return;

        // Of two in one step the one that is further beyond the line was there first.
        float time = race.raceTime - findOvertime(race, horseNumber);
        int place = m_finalRanking.FindLastIndex(entry => entry.raceTime <= time) + 1;
        m_finalRanking.Insert(place, new FinalRanking { horseNumber = horseNumber, raceTime = time });
    }

    /// <summary>In the order of the finish.</summary>
    public List<FinalRanking> getFinalRanking() => m_finalRanking;

    /// <summary>Completes the order in a moment, with the times that the others would need.</summary>
    public void setResult(RaceHorseHelper race) => completeLater(race, GameSettings.instance.race.timeFromGoalToResult);

    public void calFinalRanking(RaceHorseHelper race) => completeLater(race, 0.1f);

    public void restart() => m_finalRanking.Clear();

    /// <summary>Adds everybody who is still out, as they run now. Nobody gets a better time than who is in.</summary>
    public void calcFinalRankingNotYetGoalIn(RaceHorseHelper race)
    {
        var predictions = new List<FinalRanking>();
        foreach (RacingRanking entry in getRacingRanking(race.getHorses()))
        {
            if (isIn(entry.horseNumber) || race.getHorseByHorseNumber(entry.horseNumber) is not { } horse)
                continue;

            float remaining = Math.Max(race.stadium.realTrackLength - horse.courseLength, 0f);
            float time = race.raceTime + (remaining / Math.Max(horse.getTotalSpeed(), LeastSpeed));
            predictions.Add(new FinalRanking { horseNumber = entry.horseNumber, raceTime = time });
        }

        foreach (FinalRanking prediction in predictions.OrderBy(static entry => entry.raceTime))
        {
            if (m_finalRanking is [.., var last])
                prediction.raceTime = Math.Max(prediction.raceTime, last.raceTime);
            m_finalRanking.Add(prediction);
        }
    }

    /// <summary>The part of this step, in seconds, that a runner has spent beyond the line.</summary>
    private static float findOvertime(RaceHorseHelper race, int horseNumber) => race.getHorseByHorseNumber(horseNumber) is { } horse
        ? Math.Clamp(race.stadium.findWayBeyondGoal(horse.getGoalDummyPosition()) / Math.Max(horse.getTotalSpeed(), LeastSpeed), 0f, TimeHelper.fixedDeltaTime)
        : 0f;

    private bool isIn(int horseNumber) => findFinalPlace(horseNumber) < m_finalRanking.Count;

    /// <summary>From 0. Those who still run share the place behind the last one who is in.</summary>
    private int findFinalPlace(int horseNumber)
    {
        int place = 0;
        while (place < m_finalRanking.Count && m_finalRanking[place].horseNumber != horseNumber)
            place++;
        return place;
    }

    private void completeLater(RaceHorseHelper race, float seconds)
    {
        if (!CoroutineHelper.isNullInstance())
            CoroutineHelper.instance.After(seconds, () => calcFinalRankingNotYetGoalIn(race));
    }

    public class RacingRanking
    {
        /// <summary>Metres of the course.</summary>
        public float raceLength;
        public int horseNumber;
        public string horseName = "";
        internal int finalPlace;
    }

    public class FinalRanking
    {
        /// <summary>Seconds.</summary>
        public float raceTime;
        public int horseNumber;
        public string horseName = "";
    }
}
