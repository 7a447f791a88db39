/*
 * Looks up one timer by its owner's id and its type and replies with its end in ticks, or with 0
 * if there is no such timer.
 */
namespace Fernhoof.Base;

public class C2S_GetCoolTime : C2S
{
    public string id = "";
    public int type;

    public C2S_GetCoolTime() => m_pid = (int)eProtocol.GetCoolTime;
}

public class S2C_GetCoolTime : S2C
{
    public long coolTime;
}

public class ProtocolGetCoolTime : GameProtocol<C2S_GetCoolTime, S2C_GetCoolTime>
{
    protected override S2C_GetCoolTime answer(C2S_GetCoolTime request) =>
        new() { coolTime = getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(request.id, request.type)?.coolTime ?? 0 };
}
