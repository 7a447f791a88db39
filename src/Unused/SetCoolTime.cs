/*
 * Hands a timer, named by id and type, to the timer database and repeats it in the answer.
 */
namespace Fernhoof.Unused;

public class C2S_SetCoolTime : C2S
{
    public string id = "";
    public int type;
    public long coolTime;

    public C2S_SetCoolTime() => m_pid = (int)eProtocol.SetCoolTime;
}

public class S2C_SetCoolTime : S2C
{
    public string id = "";
    public int type;
    public long coolTime;
}

public class ProtocolSetCoolTime : GameProtocol<C2S_SetCoolTime, S2C_SetCoolTime>
{
    protected override S2C_SetCoolTime answer(C2S_SetCoolTime request)
    {
        getDB<CoolTimeDB>(eDB.CoolTime).setCoolTime(request.id, request.type, request.coolTime);
        // These values are copied from the request, not read back from the database, so they show
        // what was asked for.
        return new S2C_SetCoolTime { id = request.id, type = request.type, coolTime = request.coolTime };
    }
}
