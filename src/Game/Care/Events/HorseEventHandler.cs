using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>
/// What befalls the farm's horse, one thing at a time: it is hurt, is ill, or wants something. After each event there is
/// a while without any.
/// </summary>
public partial class HorseEventHandler : MonoSingleton<HorseEventHandler>, IHorseEvents, IHorseEventReward
{
    private static readonly eItemEvent[] s_kinds =
    [
        eItemEvent.Follow, eItemEvent.Play, eItemEvent.TakePicture, eItemEvent.MiniGame, eItemEvent.Race, eItemEvent.Training,
        eItemEvent.Feed, eItemEvent.Disease, eItemEvent.RaceInjury, eItemEvent.SelfPlayInjury,
    ];

    private readonly HashSet<eItemEvent> m_activeKinds = [.. s_kinds];
    private readonly HorseFeedEvent m_feedEvent = new();
    private readonly Dictionary<eItemEvent, HorseEvent> m_timedEvents = new()
    {
        [eItemEvent.Race] = new HorseRaceEvent(),
        [eItemEvent.Training] = new HorseTraningEvent(),
        [eItemEvent.Play] = new HorsePlayEvent(),
        [eItemEvent.TakePicture] = new HorseTakePictureEvent(),
        [eItemEvent.MiniGame] = new HorseMiniGameEvent(),
    };

    private eItemEvent m_horseEvent;
    private long m_userRespondCoolTime;
    private long m_nextEventCoolTime;

    /// <summary>None while nothing goes on.</summary>
    public eItemEvent horseEvent => m_horseEvent;

    /// <summary>Row of the item that the event promises; 0 for none.</summary>
    public int eventItemRewardId { get; private set; }

    public int eventFeedId => m_feedEvent.feedId;

    /// <summary>The horse is busy with the player.</summary>
    public bool isPause { get; set; }

    /// <summary>The player took longer than the event waits for.</summary>
    public bool isUserLate => m_userRespondCoolTime != 0 && !TimeHelper.isCoolTime(m_userRespondCoolTime);

    /// <summary>What the horse would like now; null while it is content.</summary>
    public HorseEventTypeRow? wish => m_userRespondCoolTime == 0 ? null : tables.getHorseEventTypeRow(m_horseEvent);

    private static GameTableHelper tables => GameTableHelper.instance;

    private static FarmEntityHelper? farm => FarmEntityHelper.isNullInstance() ? null : FarmEntityHelper.instance;

    /// <summary>All kinds of events may happen.</summary>
    public void initialize() => m_activeKinds.UnionWith(s_kinds);

    public void setActiveEvent(eItemEvent kind, bool isActive)
    {
        if (isActive)
            m_activeKinds.Add(kind);
        else
            m_activeKinds.Remove(kind);
    }

    public void run()
    {
        StopAllRoutines();
        StartRoutine(coRun());
    }

    /// <summary>What the horse wanted stays behind with the farm.</summary>
    public void stop()
    {
        StopAllRoutines();
        m_treat.OrNull()?.Dispose(true);
        (m_treat, m_horseEvent, m_userRespondCoolTime, isPause) = (null, eItemEvent.None, 0, false);
    }

    public bool checkRaceInjuryEvent() => m_activeKinds.Contains(eItemEvent.RaceInjury) && checkInjuryEvent(eItemEvent.RaceInjury);

    public bool checkSelfPlayInjuryEvent() => m_activeKinds.Contains(eItemEvent.SelfPlayInjury) && checkInjuryEvent(eItemEvent.SelfPlayInjury);

    /// <summary>True when chance wanted the horse to be hurt.</summary>
    public bool checkInjuryEvent(eItemEvent injury)
    {
        if (m_horseEvent != eItemEvent.None)
        {
            trace("{0} is active", m_horseEvent);
            return false;
        }

        if (TimeHelper.isCoolTime(m_nextEventCoolTime))
        {
            trace("next event cooltime");
            return false;
        }

        if (findFreeHorse() is null)
            return false;

        if (tables.getTable<HorseInjuryEventTable>(eTable.HorseInjuryEvent).findRow(injury) is not { } row || !ProbabilityHelper.isIn(row.probability))
        {
            trace("in not probability");
            return false;
        }

        requestHorseInjuryDiseaseEvent(row);
        return true;
    }

    public void requestHorseInjuryDiseaseEvent(HorseEventTypeRow row)
    {
        var request = new C2S_SetHorseInjuryDiseaseEvent { horseEvent = row.horseEvent };
        if (GameServer.getInstance().request<S2C_SetHorseInjuryDiseaseEvent>(request) is not { isSuccess: true })
            return;

        AnswerSteps.clearTimers(FarmHorseController.getInstance().curHorseUuid, eItemEvent.Condition);
        setHorseInjuryOrDiseaseEvent(row);
    }

    public void setHorseInjuryOrDiseaseEvent(eItemEvent horseEvent)
    {
        if (tables.getHorseEventTypeRow(horseEvent) is { } row)
            setHorseInjuryOrDiseaseEvent(row);
    }

    /// <summary>Lasts until the horse is cured.</summary>
    public void setHorseInjuryOrDiseaseEvent(HorseEventTypeRow row)
    {
        setMsgAndHorseAnimation(row);
        startEvent(row.horseEvent, isEndEvent: false);
        // In the houses, or while another horse is presented, it would seem to come from that one.
        if (GameSceneHelper.getInstance() is { subScene: eScene.Farm, isCutScene: false })
            GameMsgHelper.post(new SetInstanceNoticeMsg(StringHelper.get(row.msgId)));
        GameMsgHelper.post(new SetHorseInjuryOrDiseaseEventMsg(true));
        refreshIcon();
    }

    /// <param name="horseEvent">What begins.</param>
    /// <param name="isEndEvent">It ends by itself when the player does not respond.</param>
    public void startEvent(eItemEvent horseEvent, bool isEndEvent)
    {
        trace("---------> startEvent {0}", horseEvent);
        m_horseEvent = horseEvent;
        m_userRespondCoolTime = isEndEvent ? TimeHelper.getCoolTime(timing?.userRespondWaitTime ?? 0) : 0;
    }

    public void endEvent()
    {
        trace("---------> endEvent");
        m_horseEvent = eItemEvent.None;
        m_userRespondCoolTime = 0;
        eventItemRewardId = 0;
        m_nextEventCoolTime = TimeHelper.getCoolTime(timing?.nextEventWaitTime ?? 0);
        refreshIcon();
    }

    /// <summary>The player has done what the horse wished for.</summary>
    public void fulfil(eItemEvent wished, string horseUuid)
    {
        if (wish?.horseEvent == wished && FarmHorseController.getInstance().curHorseUuid == horseUuid)
            GameServer.getInstance().requestReceiveItemEventReward(wished, null);
    }

    public void closeHorseFeedEventIcon()
    {
        if (m_horseEvent == eItemEvent.Feed)
            refreshIcon();
    }

    public void setMsgAndHorseAnimation(HorseEventTypeRow row)
    {
        getRewardMsg(row, out int rewardId);
        eventItemRewardId = rewardId;
        showHorseAnimation(row);
    }

    /// <summary>Draws the gift of an event and tells what the player will get.</summary>
    public string getRewardMsg(HorseEventTypeRow row, out int itemRewardId)
    {
        string gain = StringHelper.getGain(row);
        var reward = row.itemRewardTableId > 0 ? tables.getTable<ItemRewardTable>(row.itemRewardTableId).getReward() : null;
        itemRewardId = reward?.id ?? 0;
        return reward is null
            ? gain
            : StringHelper.get("reward_two", gain, StringHelper.get("item_count", StringHelper.get(reward.itemType, reward.itemId), reward.itemCount));
    }

    /// <summary>The horse wants one certain feed.</summary>
    public void setFeedEvent()
    {
        if (tables.getRow<HorseFeedEventRow>(eTable.HorseFeedEvent, 1) is not { } row)
            return;

        m_feedEvent.feedId = ProbabilityHelper.getRand(tables.getTable<ItemTable>(eTable.Item).getItemType((int)eItem.Feed))?.id ?? 0;
        beginWish(row);
    }

    /// <summary>Begins an event of a kind that comes with time; false while it is too soon for another.</summary>
    public bool runEvent(eItemEvent kind)
    {
        if (!m_timedEvents.TryGetValue(kind, out HorseEvent? timed) || TimeHelper.isCoolTime(timed.coolTime)
            || tables.getHorseEventTypeRow(kind) is not HorseHeartLightningEventRow row)
        {
            return false;
        }

        timed.row = row;
        timed.coolTime = TimeHelper.getCoolTime(row.coolTime);
        beginWish(row);
        return true;
    }

    /// <summary>The horse that the player has chosen, unless it is busy, or away while another one plays.</summary>
    private static LocalMyHorse? findFreeHorse() =>
        ItemHelper.instance.findSelectHorseByUuid(FarmHorseController.getInstance().curHorseUuid) is { isFree: true } horse ? horse : null;

    private static HorseEventRow? timing => tables.getRow<HorseEventRow>(eTable.HorseEvent, 1);

    /// <summary>It says so, and a bubble stands over it for a while.</summary>
    private void beginWish(HorseEventTypeRow row)
    {
        setMsgAndHorseAnimation(row);
        startEvent(row.horseEvent, isEndEvent: true);
        GameMsgHelper.post(new SetInstanceNoticeMsg(StringHelper.get(row.msgId)));
        refreshIcon();
    }

    /// <summary>The bubble over the horse tells what it needs now.</summary>
    private static void refreshIcon() => Receivers.tell<IServerScreen>(static screen =>
        screen.sendMessageUI(eResource.UIFarmMainMiddle, eMessageUI.HorseStatus, FarmHorseController.isNullInstance() ? "" : FarmHorseController.getInstance().curHorseUuid));

    /// <summary>The horse that the player has chosen stops for it, and then goes on with what it likes.</summary>
    private void showHorseAnimation(HorseEventTypeRow row)
    {
        if (farm?.findCurrentHorse() is not { } horse || row.getHorseAnimationId() is not (not eHorseAnimation.None and var animation))
            return;

        FarmHelper.instance.GetFarmHorseAnimationController().stopHorse();
        horse.suspendLife(MathF.Max(horse.getAnimationLength(HorseAnimation.findClipName(animation)), 1f));
        horse.crossFade(animation, eHorseAnimation.Idle);
    }

    private static void trace(string text, params object?[] args)
    {
        if (Logx.isActive)
            Logx.trace(text, args);
    }
}
