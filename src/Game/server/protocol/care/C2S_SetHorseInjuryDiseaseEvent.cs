/*
 * Request to set an injury or disease event, chosen by horseEvent; the reply adds no data of its
 * own.
 */
namespace Fernhoof;

public class C2S_SetHorseInjuryDiseaseEvent : C2S
{
    public eItemEvent horseEvent;

    public C2S_SetHorseInjuryDiseaseEvent() => m_pid = (int)eProtocol.SetHorseInjuryDiseaseEvent;
}

public class S2C_SetHorseInjuryDiseaseEvent : S2C;
