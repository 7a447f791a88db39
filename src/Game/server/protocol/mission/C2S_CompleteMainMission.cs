/*
 * Request to complete one main mission by id; the reply keeps reward items and their counts in two
 * separate lists, both empty at first.
 */
namespace Fernhoof;

public class C2S_CompleteMainMission : C2S
{
    public int missionId;

    public C2S_CompleteMainMission() => m_pid = (int)eProtocol.CompleteMainMission;
}

public class S2C_CompleteMainMission : S2C
{
    public eMissionEvent missionEvent;
    public List<LocalBaseItem> rewardItems = [];
    public List<int> rewardItemGetCounts = [];
}
