namespace Fernhoof.Races;

/// <summary>Begins and ends the gallops of a horse that runs by itself: every few seconds it thinks again.</summary>
public sealed class GallopInstinct(RaceHorse runner)
{
    private const float ThinkInterval = 3f;
    private const float LastStretchInterval = 1f;

    private IEnumerator<float>? m_thoughts;
    private float m_untilNext;

    public RaceHorse.eAIType kind { get; set; }

    public void wake()
    {
        m_thoughts = think();
        m_untilNext = 0f;
    }

    public void rest() => m_thoughts = null;

    public void step(float seconds)
    {
        if (m_thoughts is null)
            return;

        m_untilNext -= seconds;
        while (m_untilNext <= 0f && m_thoughts.MoveNext())
            m_untilNext += m_thoughts.Current;
    }

    /// <summary>Goes on for ever; yields the seconds until the next time.</summary>
    private IEnumerator<float> think()
    {
        while (true)
        {
            if (runner.trackPosition == RaceHorse.eTrackPosition.Last)
            {
                runner.SetGallopStatus(eHorseStatus.Accel);
                yield return LastStretchInterval;
            }

            if (runner.getMyHorseStat().gallopGauge >= RaceMyHorseStat.FullGauge)
            {
                change(20, 2);
                yield return ThinkInterval;
            }

            (int gauge, int stop) = kind switch
            {
                RaceHorse.eAIType.Shorter => (20, 2),
                RaceHorse.eAIType.Rare => (35, 2),
                RaceHorse.eAIType.Half => (50, 2),
                _ => (30, 1),
            };
            change(gauge, stop);
            yield return ThinkInterval;
        }
    }

    /// <summary>Ends a gallop once in so many times; begins one once in three times when the gauge holds enough.</summary>
    private void change(int gauge, int stop)
    {
        if (runner.GallopStatus == eHorseStatus.Accel)
        {
            if (RandomSource.Current.Range(0, stop) == 0)
                runner.SetGallopStatus(eHorseStatus.Normal);
        }
        else if (runner.getMyHorseStat().gallopGauge >= gauge && RandomSource.Current.Range(0, 3) == 0)
        {
            runner.SetGallopStatus(eHorseStatus.Accel);
        }
    }
}
