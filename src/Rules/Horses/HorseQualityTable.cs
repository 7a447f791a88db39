namespace Fernhoof.Horses;

/// <summary>The row id is the eHorseQuality value.</summary>
public class HorseQualityRow : TableRow
{
    public int nameId { get; private set; }
    public int iconSpriteId { get; private set; }

    /// <summary>Weight in the draw of a new horse's quality.</summary>
    public int percentage { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        iconSpriteId = toInt(cells, ref column);
        percentage = toInt(cells, ref column);
    }
}

public class HorseQualityTable : Table<HorseQualityRow>
{
    /// <summary>Draws a quality; 0 when none can be drawn.</summary>
    public eHorseQuality getDefaultQuality() =>
        (eHorseQuality)(rows.Where(row => row.percentage > 0).ToList().draw(row => row.percentage)?.id ?? 0);
}
