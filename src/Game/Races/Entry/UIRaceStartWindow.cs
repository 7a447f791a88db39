/*
 * Runs the screen on which a runner is chosen, dressed and sent off. initialize reads the race,
 * picks a runner and fills the panels; after that, a changed horse, its gear or its condition
 * leads to eventChangeHorse, which works out chances and notices anew. The start goes from
 * onSelectHorse through the select window to start and onStartRace, and the race departs only when
 * messageHorseStatus reports the runner as racing during that request. Race and runner are kept as
 * ids and looked up at each use, so handlers stop early when either isn't found.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The last screen before a race: the field and its chances, the player's runner and its gear, and the start.</summary>
public partial class UIRaceStartWindow : UIGameWindow
{
    // Percent: who wins three races in four needs no other horse.
    private const float GoodChance = 75f;

    /// <summary>
    /// Made together with the window, because heading() stores its labels in it during build.
    /// </summary>
    private readonly RaceInfo m_raceInfo = new();
    private readonly RaceStartFSM m_RaceEvent = new();
    /// <summary>
    /// build() sets the fields from here to m_strongerHorse, so they may be used without null
    /// checks once the template is built.
    /// </summary>
    private UIRaceStartHorseList m_horseList = null!;
    private ULeaguePrizeList m_rewardList = null!;
    private UICollectionEquip m_collectionEquip = null!;
    private Fee m_fee = null!;
    private SceneObject m_preferenceTrackToastNotice = null!;
    private SceneObject m_conditionToastNotice = null!;
    private SceneObject m_conditionClickHandPosition = null!;
    private UINotSatisfiedConditionHorse m_notSatisfiedConditionHorse = null!;
    private RectTransform m_horsePlace = null!;
    private RectTransform m_gearPlace = null!;
    private UIStrongerHorse m_strongerHorse = null!;
    /// <summary>
    /// Null until loadConditionClickHand, which gets it by reference, puts a hand here.
    /// </summary>
    private UIClickHand? m_conditionClickHand;

    private int m_raceId;
    private eRaceMode m_raceMode = eRaceMode.Normal;
    private eLeague m_leagueKind = eLeague.League1;
    /// <summary>
    /// Set by start() from the player's answer. The StartNow button goes straight to onStartRace,
    /// so the last value then holds, at first Auto.
    /// </summary>
    private eGameWatchType m_controlMode = eGameWatchType.Auto;
    private LocalAiHorses m_aiHorses = new();
    private string m_myHorseUuid = "";
    private eRaceStartStatus m_status;
    /// <summary>
    /// True only while onStartRace is inside its request. It tells the reply to that request from
    /// other news that the runner is racing.
    /// </summary>
    private bool m_isStarting;

    /// <summary>
    /// The gear from the last successful request; it is handed to the race at departure.
    /// </summary>
    private List<LocalBaseItem> m_equipList = [];

    private static GameTableHelper tables => GameTableHelper.instance;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    private RaceRow? raceRow => tables.getRow<RaceRow>(eTable.Race, m_raceId);

    private LocalMyHorse? myHorse => ItemHelper.instance.findSelectHorseByUuid(m_myHorseUuid);

    /// <summary>
    /// The transitions are registered before the first early return, so setStatus has its handlers
    /// even if the data or the race row is missing. A failed gear request ends the setup before a
    /// runner is chosen.
    /// </summary>
    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        GameMsgHelper.post(new setEnableBottomUI(false));
        m_messageUI.AddTransition(eMessageUI.SkipChild, messageSkipChild);
        m_RaceEvent.AddTransition(eRaceStartStatus.SelectHorse, eventSelectHorse);
        m_RaceEvent.AddTransition(eRaceStartStatus.SelectJockey, eventSelectJockey);
        m_RaceEvent.AddTransition(eRaceStartStatus.ChangeHorse, eventChangeHorse);
        m_RaceEvent.AddTransition(eRaceStartStatus.Start, eventStart);
        if (data is not UIRaceStartWindowData start)
            return;

        m_raceId = start.raceId;
        m_leagueKind = start.leagueKind;
        m_aiHorses = start.aiHorses ?? new LocalAiHorses();
        if (raceRow is not { } row)
            return;

        m_raceMode = row.mode;
        m_raceInfo.set(row);
        if (m_raceMode == eRaceMode.League)
        {
            // Who runs there is not known before the start.
            m_horseList.Owner.SetActive(false);
            m_rewardList.Owner.SetActive(true);
            m_rewardList.loadPrizePrefabs(m_raceMode, row);
        }

        m_fee.gold.Text = StringHelper.getCommaInt(row.fee);
        if (!getEquipItem())
            return;

        m_myHorseUuid = chooseRunner(start.currentHorseUuid, row);
        // Has to be set before the list is initialized, which already uses it for the chances of
        // the player's runner.
        m_horseList.riding = start.riding;
        m_horseList.initialize(m_myHorseUuid, m_aiHorses, m_raceId);
        m_collectionEquip.initializeRaceEnter(m_myHorseUuid, null, m_raceId, horseUuid => setStatus(eRaceStartStatus.ChangeHorse, horseUuid));
    }

    public override void refresh()
    {
        base.refresh();
        if (getEquipItem())
            m_collectionEquip.refresh();
    }

    /// <summary>
    /// The payload is the horse's uuid for ChangeHorse; the two selection steps and Start don't
    /// read it.
    /// </summary>
    public void setStatus(eRaceStartStatus status, object? payload) => m_RaceEvent.Advance(status, payload);

    /// <summary>The horseshoes are worn out, and others were bought.</summary>
    public void selectEquipTab(UIEquipTab.eTabId tab, int rowId) => m_collectionEquip.selectTab(tab, rowId);

    /// <summary>The start button.</summary>
    public void onSelectHorse()
    {
        if (raceRow is not { } row || myHorse is not { } horse)
            return;

        // Being busy is checked before the grade, so a busy horse gets the skip event even if the
        // race wouldn't admit it.
        if (!horse.isIdle)
            m_collectionEquip.sendHorseSkipEvent();
        else if (!row.isSatisfiedNeedHorseGrade(horse.grade))
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_penalty_guide04"), false));
        else
            openRaceSelectWindow();
    }

    /// <summary>Sends the runner to the start.</summary>
    public void onStartRace()
    {
        // The flag covers just the call, so the race departs only if the horse's status message
        // arrives before requestRaceStart returns.
        m_isStarting = true;
        farm.requestRaceStart(m_myHorseUuid, m_raceId, m_raceMode);
        m_isStarting = false;
    }

    /// <summary>Puts gear on. All windows that show it are told, this one too.</summary>
    public void clickEquip(int rowId)
    {
        // clickEquip takes no row, so the selection has to come first.
        m_collectionEquip.select(rowId);
        m_collectionEquip.m_itemInfo?.clickEquip();
    }

    public void onShop() => GameUIHelper.getInstance().cbGotoShop(eShopCategory.Currency);

    /// <summary>
    /// Closing depends on where the player stands. A league race asks for its league again and
    /// returns before base.onClose, whatever the step; from SelectJockey it goes one step back;
    /// otherwise the bottom bar that initialize switched off comes back and the window closes.
    /// </summary>
    public override void onClose()
    {
        if (m_raceMode == eRaceMode.League)
        {
            GameServer.getInstance().requestLoadLeague(m_raceId, m_leagueKind);
            return;
        }

        if (m_status == eRaceStartStatus.SelectJockey)
        {
            setStatus(eRaceStartStatus.SelectHorse, null);
            return;
        }

        if (m_status != eRaceStartStatus.Start)
            GameMsgHelper.post(new setEnableBottomUI(true));
        base.onClose();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>The server has let the runner start; or a horse does something else now.</summary>
    protected override void messageHorseStatus(object? data)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(data as string) is not { } horse)
            return;

        if (horse.horseEvent == eItemEvent.Race && horse.uuid == m_myHorseUuid)
        {
            // While the race is being loaded it may also be told that the runner has rested.
            if (m_isStarting)
                setStatus(eRaceStartStatus.Start, horse.uuid);
            return;
        }

        m_collectionEquip.setItemEvent(horse.horseEvent, horse.uuid);
        // A rested horse has better chances, and needs no feed. Another one may be free now.
        eventChangeHorse(m_myHorseUuid);
    }

    protected override void messageGetBoxItems(object? data)
    {
        if (data is IEnumerable<ProtocolGetBoxItem.Data> items)
            m_collectionEquip.refresh([.. items.Select(static item => item.itemId)]);
    }

    protected override void messageSelectItem(object? data)
    {
        if (data is int rowId)
            m_collectionEquip.select(rowId);
    }

    /// <summary>The runner wears something else.</summary>
    protected override void messageRefresh(object? data)
    {
        if (data is int rowId)
            m_collectionEquip.refresh(rowId);
        // If this request fails the former gear list stays, and the chances are still worked out
        // anew.
        getEquipItem();
        eventChangeHorse(m_myHorseUuid);
    }

    protected override void messageChangeCondition(object? data)
    {
        if (data is not string horseUuid)
            return;

        m_collectionEquip.setBarAbility(horseUuid);
        eventChangeHorse(horseUuid);
    }

    /// <summary>
    /// The payload must be a uuid string; the cast throws on another type.
    /// </summary>
    private void messageSkipChild(object? horseUuid) => m_collectionEquip.setSkipEvent((string)horseUuid!);

    /// <summary>
    /// Returns false and leaves m_equipList as it was when there is no answer or no success.
    /// </summary>
    private bool getEquipItem()
    {
        if (GameServer.getInstance().requestGetEquip(eRaceMode.Normal) is not { isSuccess: true } worn)
            return false;

        m_equipList = worn.itemList;
        return true;
    }

    /// <summary>The horse that was proposed, if it is free and fits; or else one that does.</summary>
    private static string chooseRunner(string proposedUuid, RaceRow row)
    {
        // Each step keeps the former choice if it finds nothing. Say the proposed horse is
        // training but has the right grade, and findRaceHorseByGrade returns null: it stays the
        // runner, and the last search is skipped because the grade fits. So the result can be a
        // busy horse, which onSelectHorse deals with.
        LocalMyHorse? runner = ItemHelper.instance.findSelectHorseByUuid(proposedUuid);
        if (runner is not { isIdle: true } || !row.isSatisfiedNeedHorseGrade(runner.grade))
            runner = ItemHelper.instance.findRaceHorseByGrade(row.needHorseGrades) ?? runner;
        if (runner is null || !row.isSatisfiedNeedHorseGrade(runner.grade))
        {
            // This wider search leaves out only the injured and the ill; a horse that is busy
            // otherwise can be taken.
            runner = ItemHelper.instance.findHorsesAllAdultByGender(eGender.Both).Find(horse =>
                row.isSatisfiedNeedHorseGrade(horse.grade) && !GameHelper.isInjuryOrDiseaseEvent(horse.itemEvent)) ?? runner;
        }

        return runner?.uuid ?? proposedUuid;
    }

    private void eventChangeHorse(object? horseUuid)
    {
        // A payload that isn't a string keeps the present runner.
        m_myHorseUuid = horseUuid as string ?? m_myHorseUuid;
        if (raceRow is not { } row || myHorse is not { } horse)
            return;

        m_collectionEquip.compareTrackType(row.trackType);
        // Must come before the checks below: hunger here and the chance in showStrongerHorse are
        // read from the data that this call renews.
        m_horseList.refreshHorse(m_myHorseUuid, m_aiHorses, m_raceId);
        m_preferenceTrackToastNotice.SetActive(horse.preferTrack != row.trackType);
        // Where a horse is fed, who is busy is hurried or treated.
        bool isHungry = horse.isIdle && m_horseList.isMyHorseHungry();
        m_conditionToastNotice.SetActive(isHungry);
        GameUIHelper.getInstance().loadConditionClickHand(isHungry, m_conditionClickHandPosition, ref m_conditionClickHand);
        UINotSatisfiedConditionHorse.eType handicap = checkNoneEventAndSatisfiedHorseGrade(horse, row);
        m_notSatisfiedConditionHorse.Owner.SetActive(handicap != UINotSatisfiedConditionHorse.eType.None);
        m_notSatisfiedConditionHorse.setType(handicap);
        m_horsePlace.OffsetMin = m_horsePlace.OffsetMin with { Y = handicap == UINotSatisfiedConditionHorse.eType.None ? HorseFloor : HandicapHigh };
        showStrongerHorse(horse, row);
    }

    /// <summary>Why the best horse isn't here, or that another one had better run. Chances in a league are not known before the start.</summary>
    private void showStrongerHorse(LocalMyHorse horse, RaceRow row)
    {
        bool isAdmitted = row.isSatisfiedNeedHorseGrade(horse.grade);
        // A busy runner gets no suggestion. An idle one that is admitted needs a chance below 75
        // outside a league: at 74.9 a better horse is looked for, at 75 not.
        bool isNeeded = horse.isIdle && (!isAdmitted || m_raceMode == eRaceMode.League || m_horseList.getMyHorseChance() < GoodChance);
        LocalMyHorse? stronger = isNeeded ? StrongerHorse.find(horse, row, m_horseList.riding) : null;
        m_strongerHorse.Owner.SetActive(stronger is not null);
        // The gear's lower edge: 104 without the notice, 104 + 60 + 8 = 172 with it.
        m_gearPlace.OffsetMin = m_gearPlace.OffsetMin with { Y = stronger is null ? GearFloor : GearFloor + StrongerHigh + GearGap };
        if (stronger is not null)
            m_strongerHorse.show(stronger, row, isStronger: isAdmitted);
    }

    /// <summary>
    /// Gives the first handicap that applies, in the order grade, ranking, stats. A busy horse gets
    /// none.
    /// </summary>
    private static UINotSatisfiedConditionHorse.eType checkNoneEventAndSatisfiedHorseGrade(LocalMyHorse horse, RaceRow row)
    {
        if (!horse.isIdle)
            return UINotSatisfiedConditionHorse.eType.None;
        if (!row.isSatisfiedNeedHorseGrade(horse.grade))
            return UINotSatisfiedConditionHorse.eType.Grade;
        // An id of 0 means that the race has no penalty; an id without a row counts the same.
        if (row.racePenaltyId == 0 || tables.getRow<RacePenaltyRow>(eTable.RacePenalty, row.racePenaltyId) is not { } penalty)
            return UINotSatisfiedConditionHorse.eType.None;
        if (penalty.isRaceRankingPenalty(GameServer.getInstance().requestGetPenaltyPoint(horse.uuid, row.id)))
            return UINotSatisfiedConditionHorse.eType.Ranking;
        return GameHorseHelper.instance.isMaxStatPenalty(horse, row, penalty)
            ? UINotSatisfiedConditionHorse.eType.MaxStat
            : UINotSatisfiedConditionHorse.eType.None;
    }

    private void openRaceSelectWindow()
    {
        // Ranks are counted from 1 here, so the favourite's 0 becomes 1; a league passes -1
        // instead. The player's runner is added to the field: 7 rivals make 8.
        int myRank = m_raceMode == eRaceMode.League ? -1 : m_horseList.getMyHorseRank() + 1;
        GameUIHelper.getInstance().openRaceSelectWindow(m_raceId, myRank, m_aiHorses.horseCount + 1, () => myHorse, start);
    }

    /// <summary>The last question has been answered.</summary>
    private void start(eGameWatchType mode)
    {
        // Stored first, because eventStart reads it while onStartRace is still running.
        m_controlMode = mode;
        onStartRace();
    }

    private void eventSelectHorse(object? payload) => setStep(eRaceStartStatus.SelectHorse);

    private void eventSelectJockey(object? payload) => setStep(eRaceStartStatus.SelectJockey);

    private void eventStart(object? horseUuid)
    {
        // Uses the runner on record, not the uuid that was passed, and does nothing if the race or
        // the horse can't be found.
        if (raceRow is { } row && myHorse is { } horse)
            RaceDeparture.race(row, horse, m_equipList, m_aiHorses, m_controlMode, m_raceMode, m_leagueKind);
    }

    /// <summary>The horse is chosen first; once it is, the start takes the place of the choice.</summary>
    private void setStep(eRaceStartStatus step)
    {
        // Repeating the current step changes nothing, so the buttons are touched only on a real
        // change.
        if (m_status == step)
            return;

        m_status = step;
        m_fee.selectHorse.Owner.SetActive(step == eRaceStartStatus.SelectHorse);
        m_fee.startRace.Owner.SetActive(step == eRaceStartStatus.SelectJockey);
    }

    /// <summary>What the race costs, and the ways on.</summary>
    private sealed record Fee(Label gold, Button selectHorse, Button startRace);
}
