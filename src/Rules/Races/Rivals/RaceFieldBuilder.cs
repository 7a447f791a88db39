using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

/// <summary>Makes computer-driven horses out of the bot table.</summary>
public static class RaceFieldBuilder
{
    /// <summary>About that of the weakest horse ever born.</summary>
    private const float LeastAbility = 15f;

    private static readonly eEquip[] s_equipKinds = [eEquip.Head, eEquip.Saddle, eEquip.Knee, eEquip.Shoes];

    private static GameTableHelper Tables => GameTableHelper.instance;

    public static LocalAiHorses build(RaceDB raceDB, int key, int raceHorseId, ePreferenceTrack trackType, int count,
        float advantagePoint, IReadOnlyList<int> grades)
    {
        var field = new LocalAiHorses { raceId = key };
        createRaceHorse(field, raceHorseId, trackType, count, advantagePoint, grades);
        raceDB.addAiHorseDatas(field);
        return field;
    }

    /// <summary>Adds horses to a field. A place that the race leaves empty gets none.</summary>
    public static void createRaceHorse(LocalAiHorses field, int raceHorseId, ePreferenceTrack trackType, int count,
        float advantagePoint, IReadOnlyList<int> grades)
    {
        int[] nameIds = GivenNames.draw();
        var botTable = Tables.getTable<RaceBotTable>(eTable.RaceBotTable)!;
        var places = raceHorseId > 0 ? Tables.getRow<RaceHorseRow>(eTable.RaceHorseTable, raceHorseId)?.horses : null;
        for (int i = 0; i < count; i++)
        {
            var bot = places is null ? botTable.findRowByGrade(grades)
                : i < places.Count && places[i] > 0 ? botTable.getRow<RaceBotRow>(places[i])
                : null;
            if (bot is null || createHorse(bot, trackType, advantagePoint) is not { } horse)
                continue;

            if (places is null)
                useProfile(horse, field);
            else
                horse.namePoolId = nameIds[i % nameIds.Length];

            horse.coatId = RaceCoats.draw(bot.horseGrade, field);
            field.addHorse(horse);
        }
    }

    /// <summary>Spends training points at random, never above what a stat may gain. Points without room are lost.</summary>
    public static RaceHorseStat calStatAddMax(RaceHorseStat max, int trainCount)
    {
        var added = new RaceHorseStat();
        var open = RaceHorseStat.Abilities.Where(stat => max.getStat(stat) > 0f).ToList();
        for (int i = 0; i < trainCount && open.Count > 0; i++)
        {
            var stat = open[RandomSource.Current.Range(0, open.Count)];
            added.setStat(stat, added.getStat(stat) + 1f);
            if (added.getStat(stat) >= max.getStat(stat))
                open.Remove(stat);
        }

        return added;
    }

    private static LocalAiHorse? createHorse(RaceBotRow bot, ePreferenceTrack trackType, float advantagePoint)
    {
        var itemTable = Tables.getTable<ItemTable>(eTable.Item)!;
        var quality = Tables.getTable<HorseQualityTable>(eTable.HorseQuality)!.getDefaultQuality();
        var horseRow = itemTable.getRandomItemTypeByGrade((int)eItem.Horse, bot.horseGrade);
        var born = horseRow is null
            ? null
            : Tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus)!.createLocalHorse(horseRow.id, quality);
        if (horseRow is null || born is null)
        {
            Log.Error($"No horse of grade {bot.horseGrade} for race bot {bot.id}.");
            return null;
        }

        int trainCount = RandomSource.Current.Range(bot.training_Min, bot.training_Max + 1);
        var stat = born.stat + calStatAddMax(born.statMaxSave, trainCount);
        stat.speed += bot.speedUp;
        slowDown(stat, -advantagePoint);
        if (bot.isTrackType == 1)
            stat.speed += RaceFields.findTrackBonus(trackType, trackType);

        var equips = createEquips(itemTable, bot);
        foreach (var equip in equips)
            applyEquip(stat, equip.id);

        stat.prefer = born.preferencePosition;
        return new LocalAiHorse
        {
            stat = stat,
            horseId = horseRow.id,
            trackType = trackType,
            equipItems = equips,
            perfections = [.. bot.point_Perfect],
        };
    }

    /// <summary>
    /// The help for a player who keeps losing adds up, and holds in easier races too. A rival must still look like a race
    /// horse: what its speed has no room for is taken from its acceleration, which counts about as much.
    /// </summary>
    private static void slowDown(RaceHorseStat stat, float points)
    {
        foreach (eTraining ability in (eTraining[])[eTraining.Speed, eTraining.Accel])
        {
            float taken = Math.Min(points, Math.Max(stat.getStat(ability) - LeastAbility, 0f));
            stat.setStat(ability, stat.getStat(ability) - taken);
            points -= taken;
        }
    }

    private static List<LocalBaseItem> createEquips(ItemTable itemTable, RaceBotRow bot)
    {
        var equips = new List<LocalBaseItem>();
        int level = RandomSource.Current.Range(bot.itemLevel_Min, bot.itemLevel_Max + 1);
        foreach (var kind in s_equipKinds)
            add(eItem.Equip, (int)kind, bot.itemGrade, level);

        // The jockey comes last: each item raises what the ones before it left.
        add(eItem.Npc, (int)eNpc.Jockey, bot.jockeyGrade, RandomSource.Current.Range(bot.jockeyLevel_Min, bot.jockeyLevel_Max + 1));
        return equips;

        void add(eItem parentsType, int childType, int grade, int itemLevel)
        {
            var rows = itemTable.getItemKind((int)parentsType, childType).FindAll(row => row.grade == grade);
            if (rows.Count == 0)
                return;

            var row = rows[RandomSource.Current.Range(0, rows.Count)];
            equips.Add(new LocalBaseItem().create(row.parentsType, row.childType, row.id, 1, itemLevel));
        }
    }

    /// <summary>Raises one stat by the share that the first bonus of an item gives.</summary>
    public static void applyEquip(RaceHorseStat stat, int itemId)
    {
        var row = Tables.getRow<ItemEquipRow>(eTable.ItemEquip, itemId);
        if (row is null || row.statusTypes.Count == 0 || row.statusValues.Count == 0)
            return;

        float raise = 1f + row.statusValues[0];

        // The first five bonus kinds are the abilities.
        var ability = (eTraining)row.statusTypes[0];
        stat.setStat(ability, stat.getStat(ability) * raise);
    }

    private static void useProfile(LocalAiHorse horse, LocalAiHorses field)
    {
        string[] others = [.. Enumerable.Range(0, field.horseCount).Select(i => field.getHorse(i)!.horseName)];
        if (Tables.getTable<MultiBotProfileTable>(eTable.MultiBotProfileTable)!.findRowRandom(others) is not { } profile)
            return;

        horse.horseName = profile.name;
        horse.avatarUrl = profile.avatarName;
        horse.country = profile.country;
    }
}
