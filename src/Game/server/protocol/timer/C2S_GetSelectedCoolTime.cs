/*
 * Fetches cooldowns for chosen ids; the reply holds bare numbers, so a caller can tell them apart
 * only by position.
 */
namespace Fernhoof;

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
