/*
 * Turns a published PlayerData record into an opponent for ProtocolGetLeaderBoard's field. Only
 * ids, levels and stats come from the record; item rows and perfections are looked up in the
 * game's own tables. The record's fields must be read here just as PublishedHorses fills them.
 */
using Fernhoof.Horses;
using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

/// <summary>Opponents made from the horses that other players have published.</summary>
public static class LeagueHorses
{
    private static GameTableHelper Tables => GameTableHelper.instance;

    public static LocalAiHorse? create(PlayerData record, RaceRow race, PlayerLeaderboardEntry player)
    {
        // A horse id that the item table doesn't know gives null, and the caller leaves that
        // player out.
        if (Tables.getRow<ItemRow>(eTable.Item, record.i) is null)
            return null;

        RaceHorseStat stat = readStat(record);
        // Added before limit, so that the limit applies to the sum.
        stat.speed += RaceFields.findTrackBonus(race.trackType, (ePreferenceTrack)record.t);
        stat.limit();
        return new LocalAiHorse
        {
            horseName = player.DisplayName,
            horseId = record.i,
            avatarUrl = player.Profile.AvatarUrl,
            country = player.Profile.Locations.FirstOrDefault("").ToLowerInvariant(),
            trackType = (ePreferenceTrack)record.t,
            equipItems = createEquips(record),
            stat = stat,
            perfections = [.. Tables.getTable<RaceBotTable>(eTable.RaceBotTable).findRowByUserHorseGrade(record.b)?.point_Perfect ?? []],
        };
    }

    /// <summary>Published as it raced: with its training, its talents and all that it wore.</summary>
    public static RaceHorseStat readStat(PlayerData record) =>
        new((float)record.s, (float)record.g, (float)record.a, (float)record.e, (float)record.l, 0f, (ePreferencePosition)record.p);

    private static List<LocalBaseItem> createEquips(PlayerData record)
    {
        var equips = new List<LocalBaseItem>();
        // Pairs of item id and level. Shoes are published without a level and get 1. An id without
        // an item row adds nothing, which also covers a place left empty.
        foreach (var (id, level) in new[] { (record.h, record.z), (record.d, record.x), (record.k, record.c), (record.o, 1), (record.j, record.v) })
        {
            if (Tables.getRow<ItemRow>(eTable.Item, id) is { } row)
                equips.Add(new LocalBaseItem().create(row.parentsType, row.childType, row.id, 1, level));
        }

        return equips;
    }
}
