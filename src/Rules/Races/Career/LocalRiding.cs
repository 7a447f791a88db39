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

    // Who has not ridden yet counts as a beginner, as if he had ridden two races: in the first one many miss every ring.
    [Serialized] private float m_share = 0.6f;
    [Serialized] private int m_races = 2;
    [Serialized] private int m_forgotten;

    /// <summary>What his taps earned, as a share of what perfect ones earn; or <see cref="SatStill"/>.</summary>
    public float share => m_forgotten > MostForgotten ? SatStill : m_share;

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
