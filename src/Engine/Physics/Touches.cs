using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Objects;

namespace Engine.Physics;

/// <summary>All colliders of a world: finds who touches whom after each fixed step, and answers ray casts.</summary>
public sealed class Touches
{
    private readonly List<Collider> _colliders = [];
    private readonly List<Body> _bodies = [];
    private readonly List<int> _listening = [];
    private readonly Dictionary<Collider, Vector3> _lastCenters = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<(Collider, Collider)> _touching = [];

    private Touches(World world) => world.FixedStepped += Update;

    public static Touches Of(World world) => world.Service(static w => new Touches(w));

    /// <summary>Everything that the ray goes through, nearest first.</summary>
    public IReadOnlyList<RayHit> RaycastAll(Ray ray, float maxDistance = float.PositiveInfinity)
    {
        var hits = new List<RayHit>();
        foreach (var collider in _colliders)
        {
            if (collider.Raycast(ray, out var hit, maxDistance))
                hits.Add(hit);
        }
        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        return hits;
    }

    internal void Add(Collider collider) => _colliders.Add(collider);

    internal void Remove(Collider collider)
    {
        _colliders.Remove(collider);
        _lastCenters.Remove(collider);
        foreach (var pair in _touching.Where(pair => pair.Item1 == collider || pair.Item2 == collider).ToArray())
            End(pair);
    }

    private void Update()
    {
        // A snapshot: listeners switch colliders off and on.
        _bodies.Clear();
        _listening.Clear();
        foreach (var collider in _colliders)
        {
            if (collider.Owner.GetComponent<ITouchListener>() is not null)
                _listening.Add(_bodies.Count);
            _bodies.Add(Look(collider));
        }
        // Only pairs of which one listens, in the order of the colliders.
        int next = 0;
        for (int i = 0; i < _bodies.Count && next < _listening.Count; i++)
        {
            if (_listening[next] == i)
            {
                next++;
                for (int j = i + 1; j < _bodies.Count; j++)
                    Compare(i, j);
            }
            else
            {
                for (int k = next; k < _listening.Count; k++)
                    Compare(i, _listening[k]);
            }
        }
        foreach (var collider in _colliders)
            _lastCenters[collider] = collider.WorldCenter;
    }

    private void Compare(int first, int second)
    {
        var bodies = CollectionsMarshal.AsSpan(_bodies);
        bool mayTouch = bodies[first].MayMeet(bodies[second]);
        if (!mayTouch && _touching.Count == 0)
            return;
        var (a, b) = (bodies[first].Collider, bodies[second].Collider);
        var pair = (a, b);
        if (!mayTouch && !_touching.Contains(pair))
            return;
        if (!a.IsActiveAndEnabled || !b.IsActiveAndEnabled || ReferenceEquals(a.Owner, b.Owner))
            return;
        int moves = Transform.Moves;
        if (mayTouch && PassedThrough(a, b))
        {
            if (_touching.Add(pair))
                Tell(pair, static (listener, other) => listener.OnTouchBegan(other));
            else
                Tell(pair, static (listener, other) => listener.OnTouchStayed(other));
        }
        else if (_touching.Contains(pair))
        {
            End(pair);
        }
        // Whoever was told may have moved anything.
        for (int i = first; i < _bodies.Count && moves != Transform.Moves; i++)
            _bodies[i] = Look(_bodies[i].Collider);
    }

    private Body Look(Collider collider)
    {
        if (!collider.IsActiveAndEnabled)
            return new(collider, Vector3.Zero, 0f);
        var center = collider.WorldCenter;
        float moved = _lastCenters.TryGetValue(collider, out var last) ? Vector3.Distance(center, last) : 0f;
        return new(collider, center, collider.BoundingRadius + moved);
    }

    /// <summary>A collider as it stands in this step.</summary>
    /// <param name="Collider">Itself.</param>
    /// <param name="Center">In the world.</param>
    /// <param name="Reach">Radius round the centre that holds all of it, and of its way since the last step.</param>
    private readonly record struct Body(Collider Collider, Vector3 Center, float Reach)
    {
        /// <summary>False when they are too far apart, which is far cheaper to know than whether they touch.</summary>
        public bool MayMeet(in Body other)
        {
            // A hair more, because the exact test rounds in its own way.
            float reach = ((Reach + other.Reach) * 1.001f) + 0.001f;
            return Vector3.DistanceSquared(Center, other.Center) <= reach * reach;
        }
    }

    /// <summary>Also true for a touch between two steps: a galloping horse moves further than a thin trigger is deep.</summary>
    private bool PassedThrough(Collider a, Collider b)
    {
        var moved = Moved(a) - Moved(b);
        float length = moved.Length();
        float stride = MathF.Max(0.05f, MathF.Min(Thickness(a), Thickness(b)));
        int samples = Math.Min(32, (int)(length / stride));
        for (int i = samples; i > 0; i--)
        {
            if (Overlap.Test(a, b, -moved * (i / (samples + 1f))))
                return true;
        }
        return Overlap.Test(a, b);
    }

    private Vector3 Moved(Collider collider) => _lastCenters.TryGetValue(collider, out var last) ? collider.WorldCenter - last : Vector3.Zero;

    private static float Thickness(Collider collider) => collider is BoxCollider box
        ? MathF.Min(box.HalfExtents.X, MathF.Min(box.HalfExtents.Y, box.HalfExtents.Z))
        : collider.BoundingRadius;

    private void End((Collider, Collider) pair)
    {
        if (_touching.Remove(pair))
            Tell(pair, static (listener, other) => listener.OnTouchEnded(other));
    }

    private static void Tell((Collider A, Collider B) pair, Action<ITouchListener, Collider> call)
    {
        TellSide(pair.A, pair.B, call);
        TellSide(pair.B, pair.A, call);
    }

    private static void TellSide(Collider side, Collider other, Action<ITouchListener, Collider> call)
    {
        if (!side.Owner.IsAlive())
            return;
        foreach (var component in side.Owner.Components.ToArray())
        {
            if (component is ITouchListener listener && component.IsAlive())
                World.Guard(component, _ => call(listener, other));
        }
    }
}
