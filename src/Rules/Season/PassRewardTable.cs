namespace Fernhoof;

/// <summary>The rewards of a pass level.</summary>
public class PassRewardRow : TableRow
{
    public int seasonId { get; private set; }
    public int passLevel { get; private set; }

    /// <summary>Experience to leave the level; 0 at the last one.</summary>
    public int needPassExp { get; private set; }

    /// <summary>Item id; 0: nothing.</summary>
    public int freeRewardId { get; private set; }

    public int freeRewardCount { get; private set; }

    /// <summary>Item id; 0: nothing.</summary>
    public int premiumRewardId { get; private set; }

    public int premiumRewardCount { get; private set; }

    /// <summary>Row of the next level; 0 at the last one.</summary>
    public int nextId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        seasonId = toInt(cells, ref column);
        passLevel = toInt(cells, ref column);
        needPassExp = toInt(cells, ref column);
        freeRewardId = toInt(cells, ref column);
        freeRewardCount = toInt(cells, ref column);
        premiumRewardId = toInt(cells, ref column);
        premiumRewardCount = toInt(cells, ref column);
        nextId = toInt(cells, ref column);
    }

    public int getRewardId(bool isPremium) => isPremium ? premiumRewardId : freeRewardId;

    public int getRewardCount(bool isPremium) => isPremium ? premiumRewardCount : freeRewardCount;
}

public class PassRewardTable : Table<PassRewardRow>
{
    public List<PassRewardRow> findRowsBySeasonId(int seasonId) =>
        [.. rows.Where(row => row.seasonId == seasonId).OrderBy(row => row.id)];

    /// <summary>0 when the season has no last level.</summary>
    public int findMaxLevel(int seasonId) =>
        rows.FirstOrDefault(row => row.seasonId == seasonId && row.needPassExp == 0)?.passLevel ?? 0;

    public bool isMaxLevel(int seasonId, int level) => level == findMaxLevel(seasonId);

    /// <summary>0 when the season has no such level.</summary>
    public int findRowId(int seasonId, int level) =>
        rows.FirstOrDefault(row => row.seasonId == seasonId && row.passLevel == level)?.id ?? 0;
}
