/*
 * Makes the current horse hurt or ill, provided that the event is of that kind and the horse is
 * free. The state then lasts until CureCoolTime ends it for gold.
 */
using Fernhoof.Horses;

namespace Fernhoof.Care;

public class C2S_SetHorseInjuryDiseaseEvent : C2S
{
    public eItemEvent horseEvent;

    public C2S_SetHorseInjuryDiseaseEvent() => m_pid = (int)eProtocol.SetHorseInjuryDiseaseEvent;
}

public class S2C_SetHorseInjuryDiseaseEvent : S2C;

public class ProtocolSetHorseInjuryDiseaseEvent : GameProtocol<C2S_SetHorseInjuryDiseaseEvent, S2C_SetHorseInjuryDiseaseEvent>
{
    protected override S2C_SetHorseInjuryDiseaseEvent answer(C2S_SetHorseInjuryDiseaseEvent request)
    {
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);

        if (!HorseEvents.isInjuryOrDiseaseEvent(request.horseEvent))
            return refuse(eProtocolError.InvalidRequest);
        if (!horse.isFree)
            return refuse(eProtocolError.IsCoolTime);

        horse.itemEvent = request.horseEvent;
        // Without this the recovery timer would run on, and ConditionRules could later count the
        // time of the illness as rest.
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), horse.uuid, eItemEvent.Condition);
        return new S2C_SetHorseInjuryDiseaseEvent();
    }
}
