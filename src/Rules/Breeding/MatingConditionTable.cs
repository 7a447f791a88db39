/*
 * Lists gold, gems and condition by the kind and grade of a parent; MatingCost looks up both
 * parents here and adds up their prices.
 */
namespace Fernhoof.Breeding;

/// <summary>What a parent of a kind and grade costs and needs.</summary>
public class MatingConditionRow : TableRow
{
    public int kindId { get; private set; }
    public eHorseGrade grade { get; private set; }
    public int gold { get; private set; }
    public int gem { get; private set; }
    public int condition { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Each read moves column on, so these lines must keep the order of the cells.
        kindId = toInt(cells, ref column);
        grade = toEnum<eHorseGrade>(cells, ref column);
        gold = toInt(cells, ref column);
        gem = toInt(cells, ref column);
        condition = toInt(cells, ref column);
    }
}

public class MatingConditionTable : Table<MatingConditionRow>
{
    /// <summary>
    /// The first matching row counts. Without one the result is null, which MatingCost takes as a
    /// price of 0.
    /// </summary>
    public MatingConditionRow? find(int kindId, eHorseGrade grade) =>
        rows.FirstOrDefault(row => row.kindId == kindId && row.grade == grade);
}
