namespace Engine.Resources;

/// <summary>Marks a static function without parameters that builds an object tree, and gives it the path it is asked for by.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
