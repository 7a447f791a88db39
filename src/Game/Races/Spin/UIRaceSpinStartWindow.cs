/*
 * Runs the screen on which a player bets on a spin race and starts it. initialize loads the race
 * row, the field and the equipment, then fills the list, the profile and the bet. The wheel
 * reports its horse to setHorseNumber; the start button sends a request, and a horse status
 * message without data moves m_RaceEvent to Start, which opens the select window. Its answer
 * reaches onAuto, and race loads the scene. The bet itself lives in the static SpinBet, which
 * outlasts this window, so the methods read it afresh instead of keeping copies.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// The race that the player only bets on: the field and its chances, the horse that the wheel has drawn, what is at stake,
/// and the start.
/// </summary>
public partial class UIRaceSpinStartWindow : UIGameWindow
{
    private readonly RaceInfo m_raceInfo = new();
    private readonly RaceStartFSM m_RaceEvent = new();
    private readonly BetHorse m_betHorse = new();
    private UIRaceStartHorseList m_horseList = null!;
    private UIHorseAIProfile m_horseProfile = null!;
    /// <summary>
    /// Empty until bet allocates one entry for each paid place; showBet loops over its length.
    /// </summary>
    private CheerInfo[] m_cheerInfo = [];
    private CheerBet m_cheerBet = null!;
    private UIInteractableButton m_startRace = null!;

    /// <summary>Draws the eye to the start once there is a bet.</summary>
    private SceneObject m_effStart = null!;

    private int m_raceId;
    private LocalAiHorses m_aiHorses = new();

    /// <summary>The horse of the bet, or the favourite before there is one.</summary>
    private string m_myHorseUuid = "";

    /// <summary>What the horse of the bet has been given.</summary>
    private List<LocalBaseItem> m_equipList = [];

    private eGameWatchType m_controlMode = eGameWatchType.Auto;
    /// <summary>
    /// Set by setAddBuff to the setRank of the open select window, so that refreshHorseData can
    /// correct the rank shown there.
    /// </summary>
    private Action<int, int>? m_cbReturnRank;

    private static GameTableHelper tables => GameTableHelper.instance;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    private static GameUIHelper windows => GameUIHelper.getInstance();

    /// <summary>
    /// Looked up anew on each read and null when the table has no row for m_raceId. Callers
    /// therefore bind it once and leave early on null.
    /// </summary>
    private SpinRaceRow? raceRow => tables.getRow<SpinRaceRow>(eTable.SpinRaceTable, m_raceId);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        GameMsgHelper.post(new setEnableBottomUI(false));
        // A payload that is not a string keeps the present horse.
        m_RaceEvent.AddTransition(eRaceStartStatus.ChangeHorse, horseUuid => m_myHorseUuid = horseUuid as string ?? m_myHorseUuid);
        m_RaceEvent.AddTransition(eRaceStartStatus.Start, _ => openSpinSelectWindow());
        if (data is not UIRaceSpinStartWindowData start)
            return;

        m_raceId = start.raceId;
        m_aiHorses = start.aiHorses ?? new LocalAiHorses();
        if (raceRow is not { } row)
            return;

        // The bet panel is filled before the equipment is requested, so it shows its values even
        // when that request fails and the list and profile stay unfilled.
        initRaceInfo(row);
        if (!readEquipment())
            return;

        m_horseList.initializeSpin(SpinBet.betHorseNumber, m_aiHorses, m_equipList);
        if (m_horseList.getHorseData() is [var favourite, ..])
        {
            // Horse numbers count from 1 and getHorse from 0. With a bet on horse 5, getHorse(4)
            // is shown; with no bet the number is 0, and the first horse of the list is taken
            // instead.
            int shown = SpinBet.betHorseNumber > 0 ? SpinBet.betHorseNumber : favourite.horseNumber;
            m_myHorseUuid = m_aiHorses.getHorse(shown - 1)?.uuid ?? "";
            m_horseProfile.initialize(m_myHorseUuid, setItemEvent);
            showBetHorse();
        }

        checkFirstClick();
    }

    /// <summary>
    /// Payload is the horse's uuid for ChangeHorse and is ignored for Start.
    /// </summary>
    public void setStatus(eRaceStartStatus status, object? payload) => m_RaceEvent.Advance(status, payload);

    /// <summary>The wheel, where stakes are paid.</summary>
    public void onRoulette() => windows.openGameWindow<UIWindow>(new UIRouletteWindowCreateData
    {
        resourceId = eResource.UIRouletteWindow,
        isInactiveCurrent = false,
        cbSetHorseNumber = setHorseNumber,
        aiHorses = m_aiHorses,
        cbStart = openSpinSelectWindow,
    });

    public void onSelectHorse() => onStartRace();

    /// <summary>
    /// Only asks for the start. The select window opens later, when messageHorseStatus receives
    /// null data and advances to Start.
    /// </summary>
    public void onStartRace() => farm.requestRaceStart(m_myHorseUuid, m_raceId, eRaceMode.Spin);

    /// <summary>The wheel has stopped.</summary>
    public void setHorseNumber(SafeInt betHorseNumber, SafeInt betGold, SafeInt betChance)
    {
        if (raceRow is not { } row || m_aiHorses.getHorse(betHorseNumber.Value - 1) is not { } horse)
            return;

        m_myHorseUuid = horse.uuid;
        // The first number is the horse to show, the second the horse of the bet; here they are
        // the same. setItemEvent passes two different ones when the player looks at another
        // runner.
        m_horseList.refreshSpinHorse(betHorseNumber.Value, betHorseNumber.Value, m_aiHorses, m_equipList);
        showBetHorse();
        showBet(row);
    }

    /// <summary>
    /// Reached from the Start transition and also straight from the wheel through cbStart.
    /// getMyHorseRank counts from 0, so a result of 2 is passed on as place 3. SpinBet.isStatSave
    /// is no flag here but the id of the offered row in the race buff table.
    /// </summary>
    public void openSpinSelectWindow() => windows.openGameWindow<UIWindow>(new UIRaceSpinSelectWindowData
    {
        resourceId = eResource.UIRaceSpinSelectWindow,
        isInactiveCurrent = false,
        safeRaceId = new SafeInt(m_raceId),
        safeStatSave = new SafeInt(SpinBet.isStatSave),
        cbReturnEvent = onAuto,
        cbReturnAds = setAddBuff,
        isBuff = SpinBet.isAdsWatch ? 1 : 0,
        myRank = m_horseList.getMyHorseRank() + 1,
        totalRank = m_aiHorses.horseCount,
    });

    public void onAuto(eGameWatchType controlMode, bool isBuff)
    {
        // race hands m_controlMode to the scene data, so it is set first.
        m_controlMode = controlMode;
        race();
    }

    /// <summary>Gives the horse of the bet its snack.</summary>
    public void setAddBuff()
    {
        if (windows.getWindow<UIRaceSpinSelectWindow>(nameof(eResource.UIRaceSpinSelectWindow)) is not { } choice)
            return;

        // Kept before the request, because refreshHorseData calls it once the server has agreed. A
        // refused request leaves the equipment, the rank and SpinBet.isAdsWatch as they were.
        m_cbReturnRank = choice.setRank;
        var request = new C2S_RaceSpinChangeStat { raceId = m_raceId, statType = SpinBet.isStatSave, horseUuid = m_myHorseUuid };
        if (GameServer.getInstance().request<S2C_RaceSpinChangeStat>(request) is { isSuccess: true })
            refreshHorseData();
    }

    /// <summary>The profile shows another runner of the field.</summary>
    public override void setItemEvent(eItemEvent eEvent, object? obj)
    {
        string horseUuid = obj as string ?? "";
        int number = findNumber(horseUuid);
        if (number == 0)
            return;

        // number came from findNumber over the same field, so getHorse(number - 1) finds the horse
        // again and the null-forgiving mark holds.
        foreach (LocalBaseItem item in m_aiHorses.getHorse(number - 1)!.equipItems)
            m_horseProfile.setItemEquipByItemId(item.id, number);
        bool isMine = SpinBet.betHorseNumber == number;
        m_horseProfile.setBarAbillity(horseUuid, isMine);
        m_horseList.refreshSpinHorse(number, SpinBet.betHorseNumber, m_aiHorses, m_equipList);
    }

    public override void onClose()
    {
        base.onClose();
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
    }

    public override void resume(UIWindowData data)
    {
        base.resume(data);
        // Only the stakes label is read again on return; the start button and the rewards follow
        // when setHorseNumber calls showBet.
        refreshSafeGold();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>The server lets the race start. News of a horse or a chest are heard here too, and are not meant.</summary>
    protected override void messageHorseStatus(object? data)
    {
        if (data is null)
            setStatus(eRaceStartStatus.Start, null);
    }

    private bool readEquipment()
    {
        if (GameServer.getInstance().requestGetEquip(eRaceMode.Spin) is not { isSuccess: true } given)
            return false;

        m_equipList = given.itemList;
        return true;
    }

    /// <summary>
    /// Gives the number from 1 of the first horse with this uuid: a match at index 0 returns 1.
    /// Zero means that no runner matches, and callers test for it before they subtract 1 again.
    /// </summary>
    private int findNumber(string? horseUuid)
    {
        for (int i = 0; i < m_aiHorses.horseCount; i++)
        {
            if (m_aiHorses.getHorse(i)!.uuid == horseUuid)
                return i + 1;
        }

        return 0;
    }

    private void initRaceInfo(SpinRaceRow row)
    {
        m_raceInfo.set(row);
        setAddBuffStat();
        showBet(row);
    }

    /// <summary>The horse, the stakes, and what they can bring.</summary>
    private void showBet(SpinRaceRow row)
    {
        // A pot of 0 disables the start button and hides its glow; race checks the stakes once
        // more, since the wheel can open the select window without that button.
        int pot = SpinBet.betGold;
        m_cheerBet.set(pot, GameResourceHelper.getInstance().getSprite((eCurrency)row.betFeeType));
        m_startRace.setInteractable(pot > 0);
        m_effStart.SetActive(pot > 0);
        m_betHorse.refresh();
        m_betHorse.refreshRemain();
        for (int i = 0; i < m_cheerInfo.Length; i++)
            m_cheerInfo[i].set(row, i + 1, pot);
    }

    /// <summary>The same snack is offered until the bet is over.</summary>
    private static void setAddBuffStat()
    {
        // Zero means that no snack has been picked. Because the id is kept in SpinBet, opening the
        // window again finds it and does not pick another. When the table offers no row it stays
        // 0.
        if (SpinBet.isStatSave == 0 && tables.getTable<RaceBuffTable>(eTable.RaceBuffTable).findRaceBuffRows() is { } snack)
            SpinBet.isStatSave = snack.id;
    }

    private void showBetHorse()
    {
        m_horseProfile.getHorseList(m_horseList.getHorseData());
        m_horseProfile.setCurrentSpinHorse(m_myHorseUuid);
    }

    private void refreshHorseData()
    {
        // Equipment is fetched again so that the list and the wheel are refreshed with what the
        // server holds after the snack.
        if (!readEquipment())
            return;

        int number = findNumber(m_myHorseUuid);
        if (number > 0)
        {
            // The list is refreshed before its rank is read, so the select window gets the new
            // place. isAdsWatch then makes the next select window open with the snack already
            // given.
            m_horseList.refreshSpinHorse(number, SpinBet.betHorseNumber, m_aiHorses, m_equipList);
            m_cbReturnRank?.Invoke(m_horseList.getMyHorseRank() + 1, m_aiHorses.horseCount);
            SpinBet.isAdsWatch = true;
        }

        showBetHorse();
        windows.getWindow<UIRouletteWindow>(nameof(eResource.UIRouletteWindow))?.setHorseNumber(m_equipList);
    }

    private void refreshSafeGold() => m_cheerBet.cheerFee.Text = StringHelper.getCommaInt(SpinBet.betGold);

    private static void checkFirstClick()
    {
        var store = PlayerPrefsHelper.instance;
        // The stored flag lets the first visit be logged once; later visits return here.
        if (store.getBool(PlayerPrefsKey.SpinModeFirstClick))
            return;

        store.setBool(PlayerPrefsKey.SpinModeFirstClick, true);
        FirebaseAnalytics.logEvent(eAnalystics.SpinMode_firstclick);
    }

    /// <summary>Off to the course. From here on the bet counts, even if the player never sees the end.</summary>
    private void race()
    {
        // Without stakes the player gets a message and stays on this screen, and SpinBet.isPlay is
        // not set.
        if (SpinBet.betGold <= 0)
        {
            GameMsgHelper.post(new ToastMsg(StringHelper.get("eventmode_guide01"), false));
            return;
        }

        if (raceRow is not { } row)
            return;

        SpinBet.isPlay = true;
        // Null from getBuffList is turned into an empty set, so createSpin receives a dictionary
        // either way.
        Dictionary<eBuff, float> buffs = farm.getBuffList(0, null, m_equipList, eRaceMode.Spin) ?? [];
        RaceSceneData data = RaceSetup.createSpin(row, m_aiHorses, SpinBet.betHorseNumber, buffs, m_controlMode);
        ResourceHelper.instance.ClearChildren();
        GameSceneHelper.getInstance().runRaceLoader(data);
    }
}
