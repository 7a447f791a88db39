namespace Fernhoof;

/// <summary>Matings are timers of their horses; no screen finds any here.</summary>
public class ProtocolGetMatingCoolTime : GameProtocol<C2S_GetMatingCoolTime, S2C_GetMatingCoolTime>
{
    protected override S2C_GetMatingCoolTime answer(C2S_GetMatingCoolTime request) => new();
}
