/*
 * Answers the request to end a timed event. The protocol finds the item by uuid, lets the first
 * CoolTimeRule that fits do the checks and changes, and returns the answer that the rule has
 * filled in, or its error.
 */
namespace Fernhoof.Items;

public class C2S_EndCoolTime : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_EndCoolTime() => m_pid = (int)eProtocol.EndCoolTime;
}

public class S2C_EndCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbDelete = new();
    public LocalBaseItem? gem;
    public LocalBaseItem? gold;
}

/// <summary>Ends what has taken its time, and gives what that brings.</summary>
public class ProtocolEndCoolTime : GameProtocol<C2S_EndCoolTime, S2C_EndCoolTime>
{
    protected override S2C_EndCoolTime answer(C2S_EndCoolTime request)
    {
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.horseUuid) is not { } item)
            return refuse(eProtocolError.InvalidStudHorseId);

        var s2c = new S2C_EndCoolTime { cbDelete = new() { id = request.horseUuid, type = (int)request.eEvent } };
        // With no rule for the event, the null becomes None and the answer goes out with only
        // cbDelete set.
        var error = CoolTimeRule.find(item, request.eEvent)?.end(request, item, s2c) ?? eProtocolError.None;
        return error == eProtocolError.None ? s2c : refuse(error);
    }
}
