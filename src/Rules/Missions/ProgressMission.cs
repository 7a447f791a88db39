/*
 * Reports one player action to both the main missions in UserDB and the daily missions in
 * DailyMissionDB. The same type and values go to each, and their results come back as two separate
 * events, since one action may move either, both or neither.
 */
namespace Fernhoof.Missions;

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

/// <summary>Tells the missions what the player did.</summary>
public class ProtocolProgressMission : GameProtocol<C2S_ProgressMission, S2C_ProgressMission>
{
    protected override S2C_ProgressMission answer(C2S_ProgressMission request) => new()
    {
        missionEvent = getDB<UserDB>(eDB.User)
            .progressMission(request.missionType, request.value1, request.value2),
        dailyMissionEvent = getDB<DailyMissionDB>(eDB.DailyMission)
            .progress(request.missionType, request.value1, request.value2),
    };
}
