/*
 * Reads the login reward table and picks the rows of one cycle type. Rows keep their table order,
 * and LocalLoginRewards opens them in that order.
 */
namespace Fernhoof.Rewards;

public class LoginRewardRow : TableRow
{
    public eLoginReward type { get; private set; }
    public int day { get; private set; }

    /// <summary>Item id.</summary>
    public int rewardId { get; private set; }

    public int rewardCount { get; private set; }
    public bool isContinue { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // All reads share the column position, so their order must match the columns of the table.
        type = toEnum<eLoginReward>(cells, ref column);
        day = toInt(cells, ref column);
        rewardId = toInt(cells, ref column);
        rewardCount = toInt(cells, ref column);
        isContinue = toBool(cells, ref column);
    }
}

public class LoginRewardTable : Table<LoginRewardRow>
{
    public List<LoginRewardRow> findRows(eLoginReward type) => [.. rows.Where(row => row.type == type)];
}
