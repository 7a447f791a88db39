/*
 * Holds an event type and its time in serialized fields, read and written through properties.
 */
namespace Fernhoof.Base;

public class LocalHorseCoolTime
{
    [Serialized] private eItemEvent m_type;
    [Serialized] private long m_coolTime;

    public eItemEvent type { get => m_type; set => m_type = value; }
    public long coolTime { get => m_coolTime; set => m_coolTime = value; }

    public LocalHorseCoolTime()
    {
    }

    /// <summary>
    /// Leaves the time at 0 until set.
    /// </summary>
    public LocalHorseCoolTime(eItemEvent eventType)
    {
        m_type = eventType;
    }
}
