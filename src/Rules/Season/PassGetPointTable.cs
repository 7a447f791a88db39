/*
 * Maps each kind of player action to the pass experience it earns.
 */
namespace Fernhoof.Season;

/// <summary>Pass experience for what the player does.</summary>
public class PassGetPointRow : TableRow
{
    public eSeasonPassPoint pointType { get; private set; }
    public int pointTypeNameId { get; private set; }
    public int passExp { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        pointType = toEnum<eSeasonPassPoint>(cells, ref column);
        pointTypeNameId = toInt(cells, ref column);
        passExp = toInt(cells, ref column);
    }
}

public class PassGetPointTable : Table<PassGetPointRow>
{
    /// <summary>
    /// With two rows of one type the first counts; with none the result is null and
    /// ProtocolAddSeasonPassPoint adds nothing.
    /// </summary>
    public PassGetPointRow? findRow(eSeasonPassPoint pointType) => rows.FirstOrDefault(row => row.pointType == pointType);
}
