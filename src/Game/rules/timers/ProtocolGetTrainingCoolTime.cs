namespace Fernhoof;

/// <summary>Trainings are timers of their horses; no screen finds any here.</summary>
public class ProtocolGetTrainingCoolTime : GameProtocol<C2S_GetTrainingCoolTime, S2C_GetTrainingCoolTime>
{
    protected override S2C_GetTrainingCoolTime answer(C2S_GetTrainingCoolTime request) => new();
}
