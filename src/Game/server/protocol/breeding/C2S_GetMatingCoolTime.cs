/*
 * Request without parameters for mating cool times; the reply's string-keyed map starts empty
 * rather than null.
 */
namespace Fernhoof;

public class C2S_GetMatingCoolTime : C2S
{
    public C2S_GetMatingCoolTime() => m_pid = (int)eProtocol.GetMatingCoolTime;
}

public class S2C_GetMatingCoolTime : S2C
{
    public Dictionary<string, long> coolTimes = [];
}
