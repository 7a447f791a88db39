/*
 * Starts a countdown and puts its owner into the matching state. The answer method finds the item
 * by uuid and branches by its parentsType. A horse takes its time from HorseTimes and pays first
 * if it is to train, a building or box passes its seconds to open, and a league runs until a given
 * moment instead of for a duration. TimerRules starts the timer and returns the callback that the
 * reply carries. The branches return whole replies, refusals included, so answer looks at
 * isSuccess before it adds the helper.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Races;
using Fernhoof.Training;

namespace Fernhoof.Base;

public class C2S_StartCoolTime : C2S
{
    public string horseUuid = "";
    public string npcUuid = "";
    public eItemEvent eEvent;
    public string slotUuid = "";
    public LocalTraining? localTraining;

    public C2S_StartCoolTime() => m_pid = (int)eProtocol.StartCoolTime;
}

public class S2C_StartCoolTime : S2C
{
    public string slotUuid = "";
    public string trainUuid = "";
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cb = new();
    public LocalBaseItem? gold;
}

/// <summary>Starts whatever takes time: a horse's training, a foal's growth, the farm's income, a box, a ticket.</summary>
public class ProtocolStartCoolTime : GameProtocol<C2S_StartCoolTime, S2C_StartCoolTime>
{
    private const int Minute = 60;

    protected override S2C_StartCoolTime answer(C2S_StartCoolTime request)
    {
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.horseUuid) is not { } item)
            return refuse(eProtocolError.InvalidStudHorseId);

        var s2c = (eItem)item.parentsType switch
        {
            eItem.Horse => startHorse(request),
            eItem.Building => startIncome(),
            eItem.Box => startBox(request, item),
            eItem.Free => startFree(request, item),
            eItem.League => startLeague(item),
            _ => new S2C_StartCoolTime(),
        };
        // Repeats the helper's uuid from the request, whether or not such a helper was found; a
        // refusal carries none.
        s2c.npcUuid = s2c.isSuccess ? request.npcUuid : "";
        return s2c;
    }

    private static S2C_StartCoolTime startHorse(C2S_StartCoolTime request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var farmDB = getDB<FarmDB>(eDB.Farm);
        if (horseDB.findHorse(request.horseUuid) is not { } horse)
            return new S2C_StartCoolTime();
        // Null means that no time could be found, which is not the same as 0. The check stands
        // before the payment, so no gold is taken for a training that can't start.
        if (HorseTimes.find(horseDB, farmDB, horse, request.eEvent, request.localTraining) is not { } second)
            return refuse(eProtocolError.FailedFindRow);

        var s2c = new S2C_StartCoolTime();
        if (request.eEvent == eItemEvent.Training)
        {
            var error = payTraining(request, horse, s2c);
            if (error != eProtocolError.None)
                return refuse(error);
        }

        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        // A new activity breaks off the horse's rest, whose timer must not run on beside the new
        // one. If the rest itself is starting, restart below deals with that timer.
        if (request.eEvent != eItemEvent.Condition)
            TimerRules.stop(coolTimeDB, horse.uuid, eItemEvent.Condition);

        horse.setCoolTime(request.eEvent, 0);
        s2c.cb = TimerRules.restart(coolTimeDB, horse, request.eEvent, second);
        if (farmDB.farms.findNpcWithId(request.npcUuid) is { } npc)
        {
            npc.horseuuid = horse.uuid;
            // Read after setCoolTime above, so the helper takes over the new activity and not the
            // last one.
            npc.itemEvent = horse.itemEvent;
        }

        return s2c;
    }

    private static eProtocolError payTraining(C2S_StartCoolTime request, LocalMyHorse horse, S2C_StartCoolTime s2c)
    {
        var plan = request.localTraining;
        // The total alone isn't enough: a plan of 5 and -3 adds up to 2, which would pass as
        // positive and lower the fee, so negative entries are looked for one by one.
        if (plan is null || plan.getTotalStat() <= 0 || hasNegative(plan))
            return eProtocolError.InvalidRequest;

        var itemDB = getDB<ItemDB>(eDB.Item);
        // Each point of the plan costs the trainingPrice of the horse's grade: 4 points at 50 make
        // 200 gold.
        int fee = plan.getTotalStat() * GameTableHelper.instance.findHorseGradeRow(horse)!.trainingPrice;
        var shortage = itemDB.checkPrice(eCurrency.Gold, fee);
        if (shortage != eProtocolError.None)
            return shortage;

        var room = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Trainning);
        // An unknown slot or a missing training house is no error; the training then starts
        // without taking a place. A taken place is given back by HorseActivities.leaveTraining,
        // which looks for the horse's uuid.
        if (room?.slotList.Find(slot => slot.uuid == request.slotUuid) is { } taken)
            taken.horseUuid = horse.uuid;

        // The plan stays with the horse because the TrainingDone step of ProtocolSkipCoolTime
        // later works out the loss of condition from it.
        horse.setTraining(plan);
        s2c.gold = itemDB.pay(eCurrency.Gold, fee);
        return eProtocolError.None;
    }

    private static bool hasNegative(LocalTraining plan)
    {
        foreach (var entry in plan.getStatEnumerator())
        {
            if (entry.value < 0)
                return true;
        }

        return false;
    }

    /// <summary>Whichever building was named: the farm's income comes from its ground.</summary>
    private static S2C_StartCoolTime startIncome()
    {
        if (getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting)
            return refuse(eProtocolError.FailedFindRow);
        if (getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground) is not { } ground)
            return new S2C_StartCoolTime();

        // Here incomeTime goes in as seconds, unlike the times of the spin generator and the
        // tickets, which are multiplied by Minute.
        return open(ground, setting.incomeTime);
    }

    private static S2C_StartCoolTime startBox(C2S_StartCoolTime request, LocalBaseItem box)
    {
        if (getRow<ItemBoxRow>(eTable.ItemBox, box.id) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        // The openTime is in seconds, as SkipPrice shows by dividing it by 60 to get minutes. Any
        // other event opens the box with a wait of 0.
        return open(box, request.eEvent is eItemEvent.Opening or eItemEvent.Waiting ? row.openTime : 0);
    }

    private static S2C_StartCoolTime startFree(C2S_StartCoolTime request, LocalBaseItem item)
    {
        if (item.id == (int)eFreeItem.SpinModeGenerator)
        {
            // The table gives minutes: a spinCoolTime of 5 becomes 300 seconds. With another event
            // than Opening the wait is 0.
            return getRow<RaceSettingRow>(eTable.RaceSettings, 1) is { } setting
                ? open(item, request.eEvent == eItemEvent.Opening ? setting.spinCoolTime * Minute : 0)
                : refuse(eProtocolError.FailedFindRow);
        }

        if (!LeagueTicketRules.isMaker(item))
            return new S2C_StartCoolTime();
        if (getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByGenerator(item.id) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var ticket = LeagueTicketRules.findTicket(getDB<ItemDB>(eDB.Item), row);
        // A new ticket is only charged while there are fewer than default_CountMax. With a maximum
        // of 3, a player with 2 waits for the next one, and a player with 3 gets no timer.
        if (ticket.count < row.default_CountMax)
            return open(item, row.default_ChargeTime * Minute);

        item.itemEvent = eItemEvent.OpenDone;
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), item.uuid, eItemEvent.Opening);
        // No timer runs now, so the callback only names the item and its OpenDone state.
        return new S2C_StartCoolTime { cb = new() { id = item.uuid, type = (int)eItemEvent.OpenDone } };
    }

    /// <summary>A league's season ends when the league service says so.</summary>
    private static S2C_StartCoolTime startLeague(LocalBaseItem item)
    {
        if (getDB<LeagueDB>(eDB.League).leagues.find((eLeague)item.childType) is not { } league)
            return refuse(eProtocolError.FailedFindItem);
        if (LeagueService.current.findLeagueData((eLeague)item.childType) is not { } data)
            return refuse(eProtocolError.FailedFindRow);

        // The state and the timer go to the league's own record, not to the item that named it,
        // which is also where endLeague looks for them.
        league.itemEvent = eItemEvent.Opening;
        return new S2C_StartCoolTime
        {
            cb = TimerRules.restartUntil(getDB<CoolTimeDB>(eDB.CoolTime), league, eItemEvent.Opening, LeagueRules.findSeasonEnd(data)),
        };
    }

    /// <summary>
    /// Sets the state to Opening whatever event the request named, and starts the timer under the
    /// same event, which is the one that ending and skipping look for.
    /// </summary>
    private static S2C_StartCoolTime open(LocalBaseItem item, int second)
    {
        item.itemEvent = eItemEvent.Opening;
        return new S2C_StartCoolTime
        {
            cb = TimerRules.restart(getDB<CoolTimeDB>(eDB.CoolTime), item, eItemEvent.Opening, second),
        };
    }
}
