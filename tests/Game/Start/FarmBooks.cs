using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>
/// What holds on every farm, whoever plays: a place is taken by what stands in it, and whoever is busy has a timer that ends
/// it. While an answer is on its way, or a foal is being shown, the books may be open for a moment.
/// </summary>
internal sealed class FarmBooks(LocalServer server)
{
    /// <summary>These last until their timer ends, and the timer lasts no longer than they do.</summary>
    private static readonly eItemEvent[] s_timedDeeds = [eItemEvent.Training, eItemEvent.Pragnant, eItemEvent.GrowUp, eItemEvent.Rent];

    private readonly ItemDB m_items = server.getDB<ItemDB>(nameof(eDB.Item));
    private readonly LocalFarms m_farm = server.getDB<FarmDB>(nameof(eDB.Farm)).farms;
    private readonly HorseDB m_horses = server.getDB<HorseDB>(nameof(eDB.Horse));
    private readonly CoolTimeDB m_timers = server.getDB<CoolTimeDB>(nameof(eDB.CoolTime));

    private List<LocalMyHorse> Horses => m_horses.horses.getHorses();

    /// <summary>Empty on a sound farm, and before there is one.</summary>
    public IEnumerable<string> findFaults() => m_horses.horseCount == 0
        ? []
        : [.. findInHorses(), .. findInFamilies(), .. findInRings(), .. findInChests(), .. findInTimers(), .. findInPossessions()];

    private IEnumerable<string> findInHorses()
    {
        if (m_horses.getCurHorse()?.isAdult() != true)
            yield return "no grown horse is the chosen one";
        if (m_horses.getHorseCountCurrent() > slots(eFarmHouse.HorseHouse).Count)
            yield return $"{m_horses.getHorseCountCurrent()} grown horses share {slots(eFarmHouse.HorseHouse).Count} stalls";

        foreach (LocalMyHorse horse in Horses)
        {
            if (s_timedDeeds.Contains(horse.itemEvent) && !m_timers.existCoolTime(horse.uuid, (int)horse.itemEvent))
                yield return $"nothing ends {horse.itemEvent} of {horse.name}";
            if (m_items.items.Count(item => item.uuid == horse.uuid) != 1)
                yield return $"{horse.name} is not among the possessions, or twice";
        }
    }

    private IEnumerable<string> findInFamilies()
    {
        foreach (LocalMyHorse horse in Horses)
        {
            if (horse.haveFoal && m_horses.findHorse(horse.foalId) is not { horseBio: eHorseBio.Baby })
                yield return $"{horse.name} cares for a foal that is not there";
            if (horse.horseBio == eHorseBio.Baby && m_horses.findHorse(horse.parentId)?.foalId != horse.uuid)
                yield return $"nobody cares for the foal {horse.name}";
            if (horse.horseBio == eHorseBio.Baby && horse.isIdle)
                yield return $"the foal {horse.name} does not grow";
        }
    }

    private IEnumerable<string> findInRings()
    {
        List<LocalSlot> taken = slots(eFarmHouse.Trainning).FindAll(static ring => !ring.isFree);
        foreach (LocalSlot ring in taken)
        {
            if (m_horses.findHorse(ring.horseUuid)?.isTraining != true)
                yield return $"nobody trains in ring {ring.slot}";
        }

        foreach (LocalMyHorse horse in Horses.Where(static horse => horse.isTraining))
        {
            if (taken.Count(ring => ring.horseUuid == horse.uuid) != 1)
                yield return $"{horse.name} trains in {taken.Count(ring => ring.horseUuid == horse.uuid)} rings";
        }
    }

    private IEnumerable<string> findInChests()
    {
        List<LocalSlot> places = slots(eFarmHouse.Box);
        foreach (LocalSlot place in places.Where(static place => !place.isFree))
        {
            if (m_items.findByUuid(place.horseUuid) is not { parentsType: (int)eItem.Box, count: > 0 })
                yield return $"place {place.slot} is kept for a chest that is not there";
        }

        foreach (LocalBaseItem chest in m_items.items.Where(static item => item is { parentsType: (int)eItem.Box, count: > 0 }))
        {
            if (places.Count(place => place.horseUuid == chest.uuid) != 1)
                yield return $"chest {chest.id} ({chest.itemEvent}) stands in {places.Count(place => place.horseUuid == chest.uuid)} places";
        }
    }

    private IEnumerable<string> findInTimers()
    {
        for (IEnumerator<LocalCoolTime> timers = m_timers.getCoolTimeEnumerator(); timers.MoveNext();)
        {
            LocalCoolTime timer = timers.Current;
            if (s_timedDeeds.Contains((eItemEvent)timer.type) && (int?)m_horses.findHorse(timer.id)?.itemEvent != timer.type)
                yield return $"a timer would end {(eItemEvent)timer.type} of {m_horses.findHorse(timer.id)?.name ?? "nobody"}, who is {m_horses.findHorse(timer.id)?.itemEvent}";
            if (timer.type == (int)eItemEvent.Opening && m_items.findByUuid(timer.id) is { itemEvent: not eItemEvent.Opening } item && item.parentsType != (int)eItem.League)
                yield return $"a timer opens {item.id}, which is {item.itemEvent}";
        }

        // A league's own record tells whether its season runs.
        IEnumerable<LocalBaseItem> leagues = server.getDB<LeagueDB>(nameof(eDB.League)).leagues.leagues;
        foreach (LocalBaseItem item in m_items.items.Where(static item => item.parentsType != (int)eItem.League).Concat(leagues)
            .Where(static item => item.itemEvent == eItemEvent.Opening))
        {
            if (!m_timers.existCoolTime(item.uuid, (int)eItemEvent.Opening))
                yield return $"nothing ever opens {item.id} ({(eItem)item.parentsType})";
        }
    }

    private IEnumerable<string> findInPossessions()
    {
        foreach (LocalBaseItem item in m_items.items)
        {
            if (item.count < 0)
                yield return $"there are {item.count} of {item.id}";
            if (item.parentsType == (int)eItem.Horse && m_horses.findHorse(item.uuid) is null && m_horses.offers.find(item.uuid) is null)
                yield return $"a horse that has gone ({item.id}) is still a possession";
        }

        foreach (LocalBaseItem worn in m_farm.getCurItem())
        {
            if (worn.own.Length > 0 && m_horses.findHorse(worn.own) is null && m_farm.findBuildingWithId(worn.own) is null && m_farm.find(worn.own) is null)
                yield return $"gear {worn.id} is worn by a horse that has gone";
        }
    }

    private List<LocalSlot> slots(eFarmHouse house) => m_farm.findBuildingWithType((int)house)?.slotList ?? [];
}
