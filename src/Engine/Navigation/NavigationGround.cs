using Engine.Objects;

namespace Engine.Navigation;

/// <summary>The ground of a scene, worn by one object; agents find it through their world.</summary>
public sealed class NavigationGround(NavigationGrid grid) : Component
{
    private readonly List<PathAgent> _agents = [];

    public NavigationGrid Grid { get; } = grid;

    internal IReadOnlyList<PathAgent> Agents => _agents;

    public static NavigationGround? Of(World world) => world.FindComponent<NavigationGround>();

    internal void Add(PathAgent agent) => _agents.Add(agent);

    internal void Remove(PathAgent agent) => _agents.Remove(agent);
}
