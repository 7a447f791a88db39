/*
 * Finds the name id for a preferred position by matching row ids with the enum's number; a value
 * without a row gives null.
 */
namespace Fernhoof.Horses;

/// <summary>The row id is the ePreferencePosition value.</summary>
public class HorsePreferenceRow : TableRow
{
    public int name_Id { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        name_Id = toInt(cells, ref column);
    }
}

public class HorsePreferenceTable : Table<HorsePreferenceRow>
{
    public HorsePreferenceRow? findPreferenceRow(ePreferencePosition ePrefer) =>
        rows.FirstOrDefault(row => row.id == (int)ePrefer);
}
