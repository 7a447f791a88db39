using System.Numerics;
using Engine.Objects;

namespace Engine.Navigation;

/// <summary>Keeps agents out of a box around its object. Call <see cref="Refresh"/> after moving or resizing it.</summary>
public sealed class NavigationObstacle : Component
{
    private (NavigationGrid Grid, Vector3 Center, float Yaw, Vector2 Half)? _stamped;

    /// <summary>Half width (x) and half length (z) in local units.</summary>
    public Vector2 HalfSize { get; set; } = new(0.5f);

    public Vector3 Center { get; set; }

    /// <summary>Added on each side, in world units, so that bodies and not only their middles stay outside.</summary>
    public float Margin { get; set; } = 0.7f;

    public void Refresh()
    {
        Lift();
        if (!IsActiveAndEnabled || NavigationGround.Of(World) is not { } ground)
            return;
        var scale = Vector3.Abs(Transform.WorldScale);
        var stamp = (ground.Grid, Transform.TransformPoint(Center), Transform.Euler.Y, (HalfSize * new Vector2(scale.X, scale.Z)) + new Vector2(Margin));
        ground.Grid.SetBlocked(stamp.Item2, stamp.Item3, stamp.Item4, true);
        _stamped = stamp;
    }

    // At the start and not on enabling: the ground may wake after this.
    protected internal override void OnStart() => Refresh();

    protected internal override void OnEnabled()
    {
        if (IsStarted)
            Refresh();
    }

    protected internal override void OnDisabled() => Lift();

    private void Lift()
    {
        if (_stamped is { } old)
            old.Grid.SetBlocked(old.Center, old.Yaw, old.Half, false);
        _stamped = null;
    }
}
