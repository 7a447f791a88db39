/*
 * Reads and writes rectangles one axis at a time, 0 for width and 1 for height, for the layout
 * groups and the layout pass. Wanted chooses between a child's current size and Preferred, which
 * lets a nested group measure its own children and so can recurse down the tree. Place turns a
 * distance and a size into the child's anchors, size and position.
 */
using System.Numerics;

namespace Engine.Canvas.Layout;

internal static class Sizing
{
    public static float Along(Vector2 size, int axis) => axis == 0 ? size.X : size.Y;

    /// <summary>The size that a group should count on for a child.</summary>
    public static float Wanted(RectTransform child, int axis, ChildSize rule) =>
        rule != ChildSize.Own || child.Fitter?.Fits(axis) == true ? Preferred(child, axis) : Along(child.Size, axis);

    /// <summary>What the content asks for; a rectangle without any keeps its size.</summary>
    public static float Preferred(RectTransform rect, int axis)
    {
        if (rect.Owner.GetComponent<LayoutElement>() is { } element && (axis == 0 ? element.Width : element.Height) is { } set)
            return set;
        if (rect.Group is { } group)
            return group.Measure(axis);
        // Stays negative without sized content; content that asks for 0 also falls back to the
        // rectangle's current size.
        float most = -1f;
        foreach (var component in rect.Owner.Components)
        {
            if (component is ISized sized)
                most = MathF.Max(most, Along(sized.PreferredSize, axis));
        }
        return most > 0f ? most : Along(rect.Size, axis);
    }

    /// <summary>Puts a child at a distance from the parent's left or top.</summary>
    public static void Place(RectTransform child, int axis, float at, float size)
    {
        if (axis == 0)
        {
            // Anchors that meet make SizeDelta the size itself, whatever the parent's size.
            child.AnchorMin = child.AnchorMin with { X = 0f };
            child.AnchorMax = child.AnchorMax with { X = 0f };
            child.SizeDelta = child.SizeDelta with { X = size };
            child.AnchoredPosition = child.AnchoredPosition with { X = at + (size * child.Pivot.X) };
        }
        else
        {
            child.AnchorMin = child.AnchorMin with { Y = 1f };
            child.AnchorMax = child.AnchorMax with { Y = 1f };
            child.SizeDelta = child.SizeDelta with { Y = size };
            // Y grows upward, so the distance from the top is negated: at 10, size 40 and pivot
            // 0.5 give -30.
            child.AnchoredPosition = child.AnchoredPosition with { Y = -at - (size * (1f - child.Pivot.Y)) };
        }
    }
}
