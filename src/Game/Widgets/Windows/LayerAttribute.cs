using System.Reflection;

namespace Fernhoof.Widgets;

/// <summary>Beside the template of a window: the layer that it is opened in, whoever opens it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LayerAttribute(eUIPos layer) : Attribute
{
    private static readonly Lazy<Dictionary<string, eUIPos>> s_layers = new(findAll);

    public eUIPos layer { get; } = layer;

    /// <summary>The bottom layer for a template that names none.</summary>
    public static eUIPos find(string path) => s_layers.Value.GetValueOrDefault(path);

    private static Dictionary<string, eUIPos> findAll() => typeof(LayerAttribute).Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Where(static method => method.IsDefined(typeof(LayerAttribute)))
        .ToDictionary(static method => method.GetCustomAttribute<TemplateAttribute>()!.Path, static method => method.GetCustomAttribute<LayerAttribute>()!.layer);
}
