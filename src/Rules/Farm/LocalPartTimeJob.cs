/*
 * Keeps two counters for one job id. The id is set by the constructor and has no setter;
 * resetDailyValues clears both counters and leaves the id as it is.
 */
namespace Fernhoof.Farm;

/// <summary>How often a part-time job was done today.</summary>
public class LocalPartTimeJob
{
    [Serialized] private ePartTimeJobId m_id;
    [Serialized] private int m_playCount;
    [Serialized] private int m_showAdCount;

    public ePartTimeJobId id => m_id;
    public int playCount { get => m_playCount; set => m_playCount = value; }
    public int showAdCount { get => m_showAdCount; set => m_showAdCount = value; }

    public LocalPartTimeJob()
    {
    }

    public LocalPartTimeJob(ePartTimeJobId id)
    {
        m_id = id;
    }

    public void resetDailyValues()
    {
        m_playCount = 0;
        m_showAdCount = 0;
    }
}
