namespace Fernhoof;

/// <summary>Jobs pay when their reward is taken; there is nothing to do at the end of the mini-game itself.</summary>
public class ProtocolDonePartTimeJob : GameProtocol<C2S_DonePartTimeJob, S2C_DonePartTimeJob>
{
    protected override S2C_DonePartTimeJob answer(C2S_DonePartTimeJob request) => new();
}
