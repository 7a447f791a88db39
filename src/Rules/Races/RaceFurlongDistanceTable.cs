namespace Fernhoof.Races;

/// <summary>The marks along a track. The row id is the track length.</summary>
public class RaceFurlongDistanceRow : TableRow
{
    private readonly List<float> m_distances = [];

    public eTrackLength trackLength { get; private set; }

    /// <summary>Metres from the start; 0 beyond the end of a short track.</summary>
    public IReadOnlyList<float> distances => m_distances;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        trackLength = toEnum<eTrackLength>(cells, ref column);
        for (int i = 0; i < 10; i++)
            m_distances.Add(toFloat(cells, ref column));
    }

    public float getDistance(int index) => distances.ElementAtOrDefault(index);

    public float getSectionDistance(int index) => getDistance(index) - getDistance(index - 1);

    public int getCount() => distances.Count;

    /// <summary>The length of the track: its last mark.</summary>
    public float getLength() => distances.LastOrDefault(distance => distance != 0);
}

public class RaceFurlongDistanceTable : Table<RaceFurlongDistanceRow>;
