using System.Numerics;
using Engine.Objects;

namespace Engine.Navigation;

/// <summary>Walks its object to a destination: turns smoothly, slows down before the end, gives way to other agents.</summary>
public sealed class PathAgent : Component
{
    // Two agents that stand side by side are nearer than their circles allow.
    private const float BodyShare = 0.8f;

    private Vector3 _destination;
    private IReadOnlyList<Vector3> _path = [];
    private int _next;
    private int _gridVersion;
    private NavigationGround? _ground;

    public float MaxSpeed { get; set; } = 2f;

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed { get; set; } = 120f;

    public float Acceleration { get; set; } = 2.5f;
    public float Radius { get; set; } = 1.2f;

    /// <summary>How near counts as arrived.</summary>
    public float ArriveDistance { get; set; } = 0.3f;

    public float Speed { get; private set; }

    /// <summary>A new destination is waiting for its path, which is found in the next frame.</summary>
    public bool PathPending { get; private set; }

    /// <summary>Also true when no way leads there: the agent stands as near as it gets.</summary>
    public bool ReachedEndOfPath { get; private set; }

    public Vector3 Destination
    {
        get => _destination;
        set
        {
            _destination = value;
            PathPending = true;
            ReachedEndOfPath = false;
        }
    }

    /// <summary>Stands still from now on. Others go round it as before; switched off, it would be in nobody's way.</summary>
    public void Stop()
    {
        _path = [];
        PathPending = false;
        ReachedEndOfPath = true;
        Speed = 0f;
    }

    protected internal override void OnEnabled()
    {
        _ground = NavigationGround.Of(World);
        _ground?.Add(this);
    }

    protected internal override void OnDisabled()
    {
        _ground?.Remove(this);
        Speed = 0f;
    }

    protected internal override void OnUpdate()
    {
        if (_ground is null || Time.Delta <= 0f)
            return;
        if (PathPending || (!ReachedEndOfPath && _path.Count > 0 && _gridVersion != _ground.Grid.Version))
            FindPath(_ground.Grid);
        if (!ReachedEndOfPath && _path.Count > 0)
            Walk();
    }

    private void FindPath(NavigationGrid grid)
    {
        _path = grid.FindPath(Transform.Position, _destination);
        _gridVersion = grid.Version;
        _next = Math.Min(1, _path.Count);
        PathPending = false;
        ReachedEndOfPath = _path.Count == 0;
    }

    private void Walk()
    {
        var position = Transform.Position;
        while (_next < _path.Count - 1 && Flat(_path[_next] - position).Length() < MathF.Max(0.6f, ArriveDistance))
            _next++;
        var toGoal = Flat(_path[_next] - position);
        float left = toGoal.Length();
        if (_next == _path.Count - 1 && left <= ArriveDistance)
        {
            ReachedEndOfPath = true;
            Speed = 0f;
            return;
        }

        var heading = Flat(Transform.Forward);
        heading = heading.LengthSquared() < 1e-6f ? Vector3.UnitZ : Vector3.Normalize(heading);
        var wanted = Vector3.Normalize((toGoal / left) + GiveWay(position));
        float angle = MathF.Atan2(wanted.X, wanted.Z) - MathF.Atan2(heading.X, heading.Z);
        angle = MathF.IEEERemainder(angle, MathF.Tau);
        float most = TurnSpeed * MathF.PI / 180f * Time.Delta;
        float turned = MathF.Atan2(heading.X, heading.Z) + Math.Clamp(angle, -most, most);

        // Slower in a tight turn, or it would circle round a near goal for ever.
        float turnShare = Math.Clamp(1f - (MathF.Abs(angle) / 1.8f), 0.15f, 1f);
        float target = MathF.Min(MaxSpeed * turnShare, _next == _path.Count - 1 ? MathF.Max(0.3f, left * 1.5f) : MaxSpeed);
        Speed += Math.Clamp(target - Speed, -Acceleration * 2f * Time.Delta, Acceleration * Time.Delta);

        var direction = new Vector3(MathF.Sin(turned), 0f, MathF.Cos(turned));
        Transform.Rotation = Quaternion.CreateFromYawPitchRoll(turned, 0f, 0f);
        // Along an obstacle the step may turn towards another agent once more.
        var step = PassBy(position, Slide(position, PassBy(position, direction * Speed * Time.Delta)) - position);
        if (_ground!.Grid.IsFree(position + step) || !_ground.Grid.IsFree(position))
            Transform.Position = position + step;
    }

    /// <summary>Close to another agent the step goes round its body: giving way alone is too late when two meet in a turn.</summary>
    private Vector3 PassBy(Vector3 position, Vector3 step)
    {
        foreach (var other in _ground!.Agents)
        {
            if (ReferenceEquals(other, this))
                continue;
            var towards = Flat(other.Transform.Position - position);
            float distance = towards.Length();
            if (distance > (Radius + other.Radius) * BodyShare || distance < 1e-3f)
                continue;
            towards /= distance;
            step -= towards * MathF.Max(Vector3.Dot(step, towards), 0f);
        }
        return step;
    }

    /// <summary>A wide turn may brush an obstacle: then it moves along the side, and on at least towards the next corner.</summary>
    private Vector3 Slide(Vector3 position, Vector3 step)
    {
        var grid = _ground!.Grid;
        if (grid.IsFree(position + step) || !grid.IsFree(position))
            return position + step;
        if (grid.IsFree(position + (step with { Z = 0f })) && MathF.Abs(step.X) > MathF.Abs(step.Z) * 0.3f)
            return position + (step with { Z = 0f });
        if (grid.IsFree(position + (step with { X = 0f })) && MathF.Abs(step.Z) > MathF.Abs(step.X) * 0.3f)
            return position + (step with { X = 0f });
        var ahead = Vector3.Normalize(Flat(_path[_next] - position)) * step.Length();
        return grid.IsFree(position + ahead) ? position + ahead : position;
    }

    private Vector3 GiveWay(Vector3 position)
    {
        var push = Vector3.Zero;
        foreach (var other in _ground!.Agents)
        {
            if (ReferenceEquals(other, this))
                continue;
            var away = Flat(position - other.Transform.Position);
            float distance = away.Length(), reach = (Radius + other.Radius) * 1.5f;
            if (distance < reach && distance > 1e-3f)
                push += away / distance * (1f - (distance / reach)) * 1.5f;
        }
        return push;
    }

    private static Vector3 Flat(Vector3 v) => v with { Y = 0f };
}
