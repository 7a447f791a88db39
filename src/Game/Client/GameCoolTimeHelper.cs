namespace Fernhoof.Client;

/// <summary>
/// The timers as the screens see them. The server keeps the ends; this counts down to them, and at an end asks the farm
/// to have the server finish what ran.
/// </summary>
public class GameCoolTimeHelper : CoolTimeHelper
{
    private static readonly eItemEvent[] s_counted =
    [
        eItemEvent.Training, eItemEvent.Pragnant, eItemEvent.GrowUp, eItemEvent.Rent, eItemEvent.Condition, eItemEvent.Shop,
        eItemEvent.ShopHorseReset, eItemEvent.Opening, eItemEvent.Upgrading, eItemEvent.Expanding,
    ];

    private static readonly eItem[] s_timedItems =
        [eItem.Horse, eItem.Building, eItem.Box, eItem.Free, eItem.Bundle, eItem.League];

    private readonly List<LocalCoolTime> m_coolTimes = [];

    public static GameCoolTimeHelper getInstance() => getInstance<GameCoolTimeHelper>();

    /// <summary>Begins a visit to the farm: no timer is counted until the server's have been read.</summary>
    public override void initialize()
    {
        base.initialize();
        m_coolTimes.Clear();
    }

    public LocalCoolTime? findCoolTime(string id, int type) =>
        m_coolTimes.Find(coolTime => coolTime.type == type && coolTime.id == id);

    /// <summary>Forgets the end of a timer; a countdown that runs is not touched.</summary>
    public void delCoolTime(string id, int type) => m_coolTimes.RemoveAll(coolTime => coolTime.type == type && coolTime.id == id);

    public List<LocalCoolTime> getCooTimes() => m_coolTimes;

    /// <summary>Counts down all timers of the player's possessions that are not counted yet.</summary>
    public void requestGetHorseCoolTime()
    {
        if (GameServer.getInstance()?.request<S2C_GetCoolTimes>(new C2S_GetCoolTimes()) is not { isSuccess: true } s2c)
            return;

        foreach (var timer in s2c.coolTimes)
        {
            if (findCoolTime(timer.id, timer.type) is null
                && ItemHelper.instance.findItemByUuid(timer.id) is { } item
                && s_timedItems.Contains((eItem)item.parentsType))
            {
                setHorseEventStart(new CoolTimeListener.RegistCallback { id = timer.id, type = timer.type, cooltime = timer.coolTime });
            }
        }
    }

    /// <summary>
    /// Starts the countdown of a timer, or joins the one that runs. What the caller leaves out of the callbacks is done in
    /// the ordinary way.
    /// </summary>
    public void setHorseEventStart(CoolTimeListener.RegistCallback cb)
    {
        cb.update ??= updateItemEventCoolTime;
        cb.end ??= endHorseEventCoolTime;
        if (s_counted.Contains((eItemEvent)cb.type))
            addCommonCoolTime(cb);
    }

    /// <summary>Does what follows on the end of what this possession is doing now.</summary>
    public void setHorseEventEnd(LocalBaseItem item)
    {
        // What is on sale just goes.
        if (item.itemEvent != eItemEvent.Shop && s_counted.Contains(item.itemEvent))
            GameServer.getInstance().timeIsUp(item);
    }

    /// <summary>Ends a countdown without anything that would follow on its end.</summary>
    public void deleteItemEventCoolTime(string id, int type)
    {
        if (ItemHelper.instance.isExist(id))
            delListener(id, type);
    }

    /// <summary>Lets a countdown that runs end at another time.</summary>
    public void reduceItemEventCoolTime(string id, int type, long coolTime)
    {
        if (findCoolTime(id, type) is not { } timer)
            return;

        timer.coolTime = coolTime;
        modify(id, type, coolTime);
    }

    public static eCoolTime trainingToCoolTimeType(eTraining training) =>
        training is >= eTraining.Accel and <= eTraining.Balance ? eCoolTime.TrainingSpeed + (training - eTraining.Speed) : eCoolTime.TrainingSpeed;

    /// <summary>Counts a training course down to another end.</summary>
    public void restartTraining(eTraining training, long coolTime)
    {
        string id = trainingToCoolTimeType(training).ToString();
        addListener<CoolTimeListener>(id, 0, 0, 0, false);
        restart(id, 0, coolTime);
    }

    /// <summary>A training course has ended early.</summary>
    public void stopTraining(eTraining training) => stop(trainingToCoolTimeType(training).ToString(), 0);

    private void addCommonCoolTime(CoolTimeListener.RegistCallback cb)
    {
        if (cb.cooltime <= 0 || !TimeHelper.isCoolTime(cb.cooltime))
        {
            endHorseEventCoolTime(cb.id, cb.type);
            return;
        }

        bool isRunning = isExistListner(cb.id, cb.type);
        if (!isRunning)
        {
            addListener<CoolTimeListener>(cb.id, cb.type, cb.cooltime, 0, false);
            delCoolTime(cb.id, cb.type);
            m_coolTimes.Add(new LocalCoolTime { id = cb.id, type = cb.type, coolTime = cb.cooltime });
        }

        regist(cb);
        if (!isRunning)
            restart(cb.id, cb.type, cb.cooltime);
    }

    private void endHorseEventCoolTime(string id, int type)
    {
        delListener(id, type);
        // A horse may do something else by now, which goes on.
        if (ItemHelper.instance.findItemByUuid(id) is { } item && (item.parentsType != (int)eItem.Horse || (int)item.itemEvent == type))
            setHorseEventEnd(item);
    }

    private void updateItemEventCoolTime(string id, int type, int hour, int minute, int second)
    {
        if (findCoolTime(id, type) is not null && ItemHelper.instance.findItemByUuid(id) is { } item)
            GameServer.getInstance().timePasses(item, (eItemEvent)type);
    }
}
