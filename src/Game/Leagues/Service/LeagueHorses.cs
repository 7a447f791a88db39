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
        var born = Tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createLocalHorse(record.i, (eHorseQuality)record.b);
        if (born is null)
            return null;

        var stat = born.stat;
        stat.prefer = (ePreferencePosition)record.p;
        stat.speed += RaceFields.findTrackBonus(race.trackType, (ePreferenceTrack)record.t);
        var equips = createEquips(record);
        foreach (var equip in equips)
            RaceFieldBuilder.applyEquip(stat, equip.id);

        return new LocalAiHorse
        {
            horseName = player.DisplayName,
            horseId = record.i,
            avatarUrl = player.Profile.AvatarUrl,
            country = player.Profile.Locations.FirstOrDefault("").ToLowerInvariant(),
            trackType = (ePreferenceTrack)record.t,
            equipItems = equips,
            stat = stat,
            perfections = [.. Tables.getTable<RaceBotTable>(eTable.RaceBotTable).findRowByUserHorseGrade(record.b)?.point_Perfect ?? []],
        };
    }

    private static List<LocalBaseItem> createEquips(PlayerData record)
    {
        var equips = new List<LocalBaseItem>();
        foreach (var (id, level) in new[] { (record.h, record.z), (record.d, record.x), (record.k, record.c), (record.o, 1), (record.j, record.v) })
        {
            if (Tables.getRow<ItemRow>(eTable.Item, id) is { } row)
                equips.Add(new LocalBaseItem().create(row.parentsType, row.childType, row.id, 1, level));
        }

        return equips;
    }
}
