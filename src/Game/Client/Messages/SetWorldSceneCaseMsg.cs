namespace Fernhoof.Client;

/// <summary>The scene goes on to another of its cases, at once.</summary>
public class SetWorldSceneCaseMsg(int caseType, params object?[] args) : Msg
{
    public int m_caseType = caseType;
    public object?[] m_args = args;

    public override void action() => WorldScene.instance()?.setStateMachineCase(m_caseType, m_args);
}
