using System.Numerics;

namespace Fernhoof.Races;

/// <summary>Carries a camera along the inner rail, abreast of the player's horse.</summary>
public class CastRail : Component
{
    private const float Height = 4.4f;

    // Metres within the rail, and ahead of the horse.
    private const float Inside = 8f;
    private const float Ahead = 5f;

    // A heavy car: it follows, and does not shake.
    private const float FollowTime = 0.25f;

    private Vector3 m_speed;
    private Vector3 m_look;

    /// <summary>Where the rail runs.</summary>
    public Stadium m_stadium = null!;

    protected override void OnLateUpdate()
    {
        if (RaceHorseHelper.isNullInstance() || RaceHorseHelper.instance.getMyHorse() is not { } horse)
            return;

        Vector3 target = horse.Transform.Position + (Vector3.UnitY * 1.3f) + (horse.forward * 1.5f);
        Vector3 place = m_stadium.findOnInnerRail(horse.Transform.Position + (horse.forward * Ahead), Inside) with { Y = Height };
        bool isFar = Vector3.Distance(place, Transform.Position) > 30f;
        m_look = isFar ? target : Vector3.Lerp(m_look, target, Math.Min(Time.Delta * 8f, 1f));
        Transform.Position = isFar ? place : Smoothing.Damp(Transform.Position, place, ref m_speed, FollowTime, Time.Delta);
        Transform.Rotation = Rotations.Look(m_look - Transform.Position);
    }
}
