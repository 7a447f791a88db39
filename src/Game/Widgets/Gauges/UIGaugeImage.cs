using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>One bar that shows a share of its full length.</summary>
public class UIGaugeImage : Component
{
    public eType m_type = eType.SizeDelta;

    private Image? m_image;
    private Vector2? m_oriSizeDelta;

    public enum eType
    {
        /// <summary>The image is filled up to the share.</summary>
        FillAmount,

        /// <summary>The rectangle is made as wide as the share. It needs a fixed width.</summary>
        SizeDelta,
    }

    public Color color
    {
        get => m_image?.Color ?? Color.White;
        set
        {
            if (m_image is not null)
                m_image.Color = value;
        }
    }

    /// <summary>The full length, and the height.</summary>
    public Vector2 oriSizeDelta => m_oriSizeDelta ?? this.Rect().Size;

    public float fillAmount
    {
        set
        {
            initialize();
            if (m_image is null)
                return;

            float share = MathF.Min(value, 1f);
            if (m_type == eType.SizeDelta)
                this.Rect().Size = oriSizeDelta with { X = share * oriSizeDelta.X };
            else
                m_image.FillAmount = share;
        }
    }

    protected override void OnWake() => initialize();

    private void initialize()
    {
        if (m_image is not null)
            return;

        m_image = GetComponent<Image>();
        if (Logx.isActive)
            Logx.assert(m_image is not null, "m_image is null");
        if (m_type != eType.SizeDelta)
            return;

        this.Rect().Pivot = new(0f, 0.5f);
        m_oriSizeDelta = this.Rect().Size;
    }
}
