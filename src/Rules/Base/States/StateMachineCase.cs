namespace MurvexHelper;

/// <summary>One phase of a <see cref="StateMachine"/>. The same object is begun and ended as often as it is chosen.</summary>
public class StateMachineCase
{
    protected StateMachine m_stateMachine = null!;

    public virtual void initialize(StateMachine stateMachine)
    {
        if (Logx.isActive)
            Logx.assert(stateMachine is not null, "Invalid StateMachineCase.initialize() parameter, stateMachine is null");
        m_stateMachine = stateMachine!;
    }

    public virtual void begin(object?[]? args)
    {
    }

    public virtual void end()
    {
    }

    public virtual void update()
    {
    }

    public virtual void fixed_update()
    {
    }

    protected void setCase(int key, params object?[]? args) => m_stateMachine.setCase(key, args);
}
