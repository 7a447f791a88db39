namespace MurvexHelper;

/// <summary>
/// Runs one of several cases at a time: a scene's phases, for example. The owner passes on its frames and fixed steps.
/// </summary>
public class StateMachine
{
    private readonly Dictionary<int, StateMachineCase> m_cases = [];
    private StateMachineCase? m_curCase;
    private int m_curCaseKey = -1;

    /// <summary>Subclasses add their cases here. The owner calls it once, then chooses the first case.</summary>
    public virtual void initialize()
    {
    }

    public virtual void update() => m_curCase?.update();

    public virtual void fixed_update() => m_curCase?.fixed_update();

    /// <summary>Key of the case in progress; -1 before the first.</summary>
    public int getCurCase() => m_curCaseKey;

    /// <summary>
    /// Ends the case in progress and begins the one of this key, which may be the same. Legal from inside a case; the
    /// inner change is complete before the outer call returns.
    /// </summary>
    public void setCase(int key, params object?[]? args)
    {
        if (!existKey(key))
        {
            if (Logx.isActive)
                Logx.error("Error setCase, not exist key : {0}", key);
            return;
        }

        // The leaving case still sees its own key as the current one.
        endCurCase();
        m_curCaseKey = key;
        m_curCase = m_cases[key];
        m_curCase.begin(args);
    }

    protected void addCase<T>(int key)
        where T : StateMachineCase, new()
    {
        if (existKey(key))
        {
            if (Logx.isActive)
                Logx.error("Failed StateMachine addCase, {0} is duplicated", key);
            return;
        }

        var added = new T();
        added.initialize(this);
        m_cases.Add(key, added);
    }

    private bool existKey(int key) => m_cases.ContainsKey(key);

    private void endCurCase()
    {
        StateMachineCase? leaving = m_curCase;
        m_curCase = null;
        leaving?.end();
    }
}
