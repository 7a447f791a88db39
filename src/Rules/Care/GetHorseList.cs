/*
 * Brings the saved horses up to date and then returns them with the offers, the current horse and
 * the number of stalls. Each horse that also has an item in ItemDB goes through refresh, which
 * settles its event, its timer and its condition. Only then are the events copied to the farm's
 * NPCs, and a current horse is chosen if there is none.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Care;

public class C2S_GetHorseList : C2S
{
    public C2S_GetHorseList() => m_pid = (int)eProtocol.GetHorseList;
}

public class S2C_GetHorseList : S2C
{
    public LocalMyHorses horses = null!;

    /// <summary>Horses for sale, which the screens show too.</summary>
    public LocalMyHorses offers = null!;

    public string curHorseUuid = "";

    /// <summary>Stalls for grown horses.</summary>
    public int slotCount;
}

/// <summary>
/// Lists the horses. On the way it mends what an interrupted or older save lacks, and gives idle horses the condition
/// that they have regained since they were last listed, also while the game was closed.
/// </summary>
public class ProtocolGetHorseList : GameProtocol<C2S_GetHorseList, S2C_GetHorseList>
{
    protected override S2C_GetHorseList answer(C2S_GetHorseList request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var farmDB = getDB<FarmDB>(eDB.Farm);
        var itemDB = getDB<ItemDB>(eDB.Item);
        foreach (var horse in horseDB.horses.getHorses())
        {
            if (itemDB.findByUuid(horse.uuid) is not null)
                refresh(horse, farmDB);
        }

        foreach (var npc in farmDB.farms.getNpc())
        {
            // Runs after the refresh above, which may have changed the horse's event; copied
            // earlier, the NPC would show the old one.
            if (!string.IsNullOrEmpty(npc.horseuuid) && horseDB.findHorse(npc.horseuuid) is { } served)
                npc.itemEvent = served.itemEvent;
        }

        if (horseDB.getCurHorse() is null)
            horseDB.setFirstHorseToCurrent();

        return new S2C_GetHorseList
        {
            horses = horseDB.horses,
            offers = horseDB.offers,
            curHorseUuid = horseDB.curHorseUuid,
            slotCount = StableRules.countStalls(farmDB),
        };
    }

    private static void refresh(LocalMyHorse horse, FarmDB farmDB)
    {
        // A young horse without growth chances gets them from its grade.
        if (!horse.isAdult() && horse.growthProbability.isEmpty())
            horse.growthProbability = new LocalGrowthProbability(horse.grade);

        if (horse.itemEvent == eItemEvent.None)
        {
            // A horse with no event but with a parent id or a foal is put back to PragnantDone.
            if (!string.IsNullOrEmpty(horse.parentId) || horse.haveFoal)
                horse.itemEvent = eItemEvent.PragnantDone;
        }
        else
        {
            restoreTimer(horse);
        }

        if (!horse.isAdult())
            return;
        // A race left over in the save is dropped before the idle test, so the horse is judged by
        // its new event.
        if (horse.itemEvent == eItemEvent.Race)
            horse.itemEvent = eItemEvent.None;
        // Recovery is paid from the timer: with a period of 3600 seconds and 3000 left, 600 are
        // owed. For a busy horse the timer is stopped, or its busy time would later count as rest.
        if (horse.isIdle)
            ConditionRules.recover(horse, getDB<CoolTimeDB>(eDB.CoolTime), farmDB);
        else
            TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), horse.uuid, eItemEvent.Condition);
    }

    /// <summary>
    /// Gives a horse whose event has lost its timer a new one of full length, counted from now.
    /// </summary>
    private static void restoreTimer(LocalMyHorse horse)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);

        // Recovery starts its own timer.
        if (horse.itemEvent == eItemEvent.Condition || coolTimeDB.existCoolTime(horse.uuid, (int)horse.itemEvent))
            return;
        // No rule, no length and a length of zero all fail this pattern, and no timer is added.
        if (CoolTimeRule.find(horse, horse.itemEvent)?.findSecond(horse) is > 0 and { } second)
            coolTimeDB.addCoolTimeFromNow(horse.uuid, (int)horse.itemEvent, second);
    }
}
