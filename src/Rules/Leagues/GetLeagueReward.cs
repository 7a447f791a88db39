/*
 * Turns a league placing into a currency item. The league kind leads to a ticket row, whose id
 * selects the prize row together with the player's place; the currency in the request selects the
 * item to add. The refusals come before the first write, so a refused request leaves the entry's
 * reward state as it was.
 */
using Fernhoof.Items;

namespace Fernhoof.Leagues;

public class C2S_GetLeagueReward : C2S
{
    public eLeague leagueType;
    public eCurrency currency;

    public C2S_GetLeagueReward() => m_pid = (int)eProtocol.GetLeagueReward;
}

public class S2C_GetLeagueReward : S2C
{
    public int open;
    public LocalBaseItem currencyItem = null!;
    public int rewardCount;
}

/// <summary>Pays the prize for the last season, once.</summary>
public class ProtocolGetLeagueReward : GameProtocol<C2S_GetLeagueReward, S2C_GetLeagueReward>
{
    protected override S2C_GetLeagueReward answer(C2S_GetLeagueReward request)
    {
        if (getRow<ItemRow>(eTable.Item, (int)request.currency) is not { } itemRow)
            return refuse(eProtocolError.FailedFindRow);
        if (getDB<LeagueDB>(eDB.League).leagues.find(request.leagueType) is not { } league)
            return refuse(eProtocolError.FailedFindItem);

        var ticket = getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(request.leagueType);
        // Ranking counts from 0 but the table's places from 1: ranking 0 looks up place 1, ranking
        // 4 place 5.
        var prize = ticket is null
            ? null
            : getTable<LeagueRewardTable>(eTable.LeagueRewardTable).findPrizeRow(ticket.id, league.ranking + 1);
        if (prize is null)
            return refuse(eProtocolError.FailedFindRow);
        // None and Get are both refused; the move to Get below is what makes a second request fail
        // here.
        if (league.receive != (int)LocalLeague.eReceiveReward.Reward)
            return refuse(eProtocolError.InvalidRequest);

        league.receive = (int)LocalLeague.eReceiveReward.Get;
        return new S2C_GetLeagueReward
        {
            open = LeagueService.current.findLeagueData(request.leagueType)?.o ?? 0,
            rewardCount = prize.rewardCount,
            currencyItem = getDB<ItemDB>(eDB.Item).add(itemRow.parentsType, itemRow.childType, itemRow.id, prize.rewardCount, 0),
        };
    }
}
