namespace Fernhoof.Unused;

public class C2S_GetFoalGrownUpCoolTime : C2S
{
    public C2S_GetFoalGrownUpCoolTime() => m_pid = (int)eProtocol.GetFoalGrownUpCoolTime;
}

public class S2C_GetFoalGrownUpCoolTime : S2C
{
    public Dictionary<string, long> coolTimes = [];
}

/// <summary>Growing foals are timers of their horses; no screen finds any here.</summary>
public class ProtocolGetFoalGrownUpCoolTime : GameProtocol<C2S_GetFoalGrownUpCoolTime, S2C_GetFoalGrownUpCoolTime>
{
    protected override S2C_GetFoalGrownUpCoolTime answer(C2S_GetFoalGrownUpCoolTime request) => new();
}
