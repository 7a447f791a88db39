using System.Numerics;
using Fernhoof.Scenery;

namespace Fernhoof.Farm;

/// <summary>Prints of a horse on its pasture, and a little dust where it runs.</summary>
public class MyFootstepFarm : MyFootstep
{
    private const float GroundHeight = 0.01f;

    private Vector3 m_last;
    private double m_lastTime;

    protected override void strike(HoofDust dust, Vector3 place)
    {
        // Fast by the way since the last step: clips alone do not tell it.
        Vector3 way = Transform.Position - m_last;
        float speed = way.Length() / (float)Math.Max(Time.Elapsed - m_lastTime, 0.02);
        (m_last, m_lastTime) = (Transform.Position, Time.Elapsed);
        dust.tread(place with { Y = GroundHeight }, Transform.Forward, speed);
    }
}
