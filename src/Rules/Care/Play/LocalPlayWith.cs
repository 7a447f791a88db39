namespace Fernhoof.Care;

/// <summary>How the horse took to being asked for one trick.</summary>
public class LocalPlayWith
{
    [Serialized] private ePlayWithId m_id;
    [Serialized] private int m_refuseCount;
    [Serialized] private long m_coolTime;
    [Serialized] private int m_showAdCount;

    public ePlayWithId id => m_id;

    /// <summary>Refusals in a row.</summary>
    public int refuseCount { get => m_refuseCount; set => m_refuseCount = value; }

    /// <summary>Ticks until the trick may be asked for again; 0 for none.</summary>
    public long coolTime { get => m_coolTime; set => m_coolTime = value; }

    /// <summary>Adverts watched today to clear the wait.</summary>
    public int showAdCount { get => m_showAdCount; set => m_showAdCount = value; }

    public LocalPlayWith()
    {
    }

    public LocalPlayWith(ePlayWithId id)
    {
        m_id = id;
    }

    public void resetShowAdCount() => m_showAdCount = 0;
}
