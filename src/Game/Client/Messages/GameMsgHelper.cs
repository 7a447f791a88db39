namespace Fernhoof.Client;

/// <summary>The message bus of the game: world, rules and screens tell each other through it what happened.</summary>
public class GameMsgHelper : MsgHelper<GameMsgHelper>
{
    /// <summary>Posts a message; nothing happens before the bus woke.</summary>
    public static void post(Msg msg)
    {
        if (!isNullInstance())
            instance.add(msg);
    }
}
