using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;

namespace Fernhoof.Player;

public class C2S_Login : C2S
{
    public C2S_Login() => m_pid = (int)eProtocol.Login;
}

public class S2C_Login : S2C
{
    public int farmId;
    public int farmResourceId;
    public eTutorialType tutorialStatus;
    public bool isNextDayLogin;
}

/// <summary>Opens the day: runs the daily checks of the whole save and tells which farm to load.</summary>
public class ProtocolLogin : GameProtocol<C2S_Login, S2C_Login>
{
    private const int GroundItemId = Define.GROUND_ITEM_ID;

    protected override S2C_Login answer(C2S_Login request)
    {
        var farmDB = getDB<FarmDB>(eDB.Farm);
        var userDB = getDB<UserDB>(eDB.User);

        var ground = farmDB.farms.findBuildingWithType((int)eFarmHouse.Ground);
        if (ground is null && !canRepairGround(farmDB))
            return refuse(eProtocolError.FailedFindRow);

        var buildingRow = getTable<ItemBuildingTable>(eTable.ItemBuildingTable)
            .findItemRow((int)eFarmHouse.Ground, ground?.level ?? 0);
        if (buildingRow is null)
            return refuse(eProtocolError.FailedFindRow);

        // Asked before the user database stamps the new login time.
        bool isNextDayLogin = userDB.isNextDayLogin();
        runDailyChecks(userDB, farmDB, isNextDayLogin);
        if (ground is null)
            repairGround(farmDB);

        return new S2C_Login
        {
            farmId = farmDB.playId,
            farmResourceId = buildingRow.resourceId,
            tutorialStatus = userDB.tutorialStatus,
            isNextDayLogin = isNextDayLogin,
        };
    }

    /// <summary>The order counts: the reset timers must exist before the reward tracks ask them.</summary>
    private static void runDailyChecks(UserDB userDB, FarmDB farmDB, bool isNextDayLogin)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);

        userDB.mendLevel();
        userDB.checkLogin(isNextDayLogin);
        getDB<HorseDB>(eDB.Horse).checkLogin();
        getDB<HorseEventDB>(eDB.HorseEvent).checkLogin(isNextDayLogin);
        getDB<PlayWithDB>(eDB.PlayWith).checkLogin(isNextDayLogin);
        farmDB.checkLogin(isNextDayLogin);
        getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord).checkLogin();
        coolTimeDB.checkLogin();
        getDB<DailyRewardDB>(eDB.DailyReward).checkLogin(coolTimeDB, isNextDayLogin);
        getDB<DailyMissionDB>(eDB.DailyMission).checkLogin(isNextDayLogin, userDB.userLevel.level);
        getDB<QuestDB>(eDB.Quest).checkLogin(userDB.missions.curMainChapter);
        getDB<CrownRewardDB>(eDB.CrownReward).checkLogin(coolTimeDB);
        getDB<SeasonPassDB>(eDB.SeasonPass).checkLogin(coolTimeDB);
    }

    private static bool canRepairGround(FarmDB farmDB) =>
        getRow<ItemRow>(eTable.Item, GroundItemId) is not null
        && (farmDB.farms.getFarms().Count > 0 || getRow<ItemRow>(eTable.Item, FarmDB.FirstFarmId) is not null);

    /// <summary>Saves from before the ground could be built up lack the building.</summary>
    private static void repairGround(FarmDB farmDB)
    {
        if (farmDB.farms.getFarms().Count == 0)
            farmDB.farms.add(FarmDB.FirstFarmId);

        // Lists and income timers only know buildings that are among the items too.
        if (farmDB.farms.addBuildings(GroundItemId, farmDB.farms.getFarms()[0].uuid, 0) is { } ground)
            getDB<ItemDB>(eDB.Item).addSafe(ground);
    }
}
