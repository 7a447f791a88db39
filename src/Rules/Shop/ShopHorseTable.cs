/*
 * Holds the shop's horse settings by player level and answers which row applies, which place is
 * locked and which quality a new horse gets. Each row covers a range of levels and is filled once
 * by parse. ShopHorseTable finds the row for a level, and the row then draws a quality by weight.
 * Grades, prices and the table's currencies are parallel lists: the same index means the same
 * place in each of them.
 */
namespace Fernhoof.Shop;

/// <summary>What the four places of the horse shop offer to players of these levels.</summary>
public class ShopHorseRow : TableRow
{
    private readonly List<int> m_horseGrades = [];
    private readonly List<int> m_horsePrices = [];

    public int userLevelMin { get; private set; }
    public int userLevelMax { get; private set; }

    /// <summary>Player level from which horses for gems can be bought.</summary>
    public int cash2UnlockUserLevel { get; private set; }

    public IReadOnlyList<int> horseKinds { get; private set; } = [];
    public IReadOnlyList<int> horseQualities { get; private set; } = [];

    /// <summary>Weights of the qualities, place by place.</summary>
    public IReadOnlyList<float> qualityPercentages { get; private set; } = [];

    public IReadOnlyList<int> horseGrades => m_horseGrades;
    public IReadOnlyList<int> horsePrices => m_horsePrices;

    /// <summary>
    /// The column moves on by reference from call to call, so the order of these statements is the
    /// order of the cells in the table. Swapping two of them would still run but put values into
    /// the wrong properties.
    /// </summary>
    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        userLevelMin = toInt(cells, ref column);
        userLevelMax = toInt(cells, ref column);
        // Grade and price alternate in the cells, place by place. The count must agree with
        // shopPriceTypes, whose length decides how many grades ShopHorseRules reads. The lists are
        // only added to, so parsing a row twice would double them, and isLocked, which looks at
        // the last index, would then lock place 7 instead of place 3.
        for (int place = 0; place < 4; place++)
        {
            m_horseGrades.Add(toInt(cells, ref column));
            m_horsePrices.Add(toInt(cells, ref column));
        }

        cash2UnlockUserLevel = toInt(cells, ref column);
        horseKinds = toList<int>(cells, ',', ref column) ?? [];
        horseQualities = toList<int>(cells, ',', ref column) ?? [];
        qualityPercentages = toList<float>(cells, ',', ref column) ?? [];
    }

    /// <summary>The best of them is for players with some experience.</summary>
    public bool isLocked(int place, int userLevel) => place + 1 == m_horseGrades.Count && userLevel < cash2UnlockUserLevel;

    /// <summary>
    /// Pairs each quality with the weight at the same index and lets the selector draw one id. Zip
    /// stops at the shorter list: with three qualities and two weights the third can't be drawn.
    /// </summary>
    public eHorseQuality drawHorseQuality()
    {
        ProbabilityHelper.Selector selector = new();
        foreach ((int quality, float weight) in horseQualities.Zip(qualityPercentages))
            selector.add(quality, weight);

        return (eHorseQuality)selector.selectId();
    }
}

public class ShopHorseTable : Table<ShopHorseRow>
{
    /// <summary>The currencies of the four places.</summary>
    public IReadOnlyList<eShopPrice> shopPriceTypes { get; } =
        [eShopPrice.Gold, eShopPrice.Gold, eShopPrice.Cash, eShopPrice.Cash];

    /// <summary>
    /// Both ends of the range count, and the first fitting row wins: with rows for 1 to 10 and 10
    /// to 20, level 10 gets the first. A level outside the ranges gives null, which callers must
    /// handle, since the assertion is made only while logging is active.
    /// </summary>
    public ShopHorseRow? getShopHorseRowData(int userLevel)
    {
        ShopHorseRow? row = rows.FirstOrDefault(row => row.userLevelMin <= userLevel && userLevel <= row.userLevelMax);
        if (Logx.isActive)
            Logx.assert(row != null, "ShopHorseRowData is null, not found PlayerLevel {0}", userLevel);

        return row;
    }
}
