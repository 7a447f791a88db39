/*
 * Walks the objects of a canvas depth first and appends the enabled graphics near the visible
 * area, parents before children, which makes the list back to front. Opacity, clip and pointer
 * flag go down the recursion as plain arguments, so what a group or mask changes reaches its own
 * branch but never its siblings. Inactive objects, and those without a RectTransform, end their
 * branch.
 */
using System.Numerics;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Objects;

namespace Engine.Canvas;

/// <summary>Lists what can be seen of a canvas in drawing order. What masks hide costs next to nothing.</summary>
internal static class CanvasWalk
{
    private static readonly Rect Everywhere = new(-1e6f, -1e6f, 2e6f, 2e6f);

    public static void Collect(CanvasRoot root, List<VisibleGraphic> into)
    {
        if (root.Owner.ActiveSelf)
            Visit(root.Owner, 1f, Everywhere, true, into);
    }

    public static Rect BoundsOf(RectTransform transform)
    {
        var rect = transform.Rect;
        var world = transform.WorldMatrix;
        var center = Vector3.Transform(new Vector3(rect.Center, 0f), world);
        // Absolute values give the upright box around a turned rectangle: 100 by 20 at scale 0.01,
        // turned by 90 degrees, becomes 0.2 wide and 1 high.
        float x = (MathF.Abs(world.M11) * rect.Width) + (MathF.Abs(world.M21) * rect.Height);
        float y = (MathF.Abs(world.M12) * rect.Width) + (MathF.Abs(world.M22) * rect.Height);
        return new(center.X - (x * 0.5f), center.Y - (y * 0.5f), x, y);
    }

    private static void Visit(SceneObject node, float alpha, Rect clip, bool stopsPointer, List<VisibleGraphic> into)
    {
        if (node.Transform is not RectTransform rect)
            return;
        var bounds = BoundsOf(rect);
        // Rows of a list reach little beyond their rectangles, so a row far outside the mask is skipped as a whole.
        if (clip != Everywhere && rect.Parent is RectTransform { Group: not null } && !bounds.Grow(bounds.Height * 0.5f).Overlaps(clip))
            return;

        bool masks = false;
        foreach (var component in node.Components)
        {
            if (!component.Enabled)
                continue;
            if (component is CanvasGroup group)
            {
                alpha *= group.Alpha;
                stopsPointer &= group.StopsPointer;
            }
            else if (component is RectMask)
            {
                masks = true;
            }
        }
        // An invisible branch is left out only if it also lets the pointer through; otherwise it
        // is still listed with its flag.
        if (alpha <= 0.002f && !stopsPointer)
            return;
        foreach (var component in node.Components)
        {
            if (component is Graphic { Enabled: true } graphic && bounds.Grow(0.3f).Overlaps(clip))
                into.Add(new(graphic, alpha, clip, bounds, stopsPointer));
        }

        // Narrowed only after the object's own graphics were listed, so a mask cuts its children
        // but not itself.
        if (masks)
            clip = clip.Intersect(bounds);
        if (clip.IsEmpty)
            return;
        var children = node.Children;
        for (int i = 0; i < children.Count; i++)
        {
            if (children[i].ActiveSelf)
                Visit(children[i], alpha, clip, stopsPointer, into);
        }
    }
}
