/*
 * Request without parameters for the foals' growing-up cool times; the reply maps string keys to
 * long values and starts empty.
 */
namespace Fernhoof;

public class C2S_GetFoalGrownUpCoolTime : C2S
{
    public C2S_GetFoalGrownUpCoolTime() => m_pid = (int)eProtocol.GetFoalGrownUpCoolTime;
}

public class S2C_GetFoalGrownUpCoolTime : S2C
{
    public Dictionary<string, long> coolTimes = [];
}
