namespace Fernhoof.Horses;

/// <summary>A bonus that a potential slot can hold.</summary>
public class HorsePotentialRow : TableRow
{
    public int potentialType { get; private set; }

    /// <summary>An eBuff value.</summary>
    public int buffType { get; private set; }

    public int buffValue { get; private set; }

    /// <summary>Weight within its potential type.</summary>
    public float percentage { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        potentialType = toInt(cells, ref column);
        buffType = toInt(cells, ref column);
        buffValue = toInt(cells, ref column);
        percentage = toFloat(cells, ref column);
    }
}

public class HorsePotentialTable : Table<HorsePotentialRow>
{
    public List<HorsePotentialRow> findRowListByPotentialType(int potentialType) =>
        [.. rows.Where(row => row.potentialType == potentialType)];

    public HorsePotentialRow? draw(int potentialType) =>
        findRowListByPotentialType(potentialType).draw(row => row.percentage);

    /// <summary>The weight of each amount, whatever it is added to.</summary>
    public Dictionary<int, decimal> getBuffProbabilities(int potentialType) => findRowListByPotentialType(potentialType)
        .GroupBy(row => row.buffValue)
        .ToDictionary(amount => amount.Key, amount => amount.Sum(row => (decimal)row.percentage));
}
