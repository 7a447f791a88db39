using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>The times that a runner needs for the sections of a track, in seconds.</summary>
public class RaceFurlongTimeRecord
{
    [Serialized] private List<float> m_furlongTimes = [];

    public void addFurlongTime(float furlongTime)
    {
        if (Logx.isActive)
            Logx.assert(furlongTime > 0, "Invalid furlong time {0}", furlongTime);

        m_furlongTimes.Add(furlongTime);
    }

    public float totalTime() => m_furlongTimes.Sum();

    /// <summary>0 for a section that is not there.</summary>
    public float getFulongTime(int index) => m_furlongTimes.ElementAtOrDefault(index);

    /// <summary>
    /// What a runner with these times is like, in metres a second: speed over the whole way, gallop in its fastest section.
    /// Sections count up to the first one without a time.
    /// </summary>
    public RaceHorseStat calcRaceHorseStat(eTrackLength trackLength)
    {
        var stat = new RaceHorseStat
        {
            speed = RaceRules.getRealTrackLength(trackLength) / totalTime(),
            gallop = float.MinValue,
            acceleration = RandomSource.Current.Range(1f, 3f),
        };
        RaceFurlongDistanceRow? row = GameTableHelper.instance.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)trackLength);
        for (int i = 0; row is not null && getFulongTime(i) > 0f; i++)
            stat.gallop = Math.Max(stat.gallop, row.getSectionDistance(i) / getFulongTime(i));

        return stat;
    }
}
