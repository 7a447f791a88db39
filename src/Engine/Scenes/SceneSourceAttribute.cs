namespace Engine.Scenes;

/// <summary>
/// Marks a static function without parameters that builds a scene: <c>IEnumerable&lt;SceneObject&gt;</c>, its top-level
/// objects one by one. The loader may draw a frame between two of them.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneSourceAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
