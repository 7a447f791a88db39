using System.Numerics;
using Engine.Canvas.Graphics;
using Engine.Objects;

namespace Engine.Canvas.Layout;

/// <summary>Arranges the active children of its object, in their order.</summary>
public abstract class LayoutGroup : Component, ISized
{
    private Edges _padding;
    private Anchor _align = Anchor.TopLeft;

    public Edges Padding
    {
        get => _padding;
        set => Change(ref _padding, value);
    }

    /// <summary>Where the children lie if they don't fill the rectangle.</summary>
    public Anchor Align
    {
        get => _align;
        set => Change(ref _align, value);
    }

    public Vector2 PreferredSize => new(Measure(0), Measure(1));

    protected internal override void OnEnabled()
    {
        this.Rect().Group = this;
        this.Rect().MarkLayout();
    }

    protected internal override void OnDisabled() => this.Rect().Group = null;

    /// <summary>The room that children and padding take along an axis: 0 across, 1 upright.</summary>
    internal abstract float Measure(int axis);

    /// <summary>Sizes and places the children along one axis. Across comes first.</summary>
    internal abstract void Arrange(int axis);

    protected List<RectTransform> Arranged()
    {
        var arranged = new List<RectTransform>(Owner.Children.Count);
        foreach (var child in Owner.Children)
        {
            if (child is { ActiveSelf: true, Transform: RectTransform rect } && child.IsAlive() && child.GetComponent<LayoutElement>() is not { IsIgnored: true })
                arranged.Add(rect);
        }
        return arranged;
    }

    protected float Before(int axis) => axis == 0 ? _padding.Left : _padding.Top;

    protected float PaddingAlong(int axis) => axis == 0 ? _padding.Horizontal : _padding.Vertical;

    /// <summary>0 at the side where reading starts: left or top.</summary>
    protected float AlignAlong(int axis) => axis == 0 ? _align.Point().X : 1f - _align.Point().Y;

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (Owner?.Transform is RectTransform rect)
            rect.MarkLayout();
    }
}
