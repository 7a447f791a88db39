using System.Numerics;

namespace Fernhoof.Races;

/// <summary>The field as people in the stands see it at one moment. Places count from 1.</summary>
public sealed class RunningField
{
    // Seconds for which it should stay true what is said of it.
    private const float Soon = 2.5f;

    // Metres aside from which on a runner comes past another one, not from behind.
    private const float Lane = 0.9f;

    private readonly List<RaceHorse> m_runners = [];

    public RunningField()
    {
        RaceHorseHelper race = RaceHorseHelper.instance;
        foreach (RaceRanking.RacingRanking entry in race.getRacingRanking())
            m_runners.Add(race.getHorseByHorseNumber(entry.horseNumber)!);
        pace = m_runners[0].getTotalSpeed();
        toGo = race.stadium.realTrackLength - m_runners[0].courseLength;
    }

    public int count => m_runners.Count;

    /// <summary>Metres that the leader still has to run.</summary>
    public float toGo { get; }

    /// <summary>Metres a second that the leader runs.</summary>
    public float pace { get; }

    public int numberAt(int place) => m_runners[place - 1].horseNumber;

    /// <summary>Metres from a runner back to another one.</summary>
    public float gap(int ahead, int behind) => m_runners[ahead - 1].courseLength - m_runners[behind - 1].courseLength;

    /// <summary>The same in a moment, if both run on like this; below 0 when they will have changed places.</summary>
    public float gapSoon(int ahead, int behind) =>
        gap(ahead, behind) + ((m_runners[ahead - 1].getTotalSpeed() - m_runners[behind - 1].getTotalSpeed()) * Soon);

    public bool isOutside(int behind, int ahead) => findWayOut(behind, ahead) > Lane;

    public bool isInside(int behind, int ahead) => findWayOut(behind, ahead) < -Lane;

    private float findWayOut(int behind, int ahead) =>
        -Vector3.Dot(m_runners[behind - 1].position - m_runners[ahead - 1].position, m_runners[ahead - 1].left);
}
