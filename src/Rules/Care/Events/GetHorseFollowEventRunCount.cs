/*
 * Reports how many follow events have been counted in HorseEventDB. ProtocolStartHorseFollowEvent
 * raises that number, and a next-day login sets it back to zero.
 */
namespace Fernhoof.Care;

public class C2S_GetHorseFollowEventRunCount : C2S
{
    public C2S_GetHorseFollowEventRunCount() => m_pid = (int)eProtocol.GetHorseFollowEventRunCount;
}

public class S2C_GetHorseFollowEventRunCount : S2C
{
    public int count;
}

public class ProtocolGetHorseFollowEventRunCount : GameProtocol<C2S_GetHorseFollowEventRunCount, S2C_GetHorseFollowEventRunCount>
{
    protected override S2C_GetHorseFollowEventRunCount answer(C2S_GetHorseFollowEventRunCount request) =>
        new() { count = getDB<HorseEventDB>(eDB.HorseEvent).followEventRunCount };
}
