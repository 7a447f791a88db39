using System.Numerics;

namespace Fernhoof.Horses;

/// <summary>
/// A regular polygon whose corners can be drawn in towards the middle one by one: a radar chart. It stretches with its
/// rectangle.
/// </summary>
public class UIPolygon : MeshGraphic
{
    private float[] m_verticesDistance = [];
    private float m_filled = 1f;
    private float m_rotation;

    public int sides { get; init; } = 3;

    /// <summary>Degrees; at 0 the first corner is at the right, the others follow anticlockwise.</summary>
    public float rotation
    {
        get => m_rotation;
        init => m_rotation = value;
    }

    /// <summary>1: the whole area. Less: a band along the edge, as wide as this share.</summary>
    public float filled
    {
        get => m_filled;
        init => m_filled = value;
    }

    public int Sides => sides;

    public IReadOnlyList<float> verticesDistance => m_verticesDistance;

    /// <summary>0 draws a corner into the middle, 1 out to the edge.</summary>
    public void SetValue(float[] values)
    {
        if (values.Length != sides)
            Logx.error("Can't set value, Wrong Length.");
        for (int i = 0; i < values.Length; i++)
            SetValue(i, values[i]);
    }

    /// <summary>A corner that it does not have is ignored.</summary>
    public void SetValue(int position, float value)
    {
        initDistances();
        if (position < 0 || position >= sides)
            return;

        m_verticesDistance[position] = float.IsNaN(value) ? 0f : Math.Clamp(value, 0f, 1f);
        MarkChanged();
    }

    /// <summary>Draws every corner to a place of its own.</summary>
    public void Roll() => SetValue([.. Enumerable.Range(0, sides).Select(static _ => RandomSource.Current.Range(0f, 1f))]);

    /// <summary>Turns it on by so many degrees.</summary>
    public void SetRotation(float delta)
    {
        m_rotation += delta;
        MarkChanged();
    }

    public void SetFilled(float value)
    {
        m_filled = value;
        MarkChanged();
    }

    protected override void Build(CanvasMesh mesh)
    {
        initDistances();
        Vector2[] corners = [.. Enumerable.Range(0, sides).Select(getCorner)];
        if (m_filled >= 1f)
        {
            mesh.Fan(Vector2.Zero, corners, Color.White);
            return;
        }

        for (int i = 0; i < sides; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % sides]);
            mesh.Quad(from * (1f - m_filled), from, to, to * (1f - m_filled), Color.White);
        }
    }

    private void initDistances()
    {
        if (m_verticesDistance.Length != sides)
            m_verticesDistance = [.. Enumerable.Repeat(1f, sides)];
    }

    private Vector2 getCorner(int index)
    {
        float angle = ((360f / sides * index) + rotation) * MathF.PI / 180f;
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * this.Rect().Size * 0.5f * m_verticesDistance[index];
    }
}
