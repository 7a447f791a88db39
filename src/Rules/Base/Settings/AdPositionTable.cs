/*
 * Reads advert positions from a table, one row each with a format, two switches, a cool-time id
 * and an interval count.
 */
namespace Fernhoof.Base;

public class AdPositionRow : TableRow
{
    public eAdFormat format { get; private set; }
    public bool isAffectNodAds { get; private set; }
    public bool isActive { get; private set; }
    public int coolTimeId { get; private set; }
    public int intervalCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // The column travels by ref through these calls, so their order is the column order of the
        // table.
        format = toEnum<eAdFormat>(cells, ref column);
        isAffectNodAds = toBool(cells, ref column);
        isActive = toBool(cells, ref column);
        coolTimeId = toInt(cells, ref column);
        intervalCount = toInt(cells, ref column);
    }
}

public class AdPositionTable : Table<AdPositionRow>;
