/*
 * Counts finishes with one Ranking entry for each place. findRankingAndCreate works on exactly one
 * place and adds it when missing, while findRanking and findRankingCount take in the better places
 * too.
 */
namespace Fernhoof.Races;

/// <summary>The player's finishes in one race.</summary>
public class Race
{
    [Serialized] private int m_raceId;
    [Serialized] private List<Ranking> m_rankings = [];
    [Serialized] private bool m_isReceive;

    public int raceId => m_raceId;

    /// <summary>The race's one-time reward was taken.</summary>
    public bool isReceive { get => m_isReceive; set => m_isReceive = value; }

    public Race()
    {
    }

    public Race(int raceId)
    {
        m_raceId = raceId;
    }

    public Ranking findRankingAndCreate(int ranking)
    {
        Ranking? entry = m_rankings.Find(entry => entry.ranking == ranking);
        if (entry == null)
        {
            entry = new Ranking(ranking);
            m_rankings.Add(entry);
        }
        return entry;
    }

    /// <summary>The finishes at this rank or better.</summary>
    public List<Ranking> findRanking(int ranking) => m_rankings.FindAll(entry => entry.ranking <= ranking);

    /// <summary>
    /// With 2 first, 1 second and 4 third places, asking for 2 gives 2 + 1 = 3.
    /// </summary>
    public int findRankingCount(int ranking) => findRanking(ranking).Sum(entry => entry.count);

    /// <summary>
    /// An entry alone proves no finish, because LocalRaceRankingRecord.isSatisfied can create one
    /// just by asking; so the count decides.
    /// </summary>
    public bool isActuallyRanking() => m_rankings.Exists(entry => entry.count > 0);
}
