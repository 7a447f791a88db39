using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>Keeps two ornaments at the sides of a text, however wide the text is.</summary>
public class UITextSideAttacher : Component
{
    public RectTransform? m_left;
    public RectTransform? m_right;
    public float m_spacing;

    private Label? m_text;
    private float m_prevPreferrdWidth;

    public void run()
    {
        if (m_text is null || m_text.PreferredSize.X == m_prevPreferrdWidth)
            return;

        m_prevPreferrdWidth = m_text.PreferredSize.X;
        var place = (RectTransform)m_text.Transform;
        float middle = place.AnchoredPosition.X;
        // A text that is wider than its place is made smaller, or wraps.
        float reach = (MathF.Min(m_prevPreferrdWidth, place.Size.X) / 2f) + m_spacing;
        move(m_left, middle - reach);
        move(m_right, middle + reach);
    }

    protected override void OnWake()
    {
        m_text = GetComponent<Label>();
        if (Logx.isActive)
            Logx.assert(m_text is not null, "no have Text, ParentsName : {0}, Name : {1}", Owner.Parent?.Name, Owner.Name);
    }

    protected override void OnLateUpdate() => run();

    private static void move(RectTransform? side, float x)
    {
        if (side is not null)
            side.AnchoredPosition = new Vector2(x, side.AnchoredPosition.Y);
    }
}
