/*
 * Holds the player's career in one RaceRecord: the finishes of each race, the worlds with their
 * slots, and the last race run. incRecord writes a finish through the methods ending in AndCreate,
 * which add the race and the rank when they are missing. The other lookups only read, and answer
 * null, false or 0 when they find nothing. Worlds stay in the order in which they were added, and
 * getFinalWorldId depends on that.
 */
using Fernhoof.Items;

namespace Fernhoof.Races;

public class LocalRaceRankingRecord
{
    [Serialized] private RaceRecord m_curRace = new();

    public RaceRecord curRaceRecord { get => m_curRace; set => m_curRace = value; }

    /// <summary>Adds a finish and remembers the race as the last one run.</summary>
    public void incRecord(int worldId, int tournamentId, int raceId, int ranking)
    {
        m_curRace.worIdId = worldId;
        m_curRace.tourmentId = tournamentId;
        m_curRace.raceId = raceId;
        findRankingAndCreate(raceId, ranking).incCount();
    }

    public Race? findRace(int raceId) => m_curRace.findRace(raceId);

    public Race findRaceAndCreate(int raceId)
    {
        Race? race = findRace(raceId);
        if (race == null)
        {
            race = new Race(raceId);
            m_curRace.raceList.Add(race);
        }
        return race;
    }

    public Ranking findRankingAndCreate(int raceId, int ranking) => findRaceAndCreate(raceId).findRankingAndCreate(ranking);

    /// <summary>As <see cref="RaceRecord.isOpen"/>, but for exactly this rank; begins a record of the race when there is none.</summary>
    public bool isSatisfied(int raceId, int ranking, int count)
    {
        // A 0 means that there is no condition, so a single 0 among the three is enough for true,
        // and no record is begun then.
        if (raceId == 0 || ranking == 0 || count == 0)
            return true;
        return findRankingAndCreate(raceId, ranking).isSatisfied(count);
    }

    public bool isActuallyRanking(int raceId) => findRace(raceId)?.isActuallyRanking() ?? false;

    public int findRankingCount(int raceId, int ranking) => findRace(raceId)?.findRankingCount(ranking) ?? 0;

    /// <summary>
    /// Appends without a check, so ask getWorld first, as ProtocolFirstBorn does. The new world
    /// begins with one unlocked slot.
    /// </summary>
    public void addWorld(int worldId) =>
        m_curRace.worldList.Add(new RaceRecord.World { worIdId = worldId, slotList = [LocalSlot.create(worldId, eItemEvent.UnLock)] });

    public RaceRecord.World? getWorld(int worldId) => m_curRace.worldList.Find(world => world.worIdId == worldId);

    public int gettWorldCount(int worldId) => getWorld(worldId)?.count ?? 0;

    /// <summary>
    /// Takes no count but adds 1 to the stored one; a world that isn't listed is passed over.
    /// </summary>
    public void settWorldCount(int worldId)
    {
        if (getWorld(worldId) is { } world)
            world.count++;
    }

    /// <summary>The world reached last; 0 before there is any.</summary>
    public int getFinalWorldId() => m_curRace.worldList.LastOrDefault()?.worIdId ?? 0;

    /// <summary>
    /// Searches the worlds in list order and stops at the first slot with this uuid. When none has
    /// it, the result is null and worldId is 0.
    /// </summary>
    public LocalSlot? getSlotByUuid(string horseUuid, out int worldId)
    {
        foreach (RaceRecord.World world in m_curRace.worldList)
        {
            if (world.slotList.Find(slot => slot.horseUuid == horseUuid) is { } slot)
            {
                worldId = world.worIdId;
                return slot;
            }
        }
        worldId = 0;
        return null;
    }
}
