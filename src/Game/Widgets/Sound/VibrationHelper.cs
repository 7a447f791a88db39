using System.Collections;

namespace MurvexHelper;

public enum HapticTypes
{
    Selection,
    Success,
    Warning,
    Failure,
    LightImpact,
    MediumImpact,
    HeavyImpact,
    None,
}

/// <summary>
/// Repeated pulses of haptic feedback, which the player can switch off. A desktop has nothing that shakes:
/// <see cref="pulse"/> is where a platform that has would answer.
/// </summary>
public class VibrationHelper : MonoSingleton<VibrationHelper>
{
    private readonly Dictionary<int, Routine> m_loopVibrations = [];

    public virtual void initialize()
    {
    }

    /// <summary>A negative count goes on until the id is stopped; 0 does nothing.</summary>
    /// <param name="vibrationId">Names an endless vibration; one for each id.</param>
    /// <param name="hapticTypes">The kind of each pulse.</param>
    /// <param name="interval">Seconds between two pulses; 0 for the next frame.</param>
    /// <param name="count">Number of pulses.</param>
    public void vibrate(int vibrationId, HapticTypes hapticTypes, float interval, int count)
    {
        if (Logx.isActive)
            Logx.trace("vibrate {0}", vibrationId);

        bool isEndless = count < 0;
        if (count == 0 || !OptionHelper.instance.isVibrationOn || (isEndless && m_loopVibrations.ContainsKey(vibrationId)))
            return;

        Routine vibration = StartRoutine(coVibrate(hapticTypes, interval, count));
        if (isEndless)
            m_loopVibrations.Add(vibrationId, vibration);
    }

    public void stopLoopVibration(int vibrationId)
    {
        if (Logx.isActive)
            Logx.trace("stopLoopVibration {0}", vibrationId);
        if (m_loopVibrations.Remove(vibrationId, out Routine? vibration))
            vibration.Stop();
    }

    /// <summary>Ends all endless vibrations.</summary>
    public virtual void Dispose()
    {
        foreach (Routine vibration in m_loopVibrations.Values)
            vibration.Stop();
        m_loopVibrations.Clear();
    }

    protected virtual void pulse(HapticTypes hapticTypes)
    {
    }

    private IEnumerator coVibrate(HapticTypes hapticTypes, float interval, int count)
    {
        for (int i = 0; count < 0 || i < count; i++)
        {
            pulse(hapticTypes);
            yield return interval > 0f ? Wait.Seconds(interval) : null;
        }
    }
}
