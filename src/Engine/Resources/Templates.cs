using System.Reflection;
using Engine.Objects;
using Engine.Scenes;

namespace Engine.Resources;

/// <summary>All functions marked with <see cref="TemplateAttribute"/> or <see cref="SceneSourceAttribute"/>, by their paths.</summary>
public static class Templates
{
    private static readonly Dictionary<string, Func<SceneObject>> s_objects = new(StringComparer.Ordinal);
    private static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> s_scenes = new(StringComparer.Ordinal);
    private static readonly HashSet<Assembly> s_known = [];

    public static IReadOnlyCollection<string> Paths => s_objects.Keys;

    public static IReadOnlyCollection<string> SceneNames => s_scenes.Keys;

    /// <summary>Finds the marked functions of an assembly; a second call for it does nothing.</summary>
    public static void Register(Assembly assembly)
    {
        if (!s_known.Add(assembly))
            return;
        const BindingFlags everyStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var method in assembly.GetTypes().SelectMany(static type => type.GetMethods(everyStatic)))
        {
            foreach (var mark in method.GetCustomAttributes<TemplateAttribute>())
                AddOnce(s_objects, mark.Path, method.CreateDelegate<Func<SceneObject>>());
            foreach (var mark in method.GetCustomAttributes<SceneSourceAttribute>())
                AddOnce(s_scenes, mark.Name, method.CreateDelegate<Func<IEnumerable<SceneObject>>>());
        }
    }

    /// <summary>A new, sleeping tree; null when nothing has that path.</summary>
    public static SceneObject? Build(string path) => s_objects.TryGetValue(path, out var build) ? build() : null;

    public static bool Exists(string path) => s_objects.ContainsKey(path);

    /// <summary>Another attribute of the function that builds that path; null when it has none.</summary>
    public static T? FindMark<T>(string path)
        where T : Attribute => s_objects.GetValueOrDefault(path)?.Method.GetCustomAttribute<T>();

    internal static Func<IEnumerable<SceneObject>>? FindScene(string name) => s_scenes.GetValueOrDefault(name);

    private static void AddOnce<T>(Dictionary<string, T> known, string path, T build)
    {
        if (!known.TryAdd(path, build))
            throw new InvalidOperationException($"Two functions build '{path}'.");
    }
}
