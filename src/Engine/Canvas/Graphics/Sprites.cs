using Engine.Diagnostics;
using Engine.Resources;

namespace Engine.Canvas.Graphics;

/// <summary>The game's icon set, by name.</summary>
public static class Sprites
{
    private const string Folder = "icons/";
    private static readonly HashSet<string> s_missed = [];

    /// <summary>Of all icons there are, in order.</summary>
    public static IReadOnlyList<string> Names =>
        [.. Directory.GetFiles(Path.Combine(ResourceStore.Folder, Folder), "*.icon").Select(static file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal)];

    /// <summary>Null, and one line in the log, for a name that no icon has; null for no name.</summary>
    public static Sprite? Find(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        var sprite = ResourceStore.Load<Sprite>(Folder + name);
        if (sprite is null && s_missed.Add(name))
            Log.Warning($"There is no icon '{name}'.");
        return sprite;
    }

    public static bool Exists(string name) => ResourceStore.Load<Sprite>(Folder + name) is not null;

    /// <summary>The file starts with the drawing's width and height.</summary>
    internal static Sprite? Read(string path)
    {
        if (ResourceStore.ReadBytes(path + ".icon") is not { } bytes)
            return null;
        return Sprite.FromDrawing(Path.GetFileName(path), BitConverter.ToSingle(bytes, 0), BitConverter.ToSingle(bytes, 4), bytes[8..]);
    }
}
