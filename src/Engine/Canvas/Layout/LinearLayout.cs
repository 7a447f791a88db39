/*
 * Lines up the active children along one axis, fixed by the subclass, and aligns or fills them on
 * the other. Measure reports the room they ask for; Arrange hands out the room the rectangle has,
 * first taking off gaps and fixed sizes, then dividing the rest by share. The layout pass runs
 * axis 0 before axis 1, so heights are worked out from widths already placed.
 */
namespace Engine.Canvas.Layout;

/// <summary>One after the other, along an axis.</summary>
public abstract class LinearLayout(int along) : LayoutGroup
{
    private float _spacing;
    private ChildSize _childWidth;
    private ChildSize _childHeight;

    public float Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    public ChildSize ChildWidth
    {
        get => _childWidth;
        set => Change(ref _childWidth, value);
    }

    public ChildSize ChildHeight
    {
        get => _childHeight;
        set => Change(ref _childHeight, value);
    }

    internal override float Measure(int axis)
    {
        float total = 0f;
        var children = Arranged();
        foreach (var child in children)
        {
            // Wanted treats Fill like Preferred, so filling children still ask for their content's
            // size here.
            float size = Sizing.Wanted(child, axis, Rule(axis));
            total = axis == along ? total + size : MathF.Max(total, size);
        }
        if (axis == along && children.Count > 1)
            total += _spacing * (children.Count - 1);
        return total + PaddingAlong(axis);
    }

    internal override void Arrange(int axis)
    {
        var children = Arranged();
        float room = Sizing.Along(this.Rect().Size, axis) - PaddingAlong(axis);
        var rule = Rule(axis);
        if (axis != along)
        {
            foreach (var child in children)
            {
                float size = rule == ChildSize.Fill ? room : Sizing.Wanted(child, axis, rule);
                Sizing.Place(child, axis, Before(axis) + ((room - size) * AlignAlong(axis)), size);
            }
            return;
        }

        float spare = room - (_spacing * Math.Max(children.Count - 1, 0));
        float shares = 0f;
        foreach (var child in children)
        {
            float share = Share(child, rule);
            shares += share;
            if (share == 0f)
                spare -= Sizing.Wanted(child, axis, rule);
        }
        // Without shares the leftover only shifts the children; it is negative when they overflow,
        // so centred ones stick out at both ends.
        float at = Before(axis) + (shares == 0f ? spare * AlignAlong(axis) : 0f);
        foreach (var child in children)
        {
            float share = Share(child, rule);
            // Room 300, gaps of 10, one fixed child of 100 and two with Grow 1 and 2: spare is
            // 180, so they get 60 and 120. Max stops negative sizes when the fixed children use up
            // the room.
            float size = share > 0f ? MathF.Max(0f, spare * share / shares) : Sizing.Wanted(child, axis, rule);
            Sizing.Place(child, axis, at, size);
            at += size + _spacing;
        }
    }

    /// <summary>
    /// A positive Grow beats the rule; under Fill, a child without one counts as 1.
    /// </summary>
    private static float Share(RectTransform child, ChildSize rule)
    {
        var element = child.Owner.GetComponent<LayoutElement>();
        if (element is { Grow: > 0f })
            return element.Grow;
        return rule == ChildSize.Fill ? 1f : 0f;
    }

    private ChildSize Rule(int axis) => axis == 0 ? _childWidth : _childHeight;
}

/// <summary>From left to right.</summary>
public sealed class HorizontalLayout() : LinearLayout(0)
{
}

/// <summary>From top to bottom.</summary>
public sealed class VerticalLayout() : LinearLayout(1)
{
}
