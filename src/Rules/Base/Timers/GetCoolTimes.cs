/*
 * Gathers the timers of CoolTimeDB into a list made for this reply; without timers the list is
 * empty, not null.
 */
namespace Fernhoof.Base;

public class C2S_GetCoolTimes : C2S
{
    public C2S_GetCoolTimes() => m_pid = (int)eProtocol.GetCoolTimes;
}

public class S2C_GetCoolTimes : S2C
{
    public List<LocalCoolTime> coolTimes = [];
}

public class ProtocolGetCoolTimes : GameProtocol<C2S_GetCoolTimes, S2C_GetCoolTimes>
{
    protected override S2C_GetCoolTimes answer(C2S_GetCoolTimes request)
    {
        var s2c = new S2C_GetCoolTimes();
        foreach (var timer in getDB<CoolTimeDB>(eDB.CoolTime).getCoolTimeEnumerator())
            s2c.coolTimes.Add(timer);

        return s2c;
    }
}
