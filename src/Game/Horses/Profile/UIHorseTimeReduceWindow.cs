/*
 * Runs a window over one waiting item, showing either a countdown with a price or the cure of a
 * horse. The item's event decides which: the event overrides start the timer, switch to the cure
 * or close the window. Clicks go through the farm controller when there is one; otherwise the
 * window asks the server itself, for the horse it was handed. Server and ad answers can come after
 * the window has gone, so their callbacks check that it is alive before they touch it.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>
/// Shortens a wait with one of today's free reductions or a break, or ends it at once for gems. An injured horse is cured
/// for gold. Where the farm is not loaded, its opener hands over the horse.
/// </summary>
public partial class UIHorseTimeReduceWindow : UIGameWindow
{
    /// <summary>
    /// Calls updateItemEventCoolTime with the time left. It is started by showTimer and stopped
    /// both on destruction and on disposal.
    /// </summary>
    private readonly ItemCountdown m_countdown;

    private Label m_title = null!;
    private Label m_timer = null!;
    private Label m_status = null!;
    private Label m_cash = null!;
    private Image m_sprCash = null!;
    private SceneObject m_objTimer = null!;
    private SceneObject m_free = null!;
    private Label m_freeCount = null!;
    private UIHorseProfile? m_horseProfile;
    /// <summary>
    /// Stays 0 until the server has answered, so a click before that leads to a break.
    /// </summary>
    private int m_freeReductions;
    private Action<eItemEvent, object?>? cbReturnHorseEvent;
    private Action? m_showAdsCallback;
    private LocalMyHorse? m_myHorse;

    public UIHorseTimeReduceWindow() => m_countdown = new ItemCountdown(updateItemEventCoolTime);

    private static FarmHorseController farm => FarmHorseController.getInstance();

    private static bool isFarm => !FarmHorseController.isNullInstance();

    /// <summary>
    /// Looked up anew at each read and null once the item is gone; callers therefore take it into a
    /// local before using it twice.
    /// </summary>
    private LocalBaseItem? item => ItemHelper.instance.findItemByUuid(itemUuid);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var reduction = (UIHorseTimeReduceWindowData)data;
        // Has to be set before item is read below, as the lookup goes by this uuid.
        itemUuid = reduction.itemUuid;
        cbReturnHorseEvent = reduction.cbReturnHorseEvent;
        m_showAdsCallback = reduction.showAdsCallback;
        m_myHorse = reduction.myHorse;
        m_status.Text = "";
        if (isFarm && item is { } waiting)
            showItemEvent(waiting);
        else if (m_myHorse is not null)
            showCure(m_myHorse);
        // For an item that is no horse, such as a spin, no record is found and the card is left
        // alone.
        if (ItemHelper.instance.findSelectHorseByUuid(isFarm ? itemUuid : m_myHorse?.uuid) is { } horse)
            m_horseProfile?.initializeOne(horse.uuid, isActiveHelpButton: false, isActiveNamingButton: false, eProfileMode.FarmHorse, "", []);
        countFreeReductions();
    }

    /// <summary>From the shop the player may have used one up for a horse.</summary>
    public override void refresh()
    {
        base.refresh();
        countFreeReductions();
    }

    public void setDailyFreeReduceTimeCount(int count)
    {
        // The count comes from a server answer, which may find the window already destroyed.
        if (!this.IsAlive())
            return;

        m_freeReductions = count;
        m_free.SetActive(count > 0);
        m_freeCount.Text = StringHelper.get("system_free_count", count);
    }

    /// <summary>A free reduction if there is one today, or else a break.</summary>
    public void onClickAds()
    {
        if (m_freeReductions > 0)
            clickFree(isFreeOfToday: true);
        else
            onClickAdsReduceAll();
    }

    public void onClickAdsReduceAll() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        // An ad that was broken off, or that ends when the window is closing, reduces nothing.
        if (!isSuccess || !this.IsAlive() || isClosing)
            return;

        m_showAdsCallback?.Invoke();
        // Logged before the reduction is requested, because the kind of log depends on the event
        // the item has now.
        logFirebaseEvent();
        clickFree(isFreeOfToday: false);
    });

    public void onClickCash()
    {
        if (!isFarm)
        {
            requestSkipFromSelf(isAd: false);
            return;
        }

        if (item is not { } waiting || isClosing)
            return;

        // Closes without waiting for the answer; no callback is passed, so cbReturnHorseEvent is
        // not called on this way.
        farm.requestSkipHorseEvent(isAd: false, waiting.uuid, waiting.itemEvent, null);
        onClose();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        m_countdown.stop();
        m_horseProfile?.Dispose();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    protected override void messageHorseStatus(object? data)
    {
        // The message reaches windows of other horses too, so only the own uuid counts. The new
        // state is read from the item, not from the message.
        if (data as string == itemUuid && item is { } waiting && !isClosing)
            setItemEvent(waiting.itemEvent, waiting.uuid);
    }

    protected override void eventNone(object? obj) => onClose();

    protected override void eventCondition(object? obj) => onClose();

    protected override void eventPragnantDone(object? obj) => onClose();

    protected override void eventOpenDone(object? obj) => onClose();

    /// <summary>
    /// A horse may turn out injured while the window is open; the timer then gives way to the cure.
    /// </summary>
    protected override void eventInjury(object? obj)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(obj as string) is { } horse)
            showCure(horse);
    }

    protected override void eventTrain(object? obj) => showTimer("horse_state_training");

    protected override void eventPragnant(object? obj) => showTimer("horse_state_pregnant");

    protected override void eventRent(object? obj) => showTimer("horse_state_rent");

    /// <summary>
    /// An adult horse is said to be in care; a younger one, or one without a record, to be growing.
    /// </summary>
    protected override void eventGrowUp(object? obj) =>
        showTimer(ItemHelper.instance.findSelectHorseByUuid(obj as string) is { horseBio: eHorseBio.Adult } ? "horse_state_care" : "horse_state_grow");

    /// <summary>
    /// Null leaves the status text as it is; for other items than the spin only the timer is shown.
    /// </summary>
    protected override void eventOpening(object? obj) => showTimer(item?.id == (int)eFreeItem.SpinModeGenerator ? "spin_next_race" : null);

    protected override void eventTrainDone(object? obj) => endWait(obj);

    protected override void eventChild(object? obj) => endWait(obj);

    /// <summary>The wait is over: whoever shows the horse goes on from here.</summary>
    private void endWait(object? uuid)
    {
        // Without a record of the horse there is nobody to go on with, so the window stays as it
        // is.
        if (ItemHelper.instance.findSelectHorseByUuid(uuid as string) is null)
            return;

        onClose();
        GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.SkipChild, uuid);
    }

    private void countFreeReductions() => GameServer.getInstance().requestCallback<S2C_GetDailyFreeReduceTimeCount>(
        new C2S_GetDailyFreeReduceTimeCount(), answer => setDailyFreeReduceTimeCount(answer.lastCount));

    /// <summary>
    /// Shows the timer and, if the item still exists, starts the countdown for its present event.
    /// The price is not set here but with each report of the countdown.
    /// </summary>
    private void showTimer(string? statusCode)
    {
        m_objTimer.SetActive(true);
        if (statusCode is not null)
            m_status.Text = StringHelper.get(statusCode);
        if (item is { } waiting)
            m_countdown.start(waiting.uuid, waiting.itemEvent);
    }

    private void showCure(LocalMyHorse horse)
    {
        m_objTimer.SetActive(false);
        m_title.Text = StringHelper.get("common_cure");
        m_status.Text = StringHelper.get("system_horse_cure");
        // The price depends on the horse's grade; without a row for it, 0 is shown.
        m_cash.Text = StringHelper.getCommaInt(GameTableHelper.instance.findHorseGradeRow(horse)?.curePrice ?? 0);
        m_sprCash.Sprite = GameResourceHelper.getInstance().getSprite(eCurrency.Gold);
    }

    private void updateItemEventCoolTime(eItemEvent itemEvent, int hours, int minutes, int seconds)
    {
        m_timer.Text = StringHelper.toCoolTime(hours, minutes, seconds);
        // The price is worked out again at each report, as it follows from the running timer. If
        // the setting or the timer is missing, the last price stays.
        if (GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1) is { } setting
            && GameCoolTimeHelper.getInstance().findCoolTime(itemUuid, (int)itemEvent) is { } timer)
            m_cash.Text = StringHelper.getCommaInt(SkipPrice.findForTimer(setting, timer));
        // A horse tells its end itself.
        if (hours + minutes + seconds <= 0 && item is { parentsType: not (int)eItem.Horse } && !isClosing)
            onClose();
    }

    private void clickFree(bool isFreeOfToday)
    {
        if (!isFarm)
        {
            requestSkipFromSelf(isAd: true);
            return;
        }

        if (item is not { } waiting)
            return;

        // Runs when the farm reports back, and keeps isFreeOfToday from the click, so a break
        // never uses up a free reduction.
        void end(eItemEvent itemEvent, object? uuid)
        {
            // Only what took effect is used up.
            if (isFreeOfToday)
            {
                GameServer.getInstance().requestCallback<S2C_UseDailyFreeReduceTimeCount>(
                    new C2S_UseDailyFreeReduceTimeCount(), answer => setDailyFreeReduceTimeCount(answer.lastCount));
            }

            // The opener is told even if this window has gone meanwhile; only closing needs it
            // alive.
            cbReturnHorseEvent?.Invoke(itemEvent, uuid);
            if (this.IsAlive() && !isClosing)
                onClose();
        }

        // An injury or disease has no time to shorten, so it is skipped as a whole; other waits
        // are reduced.
        if (GameHelper.isInjuryOrDiseaseEvent(waiting.itemEvent))
            farm.requestSkipHorseEvent(isAd: true, waiting.uuid, waiting.itemEvent, end);
        else
            farm.requestReduceHorseEvent(waiting.uuid, waiting.itemEvent, end);
    }

    private void requestSkipFromSelf(bool isAd)
    {
        if (m_myHorse is not { } horse)
            return;

        GameServer.getInstance().requestCallback<S2C_SkipCoolTime>(
            new C2S_SkipCoolTime { isShowAd = isAd, horseUuid = horse.uuid, eEvent = horse.itemEvent },
            _ =>
            {
                // Missions and quests are refreshed first, whether or not the window still lives;
                // the opener is told only if it does.
                UINotificationHelper.instance.refresh((int)eNotification.Mission);
                UINotificationHelper.instance.refresh((int)eNotification.Quest);
                GameMsgHelper.post(new RefreshMission());
                if (!this.IsAlive())
                    return;

                // Passes the horse itself, not its uuid, so a callback must be ready for either
                // kind of object.
                cbReturnHorseEvent?.Invoke(eItemEvent.None, horse);
                onClose();
            });
    }

    private void logFirebaseEvent()
    {
        // Only these three waits are logged; another event, or a missing item, gives null and logs
        // nothing.
        eAnalystics? logged = item?.itemEvent switch
        {
            eItemEvent.Training => eAnalystics.Ads_Time_training,
            eItemEvent.GrowUp => eAnalystics.Ads_Time_foal,
            eItemEvent.Opening => eAnalystics.Ads_Time_SpinRace,
            _ => null,
        };
        if (logged is { } kind)
            FirebaseAnalytics.logAdsEvent(kind);
    }
}
