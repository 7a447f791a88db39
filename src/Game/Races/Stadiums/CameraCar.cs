using System.Numerics;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>Films the field from the inner path of the back straight. It keeps ahead of the leader and stops before the turn.</summary>
public sealed class CameraCar : Component
{
    private const float PathZ = 93.5f;
    private const float End = 228f;
    private const float Ahead = 34f;

    /// <summary>Share of the missing way that it makes up in a second.</summary>
    private const float Eagerness = 2f;

    private bool m_isPlaced;

    public static SceneObject build(StadiumPaint paint)
    {
        SceneObject car = SceneryPiece.place(paint.paint("camera-car"), End, PathZ, -90f);
        car.Add(new CameraCar());
        return car;
    }

    protected override void OnUpdate()
    {
        if (RaceHorseHelper.isNullInstance() || findLeader() is not { } leader)
            return;

        Vector3 runner = leader.Transform.Position;
        // Elsewhere on the oval it waits where the next field comes from, or where the last one left it.
        if (runner.Z < 60f)
            return;

        Vector3 place = Transform.LocalPosition;
        float wanted = Math.Clamp(runner.X - Ahead, -End, End);
        place.X = m_isPlaced ? float.Lerp(place.X, Math.Min(place.X, wanted), Math.Min(1f, Eagerness * Time.Delta)) : wanted;
        m_isPlaced = true;
        Transform.LocalPosition = place;
    }

    private static RaceHorse? findLeader()
    {
        RaceHorse? leader = null;
        foreach (RaceHorse horse in RaceHorseHelper.instance.getHorses())
        {
            if (leader is null || horse.courseLength > leader.courseLength)
                leader = horse;
        }

        return leader.IsAlive() ? leader : null;
    }
}
