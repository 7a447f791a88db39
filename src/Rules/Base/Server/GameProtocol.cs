namespace Fernhoof.Base;

/// <summary>
/// What every rule of the game can reach: the save databases and the data tables. Rules look everything up and test every price first, and only then change anything, so that a refused
/// request leaves the saved game as it was.
/// </summary>
public abstract class GameProtocol : LocalProtocol
{
    /// <summary>One body serves both ways of asking; only a rule that waits for a service answers later.</summary>
    public override void processCallback<T>(C2S c2s, Action<C2S, S2C, Action<T>?> successCallback, Action<T>? returnCallback)
    {
        if (process(c2s) is { } s2c)
            successCallback(c2s, s2c, returnCallback);
    }

    /// <summary>Marks the database used, so that the next save writes it.</summary>
    protected static T getDB<T>(eDB db) where T : LocalDB => LocalServer.instance.getDB<T>(db.ToString());

    protected static T getTable<T>(eTable key) where T : class =>
        GameTableHelper.instance.getTable<T>(key);

    protected static T? getRow<T>(eTable key, int row) where T : TableRow =>
        GameTableHelper.instance.getRow<T>(key, row);
}

/// <summary>A rule for one kind of request that answers at once.</summary>
public abstract class GameProtocol<TRequest, TAnswer> : GameProtocol
    where TRequest : C2S
    where TAnswer : S2C, new()
{
    public sealed override S2C process(C2S c2s) => answer((TRequest)c2s);

    protected abstract TAnswer answer(TRequest request);

    protected static TAnswer refuse(eProtocolError error) => S2C.createError<TAnswer>((int)error);
}
