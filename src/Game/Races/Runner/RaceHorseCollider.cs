using System.Numerics;

namespace Fernhoof.Races;

/// <summary>
/// The ground that a runner covers: eight points and the triangles between them. Who would step into a triangle of another
/// runner is shifted sideways until an edge of its own passes through a point of the other.
/// </summary>
public class RaceHorseCollider
{
    // Points: 0 tail, 1 2 3 the rear third from left to right, 4 5 6 the front third, 7 nose.
    private static readonly (int A, int B, int C)[] Faces =
        [(0, 1, 2), (0, 2, 3), (1, 4, 2), (2, 4, 5), (2, 5, 3), (3, 5, 6), (4, 7, 5), (5, 7, 6)];

    // For each triangle that was entered (row) and each point that entered it (column): the point of the runner that stays,
    // and the two ends of the edge that has to pass through it.
    private static readonly (int Source, int A, int B)[][] Pushes =
    [
        [(1, 3, 6), (3, 1, 4), (1, 3, 6), (1, 3, 6), (0, 4, 7), (0, 6, 7), (0, 6, 7), (0, 7, 6)],
        [(3, 1, 4), (3, 1, 4), (3, 1, 4), (1, 3, 6), (0, 4, 7), (0, 4, 7), (0, 6, 7), (0, 7, 4)],
        [(4, 3, 0), (3, 1, 4), (1, 3, 6), (1, 3, 6), (3, 4, 1), (1, 6, 3), (1, 6, 3), (0, 6, 6)],
        [(4, 3, 0), (3, 1, 4), (1, 3, 6), (1, 3, 6), (3, 4, 1), (1, 6, 3), (1, 6, 3), (0, 6, 6)],
        [(6, 1, 0), (3, 1, 4), (3, 1, 4), (1, 3, 6), (3, 4, 1), (3, 4, 1), (1, 6, 3), (0, 4, 7)],
        [(6, 1, 0), (3, 1, 4), (3, 1, 4), (1, 3, 6), (3, 4, 1), (3, 4, 1), (1, 6, 3), (0, 4, 7)],
        [(4, 0, 3), (6, 1, 0), (4, 3, 0), (4, 3, 0), (3, 4, 1), (1, 6, 3), (1, 6, 3), (1, 6, 3)],
        [(6, 0, 1), (6, 1, 0), (6, 1, 0), (4, 3, 0), (3, 4, 1), (3, 4, 1), (1, 6, 3), (3, 4, 1)],
    ];

    private readonly Vector2[] m_shape;
    private readonly Vector2[] m_points = new Vector2[8];
    private readonly Vector2 m_halfSize;
    private Vector2 m_center;
    private Vector2 m_forward;

    /// <param name="width">Metres from side to side.</param>
    /// <param name="length">Metres from nose to tail.</param>
    public RaceHorseCollider(float width, float length)
    {
        float side = width * 0.5f, end = length * 0.5f, third = length / 6f;
        m_shape =
        [
            new(0f, -end), new(-side, -third), new(0f, -third), new(side, -third),
            new(-side, third), new(0f, third), new(side, third), new(0f, end),
        ];
        m_halfSize = new Vector2(side, end);
        radius = MathF.Max(side, end);
    }

    public float radius { get; }

    /// <summary>The runner's way in this step, corrected by each push.</summary>
    public Vector3 runOffset { get; set; }

    /// <summary>Somebody would have stepped on this runner's ground in this step.</summary>
    public bool isHit { get; private set; }

    private Vector2 offset => new(runOffset.X, runOffset.Z);

    public void resetIsCollision() => isHit = false;

    /// <summary>Takes the places of the points before the step; all tests of the step use them.</summary>
    public void setTempVertexPositions(Vector3 position, Vector3 forward)
    {
        m_center = new Vector2(position.X, position.Z);
        m_forward = new Vector2(forward.X, forward.Z);
        Vector2 right = new(m_forward.Y, -m_forward.X);
        for (int i = 0; i < m_points.Length; i++)
            m_points[i] = m_center + (right * m_shape[i].X) + (m_forward * m_shape[i].Y);
    }

    /// <summary>Whether a point of the other runner would be inside this one, and in which triangle.</summary>
    public bool isCollision(RaceHorseCollider other, out int faceIndex, out int vertexIndex)
    {
        faceIndex = vertexIndex = 0;
        Vector2 apart = other.offset - offset;
        if (!isNear(other, other.m_center - m_center + apart))
            return false;

        for (faceIndex = 0; faceIndex < Faces.Length; faceIndex++)
        {
            var (a, b, c) = Faces[faceIndex];
            for (vertexIndex = 0; vertexIndex < m_points.Length; vertexIndex++)
            {
                Vector2 point = other.m_points[vertexIndex] + apart;
                if (isInside(point, m_points[a], m_points[b], m_points[c]))
                    return isHit = true;
            }
        }

        return false;
    }

    /// <summary>Shifts this runner out of the triangle that its point entered. The way ahead stays as it is.</summary>
    public void checkCollapse(RaceHorseCollider source, int faceIndex, int vertexIndex)
    {
        var push = Pushes[faceIndex][vertexIndex];
        Vector2 fixedPoint = source.m_points[push.Source] + source.offset;
        Vector2 sideways = new(m_forward.Y, -m_forward.X);
        if (lineIntersection(fixedPoint, fixedPoint + sideways, m_points[push.A] + offset, m_points[push.B] + offset, out Vector2 meeting))
            runOffset += new Vector3(fixedPoint.X - meeting.X, 0f, fixedPoint.Y - meeting.Y);
    }

    /// <summary>Where two endless lines meet; false for parallel ones.</summary>
    public static bool lineIntersection(Vector2 a, Vector2 b, Vector2 c, Vector2 d, out Vector2 meeting)
    {
        float denominator = cross(b - a, d - c);
        meeting = a;
        if (MathF.Abs(denominator) < 1e-6f)
            return false;

        meeting = a + ((b - a) * (cross(c - a, d - c) / denominator));
        return true;
    }

    /// <summary>A quick look at the boxes around both, along this runner's axes.</summary>
    private bool isNear(RaceHorseCollider other, Vector2 apart)
    {
        float reach = radius + other.radius;
        if (apart.LengthSquared() > reach * reach)
            return false;

        float along = MathF.Abs(Vector2.Dot(m_forward, other.m_forward));
        float turned = MathF.Abs(cross(m_forward, other.m_forward));
        return MathF.Abs(cross(apart, m_forward)) <= m_halfSize.X + (other.m_halfSize.X * along) + (other.m_halfSize.Y * turned)
            && MathF.Abs(Vector2.Dot(apart, m_forward)) <= m_halfSize.Y + (other.m_halfSize.Y * along) + (other.m_halfSize.X * turned);
    }

    /// <summary>Points on an edge are inside.</summary>
    private static bool isInside(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        float first = cross(b - a, point - a), second = cross(c - b, point - b), third = cross(a - c, point - c);
        return (first >= 0f && second >= 0f && third >= 0f) || (first <= 0f && second <= 0f && third <= 0f);
    }

    private static float cross(Vector2 a, Vector2 b) => (a.X * b.Y) - (a.Y * b.X);
}
