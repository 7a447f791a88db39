namespace Fernhoof.Races;

/// <summary>
/// The player's career: the last race, the worlds, every finish, and the advantage that eases the field for a
/// player who keeps failing to open the next race.
/// </summary>
public partial class RaceRecord
{
    private const int LastPrize = 3;

    [Serialized] private int m_worIdId;
    [Serialized] private int m_tourmentId;
    [Serialized] private int m_raceId;
    [Serialized] private List<World> m_world = [];
    [Serialized] private List<Race> m_races = [];
    [Serialized] private float m_advantagePoint;
    [Serialized] private int m_advantageAddCount;
    [Serialized] private int m_advantagePlayCount;
    [Serialized] private int m_passedRaceId;

    public int worIdId { get => m_worIdId; set => m_worIdId = value; }
    public int tourmentId { get => m_tourmentId; set => m_tourmentId = value; }
    public int raceId { get => m_raceId; set => m_raceId = value; }
    public List<World> worldList { get => m_world; set => m_world = value; }
    public List<Race> raceList { get => m_races; set => m_races = value; }
    public float advantagePoint { get => m_advantagePoint; set => m_advantagePoint = value; }
    public int advantageAddCount { get => m_advantageAddCount; set => m_advantageAddCount = value; }
    public int advantagePlayCount { get => m_advantagePlayCount; set => m_advantagePlayCount = value; }

    /// <summary>
    /// The last race of the road that has opened its next one. What was open once stays open, whatever the tables ask for
    /// later.
    /// </summary>
    public int passedRaceId => m_passedRaceId;

    /// <summary>Whether a race was finished often and well enough; no requirement (any 0) is always met.</summary>
    public bool isOpen(int raceId, int ranking, int count)
    {
        if (raceId == 0 || ranking == 0 || count == 0)
            return true;
        return raceId <= m_passedRaceId || getRankingCount(raceId, ranking) >= count;
    }

    /// <summary>How many of the places that open a race are reached: all of them where it is open, whatever it asked for then.</summary>
    public int countPlaces(RaceRow row) => isOpen(row.needRankingRaceId, row.needRanking, row.needRankingCount)
        ? row.needRankingCount
        : getRankingCount(row.needRankingRaceId, row.needRanking);

    public void setPassed(int raceId) => m_passedRaceId = Math.Max(m_passedRaceId, raceId);

    /// <summary>Early saved games did not note how far the road was open: where the player has run, it was.</summary>
    public void renewPassed()
    {
        int[] finished = [.. m_races.Where(static race => race.isActuallyRanking()).Select(static race => race.raceId).OrderDescending()];
        if (m_passedRaceId == 0 && finished is [var last, var before, ..])
            m_passedRaceId = getRankingCount(last, LastPrize) > 0 ? last : before;
    }

    /// <summary>How often a race was finished at this rank or better.</summary>
    public int getRankingCount(int raceId, int ranking) => findRace(raceId)?.findRankingCount(ranking) ?? 0;

    /// <summary>The prize money of all finishes together.</summary>
    public long countPrizeMoney() => m_races.Sum(static race => GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.raceId) is { } row
        ? race.findRanking(row.horseCount).Sum(finish => finish.count * (long)row.findPrize(finish.ranking))
        : 0L);

    public List<Ranking>? getRanking(int raceId, int ranking) => findRace(raceId)?.findRanking(ranking);

    public bool IsPlay(int raceId) => findRace(raceId) != null;

    public void setAdvantage(int raceId, int playCount, int maxCount, float point)
    {
        if (!IsPlay(raceId))
            return;
        m_advantagePlayCount++;
        if (m_advantagePlayCount < playCount || m_advantageAddCount >= maxCount)
            return;
        m_advantagePoint += point;
        m_advantageAddCount++;
    }

    public void setAdvantageClear(int raceId)
    {
        if (!IsPlay(raceId))
            return;
        m_advantagePoint = 0;
        m_advantageAddCount = 0;
        m_advantagePlayCount = 0;
    }

    public bool isReceive(int raceId) => findRace(raceId)?.isReceive ?? false;

    public void setReceive(int raceId)
    {
        if (findRace(raceId) is { } race)
            race.isReceive = true;
    }

    public Race? findRace(int raceId) => m_races.Find(race => race.raceId == raceId);
}
