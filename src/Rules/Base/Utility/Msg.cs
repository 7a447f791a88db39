namespace MurvexHelper;

/// <summary>
/// A command to whoever shows or does something. It carries its parameters, finds its receiver, and does nothing when
/// that is absent.
/// </summary>
public abstract class Msg
{
    public abstract void action();

    /// <summary>Names the message in the trace.</summary>
    public virtual string toString() => ToString() ?? "";
}
