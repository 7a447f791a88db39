/*
 * Reports progress on one mission type with two integers; the reply keeps separate events for
 * missions and daily missions.
 */
namespace Fernhoof;

public class C2S_ProgressMission : C2S
{
    public eMission missionType;
    public int value1;
    public int value2;

    public C2S_ProgressMission() => m_pid = (int)eProtocol.ProgressMission;
}

public class S2C_ProgressMission : S2C
{
    public eMissionEvent missionEvent;
    public eMissionEvent dailyMissionEvent;
}
