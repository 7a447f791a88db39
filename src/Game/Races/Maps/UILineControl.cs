using System.Numerics;

namespace Fernhoof.Races;

/// <summary>The dotted way between two races on the map. It changes colour when it has been gone.</summary>
public class UILineControl : MeshGraphic
{
    private const float Step = 22f;
    private const float Dash = 12f;

    private readonly Color m_oriColor = Color.Hex(0x5B6AA8, 0.75f);
    private readonly Color m_changeColor = Color.White;

    public UILineControl() => Color = m_oriColor;

    /// <summary>Shares of the rectangle.</summary>
    public required Vector2 from { get; init; }

    public required Vector2 to { get; init; }

    /// <summary>A way that has been gone stays gone.</summary>
    public void setLineEnble(bool isEnabled)
    {
        if (isEnabled)
            Color = m_changeColor;
    }

    protected override void Build(CanvasMesh mesh)
    {
        Rect area = this.Rect().Rect;
        Vector2 start = area.Min + (area.Size * from);
        Vector2 way = area.Min + (area.Size * to) - start;
        float length = way.Length();
        Vector2 direction = way / MathF.Max(length, 1f);
        for (float passed = Step; passed + Dash < length; passed += Step)
            mesh.Line(start + (direction * passed), start + (direction * (passed + Dash)), 7f, Color.White);
    }
}
