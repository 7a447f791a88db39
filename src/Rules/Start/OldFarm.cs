using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using Fernhoof.Season;

namespace Fernhoof.Start;

/// <summary>
/// Puts right what earlier versions have left wrong in saved farms, each time that one is loaded. On a sound farm it does
/// nothing. What a database can mend without the others stands in its own checkValid.
/// </summary>
public sealed class OldFarm(LocalServer server)
{
    private readonly ItemDB m_items = server.getDB<ItemDB>(nameof(eDB.Item));
    private readonly FarmDB m_farm = server.getDB<FarmDB>(nameof(eDB.Farm));
    private readonly HorseDB m_horses = server.getDB<HorseDB>(nameof(eDB.Horse));
    private readonly CoolTimeDB m_coolTimes = server.getDB<CoolTimeDB>(nameof(eDB.CoolTime));

    public void mend()
    {
        BoxRules.freeLostPlaces(m_farm, m_items);
        LostChests.makePresents(m_farm, m_items, server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)));
        endLastHelp();

        // Horses could once begin something while they did something else.
        reuniteFamilies();
        payInterrupted();
        forgetDeadTimers();
        freeRings();
    }

    /// <summary>Rivals slowed down in the last race of the road, too. It opens no other, so that nothing would end that help.</summary>
    private void endLastHelp()
    {
        RaceRow end = GameTableHelper.instance.getTable<RaceTable>(eTable.Race).rows.First(static row => row.isEndOfRoad);
        server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord.curRaceRecord.setAdvantageClear(end.needRankingRaceId);
    }

    /// <summary>Mare and foal wait for the same thing, wherever one of them was sent meanwhile.</summary>
    private void reuniteFamilies()
    {
        foreach (LocalMyHorse foal in m_horses.find(eHorseBio.Baby).Where(static foal => !foal.isIdle && !string.IsNullOrEmpty(foal.parentId)))
        {
            if (foal.itemEvent == eItemEvent.Race || foal.isHurt)
                foal.itemEvent = eItemEvent.GrowUp;
            if (m_horses.findHorse(foal.parentId) is not { } mare)
                continue;

            if (mare.itemEvent is not (eItemEvent.GrowUp or eItemEvent.Child))
                mare.itemEvent = foal.itemEvent;
            // Who came back began to wait anew: the other one has done so for both.
            if ((mare.itemEvent, foal.itemEvent) is (eItemEvent.GrowUp, eItemEvent.Child) or (eItemEvent.Child, eItemEvent.GrowUp))
                mare.itemEvent = foal.itemEvent = eItemEvent.Child;
        }
    }

    /// <summary>The player gets what an interrupted training has cost, and what a loan that was forgotten would have brought.</summary>
    private void payInterrupted()
    {
        foreach (LocalMyHorse horse in m_horses.horses.getHorses())
        {
            if (horse is { isTraining: false, training.isEmpty: false } && GameTableHelper.instance.findAbilityScale() is { } scale)
                horse.learn(scale);
            if (horse.itemEvent != eItemEvent.Rent && m_coolTimes.existCoolTime(horse.uuid, (int)eItemEvent.Rent))
                RentCoolTime.pay(horse, 1d);
        }
    }

    private void forgetDeadTimers()
    {
        eItemEvent[] busy = [eItemEvent.Training, eItemEvent.Pragnant, eItemEvent.GrowUp, eItemEvent.Rent];
        m_coolTimes.delCoolTimes(timer => busy.Contains((eItemEvent)timer.type) && (int?)m_horses.findHorse(timer.id)?.itemEvent != timer.type);
    }

    private void freeRings()
    {
        HashSet<string> trained = [.. m_horses.horses.getHorses().Where(static horse => horse.isTraining).Select(static horse => horse.uuid)];
        foreach (LocalSlot ring in m_farm.farms.findBuildingWithType((int)eFarmHouse.Trainning)?.slotList ?? [])
        {
            if (!ring.isFree && !trained.Remove(ring.horseUuid))
                ring.horseUuid = "";
        }
    }
}
