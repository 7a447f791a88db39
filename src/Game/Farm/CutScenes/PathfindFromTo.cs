using System.Numerics;
using Engine.Navigation;
using Engine.Timeline;

namespace Fernhoof.Farm;

/// <summary>Walks an actor round whatever stands between two places. Without navigable ground it goes straight.</summary>
public sealed class PathfindFromTo : TimelineClip
{
    // A share of the way: what the actor looks at ahead of him.
    private const float LookAhead = 0.01f;

    // Squared metres. Places that are nearer than this are the same.
    private const float SamePlace = 1e-10f;

    private readonly float m_blendIn = 0.5f;
    private IReadOnlyList<Vector3>? m_pathPoints;
    private Vector3 m_lastFrom;
    private Vector3 m_lastTo;
    private Vector3 m_wasPosition;
    private Quaternion m_wasRotation = Quaternion.Identity;

    // Set while the actor is on his way: a place that moves with him must not lead him on.
    private bool m_lockCalc;

    public PlaceReference sourcePosition { get; init; }

    public PlaceReference targetPosition { get; init; }

    /// <summary>Metres a second.</summary>
    public float speed { get; init; } = 3f;

    /// <summary>Seconds in which the actor turns into his way.</summary>
    public float blendIn
    {
        get => Length > 0f ? m_blendIn : 0f;
        init => m_blendIn = value;
    }

    /// <summary>As long as the way takes.</summary>
    public override float Length
    {
        get
        {
            calculatePath();
            return measure(m_pathPoints ?? []) / speed;
        }
    }

    public override string ToString() => $"Pathfind To\n{targetPosition}";

    protected override void OnEnter(SceneObject actor)
    {
        m_lockCalc = false;
        calculatePath();
        m_lockCalc = true;
        (m_wasPosition, m_wasRotation) = (actor.Transform.Position, actor.Transform.Rotation);
        if (m_pathPoints is not { Count: > 0 })
            Log.Warning($"Actor '{actor.Name}' can't pathfind to '{m_lastTo}'");
    }

    protected override void OnUpdate(SceneObject actor, float time)
    {
        if (m_pathPoints is not { Count: > 1 } points)
            return;

        float length = Length;
        if (length <= 0f)
        {
            actor.Transform.Position = points[0];
            return;
        }

        float share = time / length;
        Vector3 place = at(points, share);
        if (NavigationGround.Of(actor.World!)?.Grid.Nearest(place) is { } ground)
            place.Y = ground.Y;
        actor.Transform.Position = place;

        // At the very end there is nothing ahead: the actor goes on looking the way he came.
        Vector3 way = at(points, share + LookAhead) - at(points, Math.Min(share, 1f - LookAhead));
        Quaternion ahead = Rotations.Look(way with { Y = 0f });
        actor.Transform.Rotation = time < blendIn
            ? Quaternion.Slerp(m_wasRotation, ahead, easeInOut(time / blendIn))
            : ahead;
        actor.Transform.LocalEuler = new Vector3(0f, actor.Transform.LocalEuler.Y, 0f);
    }

    protected override void OnReverse(SceneObject actor)
    {
        (actor.Transform.Position, actor.Transform.Rotation) = (m_wasPosition, m_wasRotation);
        m_lockCalc = false;
    }

    private void calculatePath()
    {
        if (m_lockCalc || Group?.Actor.OrNull() is not { World: { } world } actor)
            return;

        Vector3 from = sourcePosition.ToWorld(Player, actor);
        Vector3 to = targetPosition.ToWorld(Player, actor);
        if (m_pathPoints is not null && isSame(from, m_lastFrom) && isSame(to, m_lastTo))
            return;

        m_pathPoints = NavigationGround.Of(world)?.Grid.FindPath(from, to) ?? [from, to];
        (m_lastFrom, m_lastTo) = (from, to);
    }

    private static bool isSame(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < SamePlace;

    private static float easeInOut(float t) => t < 0.5f ? 2f * t * t : 1f - (2f * (1f - t) * (1f - t));

    private static Vector3 at(IReadOnlyList<Vector3> points, float share)
    {
        float rest = Math.Clamp(share, 0f, 1f) * measure(points);
        for (int i = 1; i < points.Count; i++)
        {
            float step = Vector3.Distance(points[i - 1], points[i]);
            if (rest <= step)
                return Vector3.Lerp(points[i - 1], points[i], step > 0f ? rest / step : 0f);
            rest -= step;
        }

        return points[^1];
    }

    private static float measure(IReadOnlyList<Vector3> points)
    {
        float length = 0f;
        for (int i = 1; i < points.Count; i++)
            length += Vector3.Distance(points[i - 1], points[i]);
        return length;
    }
}
