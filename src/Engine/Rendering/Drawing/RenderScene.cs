using System.Runtime.CompilerServices;
using Engine.Objects;

namespace Engine.Rendering.Drawing;

/// <summary>What can be seen in one world now. Components enter and leave it as they are switched on and off.</summary>
internal sealed class RenderScene
{
    private static readonly ConditionalWeakTable<World, RenderScene> s_scenes = [];

    private readonly Dictionary<Type, object> _lists = [];

    public static RenderScene Of(World world) => s_scenes.GetOrCreateValue(world);

    public List<T> All<T>() where T : Component
    {
        if (_lists.TryGetValue(typeof(T), out object? list))
            return (List<T>)list;
        var made = new List<T>();
        _lists[typeof(T)] = made;
        return made;
    }

    public T? First<T>() where T : Component => All<T>() is { Count: > 0 } list ? list[0] : null;

    public static void Enter<T>(T component) where T : Component => Of(component.World).All<T>().Add(component);

    public static void Leave<T>(T component) where T : Component => Of(component.World).All<T>().Remove(component);
}
