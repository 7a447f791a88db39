namespace MurvexHelper;

/// <summary>
/// Handles one kind of request. It lives as long as the server and keeps nothing between two calls. A handler has the
/// form that its callers use: direct, or with a callback.
/// </summary>
public abstract class LocalProtocol
{
    public virtual S2C? process(C2S c2s)
    {
        if (Logx.isActive)
            Logx.error("Need override process");
        return null;
    }

    /// <summary>
    /// Answers by calling <paramref name="successCallback"/> with the request, its answer and
    /// <paramref name="returnCallback"/>: exactly once, at once or in a later frame.
    /// </summary>
    public virtual void processCallback<T>(C2S c2s, Action<C2S, S2C, Action<T>?> successCallback, Action<T>? returnCallback)
        where T : S2C
    {
        if (Logx.isActive)
            Logx.error("Need override process");
    }
}
