/*
 * Starts a cooldown from a horse, NPC, event and slot, with training data that may be null; the
 * reply returns slot, training and NPC uuids, and gold that may be null.
 */
namespace Fernhoof;

public class C2S_StartCoolTime : C2S
{
    public string horseUuid = "";
    public string npcUuid = "";
    public eItemEvent eEvent;
    public string slotUuid = "";
    public LocalTraining? localTraining;

    public C2S_StartCoolTime() => m_pid = (int)eProtocol.StartCoolTime;
}

public class S2C_StartCoolTime : S2C
{
    public string slotUuid = "";
    public string trainUuid = "";
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cb = new();
    public LocalBaseItem? gold;
}
