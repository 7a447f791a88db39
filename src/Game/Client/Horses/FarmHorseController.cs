using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>
/// The farm's side of every request: it asks the server, keeps what the screens know in step with the answer, and tells
/// windows, timers, missions and badges. The server hands out its own records, so an item here has already changed when
/// its answer comes.
/// </summary>
public partial class FarmHorseController : MonoSingleton<FarmHorseController>, IFarmController, IFarmTimers
{
    private static readonly eItem[] s_cachedItems =
    [
        eItem.Currency, eItem.Equip, eItem.Feed, eItem.Free, eItem.LeagueTicket, eItem.Growth, eItem.RaceViewTicket,
        eItem.InitMateChanceTicket, eItem.League,
    ];

    private LevelExp? m_user;

    // It belongs to its farm.
    public FarmHorseController() => m_isDontDestroyOnLoad = false;

    public int horseCount { get; set; }

    public int slotCount { get; set; }

    public string curHorseUuid { get; set; } = "";

    /// <summary>How the lists of horses are sorted.</summary>
    public LocalMyHorses.eSorting sortingType { get; set; } = LocalMyHorses.eSorting.Grade;

    /// <summary>The runners of the last race that the player only bets on.</summary>
    public LocalAiHorses? aiHorses { get; private set; }

    /// <summary>Where the player has got to in the world of races; null until the farm has been entered.</summary>
    public RaceRecord? raceRecord { get; set; }

    public static FarmHorseController getInstance() => instance;

    /// <summary>0 until the farm has been entered.</summary>
    public int getUserLevel() => m_user?.level ?? 0;

    public long getUserExp() => m_user?.exp ?? 0;

    public bool isEnoughMatingLevel() => getUserLevel() >= GameTableHelper.instance.getMateOpenPlayerLevel();

    public LocalAiHorse? findSelectAiHorseByUuid(string uuid) => aiHorses?.getHorse(uuid);

    /// <summary>Enters the farm: asks the server for all that the player has, and then lets the farm live.</summary>
    public void FarmHorseInit() => requestGetHoresAllFirst();

    public void FarmHorseRefresh() => requestGetHorsesAllRefresh(null);

    public void requestGetHoresAllFirst()
    {
        if (ask<S2C_GetHorseList>(new C2S_GetHorseList()) is not { } answer)
            return;

        FarmHelper.instance.setCutScenePos();
        ItemHelper.instance.Dispose();
        ItemHelper.instance.addRange(sort(answer));
        requestGetFarmList();
    }

    /// <summary>Reads the horses anew; everything else that the screens know stays.</summary>
    public void requestGetHorsesAllRefresh(Action? cbReturn)
    {
        if (ask<S2C_GetHorseList>(new C2S_GetHorseList()) is not { } answer)
            return;

        ItemHelper.instance.refresh(sort(answer));
        GameCoolTimeHelper.getInstance().requestGetHorseCoolTime();
        cbReturn?.Invoke();
    }

    public void requestGetFarmList() => askLater<S2C_GetFarmList>(new C2S_GetFarmList(), answer =>
    {
        ItemHelper.instance.addRange(answer.items);
        requestGetMultiItemList();
        requestGetRaceRankingRecord();
        if (createFarmBuilding(eFarmHouse.HorseHouse) && createFarmBuilding(eFarmHouse.Trainning))
            requestRefreshMission();
    });

    public void requestGetMultiItemList()
    {
        if (ask<S2C_GetMultiItemList>(new C2S_GetMultiItemList { parentsIds = [.. s_cachedItems.Select(kind => (int)kind)] }) is { } answer)
            ItemHelper.instance.addRange(answer.items);
    }

    public void requestGetRaceRankingRecord()
    {
        if (ask<S2C_GetRaceRankingRecord>(new C2S_GetRaceRankingRecord()) is not { } answer)
            return;

        raceRecord = answer.raceRankingRecord.curRaceRecord;
        requestGetUserData();
    }

    public void requestGetUserData()
    {
        if (ask<S2C_GetUserLevel>(new C2S_GetUserLevel()) is not { } answer)
            return;

        m_user = answer.nowUserLevel;
        GameMsgHelper.post(new SetUserLevelMsg(m_user));
        GameMsgHelper.post(new SetCurrencyItemFirstMsg());
        createHorse();
        requestGetCurrentHorse();
        GameCoolTimeHelper.getInstance().requestGetHorseCoolTime();
        // The farm's screen may have been there first, and does not know of the timer yet.
        if (ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator) is { } races)
            GameMsgHelper.post(new sendMsgToBottom(eMessageUI.HorseStatus, races.uuid));
        StartRoutine(coCheckLobby());
    }

    /// <summary>Adds experience, and celebrates a new level.</summary>
    public void requestSetUserLevel(int exp, Action<eItemEvent, object?>? cbReturn = null) =>
        askLater<S2C_SetUserLevel>(new C2S_SetUserLevel { userLevel = new LevelExp { exp = exp } }, answer =>
        {
            m_user = answer.nowUserLevel;
            GameMsgHelper.post(new SetUserLevelMsg(m_user));
            if (m_user.level == answer.prevUserLevel.level)
                return;

            windows.openLevelUpWindow(answer.gold, answer.gem, m_user.level, answer.farmHorse);
            tellAll(eMessageUI.UserLevelUp, m_user.level);
        });

    /// <summary>Lets the missions know of buildings that were there before them.</summary>
    public void requestRefreshMission()
    {
        if (ask<S2C_refreshMission>(new C2S_refreshMission()) is null)
            return;

        progress(eMission.BuildUpgarde, isShowToast: false);
        progress(eMission.BuildExpansion, isShowToast: false);
    }

    /// <summary>Puts the player's horses on the pasture.</summary>
    public void createHorse()
    {
        if (FarmHelper.instance.startHorsePosition is { } start)
            FarmEntityHelper.instance.createHorse(FarmHelper.instance.dummy, start);
    }

    /// <summary>A horse goes on loan, or comes back.</summary>
    public static void refreshPasture()
    {
        if (!FarmHelper.isNullInstance() && FarmHelper.instance.startHorsePosition is { } start)
            FarmEntityHelper.instance.refreshHorses(FarmHelper.instance.dummy, start);
    }

    /// <summary>The horse that the player has chosen, and its foal.</summary>
    public void requestGetCurrentHorse()
    {
        if (ask<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is not { } answer)
            return;

        checkHorseInjuryOrDisease(answer.horse);
        if (answer.foal is { } foal)
            createFoal(foal);
        else
            FarmEntityHelper.instance.destroyFoal();
    }

    /// <summary>An injury lasts over visits, until it is cured.</summary>
    public void checkHorseInjuryOrDisease(LocalMyHorse? horse)
    {
        if (horse is not null && GameHelper.isInjuryOrDiseaseEvent(horse.itemEvent) && !HorseEventHandler.isNullInstance())
            HorseEventHandler.instance.setHorseInjuryOrDiseaseEvent(horse.itemEvent);
    }

    public void createFoal(LocalMyHorse foal)
    {
        FarmEntityHelper farm = FarmEntityHelper.instance;
        if (FarmHelper.instance.startFoalPosition is { } start)
            farm.createFoal(foal, Owner, start.Transform.Position)?.m_company.follow(farm.findHorse(foal.parentId));
    }

    /// <summary>Takes over what belongs to a list of horses, and answers them from the best one down.</summary>
    private IEnumerable<LocalMyHorse> sort(S2C_GetHorseList answer)
    {
        sortingType = LocalMyHorses.eSorting.Grade;
        horseCount = answer.horses.count;
        slotCount = answer.slotCount;
        curHorseUuid = answer.curHorseUuid;
        return answer.horses.getHorses().Concat(answer.offers.getHorses()).OrderByDescending(horse => horse.grade);
    }

    /// <summary>False when the building table does not know the building as it stands.</summary>
    private bool createFarmBuilding(eFarmHouse kind)
    {
        if (ItemHelper.instance.findBuildingByType(kind) is not { } building)
            return true;

        if (GameTableHelper.instance.getItemBuildingTable().findItemRow(building.childType, building.level) is not { } row)
            return false;

        if (FarmHelper.instance.getBuildingPos(toAnchor(kind)) is { } place)
            createBuildingFirst(place, row.resourceId);
        return true;
    }
}
