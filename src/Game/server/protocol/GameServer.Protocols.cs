/*
 * Fills the table that maps each request id to the handler type that answers it. initProtocols
 * runs the base setup, empties m_handled, then calls the group methods one after another. Each
 * registration in them goes through add<T>, which hands the handler type to addProtocol under the
 * numeric id and notes the id in m_handled. getUnhandled compares that set with the whole
 * eProtocol enum, so its answer is only meaningful once the groups have run. To answer a new
 * request, add its eProtocol value and one add<T> line in a group that initProtocols calls.
 */
namespace Fernhoof;

/// <summary>Which rule answers which request.</summary>
public partial class GameServer
{
    /// <summary>
    /// Ids registered through add&lt;T&gt;, kept only so that getUnhandled can work out the rest.
    /// An id passed straight to addProtocol would not be in here and would be reported as
    /// unhandled.
    /// </summary>
    private readonly HashSet<eProtocol> m_handled = [];

    public override void initProtocols()
    {
        // The base setup comes before any registration of this class.
        base.initProtocols();
        // Forgets the ids of an earlier run, so that a second call reports only what this run
        // registers.
        m_handled.Clear();
        addSession();
        addHorses();
        addBreeding();
        addTimers();
        addCare();
        addItems();
        addShop();
        addRaces();
        addFarm();
        addMissions();
        addRewards();
        addSeasonPass();
        addLeagues();
        addDebug();

        // Has to follow the groups, since getUnhandled reads the set they fill. The check also
        // spares the enum scan and the string join when logging is off.
        if (Logx.isActive)
            Logx.trace("Requests without a handler: {0}", string.Join(", ", getUnhandled()));
    }

    /// <summary>Requests that nobody answers; no screen sends them.</summary>
    public List<eProtocol> getUnhandled() => [.. Enum.GetValues<eProtocol>().Where(id => !m_handled.Contains(id))];

    /// <summary>
    /// Registers under the same (int)eProtocol value that the request constructors put in m_pid,
    /// which is how a request and its handler come to share a number. The new() constraint requires
    /// a handler type with a public parameterless constructor. Adding an id twice leaves m_handled
    /// unchanged.
    /// </summary>
    private void add<T>(eProtocol id)
        where T : LocalProtocol, new()
    {
        addProtocol<T>((int)id);
        m_handled.Add(id);
    }

    private void addSession()
    {
        add<ProtocolLogin>(eProtocol.Login);
        // FirstBorn is registered here with the session requests, although its reply carries a
        // horse.
        add<ProtocolFirstBorn>(eProtocol.FirstBorn);
        add<ProtocolGetUINotification>(eProtocol.GetUINotification);
        add<ProtocolGetUserLevel>(eProtocol.GetUserLevel);
        add<ProtocolSetUserLevel>(eProtocol.SetUserLevel);
        add<ProtocolBeginTutorial>(eProtocol.BeginTutorial);
        add<ProtocolGetGameSettingValue>(eProtocol.GetGameSettingValue);
        add<ProtocolSetGameSettingValue>(eProtocol.SetGameSettingValue);
        add<ProtocolIncGameSettingValue>(eProtocol.IncGameSettingValue);
        add<ProtocolResetGameSettingValue>(eProtocol.ResetGameSettingValue);
        add<ProtocolGetIsShowCorvantaSteam>(eProtocol.GetIsShowCorvantaSteam);
        add<ProtocolSetIsShowCorvantaSteam>(eProtocol.SetIsShowCorvantaSteam);
    }

    private void addHorses()
    {
    }

    private void addBreeding()
    {
    }

    private void addTimers()
    {
    }

    private void addCare()
    {
        add<ProtocolStartPartTimeJob>(eProtocol.StartPartTimeJob);
        add<ProtocolDonePartTimeJob>(eProtocol.DonePartTimeJob);
        add<ProtocolGetPartTimeJobs>(eProtocol.GetPartTimeJobs);
        add<ProtocolReceivePartTimeJobReward>(eProtocol.ReceivePartTimeJobReward);
    }

    private void addItems()
    {
    }

    private void addShop()
    {
    }

    private void addRaces()
    {
        add<ProtocolRaceEnter>(eProtocol.RaceEnter);
        add<ProtocolRaceStart>(eProtocol.RaceStart);
        add<ProtocolGetRaceRankingRecord>(eProtocol.GetRaceRankingRecord);
        add<ProtocolReceiveRaceResultReward>(eProtocol.ReceiveRaceResultReward);
        add<ProtocolReceiveRaceSponsorReward>(eProtocol.ReceiveRaceSponsorReward);
        // The names differ here: the id is GetRewardBox, so a search for the handler's name will
        // not find the request.
        add<ProtocolReceiveRaceResultBox>(eProtocol.GetRewardBox);
        add<ProtocolReceiveRaceResultAdsReward>(eProtocol.ReceiveRaceResultAdsReward);
        add<ProtocolRaceSpinChangeStat>(eProtocol.RaceSpinChangeStat);
        add<ProtocolGetPenaltyPoint>(eProtocol.GetPenaltyPoint);
        add<ProtocolReceiveResultRewardItem>(eProtocol.ReceiveResultRewardItem);
    }

    private void addFarm()
    {
        // ProtocolGetFarmListNew answers the plain GetFarmList id; there is no separate id for it
        // in this group.
        add<ProtocolGetFarmListNew>(eProtocol.GetFarmList);
        add<ProtocolBuyFarm>(eProtocol.BuyFarm);
        add<ProtocolMoveFarm>(eProtocol.MoveFarm);
        add<ProtocolGetPlayFarm>(eProtocol.GetPlayFarm);
        add<ProtocolAddBuildingSlot>(eProtocol.AddBuildingSlot);
    }

    private void addMissions()
    {
        add<ProtocolProgressMission>(eProtocol.ProgressMission);
        add<ProtocolGetMainMission>(eProtocol.GetMainMission);
        // The handler has the shorter name, while the id and the messages say CompleteMainMission.
        add<ProtocolCompleteMission>(eProtocol.CompleteMainMission);
        add<ProtocolRefreshMission>(eProtocol.RefreshMission);
        add<ProtocolGetQuestStatus>(eProtocol.GetQuestStatus);
        add<ProtocolReceiveDailyMissionReward>(eProtocol.ReceiveDailyMissionReward);
        add<ProtocolReceiveQuestBoxReward>(eProtocol.ReceiveQuestBoxReward);
        add<ProtocolRefreshDailyMission>(eProtocol.RefreshDailyMission);
        add<ProtocolGetDailyMissionLastFreeRefreshCount>(eProtocol.GetDailyMissionLastFreeRefreshCount);
    }

    private void addRewards()
    {
        add<ProtocolReceiveDailyReward>(eProtocol.ReceiveDailyReward);
        add<ProtocolResetDailyReward>(eProtocol.ResetDailyReward);
        add<ProtocolGetCrownRewardStatus>(eProtocol.GetCrownRewardStatus);
        add<ProtocolReceiveCrownRewardItem>(eProtocol.ReceiveCrownRewardItem);
        add<ProtocolReceiveRaceResultCrown>(eProtocol.ReceiveRaceResultCrown);
        add<ProtocolGetLoginRewardStatus>(eProtocol.GetLoginRewardStatus);
        add<ProtocolReceiveLoginReward>(eProtocol.ReceiveLoginReward);
        add<ProtocolSetTomorrowLoginRewardDay>(eProtocol.SetTomorrowLoginRewardDay);
    }

    private void addSeasonPass()
    {
        add<ProtocolGetSeasonPassStatus>(eProtocol.GetSeasonPassStatus);
        add<ProtocolBuyPremiumPass>(eProtocol.BuyPremiumPass);
        add<ProtocolBuySeasonPassPoint>(eProtocol.BuySeasonPassPoint);
        add<ProtocolAddSeasonPassPoint>(eProtocol.AddSeasonPassPoint);
        add<ProtocolReceiveSeasonPassReward>(eProtocol.ReceiveSeasonPassReward);
    }

    private void addLeagues()
    {
        // The two inventory requests are registered with the leagues, not in addItems.
        add<ProtocolSetInventory>(eProtocol.SetInventory);
        add<ProtocolSetInventoryIndi>(eProtocol.SetInventoryIndi);
        add<ProtocolGetLeaderBoard>(eProtocol.GetLeaderBoard);
        add<ProtocolGetLeagueOpen>(eProtocol.GetLeagueOpen);
        add<ProtocolLeagueLogin>(eProtocol.LeagueLogin);
        add<ProtocolChangeProfile>(eProtocol.ChangeProfile);
        add<ProtocolGetLeagueTime>(eProtocol.GetLeagueTime);
        add<ProtocolGetLeagueList>(eProtocol.GetLeagueList);
        add<ProtocolGetLeagueReward>(eProtocol.GetLeagueReward);
        add<ProtocolGetPresent>(eProtocol.GetPresent);
        add<ProtocolBetLeague>(eProtocol.BetLeague);
        // The handler and the id are spelled differently; the request and reply classes follow the
        // spelling of the id.
        add<ProtocolGetBetNumberLeague>(eProtocol.BetGetBetNumbertLeague);
    }

    private void addDebug()
    {
        add<ProtocolDebugAddBox>(eProtocol.DebugAddBox);
        add<ProtocolDebugAddItems>(eProtocol.DebugAddItems);
        add<ProtocolDebugResetQuest>(eProtocol.DebugResetQuest);
        add<ProtocolDebugAddBoxExp>(eProtocol.DebugAddBoxExp);
        add<ProtocolDebugAddCrown>(eProtocol.DebugAddCrown);
        add<ProtocolDebugResetCrown>(eProtocol.DebugResetCrown);
    }
}
