/*
 * Request without parameters to start the follow event; the reply adds no fields of its own.
 */
namespace Fernhoof;

public class C2S_StartHorseFollowEvent : C2S
{
    public C2S_StartHorseFollowEvent() => m_pid = (int)eProtocol.StartHorseFollowEvent;
}

public class S2C_StartHorseFollowEvent : S2C;
