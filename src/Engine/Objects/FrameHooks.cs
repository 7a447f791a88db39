/*
 * Sorts running components into one list per frame hook, so that a round goes only through those
 * whose class overrides that hook. Component calls Add and Remove as it begins and stops running,
 * and Add also queues what has not started yet. StartNewOnes empties that queue, and until it has
 * reached a component the rounds pass over it, even though it is already listed.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Objects;

/// <summary>The running components that have something to do each frame. Classes without a frame hook cost nothing.</summary>
internal sealed class FrameHooks
{
    [Flags]
    private enum Hook
    {
        None = 0,
        Update = 1,
        Late = 2,
        Fixed = 4,
    }

    /// <summary>
    /// Reflection runs once for a type and the answer is kept here, shared by all instances.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Hook> Overridden = new();

    private readonly CallList _update = new();
    private readonly CallList _late = new();
    private readonly CallList _fixed = new();
    private readonly List<Component> _toStart = [];

    public void Add(Component component)
    {
        if (!component.IsStarted)
            _toStart.Add(component);
        var hooks = HooksOf(component.GetType());
        if (hooks.HasFlag(Hook.Update))
            _update.Add(component);
        if (hooks.HasFlag(Hook.Late))
            _late.Add(component);
        if (hooks.HasFlag(Hook.Fixed))
            _fixed.Add(component);
    }

    public void Remove(Component component)
    {
        // A component switched off before its start leaves the queue; the next Add puts it back at
        // the end.
        _toStart.Remove(component);
        var hooks = HooksOf(component.GetType());
        if (hooks.HasFlag(Hook.Update))
            _update.Remove(component);
        if (hooks.HasFlag(Hook.Late))
            _late.Remove(component);
        if (hooks.HasFlag(Hook.Fixed))
            _fixed.Remove(component);
    }

    /// <summary>Also starts what a start itself brings into being.</summary>
    public void StartNewOnes()
    {
        // No increment: removing the entry moves the next one down to the same index. It is
        // removed before the call because the start may itself change the queue.
        for (int i = 0; i < _toStart.Count;)
        {
            var component = _toStart[i];
            _toStart.RemoveAt(i);
            component.Start();
        }
    }

    public void Update() => _update.Call(static c => c.OnUpdate());

    public void LateUpdate() => _late.Call(static c => c.OnLateUpdate());

    public void FixedUpdate() => _fixed.Call(static c => c.OnFixedUpdate());

    private static Hook HooksOf(Type type) => Overridden.GetOrAdd(type, static t =>
    {
        var hooks = Hook.None;
        if (Overrides(t, nameof(Component.OnUpdate)))
            hooks |= Hook.Update;
        if (Overrides(t, nameof(Component.OnLateUpdate)))
            hooks |= Hook.Late;
        if (Overrides(t, nameof(Component.OnFixedUpdate)))
            hooks |= Hook.Fixed;
        return hooks;
    });

    /// <summary>
    /// An override inherited from a class between counts too, since only the untouched base method
    /// is declared by Component.
    /// </summary>
    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);

    /// <summary>Keeps order, and bears being changed while it is being called: who joins waits for the next round.</summary>
    private sealed class CallList
    {
        private readonly List<Component?> _items = [];
        private readonly Dictionary<Component, int> _places = new(ReferenceEqualityComparer.Instance);
        private int _gaps;

        public void Add(Component component)
        {
            _places[component] = _items.Count;
            _items.Add(component);
        }

        public void Remove(Component component)
        {
            if (!_places.Remove(component, out int place))
                return;
            // The slot is emptied, not removed, so that the indices in _places and in a running
            // Call still fit.
            _items[place] = null;
            _gaps++;
        }

        public void Call(Action<Component> hook)
        {
            // With 40 slots, 20 gaps stay and 21 are cleared out.
            if (_gaps > 16 && _gaps > _items.Count / 2)
                Compact();
            int count = _items.Count;
            for (int i = 0; i < count; i++)
            {
                // Read at its turn, so a component removed earlier in this round is not called.
                if (_items[i] is { IsStarted: true } component)
                    World.Guard(component, hook);
            }
        }

        private void Compact()
        {
            _items.RemoveAll(static item => item is null);
            for (int i = 0; i < _items.Count; i++)
                _places[_items[i]!] = i;
            _gaps = 0;
        }
    }
}
