namespace Fernhoof.Races;

/// <summary>How well the player has ridden lately. The chances before a race are his own.</summary>
public class LocalRiding
{
    /// <summary>The share of who never galloped. His taps were worth nothing.</summary>
    public const float SatStill = -1f;

    // A better rider is known as one after some races, and nobody for a lucky one.
    private const int MostRaces = 10;

    // Who was called away once has not forgotten how to ride.
    private const int MostForgotten = 1;

    // Who has not ridden yet: in the first race many miss every ring.
    private const float Beginner = 0.55f;

    // A guess counts as much as two races.
    private const int Unknown = 2;

    [Serialized] private float m_share = Beginner;
    [Serialized] private int m_races = Unknown;
    [Serialized] private int m_forgotten;

    // Not in farms that an earlier version has begun.
    [Serialized] private bool m_isRemembered;

    /// <summary>What his taps earned, as a share of what perfect ones earn; or <see cref="SatStill"/>.</summary>
    public float share => m_forgotten > MostForgotten ? SatStill : m_share;

    /// <summary>On a new farm.</summary>
    public void begin() => (m_share, m_isRemembered) = (Beginner, true);

    /// <summary>Farms saved by earlier versions don't tell how their owner rides: he does it as most people do.</summary>
    public void checkValid()
    {
        if (m_races == Unknown && !m_isRemembered)
            m_share = WinChances.Average;
    }

    /// <param name="riding">The share of one race.</param>
    public void learn(float riding)
    {
        m_forgotten = riding < 0f ? m_forgotten + 1 : 0;
        if (m_forgotten > 0)
            return;

        m_races = Math.Min(m_races + 1, MostRaces);
        m_share += (riding - m_share) / m_races;
    }
}
