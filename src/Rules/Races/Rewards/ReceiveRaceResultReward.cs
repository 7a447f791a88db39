using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;

namespace Fernhoof.Races;

public class C2S_ReceiveRaceResultReward : C2S
{
    public int raceId;
    public int myHorseRanking;
    public string horseUuid = "";
    public eRaceMode eMode;
    public int betGold;
    public eItemEvent eInjury;

    /// <summary>How well the player rode; see <see cref="LocalRiding.share"/>. Null when somebody else did.</summary>
    public float? riding;

    public C2S_ReceiveRaceResultReward() => m_pid = (int)eProtocol.ReceiveRaceResultReward;
}

public class S2C_ReceiveRaceResultReward : S2C
{
    public LocalMyHorse horse = null!;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public int newOpenRaceId;
    public int newOpenWorldId;

    /// <summary>The country whose last race was won for the first time; 0 on every other day.</summary>
    public int wonTournamentId;

    /// <summary>That race was the last one of the road.</summary>
    public bool isWorldWon;

    public int exhaustHorseShoeId;
    public eRaceMode eMode;
}

/// <summary>
/// Settles a finished race. Whatever an outside service or a table lacks, the player gets an answer: the result
/// window lets them leave only then.
/// </summary>
public class ProtocolReceiveRaceResultReward : GameServiceProtocol<C2S_ReceiveRaceResultReward, S2C_ReceiveRaceResultReward>
{
    protected override void answer(C2S_ReceiveRaceResultReward request, Action<S2C_ReceiveRaceResultReward> done)
    {
        switch (request.eMode)
        {
            case eRaceMode.Spin:
                done(settleSpin(request));
                break;
            case eRaceMode.LeagueCheer:
                done(settleLeagueCheer(request));
                break;
            default:
                settleRace(request, done);
                break;
        }
    }

    /// <summary>Pays the bet and closes the mode until its generator is ready again.</summary>
    private static S2C_ReceiveRaceResultReward settleSpin(C2S_ReceiveRaceResultReward request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (getRow<RaceSettingRow>(eTable.RaceSettings, 1) is not { } setting)
            return refuse(eProtocolError.FailedFindRow);
        if (getRow<SpinRaceRow>(eTable.SpinRaceTable, request.raceId) is not { } row
            || itemDB.findById((int)eFreeItem.SpinModeGenerator) is not { } generator)
        {
            return refuse(eProtocolError.NotHaveRace);
        }

        int payout = Math.Max(row.parseGold(request.betGold, request.myHorseRanking), 0);
        var s2c = new S2C_ReceiveRaceResultReward
        {
            eMode = request.eMode,
            gold = itemDB.addCurrency((eCurrency)row.betFeeType, payout),
        };
        generator.itemEvent = eItemEvent.Opening;
        TimerRules.restart(getDB<CoolTimeDB>(eDB.CoolTime), generator, eItemEvent.Opening, setting.spinCoolTime * 60);
        getDB<RaceDB>(eDB.Race).removeAiHorseDatas(request.raceId + RaceFields.SpinKey);
        itemDB.deleteAll(eItem.Buff);
        return s2c;
    }

    private static S2C_ReceiveRaceResultReward settleLeagueCheer(C2S_ReceiveRaceResultReward request)
    {
        if (getRow<RaceRow>(eTable.Race, request.raceId) is not { } row)
            return refuse(eProtocolError.NotHaveRace);
        if (findLeagueTicket(row) is null)
            return refuse(eProtocolError.FailedFindRow);

        getDB<RaceDB>(eDB.Race).removeAiHorseDatas(request.raceId + RaceFields.LeagueCheerKey);
        return new S2C_ReceiveRaceResultReward { eMode = request.eMode };
    }

    private static void settleRace(C2S_ReceiveRaceResultReward request, Action<S2C_ReceiveRaceResultReward> done)
    {
        if (getRow<RaceRow>(eTable.Race, request.raceId) is not { } row)
        {
            done(refuse(eProtocolError.NotHaveRace));
            return;
        }

        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
        {
            done(refuse(eProtocolError.FailedFindHorse));
            return;
        }

        var ticket = request.eMode == eRaceMode.League ? findLeagueTicket(row) : null;
        var tournament = getRow<TournamentRow>(eTable.Tournament, row.tournamentId);
        if (request.eMode == eRaceMode.League ? ticket is null : tournament is null)
        {
            done(refuse(request.eMode == eRaceMode.League ? eProtocolError.FailedFindRow : eProtocolError.NotHaveRace));
            return;
        }

        var s2c = new S2C_ReceiveRaceResultReward { eMode = request.eMode, horse = horse };
        int gold = payPrize(row, request.myHorseRanking, horse, s2c);
        RaceWear.apply(getDB<ItemDB>(eDB.Item), getDB<FarmDB>(eDB.Farm), row, horse, request.eInjury, out s2c.exhaustHorseShoeId);
        var raceDB = getDB<RaceDB>(eDB.Race);
        raceDB.removeAiHorseDatas(row.id);
        raceDB.decided = new LocalDecidedRace();
        if (request.riding is { } riding)
            getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord).riding.learn(riding);

        if (ticket is not null)
        {
            if (getDB<LeagueDB>(eDB.League).leagues.find(ticket.leagueKind) is { } league && LeagueService.current.findLeagueData(ticket.leagueKind) is { } season)
                league.playedVersion = season.v + 1;
            // The prize is paid by now: a result that can't be published changes nothing for the player.
            LeagueService.current.publishLeagueResult(ticket.leagueKind, gold, horse, () => done(s2c));
            return;
        }

        LeagueService.current.publishWorldResult((eContinental)tournament!.worldId, gold);
        new RaceProgress(getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord)).record(row, tournament, horse, request.myHorseRanking, s2c);
        done(s2c);
    }

    /// <returns>The gold won, which also is the score on the online boards.</returns>
    private static int payPrize(RaceRow row, int ranking, LocalMyHorse horse, S2C_ReceiveRaceResultReward s2c)
    {
        var reward = row.findReward(ranking);
        int gold = row.findPrize(ranking);
        int gem = reward?.parseCash(row.rewardCash) ?? 0;
        if (reward is null)
            Log.Error($"No reward for place {ranking} of {row.horseCount} in race {row.id}.");

        var itemDB = getDB<ItemDB>(eDB.Item);
        s2c.gold = itemDB.addCurrency(eCurrency.Gold, gold);
        s2c.gem = itemDB.addCurrency(eCurrency.Gem, gem);
        var before = (price: HorsePrices.findSellPrice(horse), foals: findFoals(horse));
        horse.totalReward += gold;
        if (ranking is >= 1 and <= 3)
        {
            horse.setPrize((ePrize)ranking, 1);
            // Prize money counts in whole steps, and it takes several of them to change what a foal may become.
            if (HorsePrices.findSellPrice(horse) > before.price)
                horse.setValueUpNotice(eHorseValueUpNotice.Sell);
            if (!findFoals(horse).SequenceEqual(before.foals))
                horse.setValueUpNotice(eHorseValueUpNotice.Mate);
        }

        return gold;
    }

    /// <summary>What foals may become with each partner on the farm, as rows of the mating table. Those of a hired stud don't depend on prizes.</summary>
    private static int[] findFoals(LocalMyHorse horse) =>
    [
        .. getDB<HorseDB>(eDB.Horse).find(eHorseBio.Adult)
            .Where(other => other.gender != horse.gender)
            .Select(other => MateScore.findRow(horse, other)?.id ?? 0),
    ];

    private static LeagueTicketRow? findLeagueTicket(RaceRow row) =>
        getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByTicket(row.ticketId);
}
