namespace Fernhoof.Horses;

/// <summary>The coat of a horse. The row id is its item id.</summary>
public class HorseTotalRow : TableRow
{
    public int textureId { get; private set; }

    /// <summary>Colour of mane and tail.</summary>
    public string furHexcoded { get; private set; } = "";

    public int spriteId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        textureId = toInt(cells, ref column);
        furHexcoded = toString(cells, ref column, false);
        spriteId = toInt(cells, ref column);
    }
}

public class HorseTotalTable : Table<HorseTotalRow>;
