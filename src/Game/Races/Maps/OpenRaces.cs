using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>Which races, countries and worlds the player has opened.</summary>
public static class OpenRaces
{
    private const int NoRace = -1;

    extension(GameHelper)
    {
        /// <summary>
        /// The last open race of this kind in a country. Without one it is -1, or the country's first race with useDefault.
        /// </summary>
        public static int findHighestOpenRace(int country, eRaceMode mode, bool useDefault)
        {
            var races = raceTable.getRowsByTournamant(country);
            int highest = races.LastOrDefault(id => findRace(id) is { } row && row.mode == mode && isOpen(row), NoRace);
            return highest == NoRace && useDefault ? races.FirstOrDefault(NoRace) : highest;
        }

        /// <summary>The same in the whole world.</summary>
        public static int findHighestOpenRace(eRaceMode mode, bool useDefault)
        {
            int highest = raceTable.rows
                .Where(row => row.mode == mode && !row.isEndOfRoad && isOpen(row))
                .Select(row => row.id)
                .DefaultIfEmpty(NoRace)
                .Max();
            return highest == NoRace && useDefault ? raceTable.rows[0].id : highest;
        }

        /// <summary>Where the player goes on: the race that his last one has opened, until he has tried it, or else that last one.</summary>
        public static int findRaceToRun(RaceRecord record) =>
            findRace(findRace(record.raceId)?.nextRaceId ?? 0) is { nextRaceId: > 0 } next && !record.IsPlay(next.id)
            && record.isOpen(next.needRankingRaceId, next.needRanking, next.needRankingCount)
                ? next.id
                : record.raceId;

        /// <summary>The last of these countries with an open race; -1 when there is none.</summary>
        public static int findHighestOpenCountry(IEnumerable<TournamentRow> rows) => rows
            .Where(row => GameHelper.findHighestOpenRace(row.id, eRaceMode.Normal, useDefault: false) > 0)
            .Select(row => row.id)
            .DefaultIfEmpty(NoRace)
            .Max();

        /// <summary>The world that the player has reached: a next one opens when every race of the one before is open.</summary>
        public static int findHighestOpenWorld()
        {
            int highest = career.worldList
                .Select(world => world.worIdId)
                .Where(id => findWorld(id) is { active: true } && isWholeWorldOpen(id))
                .DefaultIfEmpty(0)
                .Max();
            if (highest == 0)
                return 1;

            int next = highest + 1;
            return findWorld(next) is { active: true }
                && tournamentTable.findFirst(next) is { } country
                && raceTable.getRowsByTournamant(country.id) is [int first, ..]
                && findRace(first) is { } row
                && isOpen(row)
                    ? next
                    : highest;
        }
    }

    private static RaceRecord career =>
        LocalServer.instance.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord.curRaceRecord;

    private static RaceTable raceTable => GameTableHelper.instance.getTable<RaceTable>(eTable.Race);

    private static TournamentTable tournamentTable => GameTableHelper.instance.getTable<TournamentTable>(eTable.Tournament);

    private static RaceRow? findRace(int id) => id > 0 ? GameTableHelper.instance.getRow<RaceRow>(eTable.Race, id) : null;

    private static WorldRow? findWorld(int id) => GameTableHelper.instance.getRow<WorldRow>(eTable.WorldTable, id);

    private static bool isOpen(RaceRow row) => career.isOpen(row.needRankingRaceId, row.needRanking, row.needRankingCount);

    private static bool isWholeWorldOpen(int worldId) => (tournamentTable.findAll(worldId) ?? [])
        .SelectMany(country => raceTable.getRowsByTournamant(country.id))
        .All(id => findRace(id) is { } row && isOpen(row));
}
