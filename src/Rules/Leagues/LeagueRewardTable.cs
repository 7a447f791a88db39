namespace Fernhoof.Leagues;

/// <summary>The prize of the places from rankMin to rankMax of a league.</summary>
public class LeagueRewardRow : TableRow
{
    /// <summary>The item id of the league.</summary>
    public int leagueId { get; private set; }

    public int rankMin { get; private set; }
    public int rankMax { get; private set; }
    public int rewardId { get; private set; }
    public int rewardCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        leagueId = toInt(cells, ref column);
        rankMin = toInt(cells, ref column);
        rankMax = toInt(cells, ref column);
        rewardId = toInt(cells, ref column);
        rewardCount = toInt(cells, ref column);
    }
}

public class LeagueRewardTable : Table<LeagueRewardRow>
{
    /// <summary>Places below the last row get its prize too.</summary>
    public LeagueRewardRow? findPrizeRow(int legueId, int rank)
    {
        List<LeagueRewardRow> league = findRowByLeagueId(legueId);
        return league.Find(row => row.rankMin <= rank && rank <= row.rankMax) ?? league.LastOrDefault();
    }

    public List<LeagueRewardRow> findRowByLeagueId(int leagueId) => [.. rows.Where(row => row.leagueId == leagueId)];
}
