namespace Fernhoof.Races;

/// <summary>The times that runners need for the sections of a track.</summary>
public class RaceFurlongTimeRecordRow : TableRow
{
    private readonly List<fMinMax> m_furlongTimes = [];


    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        for (int section = 0; section < 10; section++)
            m_furlongTimes.Add(new(toFloat(cells, ref column), toFloat(cells, ref column)));
    }

    /// <summary>A time for each section in use.</summary>
    public RaceFurlongTimeRecord getRandRaceFurlongTimeRecord()
    {
        RaceFurlongTimeRecord record = new();
        foreach (fMinMax time in m_furlongTimes.Where(time => time.min > 0))
            record.addFurlongTime(time.value);

        return record;
    }
}

public class RaceFurlongTimeRecordTable : Table<RaceFurlongTimeRecordRow>;
