namespace Fernhoof.Base;

/// <summary>Every timer of the game, and how many timers may still be shortened for free today.</summary>
public class CoolTimeDB : LocalDB
{
    public class DailyFreeReduceTime
    {
        public int lastCount;
        public long resetTime;
    }

    // The game's own timers are told apart by their uuids alone.
    private const int ManagedType = 0;

    [Serialized] private List<LocalCoolTime> m_coolTimes = [];
    [Serialized] private DailyFreeReduceTime m_dailyFreeReduceTime = new();
    [Serialized] private string m_dailyRewardUuid = "";
    [Serialized] private string m_crownRewardUuid = "";
    [Serialized] private string m_seasonPassUuid = "";

    public int dailyFreeReduceTimeCount => m_dailyFreeReduceTime.lastCount;
    public string seasonPassUuid => m_seasonPassUuid;

    public LocalCoolTime? findCoolTime(string id, int type) => m_coolTimes.Find(coolTime => coolTime.id == id && coolTime.type == type);

    public bool existCoolTime(string id, int type) => findCoolTime(id, type) != null;

    /// <summary>Whether the timer still runs.</summary>
    public bool isCoolTime(string id, int type) => findCoolTime(id, type) is { } coolTime && TimeHelper.isCoolTime(coolTime.coolTime);

    public IEnumerator<LocalCoolTime> getCoolTimeEnumerator() => m_coolTimes.GetEnumerator();

    /// <summary>Adds a timer with its end in ticks.</summary>
    public void addCoolTime(string id, int type, long coolTime)
    {
        if (existCoolTime(id, type))
            warn("Failed add cool time, found cool time id {0}", id);
        else
            m_coolTimes.Add(new LocalCoolTime { id = id, type = type, coolTime = coolTime });
    }

    /// <summary>Adds a timer of so many seconds; answers its end in ticks, or 0 when there is such a timer already.</summary>
    public long addCoolTimeFromNow(string id, int type, int coolTime)
    {
        if (existCoolTime(id, type))
        {
            warn("Failed add cool time, found cool time id {0}", id);
            return 0;
        }
        long end = TimeHelper.getCoolTime(coolTime);
        addCoolTime(id, type, end);
        return end;
    }

    /// <summary>Moves the end, given in ticks.</summary>
    public void setCoolTime(string id, int type, long coolTime) => setEnd(id, type, coolTime, "Failed set cool time, not found cool time id {0}");

    /// <summary>Ends the timer in so many seconds; answers the end in ticks, or 0 when there is no such timer.</summary>
    public long setCoolTimeFromNow(string id, int type, int coolTime)
    {
        long end = TimeHelper.getCoolTime(coolTime);
        return setEnd(id, type, end, "Failed set cool time, not found cool time id {0}") ? end : 0;
    }

    /// <summary>Moves the end to an earlier one, given in ticks.</summary>
    public void reduceCoolTime(string id, int type, long reduceTime) => setEnd(id, type, reduceTime, "Failed del cool time, not found cool time id {0}");

    public void delCoolTime(string id, int type)
    {
        if (findCoolTime(id, type) is { } coolTime)
            m_coolTimes.Remove(coolTime);
        else
            warn("Failed del cool time, not found cool time id {0}", id);
    }

    /// <summary>Removes all timers of which that is true.</summary>
    public void delCoolTimes(Predicate<LocalCoolTime> isDead) => m_coolTimes.RemoveAll(isDead);

    public override void shiftTimes(TimeShift shift)
    {
        m_dailyFreeReduceTime.resetTime = shift.moveDay(m_dailyFreeReduceTime.resetTime);
        // A season ends on its own date, wherever and whenever it is asked for.
        foreach (LocalCoolTime coolTime in m_coolTimes.Where(coolTime => coolTime.id != m_seasonPassUuid))
            coolTime.coolTime = shift.moveTimer(coolTime.coolTime);
        // Days still end at midnight, of the place where the player is now.
        if (TimeHelper.isCoolTime(getDailyRewardTick()))
            setDailyRewardCoolTime();
        if (TimeHelper.isCoolTime(getCrownRewardTick()))
            setCrownRewardCoolTime();
    }

    public void checkLogin()
    {
        if (string.IsNullOrEmpty(m_dailyRewardUuid))
            addDailyRewardCoolTime();
        if (string.IsNullOrEmpty(m_crownRewardUuid))
            addCrownRewardCoolTime();
    }

    public void addDailyRewardCoolTime() => m_dailyRewardUuid = addManaged(0);

    public void addCrownRewardCoolTime() => m_crownRewardUuid = addManaged(0);

    public void setDailyRewardCoolTime() => setDailyResetCoolTime(m_dailyRewardUuid,
        GameTableHelper.instance.getRow<MissionSettingRow>(eTable.MissionSettingTable, 1)?.dailyRewardResetTime ?? 0);

    public void setCrownRewardCoolTime() => setDailyResetCoolTime(m_crownRewardUuid,
        GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1)?.crownRewardResetTime ?? 0);

    /// <summary>Ends the timer when that minute after midnight comes next.</summary>
    public void setDailyResetCoolTime(string coolTimeUuid, int minute)
    {
        DateTime now = Clock.Current.Now;
        DateTime reset = now.Date.AddMinutes(minute);
        if (reset <= now)
            reset = reset.AddDays(1);
        setCoolTime(coolTimeUuid, ManagedType, reset.Ticks);
    }

    /// <summary>Replaces the season's timer; its end is given in ticks.</summary>
    public void addSeasonPassCoolTime(long coolTime)
    {
        delSeasonPassCoolTime();
        m_seasonPassUuid = addManaged(coolTime);
    }

    public void delSeasonPassCoolTime()
    {
        if (string.IsNullOrEmpty(m_seasonPassUuid))
            return;
        delCoolTime(m_seasonPassUuid, ManagedType);
        m_seasonPassUuid = "";
    }

    public long getDailyRewardTick() => getManagedTick(m_dailyRewardUuid);

    public long getCrownRewardTick() => getManagedTick(m_crownRewardUuid);

    public long getSeasonPassTick() => getManagedTick(m_seasonPassUuid);

    /// <summary>Fills the free reductions up when the last time was on another date.</summary>
    public void checkDailyFreeReduceTimeCountReset()
    {
        long resetTime = m_dailyFreeReduceTime.resetTime;
        if (resetTime == 0 || TimeHelper.toDate(resetTime).Date != Clock.Current.Now.Date)
            resetDailyFreeReduceTimeCount();
    }

    public void resetDailyFreeReduceTimeCount()
    {
        m_dailyFreeReduceTime.lastCount =
            GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.dailyFreeReduceTimeCount ?? 0;
        m_dailyFreeReduceTime.resetTime = Clock.Current.Now.Ticks;
    }

    public bool useDailyFreeReduceTimeCount()
    {
        if (m_dailyFreeReduceTime.lastCount <= 0)
            return false;
        m_dailyFreeReduceTime.lastCount--;
        return true;
    }

    private string addManaged(long coolTime)
    {
        string uuid = LocalBaseItem.newUuid();
        addCoolTime(uuid, ManagedType, coolTime);
        return uuid;
    }

    private long getManagedTick(string uuid) => findCoolTime(uuid, ManagedType)?.coolTime ?? 0;

    private bool setEnd(string id, int type, long end, string warning)
    {
        LocalCoolTime? coolTime = findCoolTime(id, type);
        if (coolTime == null)
        {
            warn(warning, id);
            return false;
        }
        coolTime.coolTime = end;
        return true;
    }

    private static void warn(string format, string id)
    {
        if (Logx.isActive)
            Logx.warn(format, id);
    }
}
