/*
 * Runs the training timer of a horse: how long it lasts, what has to hold and be paid before it
 * starts, and how it ends. prepareHorse makes its checks before it changes anything, so a refused
 * request leaves horse, place and purse as they were. The end by time and the paid skip both take
 * the horse from Training to TrainingDone, where TrainingDoneCoolTime goes on.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Training;

/// <summary>A training costs gold and time for each of its points, and takes a place in the training house.</summary>
public class TrainingCoolTime() : HorseCoolTime(eItemEvent.Training)
{
    /// <summary>
    /// Ten points at a trainingTime of 3 make 30 minutes, which then go through reduceTime; without
    /// a grade row there is no time.
    /// </summary>
    protected override int? findHorseSecond(LocalMyHorse horse) => GameTableHelper.instance.findHorseGradeRow(horse) is { } row
        ? reduceTime(eFarmHouse.Trainning, horse.training.getTotalStat() * row.trainingTime * Minute)
        : null;

    protected override eProtocolError prepareHorse(C2S_StartCoolTime request, LocalMyHorse horse, S2C_StartCoolTime answer)
    {
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return eProtocolError.FailedFindRow;

        var plan = request.localTraining;
        if (plan is null || plan.getTotalStat() <= 0 || !canLearn(horse, plan))
            return eProtocolError.InvalidRequest;

        var house = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Trainning);
        var place = house?.slotList.Find(slot => slot.uuid == request.slotUuid);
        if (place is { isFree: false })
            return eProtocolError.InvalidRequest;

        var itemDB = getDB<ItemDB>(eDB.Item);
        int fee = plan.getTotalStat() * row.trainingPrice;
        var shortage = itemDB.checkPrice(eCurrency.Gold, fee);
        if (shortage != eProtocolError.None)
            return shortage;

        place?.horseUuid = horse.uuid;
        horse.setTraining(plan);
        answer.gold = itemDB.pay(eCurrency.Gold, fee);
        return eProtocolError.None;
    }

    protected override void endHorse(LocalMyHorse horse, S2C_EndCoolTime answer) =>
        finish(horse, eItemEvent.Training, eItemEvent.TrainingDone);

    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        var error = payForTimer(request, answer);
        if (error == eProtocolError.None)
            finish(horse, eItemEvent.Training, eItemEvent.TrainingDone);

        return error;
    }

    /// <summary>Nobody pays for points that would teach nothing.</summary>
    private static bool canLearn(LocalMyHorse horse, LocalTraining plan)
    {
        foreach (var entry in plan.getStatEnumerator())
        {
            // Exactly as many points as are untrained still pass. A negative entry refuses the
            // whole plan, because it would lower the total and with it the fee.
            if (entry.value < 0 || entry.value > horse.countUntrained(entry.type))
                return false;
        }

        return true;
    }
}
