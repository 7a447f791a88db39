/*
 * Fetches the cooldowns as one list, which starts empty.
 */
namespace Fernhoof;

public class C2S_GetCoolTimes : C2S
{
    public C2S_GetCoolTimes() => m_pid = (int)eProtocol.GetCoolTimes;
}

public class S2C_GetCoolTimes : S2C
{
    public List<LocalCoolTime> coolTimes = [];
}
