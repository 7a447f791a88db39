namespace Fernhoof.Horses;

/// <summary>A surface. The row id is the ePreferenceTrack value.</summary>
public class TrackTypeRow : TableRow
{
    public int Name_Id { get; private set; }
    public int iconId { get; private set; }

    /// <summary>Weight in the odds of a growing foal.</summary>
    public float percentage { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        Name_Id = toInt(cells, ref column);
        iconId = toInt(cells, ref column);
        percentage = toFloat(cells, ref column);
    }
}

public class TrackTypeTable : Table<TrackTypeRow>
{
    public IReadOnlyList<TrackTypeRow> findTrackTypeRows() => rows;
}
