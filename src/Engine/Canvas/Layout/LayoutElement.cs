using Engine.Objects;

namespace Engine.Canvas.Layout;

/// <summary>What the group above should know about its object.</summary>
public sealed class LayoutElement : Component
{
    private float _grow;
    private bool _isIgnored;

    /// <summary>Replaces what the content asks for.</summary>
    public float? Width { get; init; }
    public float? Height { get; init; }

    /// <summary>Its share of the room that is left over along the group's direction; 0 keeps its size.</summary>
    public float Grow
    {
        get => _grow;
        set => Change(ref _grow, value);
    }

    /// <summary>Stays where it is; the group arranges the others as if it were not there.</summary>
    public bool IsIgnored
    {
        get => _isIgnored;
        set => Change(ref _isIgnored, value);
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        if (Owner?.Transform is RectTransform rect)
            rect.MarkLayout();
    }
}
