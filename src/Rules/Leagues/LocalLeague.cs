namespace Fernhoof.Leagues;

/// <summary>The player's part in one league, as last heard of it.</summary>
public class LocalLeague : LocalBaseItem
{
    public enum eReceiveReward
    {
        None = 0,
        Reward = 1,
        Get = 2,
    }

    [Serialized] private int m_raceId;
    [Serialized] private int m_open;
    [Serialized] private int m_ranking;
    [Serialized] private int m_receive;
    [Serialized] private int m_version;
    [Serialized] private int m_prize;
    [Serialized] private int m_playedVersion;

    public int raceId { get => m_raceId; set => m_raceId = value; }

    /// <summary>1 while the league is open.</summary>
    public int open { get => m_open; set => m_open = value; }

    /// <summary>Place on the leaderboard, from 0.</summary>
    public int ranking { get => m_ranking; set => m_ranking = value; }

    /// <summary>An <see cref="eReceiveReward"/> value.</summary>
    public int receive { get => m_receive; set => m_receive = value; }

    /// <summary>The season whose results were read last.</summary>
    public int version { get => m_version; set => m_version = value; }

    /// <summary>The player's score in that season.</summary>
    public int prize { get => m_prize; set => m_prize = value; }

    /// <summary>The season in which the player raced last; 0 for never.</summary>
    public int playedVersion { get => m_playedVersion; set => m_playedVersion = value; }
    public int leagueType => childType;

    /// <summary>
    /// The season whose result comes next. Who stays away for several seasons is still paid for those that he raced in, and for
    /// the one after them: his last race may have run past the end.
    /// </summary>
    /// <param name="ended">The season that ended last.</param>
    public int findNextResult(int ended) =>
        m_playedVersion == 0 || m_playedVersion < m_version ? ended : Math.Min(m_version == 0 ? m_playedVersion : m_version + 1, ended);

    /// <summary>A prize waits for the player. He need not have seen yet how the season that he raced in has ended.</summary>
    /// <param name="ended">The season that ended last.</param>
    public bool hasPrize(int ended) =>
        m_receive == (int)eReceiveReward.Reward || (m_playedVersion > m_version && m_playedVersion <= ended);

    /// <summary>Becomes the entry of the player's league item; results start afresh.</summary>
    public void setItem(LocalBaseItem item)
    {
        takeIdentity(item);
        m_ranking = 0;
        m_receive = (int)eReceiveReward.None;
        m_version = 0;
        m_prize = 0;
        m_playedVersion = 0;
    }
}
