using System.Numerics;

namespace Engine.Navigation;

/// <summary>
/// Walkable ground as square cells. Finds the shortest way round what stands on it, and straightens it, so that an animal
/// walks in lines and not in steps.
/// </summary>
public sealed class NavigationGrid
{
    private static readonly (int X, int Z, float Cost)[] Steps =
    [
        (1, 0, 1f), (-1, 0, 1f), (0, 1, 1f), (0, -1, 1f),
        (1, 1, 1.4142f), (1, -1, 1.4142f), (-1, 1, 1.4142f), (-1, -1, 1.4142f),
    ];

    private readonly int[] _blocks;

    public NavigationGrid(Vector3 corner, int width, int depth, float cellSize)
    {
        Corner = corner;
        Width = width;
        Depth = depth;
        CellSize = cellSize;
        _blocks = new int[width * depth];
    }

    /// <summary>The corner with the smallest x and z; its y is the height of the ground.</summary>
    public Vector3 Corner { get; }
    public int Width { get; }
    public int Depth { get; }
    public float CellSize { get; }

    /// <summary>Grows with every change of the obstacles; a path found earlier may be out of date.</summary>
    public int Version { get; private set; }

    /// <summary>Closes (or opens again, with the same values) the cells under a box turned about y.</summary>
    public void SetBlocked(Vector3 center, float yawDegrees, Vector2 halfSize, bool blocked)
    {
        float yaw = yawDegrees * MathF.PI / 180f;
        var (sin, cos) = MathF.SinCos(yaw);
        float reach = halfSize.Length() + CellSize;
        var (fromX, fromZ) = CellAt(center - new Vector3(reach, 0, reach));
        var (toX, toZ) = CellAt(center + new Vector3(reach, 0, reach));
        for (int z = Math.Max(0, fromZ); z <= Math.Min(Depth - 1, toZ); z++)
        {
            for (int x = Math.Max(0, fromX); x <= Math.Min(Width - 1, toX); x++)
            {
                var d = CenterOf(x, z) - center;
                if (MathF.Abs((d.X * cos) - (d.Z * sin)) <= halfSize.X && MathF.Abs((d.X * sin) + (d.Z * cos)) <= halfSize.Y)
                    _blocks[(z * Width) + x] += blocked ? 1 : -1;
            }
        }
        Version++;
    }

    public bool IsFree(Vector3 point)
    {
        var (x, z) = CellAt(point);
        return IsFree(x, z);
    }

    /// <summary>The point itself, or the centre of the nearest free cell within reach; null when there is none.</summary>
    public Vector3? Nearest(Vector3 point, float reach = 10f)
    {
        if (IsFree(point))
            return point with { Y = Corner.Y };
        var (px, pz) = CellAt(point);
        int cells = (int)MathF.Ceiling(reach / CellSize);
        Vector3? best = null;
        float bestSquared = reach * reach;
        for (int z = pz - cells; z <= pz + cells; z++)
        {
            for (int x = px - cells; x <= px + cells; x++)
            {
                if (!IsFree(x, z))
                    continue;
                var center = CenterOf(x, z);
                float squared = Vector2.DistanceSquared(new(center.X, center.Z), new(point.X, point.Z));
                if (squared <= bestSquared)
                    (best, bestSquared) = (center, squared);
            }
        }
        return best;
    }

    /// <summary>
    /// Corner points from start to goal, both included. A start or goal inside an obstacle is moved to the nearest free place.
    /// Empty when there is no way.
    /// </summary>
    public IReadOnlyList<Vector3> FindPath(Vector3 from, Vector3 to)
    {
        if (Nearest(from) is not { } start || Nearest(to) is not { } goal)
            return [];
        if (IsClear(start, goal))
            return [start, goal];
        var cells = Search(CellAt(start), CellAt(goal));
        if (cells.Count == 0)
            return [];
        var points = cells.ConvertAll(cell => CenterOf(cell.X, cell.Z));
        points[0] = start;
        points[^1] = goal;
        return Straighten(points);
    }

    /// <summary>Whether one can walk straight from one point to the other.</summary>
    public bool IsClear(Vector3 from, Vector3 to)
    {
        int samples = (int)MathF.Ceiling(Vector3.Distance(from, to) / (CellSize * 0.25f));
        for (int i = 0; i <= samples; i++)
        {
            if (!IsFree(Vector3.Lerp(from, to, samples == 0 ? 0f : (float)i / samples)))
                return false;
        }
        return true;
    }

    private List<(int X, int Z)> Search((int X, int Z) start, (int X, int Z) goal)
    {
        var cost = new Dictionary<int, float>();
        var cameFrom = new Dictionary<int, int>();
        var open = new PriorityQueue<int, float>();
        int first = (start.Z * Width) + start.X, last = (goal.Z * Width) + goal.X;
        cost[first] = 0f;
        open.Enqueue(first, 0f);
        while (open.TryDequeue(out int at, out _))
        {
            if (at == last)
                break;
            int x = at % Width, z = at / Width;
            foreach (var (dx, dz, step) in Steps)
            {
                // No squeezing through between two corners.
                if (!IsFree(x + dx, z + dz) || !IsFree(x + dx, z) || !IsFree(x, z + dz))
                    continue;
                int next = ((z + dz) * Width) + x + dx;
                float total = cost[at] + step;
                if (cost.TryGetValue(next, out float known) && known <= total)
                    continue;
                cost[next] = total;
                cameFrom[next] = at;
                open.Enqueue(next, total + Vector2.Distance(new(x + dx, z + dz), new(goal.X, goal.Z)));
            }
        }
        var path = new List<(int, int)>();
        if (!cost.ContainsKey(last))
            return path;
        for (int at = last; ; at = cameFrom[at])
        {
            path.Add((at % Width, at / Width));
            if (at == first)
                break;
        }
        path.Reverse();
        return path;
    }

    private List<Vector3> Straighten(List<Vector3> points)
    {
        var kept = new List<Vector3> { points[0] };
        for (int at = 0; at < points.Count - 1;)
        {
            int next = points.Count - 1;
            while (next > at + 1 && !IsClear(points[at], points[next]))
                next--;
            kept.Add(points[next]);
            at = next;
        }
        return kept;
    }

    private bool IsFree(int x, int z) => x >= 0 && z >= 0 && x < Width && z < Depth && _blocks[(z * Width) + x] == 0;

    private (int X, int Z) CellAt(Vector3 point) =>
        ((int)MathF.Floor((point.X - Corner.X) / CellSize), (int)MathF.Floor((point.Z - Corner.Z) / CellSize));

    private Vector3 CenterOf(int x, int z) => Corner + new Vector3((x + 0.5f) * CellSize, 0f, (z + 0.5f) * CellSize);
}
