using Engine.Scenes;

namespace Engine.Objects;

/// <summary>
/// A named node of the world's tree: a place, an order among its siblings, children and components.
/// A new object sleeps: nothing of it runs until it, or an object above it, is added to the world. So a tree can be
/// built and wired in any order, and then wakes as a whole, parents first.
/// </summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;

    public SceneObject(string name = "Object", Transform? transform = null)
    {
        Name = name;
        Transform = transform ?? new Transform();
        if (Transform.Owner is not null)
            throw new InvalidOperationException($"The transform of '{name}' already belongs to '{Transform.Owner.Name}'.");
        Transform.Owner = this;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras choose by it what they draw.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; }
    public SceneObject? Parent { get; private set; }

    /// <summary>Null while the object sleeps outside the world.</summary>
    public World? World { get; private set; }

    /// <summary>The scene that it leaves with; null for objects that outlive scenes.</summary>
    public LoadedScene? Scene => Parent is { } parent ? parent.Scene : RootScene;

    internal LoadedScene? RootScene { get; set; }
    internal bool IsDestroyed { get; private set; }

    /// <summary>In sibling order, which is also the drawing order of interface parts.</summary>
    public IReadOnlyList<SceneObject> Children
    {
        get => _children;
        init
        {
            foreach (var child in value)
                child.SetParent(this, keepWorld: false);
        }
    }

    public IReadOnlyList<Component> Components
    {
        get => _components;
        init
        {
            foreach (var component in value)
                Add(component);
        }
    }

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf
    {
        get => _active;
        set => SetActive(value);
    }

    public bool ActiveInHierarchy => _active && (Parent?.ActiveInHierarchy ?? true);

    /// <summary>Names from the root down, for messages.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Parent?.Transform.OnChildrenChanged();
        }
    }

    private List<SceneObject>? Siblings => Parent?._children ?? World?.RootList;

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public void SetActive(bool active)
    {
        if (_active == active || IsDestroyed)
            return;
        _active = active;
        Parent?.Transform.OnChildrenChanged();
        if (World is not null && (Parent?.ActiveInHierarchy ?? true))
            RefreshTree();
    }

    /// <summary>
    /// Moves the object under another, or to the top with null. With <paramref name="keepWorld"/> it stays where it is seen;
    /// otherwise it keeps its local values.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (IsDestroyed || ReferenceEquals(parent, Parent))
            return;
        if (parent is not null && parent.IsPartOf(this))
            throw new InvalidOperationException($"'{Path}' can't go below '{parent.Path}', which is a part of it.");
        if (parent is { IsDestroyed: true })
            throw new InvalidOperationException($"'{Name}' can't go below '{parent.Name}', which was destroyed.");

        var (position, rotation, scale) = (Transform.Position, Transform.Rotation, Transform.WorldScale);
        var world = parent is null ? World : parent.World;
        Siblings?.Remove(this);
        Parent?.Transform.OnChildrenChanged();
        if (parent is null && RootScene is null)
            RootScene = Scene;
        Parent = parent;
        if (parent is null)
            world?.RootList.Add(this);
        else
            parent._children.Add(this);

        if (keepWorld)
        {
            var above = parent?.Transform.WorldScale ?? System.Numerics.Vector3.One;
            Transform.LocalScale = new(Ratio(scale.X, above.X), Ratio(scale.Y, above.Y), Ratio(scale.Z, above.Z));
            Transform.Rotation = rotation;
            Transform.Position = position;
        }
        Transform.MarkTreeMoved();
        Transform.OnParentChanged();
        parent?.Transform.OnChildrenChanged();
        EnterWorld(world);
        RefreshTree();
    }

    private static float Ratio(float value, float by) => by == 0f ? value : value / by;

    /// <summary>Adds a component and returns it. On an object that is awake it wakes at once.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Owner is not null)
            throw new InvalidOperationException($"{component} can't also be worn by '{Name}'.");
        component.Owner = this;
        _components.Add(component);
        if (World is not null && ActiveInHierarchy)
        {
            component.Wake();
            component.RefreshRunning();
        }
        return component;
    }

    public T AddComponent<T>() where T : Component, new() => Add(new T());

    /// <summary>First component of this type or a type derived from it; interfaces work too.</summary>
    public T? GetComponent<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found && !component.IsDestroyed)
                return found;
        }
        return null;
    }

    /// <summary>The object itself first, then below it, depth first.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class =>
        GetComponentsInChildren<T>(includeInactive).FirstOrDefault();

    public IEnumerable<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        foreach (var each in Tree(includeInactive))
        {
            foreach (var component in each._components)
            {
                if (component is T found && !component.IsDestroyed)
                    yield return found;
            }
        }
    }

    /// <summary>It is that object, or lies somewhere below it.</summary>
    public bool IsPartOf(SceneObject whole)
    {
        for (var each = this; each is not null; each = each.Parent)
        {
            if (ReferenceEquals(each, whole))
                return true;
        }
        return false;
    }

    /// <summary>The object itself first, then the ones above.</summary>
    public T? GetComponentInParent<T>() where T : class
    {
        for (var each = this; each is not null; each = each.Parent)
        {
            if (each.GetComponent<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Child by name, or by a path such as "Panel/Title"; switched-off objects too.</summary>
    public SceneObject? Find(string path)
    {
        var each = this;
        foreach (string name in path.Split('/'))
        {
            each = each._children.Find(child => child.Name == name && !child.IsDestroyed);
            if (each is null)
                return null;
        }
        return each;
    }

    /// <summary>First object of that name anywhere below, depth first.</summary>
    public SceneObject? FindDescendant(string name) => Tree(true).Skip(1).FirstOrDefault(each => each.Name == name);

    /// <summary>This object and all below it, parents first.</summary>
    public IEnumerable<SceneObject> Tree(bool includeInactive = true)
    {
        if (IsDestroyed || (!includeInactive && !_active))
            yield break;
        yield return this;
        foreach (var child in _children.ToArray())
        {
            foreach (var each in child.Tree(includeInactive))
                yield return each;
        }
    }

    /// <summary>Goes away, with all below it, at the end of this frame. An object outside the world goes at once.</summary>
    public void Destroy()
    {
        if (World is null)
            DestroyNow();
        else
            World.DestroyLater(this);
    }

    public void Destroy(float afterSeconds) => World?.DestroyLater(this, afterSeconds);

    internal void DestroyNow()
    {
        if (IsDestroyed)
            return;
        foreach (var child in _children.ToArray())
            child.DestroyNow();
        foreach (var component in _components.ToArray())
            component.Destroy();
        IsDestroyed = true;
        Siblings?.Remove(this);
        Parent?.Transform.OnChildrenChanged();
        World?.CountObjects(-1);
        World = null;
    }

    internal void EnterWorld(World? world)
    {
        if (ReferenceEquals(World, world))
            return;
        World?.CountObjects(-1);
        World = world;
        world?.CountObjects(1);
        foreach (var child in _children)
            child.EnterWorld(world);
    }

    /// <summary>Wakes, enables or disables everything below after a switch, a parent or the world changed.</summary>
    internal void RefreshTree()
    {
        if (World is null)
            return;
        var all = Tree().ToArray();
        // Everything is awake before anything is enabled: parts may call each other from OnEnabled.
        foreach (var each in all)
        {
            if (each is { IsDestroyed: false, ActiveInHierarchy: true })
                each.ForComponents(static c => c.Wake());
        }
        foreach (var each in all)
        {
            if (each.IsDestroyed)
                continue;
            bool active = each.ActiveInHierarchy;
            each.ForComponents(static c => c.RefreshRunning());
            if (!active)
                each.ForComponents(static c => c.StopAllRoutines());
        }
    }

    private void ForComponents(Action<Component> action)
    {
        // By index: a hook may add further components, and those were woken by Add.
        for (int i = 0; i < _components.Count; i++)
            action(_components[i]);
    }

    public override string ToString() => Path;
}
