namespace Fernhoof;

/// <summary>The times that a runner needs for the sections of a track, in seconds.</summary>
public class RaceFurlongTimeRecord
{
    [Serialized] private List<float> m_furlongTimes = [];

    public IReadOnlyList<float> furlongTimes => m_furlongTimes;

    public void addFurlongTime(float furlongTime)
    {
        if (Logx.isActive)
            Logx.assert(furlongTime > 0, "Invalid furlong time {0}", furlongTime);

        m_furlongTimes.Add(furlongTime);
    }
}
