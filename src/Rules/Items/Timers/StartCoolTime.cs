/*
 * Answers the request to start a timed event. The protocol only finds the item and the first
 * CoolTimeRule that fits; that rule's start checks the request, changes the state and fills in the
 * answer, including the timer in cb.
 */
namespace Fernhoof.Items;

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

/// <summary>Starts whatever takes time: a horse's training, a foal's growth, the farm's income, a box, a ticket.</summary>
public class ProtocolStartCoolTime : GameProtocol<C2S_StartCoolTime, S2C_StartCoolTime>
{
    protected override S2C_StartCoolTime answer(C2S_StartCoolTime request)
    {
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.horseUuid) is not { } item)
            return refuse(eProtocolError.InvalidStudHorseId);

        var s2c = new S2C_StartCoolTime { npcUuid = request.npcUuid };
        // The rule gets the whole request, since fields such as slotUuid and localTraining are not
        // read here. With no rule, the answer goes out with only npcUuid set.
        var error = CoolTimeRule.find(item, request.eEvent)?.start(request, item, s2c) ?? eProtocolError.None;
        return error == eProtocolError.None ? s2c : refuse(error);
    }
}
