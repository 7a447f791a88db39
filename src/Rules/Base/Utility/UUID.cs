namespace MurvexHelper;

/// <summary>Counts up from 1. Each owner has its own, so its numbers are unique only there.</summary>
public class UUID
{
    [Serialized] private long m_id;

    public void initialize() => m_id = 0;

    public long get() => ++m_id;
}
