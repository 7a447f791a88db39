namespace Fernhoof.Base;

/// <summary>A rule that may have to wait for an outside service. It calls <c>done</c> exactly once.</summary>
public abstract class GameServiceProtocol<TRequest, TAnswer> : GameProtocol
    where TRequest : C2S
    where TAnswer : S2C, new()
{
    public sealed override void processCallback<T>(C2S c2s, Action<C2S, S2C, Action<T>?> successCallback, Action<T>? returnCallback) =>
        answer((TRequest)c2s, s2c => successCallback(c2s, s2c, returnCallback));

    protected abstract void answer(TRequest request, Action<TAnswer> done);

    protected static TAnswer refuse(eProtocolError error) => S2C.createError<TAnswer>((int)error);
}
