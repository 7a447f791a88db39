namespace Fernhoof.Races;

/// <summary>
/// A runner's gallop: the gauge fills by itself, a gallop empties it and adds speed as long as it lasts. It moves on with
/// the fixed steps of the race, so a race is the same at any frame rate.
/// </summary>
public class RaceHorseGallop(RaceMyHorseStat stat)
{
    private const float FadeTime = 0.3f;

    private float m_startSpeed;
    private float m_rampTime;
    private float m_maxGallopTime;
    private bool m_isFilling;

    public bool isGalloping { get; private set; }

    /// <summary>What the gallop adds to the control speed.</summary>
    public float curGallopSpeed { get; set; }

    /// <param name="maxGallopTime">Seconds until the gallop has its full speed.</param>
    public void initialize(float maxGallopTime) => m_maxGallopTime = maxGallopTime;

    public void startFill() => m_isFilling = true;

    /// <summary>A gallop in progress begins its ramp anew from where it is.</summary>
    public void start()
    {
        isGalloping = true;
        m_isFilling = false;
        m_startSpeed = curGallopSpeed;
        m_rampTime = 0f;
    }

    public void stop()
    {
        if (!isGalloping)
            return;

        isGalloping = false;
        m_isFilling = true;
    }

    public void reset()
    {
        isGalloping = false;
        m_isFilling = false;
        curGallopSpeed = 0f;
    }

    /// <summary>One step; false when the gauge has just run out.</summary>
    public bool step(float seconds, bool isLastStretch)
    {
        if (!isGalloping)
        {
            curGallopSpeed = Math.Max(curGallopSpeed - (stat.acceleration * seconds / FadeTime), 0f);
            fill(seconds, isLastStretch);
            return true;
        }

        m_rampTime += seconds;
        float share = m_maxGallopTime > 0f ? Math.Min(m_rampTime / m_maxGallopTime, 1f) : 1f;
        curGallopSpeed = Math.Max(m_startSpeed, m_startSpeed + ((stat.acceleration - m_startSpeed) * share));
        stat.gallopGauge = Math.Max(stat.gallopGauge - (GallopGauge.UsePerSecond * seconds), 0f);
        return stat.gallopGauge > 0f;
    }

    private void fill(float seconds, bool isLastStretch)
    {
        m_isFilling &= stat.gallopGauge <= RaceMyHorseStat.FullGauge && !isLastStretch;
        if (m_isFilling)
            stat.gallopGauge += GallopGauge.calcFill(stat.gallop, seconds);
    }
}
