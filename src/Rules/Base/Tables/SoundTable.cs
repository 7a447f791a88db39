/*
 * Loads sound rows by id; the table creates each row and has it parse its own cells.
 */
namespace Fernhoof.Base;

/// <summary>A sound. The row id is the eSfxId value.</summary>
public class SoundRow : TableRow
{
    public int resourceId { get; private set; }
    public bool isLoop { get; private set; }
    public float volume { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // These reads share one column index, so their order must match the file's columns.
        resourceId = toInt(cells, ref column);
        isLoop = toBool(cells, ref column);
        volume = toFloat(cells, ref column);
    }
}

public class SoundTable : Table<SoundRow>;
