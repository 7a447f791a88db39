/*
 * Simplifies a triangle mesh by edge collapse with quadric errors. The constructor copies the
 * mesh, sums up for each point the planes of its faces, and queues every edge with its cost.
 * ReduceTo takes the cheapest edge, drops it if it is out of date or MayCollapse refuses, and
 * otherwise lets Collapse merge the ends and propose the new point's edges again. Compact then
 * writes out what is left without touching the working state, so later calls go on from there;
 * triangles do not come back, so ask for the finest level first.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>
/// Makes a mesh simpler by joining the two ends of one edge after another, always the edge that changes the shape least.
/// </summary>
public sealed class EdgeCollapse
{
    /// <summary>
    /// Keeps the ages of both ends at the time of proposal. The queue cannot remove entries, so an
    /// old one is recognised by ages that no longer match.
    /// </summary>
    private readonly record struct Candidate(int Keep, int Drop, int KeepAge, int DropAge, Vector3 Place);

    private readonly Vector3[] _points;
    private readonly int[] _indices;
    /// <summary>
    /// By face, not by point. Removed faces keep their place in the indices, so face numbers stay
    /// valid.
    /// </summary>
    private readonly bool[] _gone;
    private readonly Quadric[] _quadrics;
    /// <summary>
    /// The living faces around each point. Collapse must keep these lists in step with the indices.
    /// </summary>
    private readonly List<int>[] _faces;
    /// <summary>
    /// Goes up when a point moves and becomes -1 when it is dropped. Ages start at 0, so no queued
    /// edge can match a dropped point.
    /// </summary>
    private readonly int[] _ages;
    /// <summary>
    /// The last stamp put on each point. A new number from the counter makes all old stamps void,
    /// so the array need not be cleared.
    /// </summary>
    private readonly int[] _marks;
    private readonly PriorityQueue<Candidate, double> _queue = new();
    private int _left;
    private int _mark;

    /// <param name="mesh">A closed mesh.</param>
    /// <param name="importance">How many times more than elsewhere the shape counts at a place; null = 1 everywhere.</param>
    public EdgeCollapse(TriangleMesh mesh, Func<Vector3, float>? importance = null)
    {
        _points = [.. mesh.Points];
        _indices = [.. mesh.Indices];
        _left = mesh.Count;
        _gone = new bool[mesh.Count];
        _quadrics = new Quadric[_points.Length];
        _ages = new int[_points.Length];
        _marks = new int[_points.Length];
        _faces = new List<int>[_points.Length];
        for (int i = 0; i < _faces.Length; i++)
            _faces[i] = [];

        // All faces must be added before the first edge is proposed, since its cost needs the
        // complete quadrics of both ends.
        for (int face = 0; face < mesh.Count; face++)
            AddFace(face, importance);
        for (int i = 0; i < _indices.Length; i++)
        {
            // Each edge belongs to two faces, once in each direction.
            int from = _indices[i], to = _indices[i % 3 == 2 ? i - 2 : i + 1];
            // Lets one of the two directions through, so an edge is queued once. This relies on
            // the mesh being closed: a border edge that runs only from the higher to the lower
            // index would be left out.
            if (from < to)
                Propose(from, to);
        }
    }

    /// <summary>Goes on until so few triangles are left. Call it again with a smaller number for the next level of detail.</summary>
    public TriangleMesh ReduceTo(int triangles)
    {
        // Also ends when no edge is left, so the result may have more triangles than asked for. A
        // collapse takes two at a time: from 10 with a goal of 7 it goes to 8 and then 6. A
        // refused edge gets another chance only after a collapse into one of its ends.
        while (_left > triangles && _queue.TryDequeue(out var edge, out _))
        {
            if (_ages[edge.Keep] == edge.KeepAge && _ages[edge.Drop] == edge.DropAge && MayCollapse(edge))
                Collapse(edge);
        }

        return Compact();
    }

    private void AddFace(int face, Func<Vector3, float>? importance)
    {
        Vector3 a = Corner(face, 0), b = Corner(face, 1), c = Corner(face, 2);
        var normal = Vector3.Cross(b - a, c - a);
        float area = normal.Length();
        // The length is twice the area of the face. A face without area keeps its tiny normal
        // instead of being divided by 0, and its weight is next to nothing.
        if (area > 1e-12f)
            normal /= area;
        // Large faces count for more, and the importance is asked once per face, at its centre.
        // Legs of 0.1 at a right angle give a length of 0.01 and so a weight of 10.
        var quadric = Quadric.OfPlane(normal, a, 1000.0 * area * (importance?.Invoke((a + b + c) / 3) ?? 1));
        for (int i = 0; i < 3; i++)
        {
            int point = _indices[3 * face + i];
            _faces[point].Add(face);
            _quadrics[point] += quadric;
        }
    }

    private Vector3 Corner(int face, int corner) => _points[_indices[3 * face + corner]];

    private void Propose(int keep, int drop)
    {
        var quadric = _quadrics[keep] + _quadrics[drop];
        var place = (_points[keep] + _points[drop]) / 2;
        double error = quadric.Error(place);
        float length = Vector3.Distance(_points[keep], _points[drop]);
        var best = quadric.Best(place);
        // The middle of the edge stays unless the other place costs less and is nearer to it than
        // the edge is long. This stops a point from shooting far away where the planes are almost
        // parallel.
        if (Vector3.Distance(best, place) < length && quadric.Error(best) < error)
        {
            error = quadric.Error(best);
            place = best;
        }

        // On flat ground all edges cost nothing: prefer short ones, so that no long thin triangles grow.
        _queue.Enqueue(new Candidate(keep, drop, _ages[keep], _ages[drop], place), error + length * length * 1e-4);
    }

    private bool MayCollapse(in Candidate edge)
    {
        // Exactly two shared neighbours, or the surface would fold onto itself or lose a tunnel.
        int shared = 0;
        // Two stamps: the first for the points around Keep, the second for those already seen
        // around Drop.
        int first = ++_mark, second = ++_mark;
        foreach (int face in _faces[edge.Keep])
        {
            for (int i = 0; i < 3; i++)
                _marks[_indices[3 * face + i]] = first;
        }

        foreach (int face in _faces[edge.Drop])
        {
            for (int i = 0; i < 3; i++)
            {
                int point = _indices[3 * face + i];
                if (_marks[point] == first && point != edge.Keep && point != edge.Drop)
                    shared++;
                // Overwrites the first stamp, so a neighbour that occurs in two faces of Drop is
                // counted once.
                _marks[point] = second;
            }
        }

        // Both ends move to the new place, so the faces around each of them are tested.
        return shared == 2 && KeepsFaces(edge.Keep, edge.Drop, edge.Place) && KeepsFaces(edge.Drop, edge.Keep, edge.Place);
    }

    // False when moving the point would turn a face over or leave a sliver.
    private bool KeepsFaces(int moved, int other, Vector3 place)
    {
        foreach (int face in _faces[moved])
        {
            int x = _indices[3 * face], y = _indices[3 * face + 1], z = _indices[3 * face + 2];
            // A face with both ends disappears in the collapse, so its shape does not matter.
            if (x == other || y == other || z == other)
                continue;

            Vector3 a = _points[x], b = _points[y], c = _points[z];
            var before = Vector3.Cross(b - a, c - a);
            if (x == moved)
                a = place;
            else if (y == moved)
                b = place;
            else
                c = place;
            var after = Vector3.Cross(b - a, c - a);
            float longest = Math.Max((b - a).LengthSquared(), Math.Max((c - b).LengthSquared(), (a - c).LengthSquared()));
            // The first test refuses a turn of more than about 75 degrees. In the second, the
            // cross product is longest side times height and longest is already squared, so the
            // height must be at least 0.08 of the longest side: 0.8 for a side of 10.
            if (Vector3.Dot(before, after) < 0.25f * before.Length() * after.Length() || after.Length() < 0.08f * longest)
                return false;
        }

        return true;
    }

    private void Collapse(in Candidate edge)
    {
        int keep = edge.Keep, drop = edge.Drop;
        _points[keep] = edge.Place;
        // The merged point inherits the planes of both, so error adds up over many collapses
        // instead of being forgotten.
        _quadrics[keep] += _quadrics[drop];
        // Makes every queued edge of this point out of date. It must come before the new
        // proposals, which record the new age.
        _ages[keep]++;
        _ages[drop] = -1;
        foreach (int face in _faces[drop])
        {
            var corners = _indices.AsSpan(3 * face, 3);
            if (corners.Contains(keep))
            {
                _gone[face] = true;
                _left--;
                foreach (int corner in corners)
                {
                    // The list of drop is left alone here, because the outer loop is running over
                    // it and a change would make it throw.
                    if (corner != drop)
                        _faces[corner].Remove(face);
                }
            }
            else
            {
                // Renames the corner in place, so the face keeps its winding.
                corners.Replace(drop, keep);
                _faces[keep].Add(face);
            }
        }

        _faces[drop].Clear();
        int mark = ++_mark;
        // Marked beforehand, so that the point is not proposed as its own neighbour.
        _marks[keep] = mark;
        foreach (int face in _faces[keep])
        {
            for (int i = 0; i < 3; i++)
            {
                int point = _indices[3 * face + i];
                if (_marks[point] == mark)
                    continue;
                _marks[point] = mark;
                // Edges between two neighbours need no new entry, as neither their places nor
                // their quadrics have changed.
                Propose(keep, point);
            }
        }
    }

    private TriangleMesh Compact()
    {
        var places = new int[_points.Length];
        // -1 means not yet written, as 0 is a valid new index.
        Array.Fill(places, -1);
        var points = new List<Vector3>();
        var indices = new List<int>(_left * 3);
        for (int i = 0; i < _indices.Length; i++)
        {
            if (_gone[i / 3])
                continue;
            int point = _indices[i];
            // Points are numbered in order of first use: corners 7, 2, 9, 2 become 0, 1, 2, 1.
            // Points without a living face are left out.
            if (places[point] < 0)
            {
                places[point] = points.Count;
                points.Add(_points[point]);
            }

            indices.Add(places[point]);
        }

        return new TriangleMesh([.. points], [.. indices]);
    }
}
