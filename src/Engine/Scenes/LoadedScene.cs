namespace Engine.Scenes;

/// <summary>A scene that is in the world now; its top-level objects leave with it.</summary>
public sealed class LoadedScene(string name)
{
    public string Name { get; } = name;
    public bool IsLoaded { get; internal set; }

    public override string ToString() => Name;
}
