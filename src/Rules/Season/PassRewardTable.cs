namespace Fernhoof.Season;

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

    /// <summary>The same level in a season that comes so many seasons later.</summary>
    public PassRewardRow repeat(int seasons)
    {
        if (seasons == 0)
            return this;

        int ids = seasons * PassRewardTable.IdsPerSeason;
        var later = (PassRewardRow)copy(id + ids);
        later.seasonId += seasons;
        later.nextId += nextId == 0 ? 0 : ids;
        return later;
    }
}

/// <summary>Rewards never run out: the seasons after the newest one have those of the first ones again.</summary>
public class PassRewardTable : Table<PassRewardRow>
{
    /// <summary>Ids are season * 100 + level.</summary>
    public const int IdsPerSeason = 100;

    private int m_seasons;

    public override PassRewardRow? getRow(int row)
    {
        int later = toLater(row / IdsPerSeason);
        return later == 0 ? base.getRow(row) : base.getRow(row - (later * IdsPerSeason))?.repeat(later);
    }

    public List<PassRewardRow> findRowsBySeasonId(int seasonId)
    {
        int later = toLater(seasonId);
        return [.. rows.Where(row => row.seasonId == seasonId - later).OrderBy(static row => row.id).Select(row => row.repeat(later))];
    }

    /// <summary>0 when the season has no last level.</summary>
    public int findMaxLevel(int seasonId) =>
        rows.FirstOrDefault(row => row.seasonId == seasonId - toLater(seasonId) && row.needPassExp == 0)?.passLevel ?? 0;

    public bool isMaxLevel(int seasonId, int level) => level == findMaxLevel(seasonId);

    /// <summary>0 when the season has no such level.</summary>
    public int findRowId(int seasonId, int level)
    {
        int later = toLater(seasonId);
        return rows.FirstOrDefault(row => row.seasonId == seasonId - later && row.passLevel == level)?.repeat(later).id ?? 0;
    }

    protected override void loadDone()
    {
        base.loadDone();
        m_seasons = rows.Select(static row => row.seasonId).DefaultIfEmpty().Max();
    }

    /// <summary>How many seasons later than the one with the same rewards in the file.</summary>
    private int toLater(int seasonId) => seasonId <= m_seasons || m_seasons == 0 ? 0 : (seasonId - 1) / m_seasons * m_seasons;
}
