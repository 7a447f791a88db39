namespace Fernhoof;

/// <summary>Growing foals are timers of their horses; no screen finds any here.</summary>
public class ProtocolGetFoalGrownUpCoolTime : GameProtocol<C2S_GetFoalGrownUpCoolTime, S2C_GetFoalGrownUpCoolTime>
{
    protected override S2C_GetFoalGrownUpCoolTime answer(C2S_GetFoalGrownUpCoolTime request) => new();
}
