using Engine.Objects;

namespace Engine.Canvas.Controls;

/// <summary>Shows how far a list is scrolled: a handle in the rectangle of this object, gone while everything fits.</summary>
public sealed class ScrollBar : Component
{
    private const float ShortestHandle = 40f;

    public required ScrollRect Scroll { get; init; }
    public required SceneObject Handle { get; init; }

    protected internal override void OnLateUpdate()
    {
        bool needed = Scroll.Hidden.Y > 1f;
        Handle.SetActive(needed);
        if (!needed)
            return;
        float track = this.Rect().Height;
        float height = MathF.Max(ShortestHandle, track * Scroll.View.Height / Scroll.Content.Height);
        var rect = Handle.Rect();
        rect.Anchor = new(0.5f, 1f);
        rect.Pivot = new(0.5f, 1f);
        rect.SizeDelta = new(this.Rect().Width, height);
        rect.AnchoredPosition = new(0f, -(track - height) * (1f - Scroll.VerticalPosition));
    }
}
