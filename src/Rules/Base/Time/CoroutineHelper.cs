using System.Collections;

namespace MurvexHelper;

/// <summary>
/// Hosts routines of code that has no object of its own, and holds the usual ones: ramps and countdowns. Everything it
/// runs ends when the scene changes; the co... forms are for callers that run them on their own object.
/// </summary>
public class CoroutineHelper : MonoSingleton<CoroutineHelper>
{
    /// <summary>Moves a value to another at a speed per second, on the shared host.</summary>
    public static Routine changeValue(float start, float dest, float speed, Action<float, bool>? callback, bool isScaledTime = true)
    {
        if (Logx.isActive)
        {
            Logx.assert(speed > 0f, "Invalid changeValue parameter, speed must be up than zero, speed : {0}", speed);
            Logx.assert(callback is not null, "Invalid changeValue parameter, callback is null");
        }

        return instance.StartRoutine(coChangeValue(start, dest, speed, callback, isScaledTime));
    }

    /// <summary>Reports (value, false) each frame and (dest, true) once at the end. Without speed it ends at once.</summary>
    public static IEnumerator coChangeValue(float start, float dest, float speed, Action<float, bool>? callback, bool isScaledTime = true)
    {
        float duration = speed > 0f ? MathF.Abs(start - dest) / speed : 0f;
        for (float elapsed = 0f; elapsed < duration;)
        {
            elapsed += isScaledTime ? TimeHelper.deltaTime : TimeHelper.unscaledDeltaTime;
            callback?.Invoke(start + Math.Clamp(elapsed / duration, 0f, 1f) * (dest - start), false);
            yield return null;
        }

        callback?.Invoke(dest, true);
    }

    /// <summary>
    /// Moves a value to its maximum and back. With isLoop again and again, endCallback after each round; otherwise once.
    /// </summary>
    public static IEnumerator coPingPongValue(
        float curValue, float maxValue, float v, bool isLoop, Action<float, bool>? updateCallback, Action? endCallback = null)
    {
        do
        {
            yield return coChangeValue(curValue, maxValue, v, updateCallback);
            yield return coChangeValue(maxValue, curValue, v, updateCallback);
            endCallback?.Invoke();

            // Without a way to go, or speed, the legs take no time: never turn round twice in one frame.
            if (isLoop && (curValue == maxValue || v <= 0f))
                yield return null;
        }
        while (isLoop);
    }

    /// <summary>Reports the seconds until a timer ends, once a second, on the shared host.</summary>
    public static void updateCoolTime(long coolTime, Action<bool, int> callback)
    {
        if (Logx.isActive)
            Logx.assert(coolTime >= 0, "Invalid coolTime {0}", coolTime);
        updateCoolTime(TimeHelper.toDate(coolTime), callback);
    }

    /// <inheritdoc cref="updateCoolTime(long, Action{bool, int})"/>
    public static void updateCoolTime(DateTime coolTimeDate, Action<bool, int> callback) =>
        instance.StartRoutine(coUpdateCoolTime(coolTimeDate, callback));

    /// <summary>Reports (false, remaining seconds) each second down to 0, and (true, 0) one second after that.</summary>
    public static IEnumerator coUpdateCoolTime(DateTime coolTimeDate, Action<bool, int> callback)
    {
        int remaining;
        do
        {
            remaining = (int)Math.Clamp(TimeHelper.getRemainSecond(coolTimeDate.Ticks), 0, int.MaxValue);
            callback(false, remaining);
            yield return Wait.Seconds(1f);
        }
        while (remaining > 0);

        // Game time may run faster than the clock, which the server asks too.
        yield return Wait.While(() => TimeHelper.isCoolTime(coolTimeDate));
        callback(true, 0);
    }

    public static void start(Data data) => data.coroutine = instance.StartRoutine(data.enumerator);

    public static Data start(IEnumerator enumerator)
    {
        var data = new Data { enumerator = enumerator };
        start(data);
        return data;
    }

    /// <summary>Nothing for one that is not running.</summary>
    public static void stop(Data? data)
    {
        data?.coroutine?.Stop();
        if (data is not null)
            data.coroutine = null;
    }

    public virtual void Dispose() => Dispose(true);

    /// <summary>Ends every routine of the shared host.</summary>
    public virtual void Dispose(bool disposing)
    {
        if (disposing)
            StopAllRoutines();
    }

    /// <summary>A routine and, while it runs, its handle.</summary>
    public class Data
    {
        public IEnumerator enumerator = null!;
        public Routine? coroutine;
    }
}
