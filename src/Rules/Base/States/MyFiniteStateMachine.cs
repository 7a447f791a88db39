namespace MurvexHelper;

public delegate bool CallbackObjectBool(object? obj);

public delegate R CallbackObjectR<out R>(object? obj);

/// <summary>
/// Runs a callback for each value of an enumeration: a switch that its owner fills once. It remembers the value before,
/// has no exit action, and ignores values without a callback.
/// </summary>
public class MyFiniteStateMachine<S>
    where S : struct, Enum
{
    private readonly Dictionary<MyStateTransition<S>, Transition> m_transitions = [];
    private S m_state;
    private S m_prevState;
    private bool m_isLocked;

    /// <summary>Number of values that have a callback.</summary>
    public int transitionCount => m_transitions.Count;

    public S GetState() => m_state;

    public S GetPrevState() => m_prevState;

    /// <summary>Sets the value without running its callback.</summary>
    public void Initialise(S state) => m_state = state;

    /// <summary>Several callbacks of one value all run, oldest first.</summary>
    public void AddTransition(S state, CallbackObject c)
    {
        bool isChain = m_transitions.TryGetValue(new(state), out Transition old) && old.isChain;
        m_transitions[new(state)] = new Transition(isChain ? old.run + c : c, isChain: true);
    }

    /// <summary>Does nothing when the value already has a callback.</summary>
    public void AddTransitionBool(S state, CallbackObjectBool c) =>
        m_transitions.TryAdd(new(state), new Transition(obj => c(obj), isChain: false));

    /// <inheritdoc cref="AddTransitionBool"/>
    public void AddTransitionR<R>(S state, CallbackObjectR<R> c) =>
        m_transitions.TryAdd(new(state), new Transition(obj => c(obj), isChain: false));

    /// <summary>The callback already sees its own value as the current one. Advancing to the same value runs it again.</summary>
    public void Advance(S nextState, object? obj = null)
    {
        if (m_isLocked || !m_transitions.TryGetValue(new(nextState), out Transition transition))
            return;

        m_prevState = m_state;
        m_state = nextState;
        transition.run(obj);
    }

    public void AdvanceBool(S nextState, object? obj = null) => Advance(nextState, obj);

    public void AdvanceR<R>(S nextState, object? obj = null) => Advance(nextState, obj);

    public void Lock() => m_isLocked = true;

    /// <summary>Goes back to the value before the last advance and runs its callback.</summary>
    public void Unlock()
    {
        m_isLocked = false;
        Advance(m_prevState);
    }

    private readonly record struct Transition(CallbackObject run, bool isChain);
}
