namespace Fernhoof.Races;

/// <summary>How often the player finished a race at one rank.</summary>
public class Ranking
{
    [Serialized] private int m_ranking;
    [Serialized] private int m_count;

    public int ranking => m_ranking;
    public int count => m_count;

    public Ranking()
    {
    }

    public Ranking(int ranking)
    {
        m_ranking = ranking;
    }

    public void incCount() => m_count++;

    public bool isSatisfied(int count) => m_count >= count;
}
