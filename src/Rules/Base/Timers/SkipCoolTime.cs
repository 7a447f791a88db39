/*
 * Finishes a wait before its time and books what that costs or earns. The answer method finds the
 * item by uuid and hands over to a branch for boxes, the farm's income, horses or the wait of the
 * spin generator. The branches check and pay first and change states and timers only then, so a
 * refusal leaves things as they were. They share one reply, s2c, which they fill on the way and
 * which is dropped when an error comes back.
 */
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Training;

namespace Fernhoof.Base;

public class C2S_SkipCoolTime : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_SkipCoolTime() => m_pid = (int)eProtocol.SkipCoolTime;
}

public class S2C_SkipCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbDelete = new();
    public LocalBaseItem? gem;
    public LocalBaseItem? gold;
    public eMissionEvent missionEvent;
    public eMissionEvent dailyMissionEvent;
}

/// <summary>Finishes something at once: for gems, after an advert, or for nothing where there is nothing to wait for.</summary>
public class ProtocolSkipCoolTime : GameProtocol<C2S_SkipCoolTime, S2C_SkipCoolTime>
{
    protected override S2C_SkipCoolTime answer(C2S_SkipCoolTime request)
    {
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.horseUuid) is not { } item)
            return refuse(eProtocolError.InvalidStudHorseId);

        var s2c = new S2C_SkipCoolTime();
        var error = (eItem)item.parentsType switch
        {
            eItem.Box => skipBox(request, item, s2c),
            eItem.Building => collectIncome(request, s2c),
            eItem.Horse => skipHorse(request, s2c),
            eItem.Free when isSpinWait(item, request) => skipSpinWait(request, item, s2c),
            _ => eProtocolError.None,
        };
        if (error != eProtocolError.None)
            return refuse(error);

        // For these kinds cbDelete repeats the uuid and event of the request, even when the branch
        // found nothing to do; other items leave it at its default.
        if ((eItem)item.parentsType is eItem.Box or eItem.Building or eItem.Horse || isSpinWait(item, request))
            s2c.cbDelete = new() { id = request.horseUuid, type = (int)request.eEvent };

        return s2c;
    }

    private static eProtocolError skipBox(C2S_SkipCoolTime request, LocalBaseItem box, S2C_SkipCoolTime s2c)
    {
        // Another event, or a box that has no place, is answered with success but costs and
        // changes nothing.
        if (request.eEvent is not (eItemEvent.Opening or eItemEvent.Waiting) || !isPlaced(box))
            return eProtocolError.None;

        // An advert stands in for the payment, so neither the price rows nor a running timer are
        // needed after one.
        if (!request.isShowAd)
        {
            if (getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting
                || getRow<ItemBoxRow>(eTable.ItemBox, box.id) is not { } row)
            {
                return eProtocolError.FailedFindRow;
            }

            var timer = getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(box.uuid, (int)eItemEvent.Opening);
            // Only an opening box needs its timer, because its price comes from the time left. A
            // waiting box is priced by the full openTime of its row.
            if (request.eEvent == eItemEvent.Opening && timer is null)
                return eProtocolError.InvalidRequest;

            // With a completeTime of 10 and a completeCash of 3, an opening box with 25 minutes
            // left counts 2 full blocks and costs 6 gems, and one with 5 minutes left costs the
            // least, 3. A waiting box with an openTime of 3600 seconds counts 6 blocks and costs
            // 18.
            var error = payGems(s2c, request.eEvent == eItemEvent.Opening
                ? SkipPrice.findForTimer(setting, timer!)
                : SkipPrice.findForWaitingBox(setting, row));
            if (error != eProtocolError.None)
                return error;
        }

        box.itemEvent = eItemEvent.OpenDone;
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), box.uuid, request.eEvent);
        return eProtocolError.None;
    }

    /// <summary>The wait before the next race to bet on.</summary>
    private static bool isSpinWait(LocalBaseItem item, C2S_SkipCoolTime request) =>
        item.id == (int)eFreeItem.SpinModeGenerator && request.eEvent == eItemEvent.Opening;

    /// <summary>
    /// Unlike a box, the spin generator has no place to check, and its price comes from the time
    /// left on its own Opening timer.
    /// </summary>
    private static eProtocolError skipSpinWait(C2S_SkipCoolTime request, LocalBaseItem races, S2C_SkipCoolTime s2c)
    {
        var error = payForTimer(request, s2c);
        if (error != eProtocolError.None)
            return error;

        races.itemEvent = eItemEvent.OpenDone;
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), races.uuid, eItemEvent.Opening);
        return eProtocolError.None;
    }

    /// <summary>
    /// A box has its place either in a slot of the box house or in the race ranking record. Without
    /// a box house the answer is no, even for a box in the record.
    /// </summary>
    private static bool isPlaced(LocalBaseItem box) =>
        BoxRules.findBoxHouse(getDB<FarmDB>(eDB.Farm)) is { } house
        && (house.slotList.Exists(slot => slot.horseUuid == box.uuid)
            || getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord.getSlotByUuid(box.uuid, out _) is not null);

    private static eProtocolError collectIncome(C2S_SkipCoolTime request, S2C_SkipCoolTime s2c)
    {
        // As when the income timer ends, the ground is what counts and not the building that the
        // request named.
        var ground = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground);
        if (request.eEvent != eItemEvent.OpenDone || ground is null)
            return eProtocolError.None;

        // A second tap on the same coins finds them gone.
        if (ground.itemEvent != eItemEvent.OpenDone)
            return eProtocolError.IsCoolTime;

        var userDB = getDB<UserDB>(eDB.User);
        // Must be worked out while the ground still has its earnedTime, which the next line
        // clears.
        int income = SharedRules.calcIncome(userDB.userLevel.level, ground);
        ground.earnedTime = 0;
        // Leaving OpenDone is what makes a second tap fail the check above. No timer starts here;
        // startIncome in ProtocolStartCoolTime does that.
        ground.itemEvent = eItemEvent.Opening;
        s2c.gold = getDB<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, income);
        progress(s2c, eMission.FarmIncome, income);
        return eProtocolError.None;
    }

    private static eProtocolError skipHorse(C2S_SkipCoolTime request, S2C_SkipCoolTime s2c)
    {
        // A uuid that is an item but no known horse is passed over as a success here, whereas
        // ProtocolEndCoolTime refuses it.
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return eProtocolError.None;

        var farmDB = getDB<FarmDB>(eDB.Farm);
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        // An event without a case changes nothing in the switch, but the steps below it still run.
        switch (request.eEvent)
        {
            case eItemEvent.Training or eItemEvent.GrowUp:
                var error = payForTimer(request, s2c);
                if (error != eProtocolError.None)
                    return error;

                finish(horse, request.eEvent, request.eEvent == eItemEvent.Training ? eItemEvent.TrainingDone : eItemEvent.Child, s2c);
                break;
            case eItemEvent.Pragnant:
                finish(horse, request.eEvent, eItemEvent.PragnantDone, s2c);
                break;
            case eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury or eItemEvent.Disease:
                // The horse's own itemEvent decides whether there is something to cure, so it
                // makes no difference which of the three events was named.
                var shortage = cure(horse, s2c);
                if (shortage != eProtocolError.None)
                    return shortage;

                break;
            case eItemEvent.Rent:
                // Rent is earned once, however often the button is pressed, and for the time that was worked.
                if (horse.itemEvent != eItemEvent.Rent)
                    return eProtocolError.InvalidRequest;

                // The share is read from the running Rent timer, so this has to come before the
                // state changes and the timer stops.
                s2c.gold = HorseActivities.payRent(horse, getDB<ItemDB>(eDB.Item), findWorkedShare(horse));
                horse.setCoolTime(eItemEvent.None, 0);
                TimerRules.stop(coolTimeDB, horse.uuid, eItemEvent.Rent);
                break;
            case eItemEvent.Condition:
                horse.setCoolTime(eItemEvent.None, 0);
                TimerRules.stop(coolTimeDB, horse.uuid, eItemEvent.Condition);
                break;
            // Tapped twice, a training tires the horse only once.
            case eItemEvent.TrainingDone when horse.itemEvent == eItemEvent.TrainingDone:
                // The loss depends on the training that the horse still carries, which was set
                // when the training was paid for.
                horse.condition -= getTable<TrainingTable>(eTable.Training).getDecreaseCondition(horse.training);
                // With this the horse is no longer at TrainingDone, so the condition of this case
                // fails for a second tap.
                horse.setCoolTime(eItemEvent.Condition, 0);
                HorseActivities.leaveTraining(farmDB, horse);
                break;
            // The horse goes on as one with a RaceInjury, its training is emptied and its place in
            // the training house becomes free.
            case eItemEvent.TrainingInjury:
                horse.setCoolTime(eItemEvent.RaceInjury, 0);
                horse.setTraining(new LocalTraining());
                HorseActivities.leaveTraining(farmDB, horse);
                break;
            case eItemEvent.ReadyPotential:
                horse.setCoolTime(eItemEvent.None, 0);
                break;
        }

        // Comes after the switch, because tellNpc copies the new itemEvent. For an adult the
        // npcUuid stays as it is, since finish may have filled it with the helper of her foal.
        if (!horse.isAdult())
            s2c.npcUuid = HorseActivities.tellNpc(farmDB, horse);

        ConditionRules.restWhenTired(horse);
        return eProtocolError.None;
    }

    /// <summary>
    /// The worked part of the rent time, from 0 to 1. With 900 of 3600 seconds left it is 1 - 900 /
    /// 3600 = 0.75. A timer already past gives a negative rest, which the clamp holds at 1.
    /// </summary>
    private static double findWorkedShare(LocalMyHorse horse)
    {
        // Without a timer, or without a time above 0, there is nothing to divide by, and the rent
        // counts as fully worked.
        if (getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(horse.uuid, (int)eItemEvent.Rent) is not { } timer
            || HorseTimes.find(getDB<HorseDB>(eDB.Horse), getDB<FarmDB>(eDB.Farm), horse, eItemEvent.Rent) is not (> 0 and var seconds))
        {
            return 1d;
        }

        double left = TimeSpan.FromTicks(timer.coolTime - Clock.Current.Now.Ticks).TotalSeconds;
        return Math.Clamp(1d - (left / seconds), 0d, 1d);
    }

    /// <summary>
    /// Takes gems for the time left on the timer of the requested event. After an advert nothing is
    /// paid and no timer has to exist; otherwise a missing timer is an invalid request, because
    /// there is no price without it.
    /// </summary>
    private static eProtocolError payForTimer(C2S_SkipCoolTime request, S2C_SkipCoolTime s2c)
    {
        if (getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting)
            return eProtocolError.FailedFindRow;
        if (request.isShowAd)
            return eProtocolError.None;

        return getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(request.horseUuid, (int)request.eEvent) is { } timer
            ? payGems(s2c, SkipPrice.findForTimer(setting, timer))
            : eProtocolError.InvalidRequest;
    }

    /// <summary>
    /// The price is checked before it is paid, so with too few gems nothing is taken, gem stays
    /// null in the reply and the caller gets the shortage to pass on.
    /// </summary>
    private static eProtocolError payGems(S2C_SkipCoolTime s2c, int price)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        var shortage = itemDB.checkPrice(eCurrency.Gem, price);
        if (shortage == eProtocolError.None)
            s2c.gem = itemDB.pay(eCurrency.Gem, price);

        return shortage;
    }

    /// <summary>
    /// Costs gold, not gems, at the curePrice of the horse's grade. The state, the grade row and
    /// the gold are all checked before the payment, so a refusal costs nothing.
    /// </summary>
    private static eProtocolError cure(LocalMyHorse horse, S2C_SkipCoolTime s2c)
    {
        if (!SharedRules.isInjuryOrDiseaseEvent(horse.itemEvent))
            return eProtocolError.InvalidRequest;
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return eProtocolError.FailedFindRow;

        var itemDB = getDB<ItemDB>(eDB.Item);
        var shortage = itemDB.checkPrice(eCurrency.Gold, row.curePrice);
        if (shortage != eProtocolError.None)
            return shortage;

        s2c.gold = itemDB.pay(eCurrency.Gold, row.curePrice);
        horse.setCoolTime(eItemEvent.None, 0);
        progress(s2c, eMission.CureHorse, 0);
        return eProtocolError.None;
    }

    /// <summary>A mare and her foal finish together.</summary>
    private static void finish(LocalMyHorse horse, eItemEvent ended, eItemEvent next, S2C_SkipCoolTime s2c)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        end(horse);
        // A training concerns one horse alone; the steps for mare and foal are for pregnancy and
        // growth.
        if (ended == eItemEvent.Training)
            return;

        // The request may name either of the two, so the search goes from mare to foal here and
        // from foal to mare below.
        if (horse.haveFoal && horseDB.findHorse(horse.foalId) is { } foal)
        {
            end(foal);
            s2c.npcUuid = HorseActivities.tellNpc(getDB<FarmDB>(eDB.Farm), foal);
        }

        if (!string.IsNullOrEmpty(horse.parentId) && horseDB.findHorse(horse.parentId) is { } mare)
            end(mare);

        // Takes next and ended from the enclosing call, so that mare and foal get the same state
        // and lose the same kind of timer.
        void end(LocalMyHorse ending)
        {
            ending.setCoolTime(next, 0);
            TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), ending.uuid, ended);
        }
    }

    /// <summary>
    /// Counts the same step for the user's missions and for the daily ones, and puts both results
    /// into the reply.
    /// </summary>
    private static void progress(S2C_SkipCoolTime s2c, eMission mission, int value)
    {
        s2c.missionEvent = getDB<UserDB>(eDB.User).progressMission(mission, value, 0);
        s2c.dailyMissionEvent = getDB<DailyMissionDB>(eDB.DailyMission).progress(mission, value, 0);
    }
}
