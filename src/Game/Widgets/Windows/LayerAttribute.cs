namespace Fernhoof.Widgets;

/// <summary>Beside the template of a window: the layer that it is opened in, whoever opens it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LayerAttribute(eUIPos layer) : Attribute
{
    public eUIPos layer { get; } = layer;

    /// <summary>The bottom layer for a template that names none.</summary>
    public static eUIPos find(string path) => Templates.FindMark<LayerAttribute>(path)?.layer ?? eUIPos.Bottom;
}
