using System.Numerics;
using Engine.Objects;

namespace Engine.Navigation;

/// <summary>
/// Walks its object to a destination as an animal does: bends round corners, slows down before the end, and goes round the
/// bodies of other agents or waits for them.
/// </summary>
public sealed partial class PathAgent : Component
{
    // Degrees a second that it turns while it stands, and more with every step.
    private const float TurnOnTheSpot = 18f;
    private const float TurnToGetOut = 45f;
    private const float TurnDelay = 0.35f;
    private const float SlowSpeed = 1.5f;
    private const float LookEvery = 0.2f;

    // Seconds. In longer ones, on a slow computer, it would walk past its goal again and again.
    private const float LongestStep = 0.04f;

    // Seconds that it waits for another, and then steps back.
    private const float Patience = 0.6f;
    private const float StepsBack = 1.6f;
    private const float BackSpeed = 0.5f;
    private const float SideSpeed = 0.4f;

    private Vector3 _destination;
    private IReadOnlyList<Vector3> _path = [];
    private int _next;
    private int _gridVersion;
    private NavigationGround? _ground;
    private float _step;
    private float _turning;
    private float _aside;
    private float _waited;
    private float _backing;
    private float _sinceLook;

    public float MaxSpeed { get; set; } = 2f;

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed { get; set; } = 120f;

    public float Acceleration { get; set; } = 2.5f;

    /// <summary>Metres: the tightest circle that it walks.</summary>
    public float TurnRadius { get; set; } = 1.3f;

    /// <summary>Half the width of its body.</summary>
    public float Radius { get; set; } = 0.5f;

    /// <summary>Metres that the body reaches before and behind the place of the object, without the <see cref="Radius"/> at its ends.</summary>
    public (float Ahead, float Behind) Reach { get; set; }

    /// <summary>How near counts as arrived.</summary>
    public float ArriveDistance { get; set; } = 0.3f;

    /// <summary>Metres a second; negative while it steps back.</summary>
    public float Speed { get; private set; }

    /// <summary>Degrees a second to the right.</summary>
    public float Turning => _turning;

    /// <summary>How tight the way turns to the right, as one divided by the radius in metres; negative to the left.</summary>
    public float Bend => Speed > 0.05f ? float.DegreesToRadians(_turning) / Speed : 0f;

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

    /// <summary>Turns on the spot, to the right when positive; false when another is in the way.</summary>
    public bool Turn(float degrees)
    {
        var heading = Vector3.Normalize(Flat(Transform.Forward));
        float yaw = MathF.Atan2(heading.X, heading.Z) + float.DegreesToRadians(degrees);
        if (_ground is not null && !HasRoom(Transform.Position, new Vector3(MathF.Sin(yaw), 0f, MathF.Cos(yaw)), heading))
            return false;
        Transform.Rotation = Quaternion.CreateFromYawPitchRoll(yaw, 0f, 0f);
        return true;
    }

    /// <summary>Stands still from now on. Others go round it as before; switched off, it would be in nobody's way.</summary>
    public void Stop()
    {
        _path = [];
        PathPending = false;
        ReachedEndOfPath = true;
        Speed = _turning = 0f;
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
        int steps = (int)MathF.Ceiling(Time.Delta / LongestStep);
        _step = Time.Delta / steps;
        for (int i = 0; i < steps && !ReachedEndOfPath && _path.Count > 0; i++)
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
            Speed = _turning = 0f;
            return;
        }

        var heading = Flat(Transform.Forward);
        heading = heading.LengthSquared() < 1e-6f ? Vector3.UnitZ : Vector3.Normalize(heading);
        float yaw = MathF.Atan2(heading.X, heading.Z);
        if ((_sinceLook += _step) > LookEvery)
        {
            _sinceLook = 0f;
            _aside = FindWayPast(position, toGoal / left, heading, left);
        }
        float room = FindRoom(position, heading);
        var wanted = Turned(toGoal, _aside);
        float angle = MathF.IEEERemainder(MathF.Atan2(wanted.X, wanted.Z) - yaw, MathF.Tau);
        ChangeSpeed(position, heading, angle, left, room);
        ChangeTurning(angle, room);
        yaw += float.DegreesToRadians(_turning) * _step;
        if (!TryStep(position, heading, yaw))
            GiveWay(position, heading);
    }

    private void ChangeSpeed(Vector3 position, Vector3 heading, float angle, float left, float room)
    {
        // Slower in a tight turn, or it would circle round a near goal for ever.
        float turnShare = Math.Clamp(1f - (MathF.Abs(angle) / 1.8f), left < TurnRadius * 2f ? 0.15f : 0.35f, 1f);
        float target = MathF.Min(MaxSpeed * turnShare, _next == _path.Count - 1 ? MathF.Max(0.45f, left * 1.5f) : MaxSpeed);
        target = MathF.Min(target, room);
        // It turns before a fence, not along it.
        if (Speed > SlowSpeed && !_ground!.Grid.IsFree(position + (heading * Speed * Speed / (Acceleration * 4f))))
            target = MathF.Min(target, SlowSpeed);
        // Neither on nor round: it steps back, as an animal does.
        _backing = _waited > Patience ? StepsBack : _backing - _step;
        if (_backing > 0f)
            target = -BackSpeed;
        Speed += Math.Clamp(target - Speed, -Acceleration * 2f * _step, Acceleration * _step);
    }

    private void ChangeTurning(float angle, float room)
    {
        float most = MathF.Min(TurnSpeed, (room < 0.3f ? TurnToGetOut : TurnOnTheSpot) + float.RadiansToDegrees(MathF.Abs(Speed) / TurnRadius));
        float turning = Math.Clamp(float.RadiansToDegrees(angle) / TurnDelay, -most, most);
        _turning += (turning - _turning) * MathF.Min(_step * 6f, 1f);
    }

    /// <summary>False, and nothing has moved, when it would touch another.</summary>
    private bool TryStep(Vector3 position, Vector3 heading, float yaw)
    {
        var direction = new Vector3(MathF.Sin(yaw), 0f, MathF.Cos(yaw));
        var place = Slide(position, direction * Speed * _step);
        if (!HasRoom(place, direction, heading))
            return false;

        Transform.Position = place;
        float moved = (place - position).Length() / _step;
        Speed = Math.Clamp(Speed, -moved, moved);
        _waited = moved < 0.05f && MathF.Abs(_turning) < 5f ? _waited + _step : 0f;
        Transform.Rotation = Quaternion.CreateFromYawPitchRoll(yaw, 0f, 0f);
        return true;
    }

    /// <summary>It stops, and turns away from the other if it can, or at least steps aside.</summary>
    private void GiveWay(Vector3 position, Vector3 heading)
    {
        Speed = 0f;
        _backing = 0f;
        if (Turn(_turning * _step))
            return;
        _turning = 0f;
        var away = AwayFromNearest(heading) * SideSpeed * _step;
        // Between another and a fence it goes along the fence, or it would be stuck there.
        foreach (var aside in (ReadOnlySpan<Vector3>)[position + away, position + (away with { Z = 0f }), position + (away with { X = 0f })])
        {
            if (_ground!.Grid.IsFree(aside) && HasRoom(aside, heading, heading))
            {
                Transform.Position = aside;
                break;
            }
        }
        _waited = _waited > Patience ? 0f : _waited + _step;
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

    private static Vector3 Turned(Vector3 way, float degrees) =>
        degrees == 0f ? way : Vector3.Transform(way, Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(degrees), 0f, 0f));

    private static Vector3 Flat(Vector3 v) => v with { Y = 0f };
}
