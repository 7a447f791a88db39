/*
 * Turns a race's full rewards into what one place earns. RaceRewardTable finds the row by race
 * type, number of runners and place, and that row's parse methods apply its percentages through
 * share.
 */
namespace Fernhoof.Races;

/// <summary>What share of a race's rewards a place earns.</summary>
public class RaceRewardRow : TableRow
{
    public int raceType { get; private set; }
    public int horseCount { get; private set; }
    public int ranking { get; private set; }
    public int goldPercent { get; private set; }
    public int expPercent { get; private set; }
    public int cashPercent { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        raceType = toInt(cells, ref column);
        horseCount = toInt(cells, ref column);
        ranking = toInt(cells, ref column);
        goldPercent = toInt(cells, ref column);
        expPercent = toInt(cells, ref column);
        cashPercent = toInt(cells, ref column);
    }

    public int parseGold(int gold) => share(gold, goldPercent);

    public int parseExp(int exp) => share(exp, expPercent);

    public int parseCash(int cash) => share(cash, cashPercent);

    /// <summary>
    /// The product is a long because it can outgrow an int: 50,000,000 at 60 percent passes through
    /// 3,000,000,000 before becoming 30,000,000. Division drops the fraction, so 50 percent of 99
    /// is 49.
    /// </summary>
    private static int share(int reward, int percent) => (int)((long)reward * percent / 100);
}

public class RaceRewardTable : Table<RaceRewardRow>
{
    public RaceRewardRow? find(int horseCount, int ranking) => findByRaceType((int)eRaceMode.Normal, horseCount, ranking);

    /// <summary>
    /// All three values must match exactly; callers get null for a place without a row.
    /// </summary>
    public RaceRewardRow? findByRaceType(int raceType, int horseCount, int ranking) => rows.FirstOrDefault(row =>
        row.raceType == raceType && row.horseCount == horseCount && row.ranking == ranking);
}
