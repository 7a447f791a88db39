namespace MurvexHelper;

/// <summary>Tells its owner when a period is over. The owner feeds it the frame times.</summary>
public class UpdateTimer
{
    private float m_updateTime;
    private float m_elapsedTime;

    /// <param name="updateTime">Seconds.</param>
    /// <param name="immediately">The first update already ends a period.</param>
    public void initialize(float updateTime, bool immediately = false)
    {
        m_updateTime = updateTime;
        m_elapsedTime = immediately ? updateTime : 0f;
    }

    public void clearElapsedTime() => m_elapsedTime = 0f;

    /// <summary>True when a period is over; what was too much is not carried on.</summary>
    public bool update(float dt)
    {
        m_elapsedTime += dt;
        if (m_elapsedTime < m_updateTime)
            return false;

        m_elapsedTime = 0f;
        return true;
    }
}
