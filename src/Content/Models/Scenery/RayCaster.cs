/*
 * Finds the nearest hit of a ray through a tree of bounding boxes over a fixed set of triangles.
 * The constructor sorts triangle numbers and lays the boxes out in one list, parent before
 * children. Cast walks that list with a small stack, skips boxes the ray misses and shortens its
 * reach at each hit, so later boxes drop out sooner. The corner array is kept, not copied, so it
 * must not change afterwards.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Finds what a ray hits first among many triangles.</summary>
public sealed class RayCaster
{
    private const int LeafSize = 6;

    /// <summary>
    /// A leaf has a Count above zero and covers that many entries of _order from Start. Count zero
    /// marks an inner node: its left child is the next node in the list, its right child is at
    /// Right.
    /// </summary>
    private readonly record struct Node(Vector3 Low, Vector3 High, int Start, int Count, int Right);

    private readonly Vector3[] _corners;
    private readonly int[] _order;
    private readonly List<Node> _nodes = [];

    /// <param name="corners">Three for each triangle.</param>
    public RayCaster(Vector3[] corners)
    {
        _corners = corners;
        _order = [.. Enumerable.Range(0, corners.Length / 3)];
        if (_order.Length > 0)
            Build(0, _order.Length);
    }

    /// <summary>Distance to the nearest triangle, or <paramref name="reach"/> when there is none before that.</summary>
    public float Cast(Vector3 from, Vector3 direction, float reach)
    {
        if (_nodes.Count == 0)
            return reach;

        // An inner node gives up one entry for two, so the stack grows by at most one a level; as
        // each level halves the triangles, 64 places are enough.
        Span<int> open = stackalloc int[64];
        int count = 1;
        open[0] = 0;
        while (count > 0)
        {
            int index = open[--count];
            var node = _nodes[index];
            if (!Touches(node, from, direction, reach))
                continue;
            if (node.Count == 0)
            {
                open[count++] = index + 1;
                open[count++] = node.Right;
                continue;
            }

            for (int i = node.Start; i < node.Start + node.Count; i++)
                reach = Math.Min(reach, Hit(_order[i], from, direction, reach));
        }

        return reach;
    }

    private int Build(int start, int count)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = start * 3; i < (start + count) * 3; i++)
        {
            var corner = _corners[_order[i / 3] * 3 + i % 3];
            low = Vector3.Min(low, corner);
            high = Vector3.Max(high, corner);
        }

        int index = _nodes.Count;
        // Added before its children so that the left one lands at index + 1; replaced with Count
        // zero once the right index is known.
        _nodes.Add(new Node(low, high, start, count, 0));
        if (count <= LeafSize)
            return index;

        var size = high - low;
        int axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        Array.Sort(_order, start, count, Comparer<int>.Create((a, b) => Middle(a, axis).CompareTo(Middle(b, axis))));
        Build(start, count / 2);
        int right = Build(start + count / 2, count - count / 2);
        _nodes[index] = new Node(low, high, start, 0, right);
        return index;
    }

    private float Middle(int triangle, int axis) =>
        _corners[triangle * 3][axis] + _corners[triangle * 3 + 1][axis] + _corners[triangle * 3 + 2][axis];

    private static bool Touches(in Node node, Vector3 from, Vector3 direction, float reach)
    {
        var first = (node.Low - from) / direction;
        var second = (node.High - from) / direction;
        Vector3 near = Vector3.Min(first, second), far = Vector3.Max(first, second);
        // Holding the entry at 0 or more drops boxes wholly behind the start and keeps a box that
        // the ray starts in.
        float enter = Math.Max(Math.Max(near.X, near.Y), Math.Max(near.Z, 0));
        float leave = Math.Min(Math.Min(far.X, far.Y), Math.Min(far.Z, reach));
        return enter <= leave;
    }

    /// <summary>
    /// Triangles count from both sides. A miss gives back reach, which leaves the caller's minimum
    /// as it was. The distance is measured in lengths of direction, so it is in metres only for a
    /// unit vector.
    /// </summary>
    private float Hit(int triangle, Vector3 from, Vector3 direction, float reach)
    {
        Vector3 a = _corners[triangle * 3], one = _corners[triangle * 3 + 1] - a, other = _corners[triangle * 3 + 2] - a;
        var cross = Vector3.Cross(direction, other);
        float scale = Vector3.Dot(one, cross);
        if (Math.Abs(scale) < 1e-9f)
            return reach;
        var offset = from - a;
        float u = Vector3.Dot(offset, cross) / scale;
        var side = Vector3.Cross(offset, one);
        float v = Vector3.Dot(direction, side) / scale, distance = Vector3.Dot(other, side) / scale;
        return u >= 0 && v >= 0 && u + v <= 1 && distance > 0 ? distance : reach;
    }
}
