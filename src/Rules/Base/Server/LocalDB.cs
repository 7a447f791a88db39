namespace MurvexHelper;

/// <summary>One saved database: a record stored under its name. It never saves itself.</summary>
public abstract class LocalDB
{
    [Serialized] private bool m_isUsed;
    [Serialized] private string m_name = "";

    /// <summary>Handed out since it was last written: the next save writes it.</summary>
    public bool isUsed
    {
        get => m_isUsed;
        set => m_isUsed = value;
    }

    public string name => m_name;

    /// <summary>Runs once in the life of a save: fills the values of a new game.</summary>
    public virtual void initialize(string _name) => m_name = _name;

    /// <summary>Runs after each load: mends what an earlier version wrote.</summary>
    public virtual void checkValid()
    {
    }

    /// <summary>Runs after each load: a database that keeps times moves them.</summary>
    public virtual void shiftTimes(TimeShift shift)
    {
    }
}
