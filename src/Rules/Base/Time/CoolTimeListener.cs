using System.Collections;

namespace MurvexHelper;

/// <summary>
/// Watches one timer of the game and tells when it ends. With someone listening to the remaining time when it starts, it
/// counts down once a second; otherwise it only waits for the end.
/// </summary>
public class CoolTimeListener : Disposable
{
    // A horse's condition changes on its own account: no report when somebody starts to listen.
    private const int ConditionType = 23;

    private Action<string, int, int, int, int>? m_updateCallback;
    private Action<string, int>? m_endCallback;
    private Action<string, int>? m_startCallback;
    private string m_id = "";
    private int m_type;
    private long m_coolTime;
    private int m_interval;
    private bool m_isLoop;
    private Routine? m_coCoolTime;

    // Tells a routine that an end callback has stopped or restarted the listener.
    private int m_runCount;

    /// <summary>Keeps all listeners silent, from the loading of a cloud save until the game has started again.</summary>
    public static bool IS_STOP { get; set; }

    public string id => m_id;

    public int type => m_type;

    /// <summary>Tick count of the end; 0 for none.</summary>
    public long coolTime => m_coolTime;

    /// <summary>Seconds of each further period of a looping listener.</summary>
    public int interval => m_interval;

    public bool isLoop => m_isLoop;

    public virtual void initialize(string _id, int _type, long _coolTime, int _interval, bool _isLoop)
    {
        m_id = _id;
        m_type = _type;
        m_coolTime = _coolTime;
        m_interval = _interval;
        m_isLoop = _isLoop;
    }

    public override void Dispose(bool disposing)
    {
        if (disposing)
            stopRoutine();
    }

    /// <summary>Watches this end from now on; with 0 it rests.</summary>
    public void restart(long coolTime)
    {
        stopRoutine();
        m_coolTime = coolTime;
        if (coolTime > 0)
            startRoutine();
    }

    /// <summary>Sets the listener going for one more interval when its timer is still running.</summary>
    public void start()
    {
        if (m_coCoolTime is not null || !TimeHelper.isCoolTime(m_coolTime))
            return;

        m_coolTime = TimeHelper.getCoolTime(m_interval);
        startRoutine();
    }

    /// <summary>Counts down to another end, without telling that anything started.</summary>
    public void modify(long coolTime)
    {
        stopRoutine();
        m_coolTime = coolTime;
        if (coolTime > 0)
            run(coCountDown(m_runCount));
    }

    /// <summary>Ends the timer now: the end callbacks run.</summary>
    public void stop()
    {
        stopRoutine();
        end();
    }

    public void regist(RegistCallback callback)
    {
        m_startCallback += callback.start;
        m_endCallback += callback.end;
        m_updateCallback += callback.update;
        if (m_updateCallback is not null && callback.type != ConditionType)
            update((int)Math.Clamp(TimeHelper.getRemainSecond(m_coolTime), -1, int.MaxValue));
    }

    public void unregist(RegistCallback callback)
    {
        m_startCallback -= callback.start;
        m_endCallback -= callback.end;
        m_updateCallback -= callback.update;
    }

    private void startRoutine()
    {
        int count = m_runCount;
        m_startCallback?.Invoke(m_id, m_type);
        if (count == m_runCount)
            run(m_updateCallback is null ? coWait(count) : coCountDown(count));
    }

    private void run(IEnumerator steps)
    {
        int count = m_runCount;
        Routine started = StartRoutine(steps);

        // An end already passed is told inside the call above, and may have set the listener going again.
        if (count == m_runCount)
            m_coCoolTime = started;
    }

    private void stopRoutine()
    {
        m_runCount++;
        m_coCoolTime?.Stop();
        m_coCoolTime = null;
    }

    private IEnumerator coWait(int count)
    {
        do
        {
            // The clock itself must have passed the end: the computer may have slept, and the server asks the same clock.
            yield return Wait.While(() => TimeHelper.isCoolTime(m_coolTime));
            if (IS_STOP)
                yield break;

            end();
            if (count != m_runCount || !m_isLoop)
                yield break;

            m_coolTime = TimeHelper.getCoolTime(m_interval);
            yield return null;
        }
        while (true);
    }

    private IEnumerator coCountDown(int count)
    {
        do
        {
            yield return CoroutineHelper.coUpdateCoolTime(TimeHelper.toDate(m_coolTime), (isEnd, second) =>
            {
                if (IS_STOP)
                    return;

                if (!isEnd)
                {
                    update(second);
                    return;
                }

                end();
                if (count == m_runCount && m_isLoop)
                    m_coolTime = TimeHelper.getCoolTime(m_interval);
            });
        }
        while (count == m_runCount && m_isLoop);
    }

    private void update(int second)
    {
        TimeHelper.secondToTime(second, out int h, out int m, out int s);
        m_updateCallback?.Invoke(m_id, m_type, h, m, s);
    }

    private void end()
    {
        m_coolTime = 0;
        if (m_endCallback is null)
            return;

        if (Logx.isActive)
            Logx.trace("CoolTime end, id {0}", m_id);
        m_endCallback(m_id, m_type);
    }

    /// <summary>What a screen wants to hear of a timer; null for what it does not.</summary>
    public struct RegistCallback
    {
        public string id;
        public int type;
        public Action<string, int>? start;
        public Action<string, int>? end;

        /// <summary>Id, type, hours, minutes, seconds.</summary>
        public Action<string, int, int, int, int>? update;

        /// <summary>Carried for the caller.</summary>
        public long cooltime;
    }
}
