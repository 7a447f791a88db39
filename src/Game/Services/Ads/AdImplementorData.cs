namespace Fernhoof.Services;

/// <summary>Keeps ads apart: by calls that are refused between two of them, by time, or both. 0 sets no limit.</summary>
public class AdImplementorData(int coolTimeSecond, int interval)
{
    private readonly int m_coolTimeSecond = coolTimeSecond;
    private readonly int m_interval = interval;
    private long m_coolTime;
    private int m_count;

    /// <summary>Whether an ad may be shown now; if so, the wait for the next one begins.</summary>
    public bool tryShow()
    {
        if (m_coolTimeSecond > 0 && TimeHelper.isCoolTime(m_coolTime))
            return false;

        if (m_interval > 0)
        {
            if (m_count < m_interval)
            {
                m_count++;
                return false;
            }

            m_count = 0;
        }

        if (m_coolTimeSecond > 0)
            m_coolTime = TimeHelper.getCoolTime(m_coolTimeSecond);
        return true;
    }
}
