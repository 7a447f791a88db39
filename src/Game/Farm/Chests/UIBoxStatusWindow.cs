/*
 * Shows a chest's contents, and buttons that depend on its state. initialize fills the labels and
 * then raises the current state, whose event method picks one button group through show(). Later
 * changes come as messages through recvMessage and take the same path. While the chest is opening,
 * the countdown rewrites time and price; once it is ready, the window closes and hands over to the
 * chest window.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>What a chest holds, and the ways to have it open: start the clock, shorten the wait, or pay.</summary>
public partial class UIBoxStatusWindow : UIGameWindow
{
    private readonly ItemCountdown m_countdown;
    private Label m_title = null!;
    private Label m_timer = null!;
    private Label m_info = null!;
    private Label m_adTimer = null!;
    private Label m_price = null!;
    private Label m_rewardGold = null!;
    private Label m_rewardCard = null!;
    private UIChestPicture m_chest = null!;

    /// <summary>Another chest is being opened.</summary>
    private SceneObject m_another = null!;

    /// <summary>Ways to shorten the wait.</summary>
    private SceneObject m_ad = null!;

    private SceneObject m_open = null!;

    /// <summary>
    /// showTime runs with each tick and ring when the timer ends; stopping the countdown does not
    /// ring.
    /// </summary>
    public UIBoxStatusWindow() => m_countdown = new(showTime, ring);

    private LocalBaseItem? chest => ItemHelper.instance.findItemByUuid(itemUuid);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        itemUuid = (data as UIBoxStatusWindowData)?.itemUuid ?? "";
        setInfo();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>Starts the clock.</summary>
    public void OnClickBox()
    {
        // Only a waiting chest can be started; in any other state the tap does nothing and the
        // window stays.
        if (chest is { itemEvent: eItemEvent.Waiting } item)
        {
            GameServer.getInstance().requestStartHorseEvent(item.uuid, "", item.itemEvent);
            onClose();
        }
    }

    public void onClickAds()
    {
        if (chest is not { } item)
            return;

        GameAdHelper.getInstance().showReward(isSuccess =>
        {
            // The wait may have ended during the break.
            if (!isSuccess || !this.IsAlive() || isClosing)
                return;

            // The window stays open until cbEventAd has seen how much of the wait is left.
            FarmHorseController.getInstance().requestReduceHorseEvent(item.uuid, item.itemEvent, cbEventAd);
            FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_Time_chest);
        });
    }

    public void onClickCash()
    {
        // No callback is needed: TimedChest.skipped tells all of the new status, and
        // messageHorseStatus picks that up here.
        if (chest is { } item)
            FarmHorseController.getInstance().requestSkipHorseEvent(false, item.uuid, item.itemEvent, null);
    }

    /// <summary>A chest that waits hears of the others too: they may have stood in its way.</summary>
    protected override void messageHorseStatus(object? data)
    {
        // If chest A is opening while this window shows waiting chest B, the news that A is done
        // makes B look again, and its start button replaces the note about another chest. An
        // opening chest ignores news of others.
        if (chest is { } item && (data as string == itemUuid || item.itemEvent == eItemEvent.Waiting))
            setItemEvent(item.itemEvent, itemUuid);
    }

    protected override void eventWaiting(object? obj)
    {
        // Only one chest is offered the clock at a time: while the store has an opening one, the
        // note is shown instead of the start button.
        bool isAnother = ItemHelper.instance.findBuildingByType(eFarmHouse.Box) is { } store && UIFarmChestOpen.hasChest(store, eItemEvent.Opening);
        show(isAnother ? m_another : m_open);
    }

    protected override void eventOpening(object? obj)
    {
        // show() stops the countdown, so it must come before start.
        show(m_ad);
        if (chest is { } item)
            m_countdown.start(item.uuid, item.itemEvent);
    }

    protected override void eventOpenDone(object? obj)
    {
        // A further message during closing ends here, so the chest window is not opened twice.
        if (isClosing || chest is not { } item)
            return;

        onClose();
        GameUIHelper.getInstance().openChestWindow(item.uuid, item.id, eBoxOpenType.CashUse);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Keeps the countdown from writing to labels of a window that is hidden or gone.
        m_countdown.stop();
    }

    /// <summary>The farm points at the chest that is ready.</summary>
    private void ring() => GameMsgHelper.post(new ApplyFarmCoolTimeAlarmMsg(itemUuid, eFarmCoolTimeAlarm.OpenBox));

    /// <summary>
    /// For example, 5400 seconds become 1 hour, 30 minutes and 0 seconds before they are put into
    /// text.
    /// </summary>
    private static string toTime(int seconds)
    {
        TimeHelper.secondToTime(seconds, out int h, out int m, out int s);
        return StringHelper.toCoolTime(h, m, s);
    }

    private void setInfo()
    {
        GameTableHelper tables = GameTableHelper.instance;
        // Without the chest or either of its table rows nothing is filled in and no state is
        // raised.
        if (chest is not { } item || tables.getRow<ItemRow>(eTable.Item, item.id) is not { } row || tables.getRow<ItemBoxRow>(eTable.ItemBox, item.id) is not { } box)
            return;

        m_title.Text = StringHelper.get(row.nameId);
        m_info.Text = StringHelper.get("system_chest_info", StringHelper.getCommaInt(box.itemTotal));
        // The full opening time stands here until a running countdown overwrites it.
        m_timer.Text = toTime(box.openTime);
        m_rewardGold.Text = StringHelper.toRange(box.goldCountMin, box.goldCountMax);
        m_rewardCard.Text = StringHelper.toCount(box.itemTotal, isDigit: true);
        m_chest.show(item.id);
        // The setting is in minutes: 30 gives 1800 seconds. Without the setting the button keeps
        // its empty text.
        if (tables.getRow<GameSettingRow>(eTable.GameSettingTable, 1) is { } setting)
            m_adTimer.Text = $"-{toTime(setting.adsReduceTime * 60)}";
        setCash();
        // Comes last, because an opening chest starts its countdown here and the remaining time
        // must replace the full one written above.
        showItemEvent(item);
    }

    /// <summary>
    /// Priced by the time left while a timer runs, else by the full opening time; 0 when the chest
    /// is gone.
    /// </summary>
    private void setCash() => m_price.Text = StringHelper.getCommaInt(GameHelper.getOpenBoxCash(itemUuid));

    private void showTime(eItemEvent type, int hours, int minutes, int seconds)
    {
        m_timer.Text = StringHelper.toCoolTime(hours, minutes, seconds);
        setCash();
    }

    /// <summary>The wait is shorter now. When it is over, the chest itself tells.</summary>
    private void cbEventAd(eItemEvent itemEvent, object? obj)
    {
        // Closes only while some wait is left. With no running timer the window stays, so that
        // eventOpenDone can still go on to the chest window.
        if (chest is { } item && GameCoolTimeHelper.getInstance().findCoolTime(item.uuid, (int)item.itemEvent) is { } timer && TimeHelper.isCoolTime(timer.coolTime))
            onClose();
    }

    /// <summary>
    /// The parts cover the same place, so exactly the given one is left active. The countdown stops
    /// for each state, and only eventOpening starts it again.
    /// </summary>
    private void show(SceneObject shown)
    {
        m_countdown.stop();
        foreach (SceneObject part in (SceneObject[])[m_another, m_ad, m_open])
            part.SetActive(part == shown);
    }
}
