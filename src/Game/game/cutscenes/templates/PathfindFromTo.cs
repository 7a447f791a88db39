/*
 * Moves an actor along a line of points that OnEnter finds once and OnUpdate samples by the time
 * passed. Both places become world positions on entry, so a parent that moves later doesn't shift
 * the path. Just X and Z follow it; the actor keeps its own height.
 */
using System.Numerics;
using Engine.Navigation;
using Engine.Timeline;

namespace Fernhoof;

/// <summary>
/// Walks an actor round whatever stands between two places, given in the space of its parent. Without navigable ground it
/// goes straight.
/// </summary>
public sealed class PathfindFromTo(Vector3 source, Vector3 target) : TimelineClip
{
    private const float LookAhead = 0.01f;

    private IReadOnlyList<Vector3> m_points = [];
    private Quaternion m_wasRotation;

    /// <summary>Metres a second.</summary>
    public float speed { get; init; } = 3f;

    /// <summary>Seconds in which the actor turns into its way.</summary>
    public float blendIn { get; init; } = 0.5f;

    /// <summary>
    /// Until OnEnter has found a path, the straight distance counts; afterwards a detour makes the
    /// clip longer. 6 metres at speed 3 last 2 seconds.
    /// </summary>
    public override float Length => (m_points.Count > 1 ? measure(m_points) : Vector3.Distance(source, target)) / speed;

    protected override void OnEnter(SceneObject actor)
    {
        Vector3 from = toWorld(actor, source);
        Vector3 to = toWorld(actor, target);
        m_points = NavigationGround.Of(actor.World!)?.Grid.FindPath(from, to) ?? [from, to];
        m_wasRotation = actor.Transform.Rotation;
        if (m_points.Count < 2)
            Log.Warning($"Actor '{actor.Name}' can't pathfind to '{to}'");
    }

    protected override void OnUpdate(SceneObject actor, float time)
    {
        if (m_points.Count < 2)
            return;

        float share = Length > 0f ? time / Length : 0f;
        Vector3 place = at(share);
        actor.Transform.Position = place with { Y = actor.Transform.Position.Y };
        // The direction comes from a point 1% of the path ahead. At the end both points coincide,
        // and the actor keeps its rotation.
        Vector3 way = at(share + LookAhead) - place;
        if (new Vector2(way.X, way.Z).LengthSquared() < 1e-8f)
            return;

        Quaternion ahead = Rotations.Look(way with { Y = 0f });
        float turn = blendIn > 0f ? Math.Clamp(time / blendIn, 0f, 1f) : 1f;
        // Eases the turn in and out: a quarter through blendIn, the weight is 0.0625 * 2.5, about
        // 0.16.
        actor.Transform.Rotation = Quaternion.Slerp(m_wasRotation, ahead, turn * turn * (3f - (2f * turn)));
    }

    private static Vector3 toWorld(SceneObject actor, Vector3 place) => actor.Parent?.Transform.TransformPoint(place) ?? place;

    private Vector3 at(float share)
    {
        float rest = Math.Clamp(share, 0f, 1f) * measure(m_points);
        // Takes off whole segments until the rest fits: with segments of 2 and 4, share 0.5 leaves
        // 1, a quarter into the second.
        for (int i = 1; i < m_points.Count; i++)
        {
            float step = Vector3.Distance(m_points[i - 1], m_points[i]);
            if (rest <= step)
                return Vector3.Lerp(m_points[i - 1], m_points[i], step > 0f ? rest / step : 0f);
            rest -= step;
        }

        return m_points[^1];
    }

    private static float measure(IReadOnlyList<Vector3> points)
    {
        float length = 0f;
        for (int i = 1; i < points.Count; i++)
            length += Vector3.Distance(points[i - 1], points[i]);
        return length;
    }
}
