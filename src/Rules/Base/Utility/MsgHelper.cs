namespace MurvexHelper;

/// <summary>The message bus. It has no queue: a message has done its work when <see cref="add"/> returns.</summary>
public abstract class MsgHelper<T> : MonoSingleton<T>
    where T : MsgHelper<T>
{
    public void add(Msg msg)
    {
        if (Logx.isActive)
        {
            Logx.assert(msg is not null, "msg is null");
            if (msg is not null)
                Logx.trace("<color=yellow>Msg -> {0}</color>", msg.toString());
        }

        msg?.action();
    }
}
