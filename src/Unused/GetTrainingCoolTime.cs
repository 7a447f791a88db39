namespace Fernhoof.Unused;

public class C2S_GetTrainingCoolTime : C2S
{
    public List<eTraining> trainingTypes = [];

    public C2S_GetTrainingCoolTime() => m_pid = (int)eProtocol.GetTrainingCoolTime;
}

public class S2C_GetTrainingCoolTime : S2C
{
    public Dictionary<eTraining, long> coolTimes = [];
}

/// <summary>Trainings are timers of their horses; no screen finds any here.</summary>
public class ProtocolGetTrainingCoolTime : GameProtocol<C2S_GetTrainingCoolTime, S2C_GetTrainingCoolTime>
{
    protected override S2C_GetTrainingCoolTime answer(C2S_GetTrainingCoolTime request) => new();
}
