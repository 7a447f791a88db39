namespace Fernhoof.Unused;

public class C2S_GetMatingCoolTime : C2S
{
    public C2S_GetMatingCoolTime() => m_pid = (int)eProtocol.GetMatingCoolTime;
}

public class S2C_GetMatingCoolTime : S2C
{
    public Dictionary<string, long> coolTimes = [];
}

/// <summary>Matings are timers of their horses; no screen finds any here.</summary>
public class ProtocolGetMatingCoolTime : GameProtocol<C2S_GetMatingCoolTime, S2C_GetMatingCoolTime>
{
    protected override S2C_GetMatingCoolTime answer(C2S_GetMatingCoolTime request) => new();
}
