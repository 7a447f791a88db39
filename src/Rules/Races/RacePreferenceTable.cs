namespace Fernhoof.Races;

/// <summary>How a horse that likes a place in the field runs the sections of a track.</summary>
public class RacePreferenceRow : TableRow
{
    private readonly List<float> m_distances = [];

    public ePreferencePosition preference { get; private set; }
    public eTrackLength trackLength { get; private set; }

    /// <summary>Speed gained in each section.</summary>
    public IReadOnlyList<float> distances => m_distances;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        preference = toEnum<ePreferencePosition>(cells, ref column);
        trackLength = toEnum<eTrackLength>(cells, ref column);
        for (int i = 0; i < 10; i++)
            m_distances.Add(toFloat(cells, ref column));
    }
}

public class RacePreferenceTable : Table<RacePreferenceRow>
{
    public RacePreferenceRow? findPreferenceRow(ePreferencePosition preference, eTrackLength trackLength) =>
        rows.FirstOrDefault(row => row.preference == preference && row.trackLength == trackLength);
}
