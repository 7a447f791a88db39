/*
 * Checks that the road of normal races can be travelled from the first race to its end marker, and
 * that races, spin races, rival runners, tracks, worlds and sponsors find the rows they need.
 * Check runs the passes in turn, and they pass no results to one another. Road and Races share
 * IsEndOfRoad, which keeps the marker row out of the rules for real races. Races and SpinRaces
 * share CountField, but the first leaves a place for the player's horse and the second does not.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Content.Models.Scenery;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>The road of races and what a race needs.</summary>
internal static class RaceRules
{
    /// <summary>
    /// League races and the row that marks the end of the road must have this tournament; other
    /// normal races may not.
    /// </summary>
    private const int LeagueTournament = 16;
    private const int MaxRunners = 12;

    public static void Check(TableCheck check)
    {
        Road(check);
        Races(check);
        SpinRaces(check);
        Runners(check);
        Tracks(check);
        Settings(check);
    }

    /// <summary>
    /// Takes the normal races in table order as the road and checks that each leads to the next.
    /// The first must suit a player who has just begun, and the last must lead to the end marker.
    /// </summary>
    private static void Road(TableCheck check)
    {
        // The marker is filtered out here, or it would have to meet the rules for a race that is
        // opened by places in the one before.
        List<RaceRow> road = [.. check.Rows<RaceRow>(eTable.Race).Where(race => race.mode == eRaceMode.Normal && !IsEndOfRoad(race))];
        GameSettingRow? settings = check.Single<GameSettingRow>(eTable.GameSettingTable);
        check.Require(road.Count > 0, eTable.Race, "There is no normal race.");
        // What follows reads road[0] and road[^1], which need at least one race. The missing road
        // has been reported by then.
        if (road.Count == 0)
            return;

        check.Require(
            road[0] is { fee: 0, needRankingRaceId: 0, needRanking: 0, needRankingCount: 0 },
            road[0], "The first race must be open and free, so that a player without gold can race.", "fee");
        // Asks about each horse in the table, not just one, so any of them may run the first race.
        check.Require(
            check.Rows<HorsePlayerRow>(eTable.HorsePlayerTable).All(horse => road[0].isSatisfiedNeedHorseGrade(horse.grade)),
            road[0], "A new player's horses may not enter the first race.", "needHorseGrades");
        // Adds the first mating price, the upgrade price for Ground at level 0 and the training
        // price for grade C, quality D. A building or grade row that is not found counts as 0, but
        // the mating table must have a first row. With prices 300, 500 and 200, 1000 gold is
        // enough and 999 is not.
        int firstSteps = check.Rows<MatingRow>(eTable.Mating)[0].matePrice
            + (check.Table<ItemBuildingTable>(eTable.ItemBuildingTable).findItemRow((int)eFarmHouse.Ground, 0)?.upgradePrice ?? 0)
            + (check.Table<HorseGradeTable>(eTable.HorseGrade).findRow(eHorseGrade.C, eHorseQuality.D)?.trainingPrice ?? 0);
        // If the settings were not found, the comparison with null is false and the rule fails.
        check.Require(
            settings?.defaultGold >= firstSteps,
            eTable.GameSettingTable, $"A new player needs {firstSteps} gold for the first pasture, training and mating.");
        // Starts at the second race and looks back. The last race is never "previous" here, so its
        // nextRaceId is tested after the loop and it needs no advantage row.
        for (int i = 1; i < road.Count; i++)
        {
            RaceRow previous = road[i - 1], race = road[i];
            check.Require(race.id > previous.id, race, "The ids must rise along the road.");
            // Reported on the earlier race, because its nextRaceId is the value to correct.
            check.Require(previous.nextRaceId == race.id, previous, $"The road goes on with race {race.id}.", "nextRaceId");
            // The other half of the link: each race is reached by places in the race directly
            // before it, so none can be skipped or left unreachable.
            check.Require(
                race.needRankingRaceId == previous.id && race.needRanking >= 1 && race.needRankingCount >= 1,
                race, $"It must be opened by places in race {previous.id}.", "needRankingRaceId");

            // The amount is added to the speed of the other runners.
            check.Require(
                check.Find<RaceAdvantageRow>(eTable.RaceAdvantage, previous.id) is { penaltySpeed: < 0, userPlayCount: > 0 },
                previous, "The advantage table must have this race, with a negative penaltySpeed.");
        }

        RaceRow? end = check.Find<RaceRow>(eTable.Race, road[^1].nextRaceId);
        check.Require(
            end != null && IsEndOfRoad(end),
            road[^1], "The road must go on with the race that marks its end.", "nextRaceId");
    }

    // Nobody can enter the row after the last race: that it is open shows that the last race is won.
    private static bool IsEndOfRoad(RaceRow race) =>
        race is { mode: eRaceMode.Normal, tournamentId: LeagueTournament, needRanking: 0, nextRaceId: 0 };

    /// <summary>
    /// Covers normal and league races. The rules up to the league branch hold for both; after it
    /// the two kinds part.
    /// </summary>
    private static void Races(TableCheck check)
    {
        RaceRewardTable rewards = check.Table<RaceRewardTable>(eTable.RaceRewardTable);
        foreach (RaceRow race in check.Rows<RaceRow>(eTable.Race).Where(race => !IsEndOfRoad(race)))
        {
            bool isLeague = race.mode == eRaceMode.League;
            check.Require(
                isLeague || race.mode == eRaceMode.Normal,
                race, $"{race.raceType} is no type of a race.", "raceType");
            // The loop over places below is capped at MaxRunners, so a horseCount of 500 is
            // reported here and leads to 12 reward checks, not 500.
            check.Require(
                race.horseCount is >= 2 and <= MaxRunners,
                race, $"A race has 2 to {MaxRunners} runners.", "horseCount");
            // Compares the numbers of the enum, so it depends on the grades being declared from
            // low to high. The lowest and the highest may be the same.
            check.Require(
                race.needHorseGrades.min is >= eHorseGrade.C and <= eHorseGrade.SSS
                    && race.needHorseGrades.max >= race.needHorseGrades.min,
                race, "It needs the lowest and the highest grade.", "needHorseGrades");
            check.Require(
                Enum.IsDefined(race.weather) && race.weather != eWeatherStatus.None,
                race, $"{race.profileId} is no weather.", "profileId");
            check.Require(
                race.minusCondition is >= 0 and < 100,
                race, "A race costs less than the full condition.", "minusCondition");

            // A place without a reward row leaves the player in the race.
            for (int place = 1; place <= Math.Min(race.horseCount, MaxRunners); place++)
                check.Require(
                    rewards.findByRaceType(race.raceType, race.horseCount, place) != null,
                    race, $"The reward table has nothing for place {place} of {race.horseCount} in races of type {race.raceType}.", "horseCount");

            // A race may have up to three boxes, and 0 stands for none. All three are reported
            // under the column rewardBox_Id.
            foreach (int box in new[] { race.rewardBox_Id, race.rewardBox_Id2, race.rewardBox_Id3 })
                check.Require(
                    box == 0 || check.Find<ItemBoxRow>(eTable.ItemBox, box) != null,
                    race, $"{box} is no box.", "rewardBox_Id");

            if (isLeague)
            {
                check.Require(
                    race.tournamentId == LeagueTournament,
                    race, $"League races belong to tournament {LeagueTournament}: the map lists the races of all others.", "tournamentId");
                // needRanking changes its meaning with the mode: for a league it is the item id of
                // the ticket, while on the road it belongs to the places needed in the race
                // before.
                check.Require(
                    race.needRankingRaceId == 0 && check.HasItem(eItem.LeagueTicket, id: race.needRanking),
                    race, "needRanking must be the item id of the league's ticket, needRankingRaceId 0.", "needRanking");
                // One grade with a weight above 0 is enough to draw from. A league has no fixed
                // field, so ai must be 0.
                check.Require(
                    race.ai == 0 && race.botGradePick.Any(grade => grade > 0),
                    race, "League runners are drawn by botGradePick.", "botGradePick");
                // The rules below on the field and the map are only for normal races; a league
                // race would fail the one on its tournament.
                continue;
            }

            // Keeps the tournament free for leagues and the end marker, which IsEndOfRoad
            // recognises partly by this number.
            check.Require(race.tournamentId != LeagueTournament, race, "This tournament is for the leagues.", "tournamentId");
            // The player's horse is the last runner.
            check.Require(
                CountField(check, race.ai) == race.horseCount - 1,
                race, $"The field {race.ai} must have {race.horseCount - 1} runners.", "ai");

            check.Require(
                check.Find<RaceMapRow>(eTable.RaceMap, race.id) != null,
                race, "The race map table must tell where this race lies.");
        }

        foreach (RacePenaltyRow row in check.Rows<RacePenaltyRow>(eTable.RacePenalty))
            check.Require(row.penaltyPoint >= 1, row, "A step needs at least one point.", "penaltyPoint");
    }

    // Places are filled from the first one on.
    private static int CountField(TableCheck check, int fieldId) =>
        check.Find<RaceHorseRow>(eTable.RaceHorseTable, fieldId)?.horses.TakeWhile(bot => bot > 0).Count() ?? 0;

    /// <summary>
    /// Checks the races that are bet on: runners, payout, range of bets and weather, then the item
    /// behind each of the five stats.
    /// </summary>
    private static void SpinRaces(TableCheck check)
    {
        IReadOnlyList<SpinRaceRow> races = check.Rows<SpinRaceRow>(eTable.SpinRaceTable);
        check.Require(
            races.Any(race => race.isActive == 1 && race.betFeeType == (int)eCurrency.Gold),
            eTable.SpinRaceTable, "The first spin race is one for gold: there must be an active one.");
        foreach (SpinRaceRow race in races)
        {
            // No place is kept for the player's horse here: a spin race of 8 needs 8 bots, a
            // normal race of 8 only 7.
            check.Require(
                CountField(check, race.ai) == race.horseCount,
                race, $"The field {race.ai} must have {race.horseCount} runners.", "ai");
            // The three rewards spread over all runners are what a bet on a random runner returns
            // on average. With 8 runners a sum of 7 passes, while a sum of 8 gives 1 and fails.
            check.Require(
                (race.reward1 + race.reward2 + race.reward3) / race.horseCount < 1,
                race, "Bets would pay more than they cost.", "reward1");
            // The least and the highest bet may be equal, but the step must still be above 0.
            check.Require(
                race.feeMin > 0 && race.feeMax >= race.feeMin && race.feeUpdown > 0,
                race, "The bets need a range and a step.", "feeMin");
            check.Require(
                Enum.IsDefined(race.weather) && race.weather != eWeatherStatus.None,
                race, $"{race.profileId} is no weather.", "profileId");
        }

        // These are the stats ItemRules.Gear allows for a buff. A missing row counts as item 0,
        // which the test for itemId > 0 refuses.
        for (int stat = 1; stat <= 5; stat++)
        {
            int itemId = check.Find<RaceBuffRow>(eTable.RaceBuffTable, stat)?.itemId ?? 0;
            check.Require(
                itemId > 0 && check.HasItem(eItem.Buff, id: itemId),
                eTable.RaceBuffTable, $"Stat {stat} needs an item of kind {eItem.Buff}.");
        }
    }

    /// <summary>
    /// Checks that each bot can be built from its row: its horse, training, gear, jockey and taps
    /// must exist in the ranges it draws from.
    /// </summary>
    private static void Runners(TableCheck check)
    {
        // The same highest level limits gear and jockeys, because both rise by the item upgrade
        // table.
        int maxLevel = check.Table<ItemUpgradeTable>(eTable.ItemUpgradeTable).MaxLevel;
        foreach (RaceBotRow bot in check.Rows<RaceBotRow>(eTable.RaceBotTable))
        {
            // More steps than the horse has room for could never all be given.
            HorseGradeRow? grade = check.Table<HorseGradeTable>(eTable.HorseGrade).findRow((eHorseGrade)bot.horseGrade, eHorseQuality.D);
            // If the grade has no row, the comparison with null is false, so the rule fails and
            // the message gives 0 steps.
            check.Require(
                bot.training_Min <= bot.training_Max && bot.training_Max <= grade?.trainingMax,
                bot, $"Horses of grade {bot.horseGrade} can take {grade?.trainingMax ?? 0} steps of training.", "training_Max");
            check.Require(
                HorseRules.HasHorse(check, bot.horseGrade),
                bot, $"There is no horse of grade {bot.horseGrade}.", "horseGrade");
            // The chain 1 <= least <= highest <= maxLevel also refuses a reversed range: with a
            // highest level of 10, 3 to 7 passes, while 7 to 3 and 5 to 11 fail.
            check.Require(
                bot.itemLevel_Min >= 1 && bot.itemLevel_Min <= bot.itemLevel_Max && bot.itemLevel_Max <= maxLevel,
                bot, $"Levels of gear are 1 to {maxLevel}.", "itemLevel_Max");
            check.Require(
                bot.jockeyLevel_Min >= 1 && bot.jockeyLevel_Min <= bot.jockeyLevel_Max && bot.jockeyLevel_Max <= maxLevel,
                bot, $"Levels of jockeys are 1 to {maxLevel}.", "jockeyLevel_Max");
            // Both halves are needed: weights of 5 and -2 have a positive sum, and only the second
            // test refuses them.
            check.Require(
                bot.point_Perfect.Sum() > 0 && bot.point_Perfect.All(weight => weight >= 0),
                bot, "Its taps need weights.", "perfect");
            check.Require(
                HasGear(eItem.Npc, (int)eNpc.Jockey, bot.jockeyGrade),
                bot, $"There is no jockey of grade {bot.jockeyGrade}.", "jockeyGrade");
            // A bot has one itemGrade for all its gear, so each of these three parts must exist in
            // that grade. Shoes are not asked for here.
            foreach (eEquip part in new[] { eEquip.Head, eEquip.Saddle, eEquip.Knee })
                check.Require(
                    HasGear(eItem.Equip, (int)part, bot.itemGrade),
                    bot, $"There is no {part} gear of grade {bot.itemGrade}.", "itemGrade");
        }

        check.Require(
            check.Rows<MultiBotProfileRow>(eTable.MultiBotProfileTable).Count >= 20,
            eTable.MultiBotProfileTable, "The leagues need at least 20 rivals.");

        // The grade must match exactly; gear of a neighbouring grade does not count. Each call
        // searches the equipment table from the start.
        bool HasGear(eItem kind, int childType, int grade) => check.Rows<ItemEquipRow>(eTable.ItemEquip).Any(row =>
            row.parentsType == (int)kind && row.childType == childType && row.grade == grade);
    }

    /// <summary>
    /// Goes through the enums instead of the tables, so a new length, position, going or weather is
    /// reported until its rows are added.
    /// </summary>
    private static void Tracks(TableCheck check)
    {
        RacePreferenceTable preferences = check.Table<RacePreferenceTable>(eTable.RacePreferenceTable);
        foreach (eTrackLength length in Enum.GetValues<eTrackLength>())
        {
            // The number of the enum member is the row id, while its name holds the length in
            // metres.
            RaceFurlongDistanceRow? marks = check.Find<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)length);
            // Cuts off as many characters as "TL_" has, so a member called TL_1200 would give
            // 1200. New members must keep that form of name.
            string metres = length.ToString()["TL_".Length..];
            // The invariant culture keeps the text the same on any machine. A missing row gives
            // null, which differs from the name and so fails.
            check.Require(
                marks?.getLength().ToString(System.Globalization.CultureInfo.InvariantCulture) == metres,
                eTable.RaceFurlongDistance, $"The last mark of track length {(int)length} must be at {metres} m.");
            foreach (ePreferencePosition position in Enum.GetValues<ePreferencePosition>())
                check.Require(
                    preferences.findPreferenceRow(position, length) != null,
                    eTable.RacePreferenceTable, $"Position {position}, length {length} is missing.");
        }

        RaceStatusTable statuses = check.Table<RaceStatusTable>(eTable.RaceStatusTable);
        foreach (eTrackStatus going in Enum.GetValues<eTrackStatus>())
        {
            // Each going is paired with each weather except None, so one new weather needs as many
            // status entries as there are goings.
            foreach (eWeatherStatus weather in Enum.GetValues<eWeatherStatus>().Where(weather => weather != eWeatherStatus.None))
                check.Require(
                    statuses.findRaceStatusRows((int)going, (int)weather) != null,
                    eTable.RaceStatusTable, $"Going {going}, weather {weather} is missing.");
        }

        IReadOnlyList<TrackTypeRow> surfaces = check.Rows<TrackTypeRow>(eTable.TrackTypeTable);
        // The ids are compared in table order, so rows 1, 3, 2 fail even if the percentages are
        // right.
        check.Require(
            surfaces.Select(row => row.id).SequenceEqual([1, 2, 3]) && surfaces.Sum(row => row.percentage) == 100,
            eTable.TrackTypeTable, "There must be rows 1 to 3, whose percentages sum to 100.");
    }

    /// <summary>
    /// Checks what surrounds the races: worlds that can be entered, stadiums with known models,
    /// sponsor gifts that exist and the weights for automatic runs.
    /// </summary>
    private static void Settings(TableCheck check)
    {
        IReadOnlyList<WorldRow> worlds = check.Rows<WorldRow>(eTable.WorldTable);
        // Without any world FirstOrDefault gives null, which is not true, so an empty table fails
        // here.
        check.Require(worlds.FirstOrDefault()?.active == true, eTable.WorldTable, "The first world must be open.");
        // The tournaments that have at least one race; the world rule uses them to tell a country
        // with races from an empty one.
        HashSet<int> raced = [.. check.Rows<RaceRow>(eTable.Race).Select(race => race.tournamentId)];
        foreach (WorldRow world in worlds)
        {
            check.Require(world.trackStatus.Sum() > 0, world, "The going needs weights.");
            // One country must meet all three conditions at once: it lies in this world, is active
            // and has races. Two countries that each meet only some of them do not help.
            check.Require(
                !world.active || check.Rows<TournamentRow>(eTable.Tournament).Any(country => country.worldId == world.id && country.active && raced.Contains(country.id)),
                world, "An open world needs an open country with races.", "active");
        }

        for (int scene = 1; scene <= 4; scene++)
            check.Require(
                check.Rows<StadiumRow>(eTable.Stadium).Any(stadium => stadium.scened == scene),
                eTable.Stadium, $"Spin races use scene {scene}.");

        // "none" is added because a course may leave a place empty, and the catalogue's names
        // alone would refuse it. The comparison is case-sensitive.
        HashSet<string> models = [.. SceneryCatalogue.Names, "none"];
        foreach (StadiumRow course in check.Rows<StadiumRow>(eTable.Stadium))
        {
            // The filter leaves only unknown names, so the condition is simply false. The name is
            // also handed to FindColumn, so the report can point to the cell that holds it.
            foreach (string model in course.models.Where(model => !models.Contains(model)))
                check.Require(false, course, $"No scenery is called '{model}'.", check.FindColumn(course, model));
        }

        RaceSettingRow? settings = check.Single<RaceSettingRow>(eTable.RaceSettings);
        // Asks from the side of the horse levels, so adding a level requires a sponsor probability
        // row for it.
        foreach (HorseLevelRow level in check.Rows<HorseLevelRow>(eTable.HorseLevel))
            check.Require(
                check.Rows<RaceSponsorActiveProbabilityRow>(eTable.RaceSponsorActiveProbabilityTable).Any(row => row.horseLevel == level.id),
                eTable.RaceSponsorActiveProbabilityTable, $"Horse level {level.id} is missing.");
        foreach (RaceSponsorRewardRow gift in check.Rows<RaceSponsorRewardRow>(eTable.RaceSponsorRewardTable))
        {
            // Whatever is not feed is looked up as a currency. For Exp the result goes unused, as
            // the rule below lets that reward pass without an item.
            eItem kind = gift.rewardType == eSponsorReward.Feed ? eItem.Feed : eItem.Currency;
            // The itemId is handed over as the child type. For feed that comes to the same, since
            // ItemRules requires its child type to be its id.
            check.Require(
                gift.rewardType == eSponsorReward.Exp || check.HasItem(kind, gift.itemId),
                gift, $"There is no {kind} of child type {gift.itemId}.", "itemId");
        }

        // The pattern refuses missing settings as well as any number of weights other than 4.
        check.Require(
            settings is { myHorseAutoRacePerfections.Count: 4 },
            eTable.RaceSettings, "A horse that runs by itself needs 4 weights.");
    }
}
