/*
 * Request for the cool times of the listed training types; the reply keys its values by type, and
 * both collections start empty.
 */
namespace Fernhoof;

public class C2S_GetTrainingCoolTime : C2S
{
    public List<eTraining> trainingTypes = [];

    public C2S_GetTrainingCoolTime() => m_pid = (int)eProtocol.GetTrainingCoolTime;
}

public class S2C_GetTrainingCoolTime : S2C
{
    public Dictionary<eTraining, long> coolTimes = [];
}
