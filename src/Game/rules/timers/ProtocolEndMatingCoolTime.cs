namespace Fernhoof;

/// <summary>Matings end like every other timer of a horse.</summary>
public class ProtocolEndMatingCoolTime : GameProtocol<C2S_EndMatingCoolTime, S2C_EndMatingCoolTime>
{
    protected override S2C_EndMatingCoolTime answer(C2S_EndMatingCoolTime request) => new();
}
