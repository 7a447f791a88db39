/*
 * Request without parameters for the play-with records; the handler must set playWiths in the
 * reply.
 */
namespace Fernhoof;

public class C2S_GetPlayWith : C2S
{
    public C2S_GetPlayWith() => m_pid = (int)eProtocol.GetPlayWith;
}

public class S2C_GetPlayWith : S2C
{
    public LocalPlayWiths playWiths = null!;
}
