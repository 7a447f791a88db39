using Engine.Objects;

namespace Engine.Timeline;

/// <summary>Carries its object along a spline; a camera on rails.</summary>
public sealed class SplineFollower : Component
{
    public Spline? Spline { get; set; }

    /// <summary>Units a second; negative goes back.</summary>
    public float Speed { get; set; }

    public float Distance { get; set; }

    /// <summary>Whether it also looks where it goes.</summary>
    public bool Turns { get; set; } = true;

    protected internal override void OnUpdate()
    {
        if (Spline is null)
            return;
        Distance += Speed * Time.Delta;
        if (!Spline.IsClosed)
            Distance = Math.Clamp(Distance, 0f, Spline.Length);
        Transform.Position = Spline.At(Distance);
        if (Turns)
            Transform.Rotation = Rotations.Look(Spline.DirectionAt(Distance));
    }
}
