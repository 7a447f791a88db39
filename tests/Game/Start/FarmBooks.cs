/*
 * Compares the local server's databases with one another and tells each contradiction in a
 * sentence. findFaults gathers the faults of the horse books, then those of stalls, chests, timers
 * and possessions, and returns them as a finished list. Most checks rest on a uuid that has to
 * lead from one database to a record in another. The databases are fetched once, on construction,
 * so an instance belongs to one running server and a new start of the game needs a new one.
 */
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
    private readonly ItemDB m_items = server.getDB<ItemDB>(nameof(eDB.Item));
    private readonly LocalFarms m_farm = server.getDB<FarmDB>(nameof(eDB.Farm)).farms;
    private readonly HorseDB m_horses = server.getDB<HorseDB>(nameof(eDB.Horse));
    private readonly CoolTimeDB m_timers = server.getDB<CoolTimeDB>(nameof(eDB.CoolTime));

    /// <summary>Empty on a sound farm, and before there is one.</summary>
    public IEnumerable<string> findFaults() => m_horses.horseCount == 0
        ? []
        : [.. HorseBooks.findFaults(server), .. findInStable(), .. findInChests(), .. findInTimers(), .. findInPossessions()];

    private IEnumerable<string> findInStable()
    {
        // Free stalls are no fault. Without a stable there are 0 stalls, so a single grown horse
        // is already one too many.
        if (m_horses.getHorseCountCurrent() > slots(eFarmHouse.HorseHouse).Count)
            yield return $"{m_horses.getHorseCountCurrent()} grown horses share {slots(eFarmHouse.HorseHouse).Count} stalls";

        foreach (LocalMyHorse horse in m_horses.horses.getHorses().Where(horse => m_items.items.Count(item => item.uuid == horse.uuid) != 1))
            yield return $"{horse.name} is not among the possessions, or twice";
    }

    private IEnumerable<string> findInChests()
    {
        // Checked both ways: each taken place must lead to a chest, and each chest to exactly one
        // place. Here horseUuid holds the uuid of the chest.
        List<LocalSlot> places = slots(eFarmHouse.Box);
        foreach (LocalSlot place in places.Where(static place => !place.isFree))
        {
            // The pattern also fails on null, so a missing item, one of another kind and a chest
            // with a count of 0 are all reported alike.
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
            // What makes tickets shows a little later that it works again.
            if (timer.type == (int)eItemEvent.Opening && m_items.findByUuid(timer.id) is { itemEvent: not eItemEvent.Opening, parentsType: not ((int)eItem.League or (int)eItem.Free) } item)
                yield return $"a timer opens {item.id}, which is {item.itemEvent}";
        }

        // A league's own record tells whether its season runs.
        IEnumerable<LocalBaseItem> leagues = server.getDB<LeagueDB>(nameof(eDB.League)).leagues.leagues;
        foreach (LocalBaseItem item in m_items.items.Where(static item => item.parentsType != (int)eItem.League).Concat(leagues)
            .Where(static item => item.itemEvent == eItemEvent.Opening))
        {
            // The reverse of the loop above: there a timer needs an item that is opening, here an
            // opening item needs its timer, or it would stay closed for good.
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
            // A horse that is only on offer is a possession too, so both places are searched
            // before it counts as gone.
            if (item.parentsType == (int)eItem.Horse && m_horses.findHorse(item.uuid) is null && m_horses.offers.find(item.uuid) is null)
                yield return $"a horse that has gone ({item.id}) is still a possession";
        }

        foreach (LocalBaseItem worn in m_farm.getCurItem())
        {
            // The wearer can be a horse, a building or something else that the farm finds by its
            // uuid; an empty text means that nobody wears it.
            if (worn.own.Length > 0 && m_horses.findHorse(worn.own) is null && m_farm.findBuildingWithId(worn.own) is null && m_farm.find(worn.own) is null)
                yield return $"gear {worn.id} is worn by a horse that has gone";
        }
    }

    /// <summary>
    /// A house that is not built has no places instead of being null; a chest on such a farm is
    /// then reported as standing in 0 places.
    /// </summary>
    private List<LocalSlot> slots(eFarmHouse house) => m_farm.findBuildingWithType((int)house)?.slotList ?? [];
}
