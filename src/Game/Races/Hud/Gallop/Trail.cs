using System.Numerics;

namespace Fernhoof.Races;

/// <summary>A tail of light behind a part of the interface that moves. It thins out towards where the part was before.</summary>
public class Trail : MeshGraphic
{
    private const int Length = 16;

    public float m_width = 26f;

    // In the world of the interface, the newest first.
    private readonly List<Vector3> m_places = [];

    protected override void OnLateUpdate()
    {
        m_places.Insert(0, Transform.Position);
        if (m_places.Count > Length)
            m_places.RemoveAt(Length);
        MarkChanged();
    }

    protected override void Build(CanvasMesh mesh)
    {
        for (int i = 0; i + 1 < m_places.Count; i++)
        {
            Vector2 from = toLocal(i), to = toLocal(i + 1);
            Vector2 way = from - to;
            if (way.LengthSquared() < 0.01f)
                continue;

            Vector2 side = Vector2.Normalize(new Vector2(-way.Y, way.X)) * (m_width * 0.5f);
            float near = 1f - (i / (float)Length), far = 1f - ((i + 1f) / Length);
            Color nearColor = Color.White.WithAlpha(near * 0.7f), farColor = Color.White.WithAlpha(far * 0.7f);
            mesh.Triangle((from + (side * near), nearColor), (from - (side * near), nearColor), (to + (side * far), farColor));
            mesh.Triangle((from - (side * near), nearColor), (to - (side * far), farColor), (to + (side * far), farColor));
        }
    }

    private Vector2 toLocal(int index)
    {
        Vector3 local = Transform.InverseTransformPoint(m_places[index]);
        return new(local.X, local.Y);
    }
}
