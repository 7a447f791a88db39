/*
 * Looks up several timers of one type at once. The reply holds one number for each requested id in
 * the same order, so both lists match by index; an id without a timer gives 0 instead of being
 * left out.
 */
namespace Fernhoof.Base;

public class C2S_GetSelectedCoolTime : C2S
{
    public List<string> ids = [];
    public int type;

    public C2S_GetSelectedCoolTime() => m_pid = (int)eProtocol.GetSelectedCoolTime;
}

public class S2C_GetSelectedCoolTime : S2C
{
    public List<long> coolTimes = [];
}

public class ProtocolGetSelectedCoolTime : GameProtocol<C2S_GetSelectedCoolTime, S2C_GetSelectedCoolTime>
{
    protected override S2C_GetSelectedCoolTime answer(C2S_GetSelectedCoolTime request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        return new S2C_GetSelectedCoolTime
        {
            coolTimes = request.ids.ConvertAll(id => coolTimeDB.findCoolTime(id, request.type)?.coolTime ?? 0),
        };
    }
}
