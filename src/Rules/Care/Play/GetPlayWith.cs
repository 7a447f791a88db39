/*
 * Returns the state of all tricks. Waits that have run out are cleared first, so the answer shows
 * those tricks as ready, with no refusals.
 */
namespace Fernhoof.Care;

public class C2S_GetPlayWith : C2S
{
    public C2S_GetPlayWith() => m_pid = (int)eProtocol.GetPlayWith;
}

public class S2C_GetPlayWith : S2C
{
    public LocalPlayWiths playWiths = null!;
}

public class ProtocolGetPlayWith : GameProtocol<C2S_GetPlayWith, S2C_GetPlayWith>
{
    protected override S2C_GetPlayWith answer(C2S_GetPlayWith request)
    {
        var playWiths = getDB<PlayWithDB>(eDB.PlayWith).playWiths;
        playWiths.checkCoolTime();
        return new S2C_GetPlayWith { playWiths = playWiths };
    }
}
