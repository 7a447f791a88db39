using System.Numerics;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>
/// Makes a mesh simpler by joining the two ends of one edge after another, always the edge that changes the shape least.
/// </summary>
public sealed class EdgeCollapse
{
    private readonly record struct Candidate(int Keep, int Drop, int KeepAge, int DropAge, Vector3 Place);

    private readonly Vector3[] m_points;
    private readonly int[] m_indices;
    private readonly bool[] m_gone;
    private readonly Quadric[] m_quadrics;
    private readonly List<int>[] m_faces;
    private readonly int[] m_ages;
    private readonly int[] m_marks;
    private readonly PriorityQueue<Candidate, double> m_queue = new();
    private int m_left;
    private int m_mark;

    /// <param name="mesh">A closed mesh.</param>
    /// <param name="importance">How many times more than elsewhere the shape counts at a place; null = 1 everywhere.</param>
    public EdgeCollapse(TriangleMesh mesh, Func<Vector3, float>? importance = null)
    {
        m_points = [.. mesh.Points];
        m_indices = [.. mesh.Indices];
        m_left = mesh.Count;
        m_gone = new bool[mesh.Count];
        m_quadrics = new Quadric[m_points.Length];
        m_ages = new int[m_points.Length];
        m_marks = new int[m_points.Length];
        m_faces = new List<int>[m_points.Length];
        for (int i = 0; i < m_faces.Length; i++)
            m_faces[i] = [];

        for (int face = 0; face < mesh.Count; face++)
            AddFace(face, importance);
        for (int i = 0; i < m_indices.Length; i++)
        {
            // Each edge belongs to two faces, once in each direction.
            int from = m_indices[i], to = m_indices[i % 3 == 2 ? i - 2 : i + 1];
            if (from < to)
                Propose(from, to);
        }
    }

    /// <summary>Goes on until so few triangles are left. Call it again with a smaller number for the next level of detail.</summary>
    public TriangleMesh ReduceTo(int triangles)
    {
        while (m_left > triangles && m_queue.TryDequeue(out var edge, out _))
        {
            if (m_ages[edge.Keep] == edge.KeepAge && m_ages[edge.Drop] == edge.DropAge && MayCollapse(edge))
                Collapse(edge);
        }

        return Compact();
    }

    private void AddFace(int face, Func<Vector3, float>? importance)
    {
        Vector3 a = Corner(face, 0), b = Corner(face, 1), c = Corner(face, 2);
        var normal = Vector3.Cross(b - a, c - a);
        float area = normal.Length();
        if (area > 1e-12f)
            normal /= area;
        var quadric = Quadric.OfPlane(normal, a, 1000.0 * area * (importance?.Invoke((a + b + c) / 3) ?? 1));
        for (int i = 0; i < 3; i++)
        {
            int point = m_indices[3 * face + i];
            m_faces[point].Add(face);
            m_quadrics[point] += quadric;
        }
    }

    private Vector3 Corner(int face, int corner) => m_points[m_indices[3 * face + corner]];

    private void Propose(int keep, int drop)
    {
        var quadric = m_quadrics[keep] + m_quadrics[drop];
        var place = (m_points[keep] + m_points[drop]) / 2;
        double error = quadric.Error(place);
        float length = Vector3.Distance(m_points[keep], m_points[drop]);
        var best = quadric.Best(place);
        if (Vector3.Distance(best, place) < length && quadric.Error(best) < error)
        {
            error = quadric.Error(best);
            place = best;
        }

        // On flat ground all edges cost nothing: prefer short ones, so that no long thin triangles grow.
        m_queue.Enqueue(new Candidate(keep, drop, m_ages[keep], m_ages[drop], place), error + length * length * 1e-4);
    }

    private bool MayCollapse(in Candidate edge)
    {
        // Exactly two shared neighbours, or the surface would fold onto itself or lose a tunnel.
        int shared = 0;
        int first = ++m_mark, second = ++m_mark;
        foreach (int face in m_faces[edge.Keep])
        {
            for (int i = 0; i < 3; i++)
                m_marks[m_indices[3 * face + i]] = first;
        }

        foreach (int face in m_faces[edge.Drop])
        {
            for (int i = 0; i < 3; i++)
            {
                int point = m_indices[3 * face + i];
                if (m_marks[point] == first && point != edge.Keep && point != edge.Drop)
                    shared++;
                m_marks[point] = second;
            }
        }

        return shared == 2 && KeepsFaces(edge.Keep, edge.Drop, edge.Place) && KeepsFaces(edge.Drop, edge.Keep, edge.Place);
    }

    // False when moving the point would turn a face over or leave a sliver.
    private bool KeepsFaces(int moved, int other, Vector3 place)
    {
        foreach (int face in m_faces[moved])
        {
            int x = m_indices[3 * face], y = m_indices[3 * face + 1], z = m_indices[3 * face + 2];
            if (x == other || y == other || z == other)
                continue;

            Vector3 a = m_points[x], b = m_points[y], c = m_points[z];
            var before = Vector3.Cross(b - a, c - a);
            if (x == moved)
                a = place;
            else if (y == moved)
                b = place;
            else
                c = place;
            var after = Vector3.Cross(b - a, c - a);
            float longest = Math.Max((b - a).LengthSquared(), Math.Max((c - b).LengthSquared(), (a - c).LengthSquared()));
            if (Vector3.Dot(before, after) < 0.25f * before.Length() * after.Length() || after.Length() < 0.08f * longest)
                return false;
        }

        return true;
    }

    private void Collapse(in Candidate edge)
    {
        int keep = edge.Keep, drop = edge.Drop;
        m_points[keep] = edge.Place;
        m_quadrics[keep] += m_quadrics[drop];
        m_ages[keep]++;
        m_ages[drop] = -1;
        foreach (int face in m_faces[drop])
        {
            var corners = m_indices.AsSpan(3 * face, 3);
            if (corners.Contains(keep))
            {
                m_gone[face] = true;
                m_left--;
                foreach (int corner in corners)
                {
                    if (corner != drop)
                        m_faces[corner].Remove(face);
                }
            }
            else
            {
                corners.Replace(drop, keep);
                m_faces[keep].Add(face);
            }
        }

        m_faces[drop].Clear();
        int mark = ++m_mark;
        m_marks[keep] = mark;
        foreach (int face in m_faces[keep])
        {
            for (int i = 0; i < 3; i++)
            {
                int point = m_indices[3 * face + i];
                if (m_marks[point] == mark)
                    continue;
                m_marks[point] = mark;
                Propose(keep, point);
            }
        }
    }

    private TriangleMesh Compact()
    {
        var places = new int[m_points.Length];
        Array.Fill(places, -1);
        var points = new List<Vector3>();
        var indices = new List<int>(m_left * 3);
        for (int i = 0; i < m_indices.Length; i++)
        {
            if (m_gone[i / 3])
                continue;
            int point = m_indices[i];
            if (places[point] < 0)
            {
                places[point] = points.Count;
                points.Add(m_points[point]);
            }

            indices.Add(places[point]);
        }

        return new TriangleMesh([.. points], [.. indices]);
    }
}
