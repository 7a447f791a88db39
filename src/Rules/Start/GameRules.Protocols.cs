/*
 * Registers the handler class for each request id with the server and remembers which ids have
 * one. addProtocols is the entry: it empties the record, installs the timer rules and the source
 * of mission facts, then runs one method per topic. Those all go through add, which tells the
 * server and fills m_handled. getUnhandled compares that record with the whole enum, so it is
 * meaningful only after addProtocols; before that it returns every id.
 */
using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Jobs;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;

namespace Fernhoof.Start;

/// <summary>Which rule answers which request.</summary>
public sealed partial class GameRules
{
    /// <summary>
    /// Filled only by add, so a handler given to the server directly would still be listed by
    /// getUnhandled.
    /// </summary>
    private readonly HashSet<eProtocol> m_handled = [];

    /// <summary>
    /// A new topic method has to be called from here, or its requests stay unanswered and appear in
    /// getUnhandled. A new request that costs or brings something may also belong in isWorthSaving,
    /// which keeps its own list of ids and learns nothing from the registrations here.
    /// </summary>
    public void addProtocols()
    {
        // Makes a repeated call start afresh, so that getUnhandled speaks of the latest
        // registrations and not of a mix with earlier ones.
        m_handled.Clear();
        // This and the mission facts are static and not tied to this object: a second GameRules
        // replaces them for the first one as well. The order inside the list matters, since the
        // first fitting rule answers.
        CoolTimeRule.all = CoolTimeRules.all;
        // Can be set before there is any database to ask, because PlayerPossessions looks the
        // database up anew for each question and keeps none.
        MissionFacts.current = new PlayerPossessions();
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
    }

    /// <summary>Requests that nobody answers; no screen sends them.</summary>
    public List<eProtocol> getUnhandled() => [.. Enum.GetValues<eProtocol>().Where(id => !m_handled.Contains(id))];

    /// <summary>
    /// Shares its name with the add for databases in the same class; the type of the argument,
    /// eProtocol or eDB, decides which one is meant. T needs a public constructor without
    /// parameters. Nothing ties T to the id, so a wrong pair compiles and the request would reach
    /// the wrong handler.
    /// </summary>
    public void add<T>(eProtocol id)
        where T : LocalProtocol, new()
    {
        // The server knows requests by number, the same number that isWorthSaving and pidToStr
        // turn back into eProtocol.
        server.addProtocol<T>((int)id);
        // Noted only after the server has taken the handler: if that call throws, the id still
        // counts as unhandled. Adding an id twice leaves one entry in the set.
        m_handled.Add(id);
    }

    /// <summary>
    /// Only FirstBorn of this group is named in isWorthSaving; the level, tutorial and setting
    /// requests are not.
    /// </summary>
    private void addSession()
    {
        add<ProtocolLogin>(eProtocol.Login);
        add<ProtocolFirstBorn>(eProtocol.FirstBorn);
        add<ProtocolGetUserLevel>(eProtocol.GetUserLevel);
        add<ProtocolSetUserLevel>(eProtocol.SetUserLevel);
        add<ProtocolBeginTutorial>(eProtocol.BeginTutorial);
        add<ProtocolGetGameSettingValue>(eProtocol.GetGameSettingValue);
        add<ProtocolIncGameSettingValue>(eProtocol.IncGameSettingValue);
        add<ProtocolGetIsShowCorvantaSteam>(eProtocol.GetIsShowCorvantaSteam);
        add<ProtocolSetIsShowCorvantaSteam>(eProtocol.SetIsShowCorvantaSteam);
    }

    /// <summary>
    /// Naming and selling are the two requests here for which isWorthSaving gives true; choosing a
    /// horse or adding experience gives false.
    /// </summary>
    private void addHorses()
    {
        add<ProtocolGetCurrentHorse>(eProtocol.GetCurrentHorse);
        add<ProtocolGetAllHorse>(eProtocol.GetAllHorse);
        add<ProtocolHorseNaming>(eProtocol.HorseNaming);
        add<ProtocolAddHorseExp>(eProtocol.AddHorseExp);
        add<ProtocolGetHorseCount>(eProtocol.GetHorseCount);
        add<ProtocolGetHorseList>(eProtocol.GetHorseList);
        add<ProtocolSelectHorse>(eProtocol.SelectHorse);
        add<ProtocolSetHorseStatus>(eProtocol.SetHorseStatus);
        add<ProtocolSellHorse>(eProtocol.SellHorse);
        add<ProtocolClearHorseValueUpNotice>(eProtocol.ClearHorseValueUpNotice);
    }

    /// <summary>
    /// Three handler classes end in New while their ids do not, so search by id rather than by
    /// class name to find who answers.
    /// </summary>
    private void addBreeding()
    {
        add<ProtocolMatingNew>(eProtocol.Mating);
        add<ProtocolMatingBornNew>(eProtocol.MatingBorn);
        add<ProtocolGrownUpFoalNew>(eProtocol.GrownUpFoal);
        add<ProtocolUseGrowthItem>(eProtocol.UseGrowthItem);
    }

    /// <summary>
    /// None of these ids is in isWorthSaving, not even skipping a timer or collecting income.
    /// </summary>
    private void addTimers()
    {
        add<ProtocolGetCoolTimes>(eProtocol.GetCoolTimes);
        add<ProtocolGetCoolTime>(eProtocol.GetCoolTime);
        add<ProtocolGetSelectedCoolTime>(eProtocol.GetSelectedCoolTime);
        add<ProtocolEndCoolTime>(eProtocol.EndCoolTime);
        add<ProtocolStartCoolTime>(eProtocol.StartCoolTime);
        add<ProtocolSkipCoolTime>(eProtocol.SkipCoolTime);
        add<ProtocolReduceCoolTime>(eProtocol.ReduceCoolTime);
        add<ProtocolCollectIncome>(eProtocol.CollectIncome);
        add<ProtocolIsCoolTime>(eProtocol.IsCoolTime);
        add<ProtocolGetDailyFreeReduceTimeCount>(eProtocol.GetDailyFreeReduceTimeCount);
        add<ProtocolUseDailyFreeReduceTimeCount>(eProtocol.UseDailyFreeReduceTimeCount);
    }

    /// <summary>
    /// Handler and id differ in two places: ProtocolRecieveCallReward is spelled differently from
    /// ReceiveCallReward, and ProtocolReadyPotential answers SetPotentialReady. Of the potential
    /// requests, isWorthSaving names Awake and Reset, but not Lock and Ready.
    /// </summary>
    private void addCare()
    {
        add<ProtocolReceiveItemEventReward>(eProtocol.ReceiveItemEventReward);
        add<ProtocolSetHorseInjuryDiseaseEvent>(eProtocol.SetHorseInjuryDiseaseEvent);
        add<ProtocolGetHorseFollowEventRunCount>(eProtocol.GetHorseFollowEventRunCount);
        add<ProtocolStartHorseFollowEvent>(eProtocol.StartHorseFollowEvent);
        add<ProtocolRunPlayWith>(eProtocol.RunPlayWith);
        add<ProtocolGetPlayWith>(eProtocol.GetPlayWith);
        add<ProtocolResetPlayWithCoolTime>(eProtocol.ResetPlayWithCoolTime);
        add<ProtocolRecieveCallReward>(eProtocol.ReceiveCallReward);
        add<ProtocolCall>(eProtocol.Call);
        add<ProtocolGetCall>(eProtocol.GetCall);
        add<ProtocolStartPartTimeJob>(eProtocol.StartPartTimeJob);
        add<ProtocolGetPartTimeJobs>(eProtocol.GetPartTimeJobs);
        add<ProtocolReceivePartTimeJobReward>(eProtocol.ReceivePartTimeJobReward);
        add<ProtocolAddHorseCondition>(eProtocol.AddHorseCondition);
        add<ProtocolSetPotentialLock>(eProtocol.SetPotentialLock);
        add<ProtocolSetPotentialAwake>(eProtocol.SetPotentialAwake);
        add<ProtocolSetPotentialReset>(eProtocol.SetPotentialReset);
        add<ProtocolReadyPotential>(eProtocol.SetPotentialReady);
    }

    /// <summary>
    /// Both upgrades and GetBoxItem count as worth saving. GetBoxItem does so in spite of its name,
    /// which looks like that of a mere query such as GetItem.
    /// </summary>
    private void addItems()
    {
        add<ProtocolGetItemList>(eProtocol.GetItemList);
        add<ProtocolGetMultiItemList>(eProtocol.GetMultiItemList);
        add<ProtocolGetItem>(eProtocol.GetItem);
        add<ProtocolIsEnoughItem>(eProtocol.IsEnoughItem);
        add<ProtocolUpgradeItem>(eProtocol.UpgradeItem);
        add<ProtocolGetBoxItem>(eProtocol.GetBoxItem);
        add<ProtocolPickRandomCardItem>(eProtocol.PickRandomCardItem);
        add<ProtocolUpgradeEquipItem>(eProtocol.UpgradeEquipItem);
        add<ProtocolGetCurItem>(eProtocol.GetCurItem);
        add<ProtocolSetCurItem>(eProtocol.SetCurItem);
        add<ProtocolGetCurItemEffect>(eProtocol.GetCurItemEffect);
        add<ProtocolUseItem>(eProtocol.UseItem);
        add<ProtocolGetCurrency>(eProtocol.GetCurrency);
        add<ProtocolGetItemCollection>(eProtocol.GetItemCollection);
        add<ProtocolReceiveItemCollectionStat>(eProtocol.ReceiveItemCollectionStat);
    }

    /// <summary>
    /// The ids beginning with Buy are all in isWorthSaving; resetting the horses, asking for the
    /// reset level and adding a bundle are not.
    /// </summary>
    private void addShop()
    {
        add<ProtocolBuyInAppItem>(eProtocol.BuyInAppItem);
        add<ProtocolBuyFreeItem>(eProtocol.BuyFreeItem);
        add<ProtocolBuyShopItem>(eProtocol.BuyShopItem);
        add<ProtocolResetShopHorse>(eProtocol.ResetShopHorse);
        add<ProtocolBuyHorse>(eProtocol.BuyHorse);
        add<ProtocolGetHorseShopResetUserLevel>(eProtocol.GetHorseShopResetUserLevel);
        add<ProtocolAddBundle>(eProtocol.AddBundle);
        add<ProtocolBuyItem>(eProtocol.BuyItem);
    }

    /// <summary>
    /// ProtocolReceiveRaceResultBox answers GetRewardBox, the one pair here whose names differ. The
    /// crown of a race result is registered in addRewards instead.
    /// </summary>
    private void addRaces()
    {
        add<ProtocolRaceEnter>(eProtocol.RaceEnter);
        add<ProtocolRaceStart>(eProtocol.RaceStart);
        add<ProtocolGetRaceRankingRecord>(eProtocol.GetRaceRankingRecord);
        add<ProtocolReceiveRaceResultReward>(eProtocol.ReceiveRaceResultReward);
        add<ProtocolReceiveRaceSponsorReward>(eProtocol.ReceiveRaceSponsorReward);
        add<ProtocolReceiveRaceResultBox>(eProtocol.GetRewardBox);
        add<ProtocolReceiveRaceResultAdsReward>(eProtocol.ReceiveRaceResultAdsReward);
        add<ProtocolRaceSpinChangeStat>(eProtocol.RaceSpinChangeStat);
        add<ProtocolGetPenaltyPoint>(eProtocol.GetPenaltyPoint);
        add<ProtocolReceiveResultRewardItem>(eProtocol.ReceiveResultRewardItem);
    }

    /// <summary>
    /// ProtocolGetFarmListNew answers the plain GetFarmList. Only AddBuildingSlot is worth saving
    /// here.
    /// </summary>
    private void addFarm()
    {
        add<ProtocolGetFarmListNew>(eProtocol.GetFarmList);
        add<ProtocolGetPlayFarm>(eProtocol.GetPlayFarm);
        add<ProtocolAddBuildingSlot>(eProtocol.AddBuildingSlot);
    }

    /// <summary>
    /// The main mission is completed by ProtocolCompleteMission, whose name lacks the Main of its
    /// id. No request of this group is in isWorthSaving.
    /// </summary>
    private void addMissions()
    {
        add<ProtocolProgressMission>(eProtocol.ProgressMission);
        add<ProtocolGetMainMission>(eProtocol.GetMainMission);
        add<ProtocolCompleteMission>(eProtocol.CompleteMainMission);
        add<ProtocolRefreshMission>(eProtocol.RefreshMission);
        add<ProtocolGetQuestStatus>(eProtocol.GetQuestStatus);
        add<ProtocolReceiveDailyMissionReward>(eProtocol.ReceiveDailyMissionReward);
        add<ProtocolReceiveQuestBoxReward>(eProtocol.ReceiveQuestBoxReward);
        add<ProtocolRefreshDailyMission>(eProtocol.RefreshDailyMission);
        add<ProtocolGetDailyMissionLastFreeRefreshCount>(eProtocol.GetDailyMissionLastFreeRefreshCount);
    }

    /// <summary>
    /// ReceiveRaceResultCrown is the only id here that isWorthSaving names; daily and login rewards
    /// give false there.
    /// </summary>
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

    /// <summary>
    /// Buying the pass or points is worth saving by isWorthSaving, while AddSeasonPassPoint and
    /// taking rewards or presents are not.
    /// </summary>
    private void addSeasonPass()
    {
        add<ProtocolGetSeasonPassStatus>(eProtocol.GetSeasonPassStatus);
        add<ProtocolBuyPremiumPass>(eProtocol.BuyPremiumPass);
        add<ProtocolBuySeasonPassPoint>(eProtocol.BuySeasonPassPoint);
        add<ProtocolAddSeasonPassPoint>(eProtocol.AddSeasonPassPoint);
        add<ProtocolReceiveSeasonPassReward>(eProtocol.ReceiveSeasonPassReward);
        add<ProtocolGetSeasonPresents>(eProtocol.GetSeasonPresents);
        add<ProtocolTakeSeasonPresents>(eProtocol.TakeSeasonPresents);
    }

    private void addLeagues()
    {
        add<ProtocolGetLeagueList>(eProtocol.GetLeagueList);
        add<ProtocolGetLeagueReward>(eProtocol.GetLeagueReward);
    }

    /// <summary>
    /// Registered on each call without any condition, like the other topics, so these requests are
    /// answered whenever the rules are in use.
    /// </summary>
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
