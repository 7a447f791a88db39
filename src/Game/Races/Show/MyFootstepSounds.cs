/*
 * Replaces the base strike with dust just above the ground, thrown by the heading and speed of the
 * RaceHorse found among the parents; without one there is no dust.
 */
using System.Numerics;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>Stirs up the track under the hooves of a runner.</summary>
public class MyFootstepSounds : MyFootstep
{
    private RaceHorse? m_runner;

    protected override void OnStart()
    {
        base.OnStart();
        m_runner = Owner.GetComponentInParent<RaceHorse>();
    }

    protected override void strike(HoofDust dust, Vector3 place)
    {
        if (m_runner is not null)
            dust.strike(place with { Y = 0.05f }, m_runner.forward, m_runner.getTotalSpeed());
    }
}
