namespace Fernhoof;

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
    public int leagueType => childType;

    /// <summary>Becomes the entry of the player's league item; results start afresh.</summary>
    public void setItem(LocalBaseItem item)
    {
        takeIdentity(item);
        m_ranking = 0;
        m_receive = (int)eReceiveReward.None;
        m_version = 0;
        m_prize = 0;
    }
}
