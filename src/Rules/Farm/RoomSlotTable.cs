namespace Fernhoof.Farm;

/// <summary>A place in a room of the farm.</summary>
public class RoomSlotRow : TableRow
{
    public int type { get; private set; }

    /// <summary>An eFarmHouse value.</summary>
    public int kind { get; private set; }

    /// <summary>Number of the place, from 1.</summary>
    public int count { get; private set; }

    /// <summary>1: comes with the room. The foal barn has one place at first, and grows up to these.</summary>
    public int isDefault { get; private set; }

    /// <summary>The first price counts from player level level1 on.</summary>
    public eCurrency priceType1 { get; private set; }

    public int unlockPrice1 { get; private set; }
    public int level1 { get; private set; }

    /// <summary>The second price counts below that level.</summary>
    public eCurrency priceType2 { get; private set; }

    public int unlockPrice2 { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        type = toInt(cells, ref column);
        kind = toInt(cells, ref column);
        count = toInt(cells, ref column);
        isDefault = toInt(cells, ref column);
        priceType1 = toEnum<eCurrency>(cells, ref column);
        unlockPrice1 = toInt(cells, ref column);
        level1 = toInt(cells, ref column);
        priceType2 = toEnum<eCurrency>(cells, ref column);
        unlockPrice2 = toInt(cells, ref column);
    }
}

public class RoomSlotTable : Table<RoomSlotRow>
{
    public RoomSlotRow? findItemBoxRow(int id) => rows.FirstOrDefault(row => row.id == id);

    public RoomSlotRow? findRow(int kind, int count) =>
        rows.FirstOrDefault(row => row.kind == kind && row.count == count);

    public int findMaxSlotCount(int kind) =>
        rows.Where(row => row.kind == kind).Select(row => row.count).DefaultIfEmpty().Max();

    /// <summary>The places that a room can have in the end.</summary>
    public int findLimit(int kind) => (eFarmHouse)kind == eFarmHouse.FoalHouse ? findDefaultSlotCount(kind) : findMaxSlotCount(kind);

    public int findDefaultSlotCount(int kind) => findDefault(kind).Count;

    public List<RoomSlotRow> findDefault(int kind) => [.. rows.Where(row => row.kind == kind && row.isDefault == 1)];
}
