/*
 * Lists the game's tables, tying each eTable key to the class that reads it and to the name of its
 * data. Nothing is loaded here: an entry holds only the key, the name and a function that makes an
 * empty table. The rules later ask GameTableHelper for a table by key and name the class they
 * expect, as ShopHorseRules does with ShopHorseTable and eTable.ShopHorse. The class given here
 * must therefore fit the one asked for there, which the compiler can't check across the two
 * places.
 */
using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Jobs;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;
using Fernhoof.Training;

namespace Fernhoof.Start;

/// <summary>The tables of the game: their keys and files.</summary>
public static class GameTables
{
    /// <summary>
    /// Built once, when the class is first used, and without a setter. Key and name are written
    /// separately because they often differ: eTable.Mating goes with "MateTable", eTable.Item with
    /// "Item_TotalTable". Renaming an enum member thus leaves the data name alone, and a name can't
    /// be derived from its key. One class may serve several keys: ItemRewardTable stands here for
    /// three, HorseHeartLightningEventTable for two. So the key identifies a table, not its class.
    /// A new table needs an enum member, a class that implements ITable and an entry here.
    /// </summary>
    public static IReadOnlyList<GameTable> all { get; } =
    [
        of<PathTable>(eTable.Path, "PathTable"),
        of<ResourceTable>(eTable.Resource, "ResourceTable"),
        of<RaceTable>(eTable.Race, "RaceTable"),
        of<StadiumTable>(eTable.Stadium, "StadiumTable"),
        of<StringTable>(eTable.String, "StringTable"),
        of<HorseAnimationTable>(eTable.HorseAnimation, "HorseAnimationTable"),
        of<InAppProductTable>(eTable.InAppProduct, "InAppProductTable"),
        of<MatingTable>(eTable.Mating, "MateTable"),
        of<TrainingTable>(eTable.Training, "TrainingTable"),
        of<TournamentTable>(eTable.Tournament, "TournamentTable"),
        of<RaceSettingsTable>(eTable.RaceSettings, "RaceSettingsTable"),
        of<RaceFurlongDistanceTable>(eTable.RaceFurlongDistance, "RaceRecordFurlongDistanceTable"),
        of<HorseNamePoolTable>(eTable.HorseNamePoolTable, "HorseNamePoolTable"),
        of<RaceRewardTable>(eTable.RaceRewardTable, "RaceRewardTable"),
        of<RaceSponsorActiveProbabilityTable>(eTable.RaceSponsorActiveProbabilityTable, "RaceSponsorActiveProbabilityTable"),
        of<RaceSponsorRewardTable>(eTable.RaceSponsorRewardTable, "RaceSponsorRewardTable"),
        of<CorvantaSteamTable>(eTable.CorvantaSteam, "CorvantaSteamTable"),
        of<SoundTable>(eTable.Sound, "SoundTable"),
        of<HorseDefaultTable>(eTable.HorseDefault, "HorseDefaultTable"),
        of<HorseGradeTable>(eTable.HorseGrade, "GradeTable"),
        of<HorsePreferenceTable>(eTable.HorsePreference, "PreferenceTable"),
        of<TrainingStatusTable>(eTable.HorseTrainingStatus, "TrainingStatusTable"),
        of<HorseBirthStatusTable>(eTable.HorseBirthStatus, "BirthStatusTable"),
        of<PrizeTable>(eTable.Prize, "PrizeTable"),
        of<ShopTable>(eTable.Shop, "ShopTable"),
        of<ItemTable>(eTable.Item, "Item_TotalTable"),
        of<ItemConditionTable>(eTable.ItemCondition, "Item_ConditionTable"),
        of<ItemEquipTable>(eTable.ItemEquip, "Item_EquipTable"),
        of<StatusTypeTable>(eTable.StatusTypeTable, "StatusTypeTable"),
        of<TrackTypeTable>(eTable.TrackTypeTable, "TrackTypeTable"),
        of<ShopHorseTable>(eTable.ShopHorse, "Shop_HorseTable"),
        of<ItemBoxTable>(eTable.ItemBox, "Item_BoxTable"),
        of<ItemBoxGradeTable>(eTable.ItemBoxGrade, "BoxGradeTable"),
        of<ItemRandTable>(eTable.ItemRand, "ItemRandTable"),
        of<ItemUpgradeTable>(eTable.ItemUpgradeTable, "Item_UpgradeTable"),
        of<WorldTable>(eTable.WorldTable, "WorldTable"),
        of<PlayerTable>(eTable.PlayerTable, "PlayerTable"),
        of<RaceBotTable>(eTable.RaceBotTable, "RaceBotTable"),
        of<BuffTable>(eTable.Buff, "BuffTable"),
        of<RaceHorseTable>(eTable.RaceHorseTable, "RaceHorseTable"),
        of<HorseTotalTable>(eTable.HorseTotalTable, "Horse_TotalTable"),
        of<ItemBuildingTable>(eTable.ItemBuildingTable, "Item_BuildingTable"),
        of<MissionTable>(eTable.Mission, "MissionTable"),
        of<MainMissionTable>(eTable.MainMission, "Main_MissionTable"),
        of<GameSettingTable>(eTable.GameSettingTable, "GameSettingTable"),
        of<ConditionTable>(eTable.ConditionTable, "ConditionTable"),
        of<ItemBundleTable>(eTable.ItemBundleTable, "Item_BundleTable"),
        of<RoomSlotTable>(eTable.RoomSlotTable, "RoomSlotTable"),
        of<HorsePlayerTable>(eTable.HorsePlayerTable, "HorsePlayerTable"),
        of<TutorialTable>(eTable.Tutorial, "TutorialTable"),
        of<RacePreferenceTable>(eTable.RacePreferenceTable, "RacePreferenceTable"),
        of<SpinRaceTable>(eTable.SpinRaceTable, "SpinRaceTable"),
        of<HorseSpecialTable>(eTable.HorseSpecialTable, "HorseSpecialTable"),
        of<DailyMissionTable>(eTable.DailyMissionTable, "Daily_MissionTable"),
        of<DailyRewardTable>(eTable.DailyRewardTable, "Daily_RewardTable"),
        of<MissionBoxTable>(eTable.MissionBoxTable, "Mission_BoxTable"),
        of<MissionSettingTable>(eTable.MissionSettingTable, "Mission_SettingTable"),
        of<RaceBuffTable>(eTable.RaceBuffTable, "RaceBuffTable"),
        of<CrownRewardTable>(eTable.CrownReward, "CrownRewardTable"),
        of<RacePenaltyTable>(eTable.RacePenalty, "RacePenaltyTable"),
        of<LoginRewardTable>(eTable.LoginReward, "LoginRewardTable"),
        of<ItemRandomCardTable>(eTable.ItemRandomCard, "Item_RandomCardTable"),
        of<CollectionBonusTable>(eTable.CollectionBonus, "CollectionBonusTable"),
        of<LeagueTicketTable>(eTable.LeagueTicketTable, "LeagueTicketTable"),
        of<MultiBotProfileTable>(eTable.MultiBotProfileTable, "MultiBotProfileTable"),
        of<ItemGrowthTable>(eTable.ItemGrowth, "Item_GrowthTable"),
        of<HorseQualityTable>(eTable.HorseQuality, "QualityTable"),
        of<LeagueRewardTable>(eTable.LeagueRewardTable, "LeagueRewardTable"),
        of<SeasonPassScheduleTable>(eTable.SeasonPassSchedule, "SeasonPassScheduleTable"),
        of<PassRewardTable>(eTable.PassReward, "PassRewardTable"),
        of<PassGetPointTable>(eTable.PassGetPoint, "PassGetPointTable"),
        of<PassExpShopTable>(eTable.PassExpShop, "PassExpShopTable"),
        of<PassInAppTable>(eTable.PassInApp, "PassInAppTable"),
        of<PassRewardHorseTable>(eTable.PassRewardHorse, "PassRewardHorseTable"),
        of<HorsePotentialTable>(eTable.HorsePotential, "PotentialTable"),
        of<RaceAdvantageTable>(eTable.RaceAdvantage, "RaceAdvantageTable"),
        of<GrowItemTable>(eTable.GrowItem, "GrowItemTable"),
        of<RaceStatusTable>(eTable.RaceStatusTable, "RaceStatusTable"),
        of<RaceMapTable>(eTable.RaceMap, "RaceMapTable"),
        of<PreferencePositionTable>(eTable.PreferencePosition, "PreferencePositionTable"),
        of<RaceFurlongTimeRecordTable>(eTable.RaceFurlongTimeRecord, "RaceFurlongTimeRecordTable"),

        // The farm and its windows.
        of<HorseKindTable>(eTable.HorseKind, "HorseKindTable"),
        of<HorseLevelTable>(eTable.HorseLevel, "HorseLevelTable"),
        of<HorseSelfPlayAnimationGroupTable>(eTable.HorseSelfPlayAnimationGroup, "HorseSelfPlayAnimationGroupTable"),
        of<HorseSelfPlayAnimationTable>(eTable.HorseSelfPlayAnimation, "HorseSelfPlayAnimationTable"),
        of<HorseWaitPlayAnimationTable>(eTable.HorseWaitPlayAnimation, "HorseWaitPlayAnimationTable"),
        of<MatingHorseTable>(eTable.MatingHorse, "MatingHorseTable"),
        of<MatingConditionTable>(eTable.MatingCondition, "MatingConditionTable"),
        of<MatingHorseGradeProbabilityTable>(eTable.MatingHorseGradeProbability, "MatingHorseGradeProbabilityTable"),
        of<ConstantTable>(eTable.Constant, "ConstantTable"),
        of<PartTimeJobTable>(eTable.PartTimeJob, "PartTimeJobTable"),
        of<PlayWithTable>(eTable.PlayWith, "PlayWithTable"),
        of<PlayWithRefuseProbabilityTable>(eTable.PlayWithRefuseProbability, "PlayWithRefuseProbabilityTable"),
        of<PlayWithAccelerationTable>(eTable.PlayWithAcceleration, "PlayWithAccelerationTable"),
        of<CallTable>(eTable.Call, "CallTable"),
        of<HorseEventTable>(eTable.HorseEvent, "HorseEventTable"),
        of<HorseFeedEventTable>(eTable.HorseFeedEvent, "HorseFeedEventTable"),
        of<HorseFollowEventTable>(eTable.HorseFollowEvent, "HorseFollowEventTable"),
        of<HorseInjuryEventTable>(eTable.HorseInjuryEvent, "HorseInjuryEventTable"),
        of<HorseDiseaseEventTable>(eTable.HorseDiseaseEvent, "HorseDiseaseEventTable"),
        of<HorseHeartLightningEventTable>(eTable.HorseHeartEvent, "HorseHeartEventTable"),
        of<HorseHeartLightningEventTable>(eTable.HorseLightningEvent, "HorseLightningEventTable"),
        of<ItemRewardTable>(eTable.HorseEventItemReward01, "HorseEventItemReward01Table"),
        of<ItemRewardTable>(eTable.HorseEventItemReward02, "HorseEventItemReward02Table"),
        of<ItemRewardTable>(eTable.CallItemReward, "CallItemRewardTable"),
    ];

    /// <summary>
    /// T can't be inferred from the arguments, so each entry has to spell it out. The constraints
    /// make the compiler refuse a class that is no ITable or lacks a public constructor without
    /// parameters. No table is made in this call: the lambda runs new T() when it is invoked, and
    /// gives a new object each time, so keys that share a class don't share rows through it. Being
    /// static, the lambda can't capture key or name; a table made by it knows neither unless told
    /// afterwards. For CallItemReward the entry becomes the key, "CallItemRewardTable" and a
    /// function returning a new ItemRewardTable.
    /// </summary>
    private static GameTable of<T>(eTable key, string name) where T : ITable, new() => new(key, name, static () => new T());
}
