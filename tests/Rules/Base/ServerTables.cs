using Engine.Maths;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Small tables with easy numbers, a clock that stands still, and a fixed seed.</summary>
internal sealed class ServerTables : IDisposable
{
    public const int Equip = 1001;
    public const int Ground = 50004;
    public const int Stable = 50001;

    public ManualClock clock { get; } = new(new DateTime(2024, 5, 6, 9, 0, 0));

    public ServerTables()
    {
        NonMonoSingletons.resetAll();
        Clock.Current = clock;
        RandomSource.Current = new RandomSource(1);

        // id name note kind child max state grade icon big text
        add<ItemTable>(eTable.Item,
            "1 0 gold 5 1 1000 1 0 0 0 0",
            "2 0 gem 5 2 1000 1 0 0 0 0",
            "555555 0 farm 99 1 1 0 0 0 0 0",
            "50001 0 stable 7 1 1 0 0 0 0 0",
            "50004 0 ground 7 4 1 0 0 0 0 0",
            "1001 0 bridle 1 1 1 0 1 0 0 0",
            "1002 0 hood 1 1 1 0 1 0 0 0");
        // id category grade level items picture buff value next
        add<CollectionBonusTable>(eTable.CollectionBonus,
            "1 1 1 1 1001 1002 0 0 18 0.5 2",
            "2 1 1 5 1001 1002 0 0 18 1.5 0");
        // id max next
        add<HorseLevelTable>(eTable.HorseLevel, "1 100 2", "2 200 0");
        // id type kind count default
        add<RoomSlotTable>(eTable.RoomSlotTable, "1 1 1 1 1 1 0 0 1 0", "2 1 1 2 1 1 0 0 1 0", "3 1 1 3 0 1 0 0 1 0");
        // id kind level effect
        add<ItemBuildingTable>(eTable.ItemBuildingTable, "1 1 1 0 1", "2 4 1 0 1");
        // id name active good normal bad
        add<WorldTable>(eTable.WorldTable, "1 0 1 1 1 1", "2 0 0 1 1 1", "3 0 1 1 1 1");
        add<TrackTypeTable>(eTable.TrackTypeTable, "1 0 0 40", "2 0 0 30", "3 0 0 30", "4 0 0 99");
        add<HorseQualityTable>(eTable.HorseQuality, "1 0 0 60", "2 0 0 25", "3 0 0 15");

        // id kind first second text
        add<MissionTable>(eTable.Mission,
            "1 0 0 0 0", "2 17 0 0 0", "3 15 7 0 0", "4 16 7 3 0", "5 10 1 0 0", "6 11 1 0 0", "7 12 4 0 0", "8 9 1 0 0");
        // id chapter level (mission count)x3 tutorial texts(3) picture exp bundle before next
        add<MainMissionTable>(eTable.MainMission,
            "11 1 1 1 2 0 0 0 0 0 0 0 0 0 0 0 0 13",
            "12 1 1 8 1 0 0 0 0 0 0 0 0 0 0 0 0 13",
            "13 1 1 4 1 3 1 0 0 0 0 0 0 0 0 0 11,12 0",
            "21 2 3 1 1 0 0 0 0 0 0 0 0 0 0 0 0 0");
        // generate reward-reset free prices
        add<MissionSettingTable>(eTable.MissionSettingTable, "1 60 240 3 1 1");
        // 12th: crown reset
        add<RaceSettingsTable>(eTable.RaceSettings, "1 0 0 0 0 0 0 0 0 0 0 0 240 1,2 90");
        // 10th: free reductions
        add<GameSettingTable>(eTable.GameSettingTable, "1 0 0 0 0 0 0 0 0 0 5 0 0 0 0 0 0 0 0 0");
        // id level mission count bundles exp active
        add<DailyMissionTable>(eTable.DailyMissionTable, "1 1 1 2 9 1 1", "2 1 8 1 9 1 1", "3 1 3 1 9 1 1", "4 50 2 1 9 1 1");
        // id bundles exp wait
        add<DailyRewardTable>(eTable.DailyRewardTable, "1 9 1 10", "2 9 1 600", "3 9 1 900");
        add<CrownRewardTable>(eTable.CrownReward, "1 5 9", "2 12 9");
        add<MissionBoxTable>(eTable.MissionBoxTable, "1 0 10 1 -1");
        add<LoginRewardTable>(eTable.LoginReward,
            [.. Enumerable.Range(0, 14).Select(i => $"{i + 1} {(i / 7) + 1} {(i % 7) + 1} 1 1 0")]);
        add<SeasonPassScheduleTable>(eTable.SeasonPassSchedule, "1 2024-05-01 2024-05-31 0", "2 2024-07-01 2024-07-31 0");
        // id season level need free(2) premium(2) next
        add<PassRewardTable>(eTable.PassReward,
            "1 1 1 100 1 5 0 0 2", "2 1 2 150 0 0 2 5 3", "3 1 3 0 1 5 2 5 0", "4 2 1 0 1 5 0 0 0");
    }

    public static void add<T>(eTable key, params string[] rows) where T : ITable, new()
    {
        var table = new T();
        table.loadText(string.Join('\n', rows.Prepend("id")).Replace(' ', '\t'));
        GameTableHelper.instance.add((int)key, table);
    }

    public void Dispose()
    {
        NonMonoSingletons.resetAll();
        Clock.Current = new SystemClock();
    }
}
