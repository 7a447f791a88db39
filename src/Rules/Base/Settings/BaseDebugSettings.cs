namespace MurvexHelper;

/// <summary>The debug switch and what the trace shows while it is on. Off in what players get.</summary>
public class BaseDebugSettings
{
    [Serialized] private bool m_isDebug;
    [Serialized] private Log m_log = new();
    [Serialized] private eLanguage m_language = eLanguage.Kr;

    public bool isDebug
    {
        get => m_isDebug;
        set => m_isDebug = value;
    }

    public eLanguage language => m_language;

    public virtual void apply()
    {
        Logx.isActive = m_isDebug;
        Debugx.isActive = m_isDebug;
        if (!m_isDebug)
            return;

        Logx.setLevel(m_log.level);
        Logx.setFilter(m_log.filter);
    }

    public class Log
    {
        public Logx.eLevel level;
        public string filter = "";
    }
}
