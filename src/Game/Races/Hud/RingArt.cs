using System.Numerics;

namespace Fernhoof.Races;

/// <summary>A ring along the edge of its rectangle, smooth at every size. It can be drawn in part, like the hand of a clock from twelve.</summary>
public class RingArt : MeshGraphic
{
    private const int Pieces = 72;
    private const float OutlineWidth = 1.5f;

    private float m_width = 10f;
    private float m_share = 1f;
    private float m_ahead;

    /// <summary>The line stays this wide while the object shrinks, and lies on the edge: half inside, half outside.</summary>
    public bool keepsWidth { get; init; }

    /// <summary>Sets the line off from what is as bright as itself, as snow is.</summary>
    public Color? outline { get; init; }

    /// <summary>
    /// Draws it as much smaller as it will be in the next picture. A click is judged by the size that the object has then, while this
    /// picture is still on the screen.
    /// </summary>
    public float ahead
    {
        get => m_ahead;
        set => change(ref m_ahead, value);
    }

    public float width
    {
        get => m_width;
        set => change(ref m_width, value);
    }

    /// <summary>How much of the round is drawn, 0 to 1.</summary>
    public float share
    {
        get => m_share;
        set => change(ref m_share, Math.Clamp(value, 0f, 1f));
    }

    protected override void Build(CanvasMesh mesh)
    {
        float scale = keepsWidth ? Math.Max(Transform.LocalScale.X, 0.02f) : 1f;
        float seen = Math.Max(scale - ahead, 0f) / scale;
        float outer = ((this.Rect().Size.X * seen) + (keepsWidth ? m_width / scale : 0f)) * 0.5f;
        float inner = outer - (m_width / scale);
        float soft = 1f / scale;
        if (outline is { } dark)
            line(mesh, outer + (OutlineWidth / scale), inner - (OutlineWidth / scale), soft, dark);
        line(mesh, outer, inner, soft, Color.White);
    }

    private void line(CanvasMesh mesh, float outer, float inner, float soft, Color color)
    {
        inner = Math.Max(inner, 0f);
        Color edge = color.WithAlpha(0f);
        int last = (int)MathF.Ceiling(Pieces * m_share);
        for (int i = 0; i < last; i++)
        {
            Vector2 from = way(i / (float)Pieces), to = way(Math.Min((i + 1f) / Pieces, m_share));
            strip(mesh, from, to, outer + soft, edge, outer, color);
            strip(mesh, from, to, outer, color, inner, color);
            strip(mesh, from, to, inner, color, Math.Max(inner - soft, 0f), edge);
        }
    }

    private static Vector2 way(float turn) => new(MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau));

    private static void strip(CanvasMesh mesh, Vector2 from, Vector2 to, float outer, Color outerColor, float inner, Color innerColor)
    {
        mesh.Triangle((from * outer, outerColor), (to * outer, outerColor), (to * inner, innerColor));
        mesh.Triangle((from * outer, outerColor), (to * inner, innerColor), (from * inner, innerColor));
    }

    private void change(ref float field, float value)
    {
        if (field == value)
            return;
        field = value;
        MarkChanged();
    }
}
