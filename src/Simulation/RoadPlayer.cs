/*
 * Plays one race of the road again and again until its goal is met, and tells how many tries that
 * took and how the first one went. `play` makes a horse and its gear once from the race's row,
 * then draws new rivals for each try and hands the field to the `RaceSimulator`. The public
 * `prepare` builds such a field for a single race without playing it. All draws go through the
 * static random source, so a caller sets that before it calls `prepare`.
 */
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>A typical player at one race of the road: with a horse of that part of the road, trained as far as one has come.</summary>
public class RoadPlayer
{
    /// <summary>
    /// Reaching this number ends the play whether or not the goal was met, so 60 tries may also
    /// mean that the race was never passed.
    /// </summary>
    private const int MostTries = 60;
    private const int LastGearLevel = 10;

    // The countries in which a grade is what players have; see "How the economy fits together" in the content folder.
    private static readonly (eHorseGrade Grade, int First, int Last)[] Stages =
    [
        (eHorseGrade.C, 1, 1), (eHorseGrade.B, 2, 4), (eHorseGrade.A, 5, 9), (eHorseGrade.S, 10, 12), (eHorseGrade.SS, 13, 15),
    ];

    /// <summary>Races until the next one opened.</summary>
    public int tries { get; private set; }

    public bool isFirstWon { get; private set; }

    public bool isStrongestRivalFirst { get; private set; }

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>The place, and how often it is needed, to open the next race. Null at the end of the road.</summary>
    public static (int place, int times)? findGoal(RaceRow row) =>
        tables.getRow<RaceRow>(eTable.Race, row.nextRaceId) is { needRanking: > 0 } next ? (next.needRanking, next.needRankingCount) : null;

    public static RoadPlayer play(RaceSimulator simulator, RaceRow row, (int place, int times) goal, int seed)
    {
        // Keeps the races' seeds apart as long as `seed` is below 10000: race 3 with seed 7 gets
        // 30007.
        RandomSource.Current = new RandomSource(seed + (row.id * 10000));
        var player = new RoadPlayer();
        LocalMyHorse horse = createHorse(row);
        var equips = findEquips(row);
        var record = new RaceRecord { raceList = [new Race(row.id)] };
        RaceAdvantageRow? help = tables.getRow<RaceAdvantageRow>(eTable.RaceAdvantage, row.id);
        for (int reached = 0; reached < goal.times && player.tries < MostTries;)
        {
            player.tries++;
            // The arguments are worked out from left to right: first the field, then the race's
            // seed. `run` then replaces the random source, so the next try draws from what this
            // race left over, and the order of these draws decides all later tries.
            RaceReport report = simulator.run(prepare(row, horse, equips, record.advantagePoint),
                RandomSource.Current.Range(0, int.MaxValue), RaceTapper.average());
            // Good places need not follow one another: with a goal of place 3, twice, the places
            // 5, 2, 4, 1 end the play after four tries. Each miss is put on the record, whose
            // advantage goes into the next field.
            if (report.mine!.place <= goal.place)
                reached++;
            else if (help is not null)
                record.setAdvantage(row.id, help.userPlayCount, help.userMaxPlayCount, help.penaltySpeed);
            if (player.tries == 1)
            {
                player.isFirstWon = report.mine.place == 1;
                // Compares the winner with the rival whose `calcOdds` is highest, so it is false
                // whenever the player wins.
                player.isStrongestRivalFirst = report.winner == report.runners.Where(static runner => !runner.isMyHorse).MaxBy(static runner => runner.stat.calcOdds());
            }
        }

        return player;
    }

    /// <summary>The race of a player who has come that far.</summary>
    public static RaceSceneData prepare(RaceRow row) => prepare(row, createHorse(row), findEquips(row), 0f);

    private static RaceSceneData prepare(RaceRow row, LocalMyHorse horse, Dictionary<eBuff, float> equips, float advantagePoint)
    {
        var rivals = new LocalAiHorses();
        RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount, advantagePoint, []);
        RaceSceneData.AiHorseData mine = RaceSetup.describe(horse, row, [], equips, 0f, eGameWatchType.Manual);
        return RaceSetup.create(row, mine, rivals, eGameWatchType.Manual);
    }

    private static LocalMyHorse createHorse(RaceRow row)
    {
        var stage = Array.Find(Stages, stage => row.tournamentId >= stage.First && row.tournamentId <= stage.Last);
        // How far the player is through the stage, from 0 to 1. Country 3 with `tourNameNum` 2
        // lies in the stage from 2 to 4: (3 - 2 + 0.4) / 3 = 0.47, so the horse gets 0.5 + 0.23,
        // or 73%, of its total as points. The country must be one that `Stages` covers, 1 to 15.
        float done = (row.tournamentId - stage.First + (row.tourNameNum / 5f)) / (stage.Last - stage.First + 1);
        ItemRow item = tables.getTable<ItemTable>(eTable.Item).getRandomItemTypeByGrade((int)eItem.Horse, (int)stage.Grade)!;
        eHorseQuality quality = tables.getTable<HorseQualityTable>(eTable.HorseQuality).getDefaultQuality();
        LocalMyHorse horse = tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createLocalHorse(item.id, quality)!;
        int points = (int)((0.5f + (0.5f * done)) * horse.statMaxSave.totalStat);
        horse.stat += RaceFieldBuilder.calStatAddMax(horse.statMaxSave, points);
        // Set after the points are added, so that they cannot change it.
        horse.stat.condition = 90f;
        return horse;
    }

    /// <summary>What the rivals of this country wear, the player has too, and has made better on the way.</summary>
    private static Dictionary<eBuff, float> findEquips(RaceRow row)
    {
        // The row's id is made from the country: country 7 reads row 72.
        RaceBotRow rival = tables.getTable<RaceBotTable>(eTable.RaceBotTable).getRow<RaceBotRow>((row.tournamentId * 10) + 2)!;
        var buffs = new Dictionary<eBuff, float>();
        foreach (eEquip kind in (eEquip[])[eEquip.Head, eEquip.Saddle, eEquip.Knee, eEquip.Shoes])
            wear(eItem.Equip, (int)kind, rival.itemGrade);
        wear(eItem.Npc, (int)eNpc.Jockey, rival.jockeyGrade);
        return buffs;

        void wear(eItem parentsType, int childType, int grade)
        {
            List<ItemRow> choice = tables.getTable<ItemTable>(eTable.Item).getItemKind((int)parentsType, childType).FindAll(item => item.grade == grade);
            // Without an item of this grade, or without a status type on it, nothing is worn and
            // the buffs stay as they are. Only the first status type counts.
            if (ProbabilityHelper.getRand(choice) is not { } item || tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is not { statusTypes: [var type, ..] } equip)
                return;

            // The gear's level follows the country up to 10: country 4 gives 4, country 13 gives
            // 10. Where no upgrade row exists, the item's own first value is used.
            float effect = tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable)
                .findItemRow((int)parentsType, childType, grade, Math.Min(row.tournamentId, LastGearLevel))?.itemEffectValue ?? equip.statusValues[0];
            // Pieces with the same buff add up instead of replacing each other.
            buffs[(eBuff)type] = buffs.GetValueOrDefault((eBuff)type) + effect;
        }
    }
}
