/*
 * Asks CoolTimeDB whether the given uuid has a countdown for the given event and passes the answer
 * on unchanged.
 */
namespace Fernhoof.Base;

public class C2S_IsCoolTime : C2S
{
    public string uuid = "";
    public eItemEvent itemEvent;

    public C2S_IsCoolTime() => m_pid = (int)eProtocol.IsCoolTime;
}

public class S2C_IsCoolTime : S2C
{
    public bool isCoolTime;
}

public class ProtocolIsCoolTime : GameProtocol<C2S_IsCoolTime, S2C_IsCoolTime>
{
    protected override S2C_IsCoolTime answer(C2S_IsCoolTime request) =>
        new() { isCoolTime = getDB<CoolTimeDB>(eDB.CoolTime).isCoolTime(request.uuid, (int)request.itemEvent) };
}
