namespace MurvexHelper;

/// <summary>
/// The root component of a loaded scene. It passes the frames on to its state machine, when it has one. The next load
/// disposes it before the scene leaves.
/// </summary>
public abstract class Scene : Disposable
{
    protected StateMachine? m_stateMachine;

    /// <summary>Set-up of the scene; runs when it starts.</summary>
    public virtual void initialize()
    {
    }

    public virtual void update() => m_stateMachine?.update();

    public virtual void fixed_update() => m_stateMachine?.fixed_update();

    public void initStateMachine<T>(int defaultKey, params object?[]? defaultArgs)
        where T : StateMachine, new()
    {
        m_stateMachine = new T();
        m_stateMachine.initialize();
        setStateMachineCase(defaultKey, defaultArgs);
    }

    public virtual void setStateMachineCase(int key, params object?[]? args) => m_stateMachine?.setCase(key, args);

    /// <summary>Key of the current case; -1 without one.</summary>
    public int getCurState() => m_stateMachine?.getCurCase() ?? -1;

    protected override void OnStart() => initialize();

    protected override void OnUpdate() => update();

    protected override void OnFixedUpdate() => fixed_update();
}
