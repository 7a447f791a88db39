using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Training;

/// <summary>A horse that has trained keeps its place in the training house until the player has seen how it went.</summary>
public class TrainingDoneCoolTime() : HorseCoolTime(eItemEvent.TrainingDone, eItemEvent.TrainingInjury)
{
    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        // Tapped twice, a training tires the horse only once.
        if (horse.itemEvent != eItemEvent.TrainingDone)
            return eProtocolError.None;

        if (request.eEvent == eItemEvent.TrainingInjury)
        {
            horse.setCoolTime(eItemEvent.RaceInjury);
            horse.setTraining(new LocalTraining());
        }
        else
        {
            horse.condition -= GameTableHelper.instance.getTable<TrainingTable>(eTable.Training).getDecreaseCondition(horse.training);
            horse.setCoolTime(eItemEvent.Condition);
        }

        var house = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Trainning);
        if (house?.slotList.Find(slot => slot.horseUuid == horse.uuid) is { } place)
            place.horseUuid = "";

        return eProtocolError.None;
    }
}
