namespace MurvexHelper;

/// <summary>What screens and server hand each other. Fields are live records, not copies.</summary>
public abstract class LocalPacket;

/// <summary>A request. Each class of request sets its own id.</summary>
public abstract class C2S : LocalPacket
{
    protected int m_pid;

    public int pid => m_pid;
}

/// <summary>An answer, with the reason when the request was refused.</summary>
public abstract class S2C : LocalPacket
{
    private int m_error;

    public int error => m_error;

    public bool isSuccess => m_error == 0;

    /// <summary>An answer that holds nothing but the reason of the refusal.</summary>
    public static T createError<T>(int _error)
        where T : S2C, new() => new() { m_error = _error };
}
