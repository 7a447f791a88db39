using Fernhoof.Farm;

namespace Fernhoof.Unused;

public class C2S_DonePartTimeJob : C2S
{
    public ePartTimeJobId id;

    public C2S_DonePartTimeJob() => m_pid = (int)eProtocol.DonePartTimeJob;
}

public class S2C_DonePartTimeJob : S2C
{
    public LevelExp levelExp = null!;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
}

/// <summary>Jobs pay when their reward is taken; there is nothing to do at the end of the mini-game itself.</summary>
public class ProtocolDonePartTimeJob : GameProtocol<C2S_DonePartTimeJob, S2C_DonePartTimeJob>
{
    protected override S2C_DonePartTimeJob answer(C2S_DonePartTimeJob request) => new();
}
