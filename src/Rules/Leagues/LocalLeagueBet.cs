namespace Fernhoof.Leagues;

/// <summary>The runner that the player cheers for in a league race.</summary>
public class LocalLeagueBet : LocalBaseItem
{
    [Serialized] private int m_leagueKind;
    [Serialized] private int m_cheerCount;
    [Serialized] private int m_betNumber;

    /// <summary>An <see cref="eLeague"/> value.</summary>
    public int leagueKind { get => m_leagueKind; set => m_leagueKind = value; }
    public int cheerCount { get => m_cheerCount; set => m_cheerCount = value; }
    public int betNumber { get => m_betNumber; set => m_betNumber = value; }

    public void setItem(LocalBaseItem item, int leagueKind)
    {
        takeIdentity(item);
        m_leagueKind = leagueKind;
        m_cheerCount = 0;
        m_betNumber = 0;
    }
}
