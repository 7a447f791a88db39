/*
 * Counts one more follow event in HorseEventDB. The answer carries no data;
 * ProtocolGetHorseFollowEventRunCount reads the new number.
 */
namespace Fernhoof.Care;

public class C2S_StartHorseFollowEvent : C2S
{
    public C2S_StartHorseFollowEvent() => m_pid = (int)eProtocol.StartHorseFollowEvent;
}

public class S2C_StartHorseFollowEvent : S2C;

public class ProtocolStartHorseFollowEvent : GameProtocol<C2S_StartHorseFollowEvent, S2C_StartHorseFollowEvent>
{
    protected override S2C_StartHorseFollowEvent answer(C2S_StartHorseFollowEvent request)
    {
        getDB<HorseEventDB>(eDB.HorseEvent).followEventRunCount++;
        return new S2C_StartHorseFollowEvent();
    }
}
