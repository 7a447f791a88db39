using System.Numerics;
using Engine.Objects;

namespace Engine.Physics;

/// <summary>All colliders of a world: finds who touches whom after each fixed step, and answers ray casts.</summary>
public sealed class Touches
{
    private readonly List<Collider> _colliders = [];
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
        var all = _colliders.ToArray();
        for (int i = 0; i < all.Length; i++)
        {
            for (int j = i + 1; j < all.Length; j++)
                Compare(all[i], all[j]);
        }
        foreach (var collider in _colliders)
            _lastCenters[collider] = collider.WorldCenter;
    }

    private void Compare(Collider a, Collider b)
    {
        if (!a.IsActiveAndEnabled || !b.IsActiveAndEnabled || ReferenceEquals(a.Owner, b.Owner) || (!Listens(a) && !Listens(b)))
            return;
        var pair = (a, b);
        if (PassedThrough(a, b))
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
    }

    private static bool Listens(Collider collider) => collider.Owner.GetComponent<ITouchListener>() is not null;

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
