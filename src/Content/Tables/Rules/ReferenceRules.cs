/*
 * Cross-checks the ids that game tables hold: an id must lead to an existing row, bundle, resource
 * or text. Check runs Texts and Resources first, then goes through the links between tables
 * itself. Each link is one line that hands a table, a column label and a lambda reading the ids to
 * a local generic helper. The helper walks the rows of that table and passes its verdicts to the
 * shared TableCheck, which also supplies the rows. The helpers treat 0 differently, so choosing
 * the helper is part of the rule.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;
using Fernhoof.Training;
using MurvexHelper;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>Every id that a table names exists.</summary>
internal static class ReferenceRules
{
    /// <summary>
    /// The calls below read as a list of links, from a table and column to a target table. A
    /// trailing false makes the link compulsory, so that 0 fails; without it 0 stands for no link.
    /// A new id column is covered by adding one more line.
    /// </summary>
    public static void Check(TableCheck check)
    {
        Texts(check);
        Resources(check);

        // A race must have a tournament, but its other links may be 0, as nextRaceId is for a race
        // that leads to no further one.
        One<RaceRow>(eTable.Race, "tournamentId", row => row.tournamentId, eTable.Tournament, false);
        One<RaceRow>(eTable.Race, "ai", row => row.ai, eTable.RaceHorseTable);
        One<RaceRow>(eTable.Race, "racePenaltyId", row => row.racePenaltyId, eTable.RacePenalty);
        One<RaceRow>(eTable.Race, "needRankingRaceId", row => row.needRankingRaceId, eTable.Race);
        One<RaceRow>(eTable.Race, "nextRaceId", row => row.nextRaceId, eTable.Race);
        Bundle<RaceRow>(eTable.Race, "clearRewardBundleId", row => [row.clearRewardBundleId]);
        One<TournamentRow>(eTable.Tournament, "worldId", row => row.worldId, eTable.WorldTable, false);
        One<TournamentRow>(eTable.Tournament, "stadiumId", row => row.stadiumId, eTable.Stadium, false);
        // A row lists several horses, so the lambda returns the whole list and the one label
        // horse1 covers them all. The id in the message tells which entry is wrong.
        Many<RaceHorseRow>(eTable.RaceHorseTable, "horse1", row => row.horses, eTable.RaceBotTable);
        One<SpinRaceRow>(eTable.SpinRaceTable, "ai", row => row.ai, eTable.RaceHorseTable, false);

        // The id of an equipment row must also be the id of an Item row, which is where its name
        // and icon ids stand. The same pairing by equal ids holds below for conditions, growth,
        // boxes and random cards.
        One<ItemEquipRow>(eTable.ItemEquip, "id", row => row.id, eTable.Item, false);
        Many<ItemEquipRow>(eTable.ItemEquip, "statusType1", row => row.statusTypes, eTable.Buff);
        One<ItemConditionRow>(eTable.ItemCondition, "id", row => row.id, eTable.Item, false);
        One<ItemGrowthRow>(eTable.ItemGrowth, "id", row => row.id, eTable.Item, false);
        // This points at ItemGrowth and not at Item. Since the ids of ItemGrowth are themselves
        // checked against Item, the two lines together form a chain; ItemBoxGrade reaches Item
        // through ItemBox in the same way.
        One<GrowItemRow>(eTable.GrowItem, "itemId", row => row.itemId, eTable.ItemGrowth, false);
        One<ItemBoxRow>(eTable.ItemBox, "id", row => row.id, eTable.Item, false);
        One<ItemBoxGradeRow>(eTable.ItemBoxGrade, "boxId", row => row.boxId, eTable.ItemBox, false);
        One<ItemRandRow>(eTable.ItemRand, "itemId", row => row.itemId, eTable.Item, false);
        One<ItemRandomCardRow>(eTable.ItemRandomCard, "id", row => row.id, eTable.Item, false);
        One<ItemBundleRow>(eTable.ItemBundleTable, "itemId", row => row.itemId, eTable.Item, false);
        Many<CollectionBonusRow>(eTable.CollectionBonus, "itemId1", row => row.itemIds, eTable.ItemEquip);
        One<CollectionBonusRow>(eTable.CollectionBonus, "nextId", row => row.nextId, eTable.CollectionBonus);
        One<ShopRow>(eTable.Shop, "itemId", row => row.itemId, eTable.Item, false);
        // An offer may have no maker, hence 0 passes here. ShopRules asks more of free offers,
        // whose maker must be an item of the Free kind.
        One<ShopRow>(eTable.Shop, "makerId", row => row.makerId, eTable.Item);
        One<ShopRow>(eTable.Shop, "openRaceId", row => row.openRaceId, eTable.Race);
        One<RaceBuffRow>(eTable.RaceBuffTable, "itemId", row => row.itemId, eTable.ItemEquip, false);

        One<HorsePlayerRow>(eTable.HorsePlayerTable, "horseId", row => row.horseId, eTable.Item, false);
        One<HorseSpecialRow>(eTable.HorseSpecialTable, "horseId", row => row.horseId, eTable.Item, false);
        One<HorseTotalRow>(eTable.HorseTotalTable, "id", row => row.id, eTable.Item, false);

        Many<MainMissionRow>(eTable.MainMission, "missionId1", row => row.missionIds, eTable.Mission);
        // Both columns point back into MainMission itself. The test is for existence alone; it
        // does not compare whether the two directions agree.
        Many<MainMissionRow>(eTable.MainMission, "beforeMissionIds", row => row.beforeMissionIds, eTable.MainMission);
        Many<MainMissionRow>(eTable.MainMission, "nextMissionIds", row => row.nextMissionIds, eTable.MainMission);
        Bundle<MainMissionRow>(eTable.MainMission, "rewardBundleId", row => [row.rewardBundleId]);
        One<DailyMissionRow>(eTable.DailyMissionTable, "missionId", row => row.missionId, eTable.Mission, false);
        Bundle<DailyMissionRow>(eTable.DailyMissionTable, "rewardBundleIds", row => row.rewardBundleIds);
        Bundle<DailyRewardRow>(eTable.DailyRewardTable, "rewardBundleIds", row => row.rewardBundleIds);
        Bundle<CrownRewardRow>(eTable.CrownReward, "rewardBundleIds", row => row.rewardBundleIds);
        Bundle<PlayerRow>(eTable.PlayerTable, "rewardId", row => [row.rewardId]);
        One<MissionBoxRow>(eTable.MissionBoxTable, "rewardBoxId", row => row.rewardBoxId, eTable.ItemBox, false);
        One<LoginRewardRow>(eTable.LoginReward, "rewardId", row => row.rewardId, eTable.Item, false);
        One<LeagueTicketRow>(eTable.LeagueTicketTable, "id", row => row.id, eTable.Item, false);
        One<LeagueTicketRow>(eTable.LeagueTicketTable, "makerItem_Id", row => row.makerItem_Id, eTable.Item, false);
        One<LeagueTicketRow>(eTable.LeagueTicketTable, "makingTicket_Id", row => row.makingTicket_Id, eTable.Item, false);
        // leagueId holds the id of a ticket row, which is an item id, and not the number of an
        // eLeague member. RewardRules looks up the prizes by that same id.
        One<LeagueRewardRow>(eTable.LeagueRewardTable, "leagueId", row => row.leagueId, eTable.LeagueTicketTable, false);
        One<LeagueRewardRow>(eTable.LeagueRewardTable, "rewardId", row => row.rewardId, eTable.Item, false);
        One<PassRewardRow>(eTable.PassReward, "seasonId", row => row.seasonId, eTable.SeasonPassSchedule, false);
        // Either reward may be 0, so a level can give something on one side only. nextId may be 0
        // as well, and RewardRules ties that value to the last level of a season.
        One<PassRewardRow>(eTable.PassReward, "freeRewardId", row => row.freeRewardId, eTable.Item);
        One<PassRewardRow>(eTable.PassReward, "premiumRewardId", row => row.premiumRewardId, eTable.Item);
        One<PassRewardRow>(eTable.PassReward, "nextId", row => row.nextId, eTable.PassReward);
        One<PassInAppRow>(eTable.PassInApp, "bonusItemId", row => row.bonusItemId, eTable.Item);
        One<PassInAppRow>(eTable.PassInApp, "inAppId", row => row.inAppId, eTable.InAppProduct, false);
        One<TutorialRow>(eTable.Tutorial, "prevId", row => row.prevId, eTable.Tutorial);
        One<TutorialRow>(eTable.Tutorial, "nextId", row => row.nextId, eTable.Tutorial);

        // A sound leads to a resource and the resource to a path. The first step is compulsory,
        // whereas a resource may have pathId 0.
        One<SoundRow>(eTable.Sound, "resourceId", row => row.resourceId, eTable.Resource, false);
        One<ResourceRow>(eTable.Resource, "pathId", row => row.pathId, eTable.Path);

        // Wraps the single id in a list of one and leaves the work to Many, so that both share one
        // rule for 0 and one message.
        void One<T>(eTable table, string column, Func<T, int> id, eTable target, bool isZeroAllowed = true)
            where T : TableRow, new() => Many<T>(table, column, row => [id(row)], target, isZeroAllowed);

        // Flattens the ids of a row and tests them one by one, so a row with three wrong ids gives
        // three failed checks and an empty list gives none. The column is a mere label for the
        // report; the lambda alone decides what is read.
        void Many<T>(eTable table, string column, Func<T, IReadOnlyList<int>> ids, eTable target, bool isZeroAllowed = true)
            where T : TableRow, new()
        {
            foreach (T row in check.Rows<T>(table))
            {
                foreach (int id in ids(row))
                {
                    // 0 is settled by the flag and is not looked up: nextRaceId 0 passes,
                    // tournamentId 0 fails. Any other number, a negative one included, must be a
                    // row of the target. The lookup goes through the GameTableHelper singleton
                    // rather than through check, so that instance has to be able to answer for the
                    // target table.
                    check.Require(id == 0 ? isZeroAllowed : GameTableHelper.instance.existRow((int)target, id),
                        row, $"{column} {id} is not in the {target} table.", column);
                }
            }
        }

        // Needed beside Many because a bundle is not one row: its entries are rows of the bundle
        // table that share a bundleId, so the id is matched against that column and not against
        // row ids.
        void Bundle<T>(eTable table, string column, Func<T, IReadOnlyList<int>> ids) where T : TableRow, new()
        {
            // The 0 put in front lets a row without a reward pass. With bundle rows 7, 7 and 9 the
            // set is 0, 7 and 9, so 8 is reported.
            HashSet<int> bundles = [0, .. check.Rows<ItemBundleRow>(eTable.ItemBundleTable).Select(row => row.bundleId)];
            foreach (T row in check.Rows<T>(table))
            {
                foreach (int id in ids(row))
                    check.Require(bundles.Contains(id), row, $"There is no bundle {id}.", column);
            }
        }
    }

    /// <summary>
    /// Works in two directions: first the resource ids that tables hold, then the ids that the code
    /// itself names through the eResource and eSfxId enums.
    /// </summary>
    private static void Resources(TableCheck check)
    {
        Resource<ItemRow>(eTable.Item, "iconSpriteId", row => [row.iconSpriteId, row.bigIconSpriteId]);
        // Where a row has two resource ids, both are reported under the one label given here; the
        // message carries the id that failed.
        Resource<ItemEquipRow>(eTable.ItemEquip, "resourceId", row => [row.resourceId, row.jockeyId]);
        Resource<ItemBoxRow>(eTable.ItemBox, "materialId", row => [row.materialId]);
        Resource<ItemBuildingRow>(eTable.ItemBuildingTable, "resourceId", row => [row.resourceId, row.spriteIconid]);
        Resource<CollectionBonusRow>(eTable.CollectionBonus, "itemCategorySpriteId", row => [row.itemCategorySpriteId]);
        Resource<ShopRow>(eTable.Shop, "iconId", row => [row.iconId]);
        Resource<HorseQualityRow>(eTable.HorseQuality, "iconSpriteId", row => [row.iconSpriteId]);
        Resource<HorseTotalRow>(eTable.HorseTotalTable, "textureId", row => [row.textureId, row.spriteId]);
        Resource<RaceRow>(eTable.Race, "resourceId", row => [row.resourceId]);
        Resource<TournamentRow>(eTable.Tournament, "iconId", row => [row.iconId, row.mapSpriteId]);
        Resource<TrackTypeRow>(eTable.TrackTypeTable, "iconId", row => [row.iconId]);
        Resource<RaceStatusRow>(eTable.RaceStatusTable, "injuryIcon", row => [row.injuryIcon, row.staminaIcon]);
        Resource<SpinRaceRow>(eTable.SpinRaceTable, "spriteId", row => [row.spriteId, row.resourceId]);
        Resource<MainMissionRow>(eTable.MainMission, "characterSpriteId", row => [row.characterSpriteId]);
        Resource<LeagueTicketRow>(eTable.LeagueTicketTable, "iconId", row => [row.iconId]);
        Resource<PassExpShopRow>(eTable.PassExpShop, "iconSpriteId", row => [row.iconSpriteId]);
        Resource<TutorialRow>(eTable.Tutorial, "exResId", row => [row.exResId]);

        // The number of an enum member is used as a row id, so adding a member calls for a row
        // with that id in the table. The failure is reported against the table, as there is no row
        // to point at. None is left out because it stands for no resource.
        foreach (eResource resource in Enum.GetValues<eResource>().Where(resource => resource != eResource.None))
            check.Require(
                check.Find<ResourceRow>(eTable.Resource, (int)resource) != null,
                eTable.Resource, $"{resource} ({(int)resource}) is missing.");

        // Asks only that the row of the sound exists; whether that row leads to a resource is
        // tested by the Sound line in Check.
        foreach (eSfxId sound in Enum.GetValues<eSfxId>().Where(sound => sound != eSfxId.None))
            check.Require(
                check.Find<SoundRow>(eTable.Sound, (int)sound) != null,
                eTable.Sound, $"{sound} ({(int)sound}) is missing.");

        // Takes an array so that a row can hand over all its icons and models at once.
        void Resource<T>(eTable table, string column, Func<T, int[]> ids) where T : TableRow, new()
        {
            foreach (T row in check.Rows<T>(table))
            {
                // Ids of 0 or below count as no resource and are skipped, unlike in Many, which
                // looks negative ids up. For the ids 12 and 0 only 12 is searched for.
                foreach (int id in ids(row).Where(id => id > 0))
                    check.Require(
                        check.Find<ResourceRow>(eTable.Resource, id) != null,
                        row, $"There is no resource {id}.", column);
            }
        }
    }

    /// <summary>
    /// The columns listed here must lead to a text in every row, inactive shop offers included,
    /// since no row is filtered out.
    /// </summary>
    private static void Texts(TableCheck check)
    {
        Text<ItemRow>(eTable.Item, "nameId", row => row.nameId);
        Text<ItemRow>(eTable.Item, "descriptionId", row => row.descriptionId);
        Text<BuffRow>(eTable.Buff, "nameId", row => row.nameId);
        Text<StatusTypeRow>(eTable.StatusTypeTable, "nameId", row => row.nameId);
        Text<ItemBuildingRow>(eTable.ItemBuildingTable, "nameId", row => row.nameId);
        Text<ShopRow>(eTable.Shop, "nameId", row => row.nameId);
        Text<HorseQualityRow>(eTable.HorseQuality, "nameId", row => row.nameId);
        Text<HorsePreferenceRow>(eTable.HorsePreference, "name_Id", row => row.name_Id);
        Text<TrainingRow>(eTable.Training, "nameId", row => row.nameId);
        Text<RaceRow>(eTable.Race, "nameId", row => row.nameId);
        Text<StadiumRow>(eTable.Stadium, "nameId", row => row.nameId);
        Text<WorldRow>(eTable.WorldTable, "nameId", row => row.nameId);
        Text<TournamentRow>(eTable.Tournament, "nameId", row => row.nameId);
        Text<TrackTypeRow>(eTable.TrackTypeTable, "name_Id", row => row.Name_Id);
        Text<SpinRaceRow>(eTable.SpinRaceTable, "nameId", row => row.nameId);
        Text<MissionRow>(eTable.Mission, "missionStringId", row => row.missionStringId);
        Text<MainMissionRow>(eTable.MainMission, "nameId", row => row.nameId);
        Text<MainMissionRow>(eTable.MainMission, "desStartId", row => row.desStartId);
        Text<MainMissionRow>(eTable.MainMission, "desEndId", row => row.desEndId);
        Text<SeasonPassScheduleRow>(eTable.SeasonPassSchedule, "nameId", row => row.nameId);
        Text<PassGetPointRow>(eTable.PassGetPoint, "pointTypeNameId", row => row.pointTypeNameId);
        Text<PassExpShopRow>(eTable.PassExpShop, "nameId", row => row.nameId);
        Text<PassInAppRow>(eTable.PassInApp, "nameId", row => row.nameId);

        // Has no exception for 0, which is looked up like any other id. A column whose text is
        // optional therefore can't be added here as it stands.
        void Text<T>(eTable table, string column, Func<T, int> id) where T : TableRow, new()
        {
            foreach (T row in check.Rows<T>(table))
            {
                // The pattern fails for a missing row, for a null text and for an empty one alike,
                // so an entry that exists but has no words is reported too.
                check.Require(check.Find<StringRow>(eTable.String, id(row)) is { text.Length: > 0 },
                    row, $"There is no text {id(row)}.", column);
            }
        }
    }
}
