/*
 * Request that names a horse and an NPC; the reply returns an NPC uuid with the horse and its
 * training, both of which must be set.
 */
namespace Fernhoof;

public class C2S_SetHorseStatus : C2S
{
    public string horseUuid = "";
    public string npcUuid = "";

    public C2S_SetHorseStatus() => m_pid = (int)eProtocol.SetHorseStatus;
}

public class S2C_SetHorseStatus : S2C
{
    public LocalMyHorse localHorse = null!;
    public LocalTraining localTraining = null!;
    public string npcUuid = "";
}
