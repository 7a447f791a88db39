/*
 * Has UserDB take in main missions that the table has gained, and answers whether one can be
 * completed, is new, or neither.
 */
namespace Fernhoof.Missions;

public class C2S_refreshMission : C2S
{
    public C2S_refreshMission() => m_pid = (int)eProtocol.RefreshMission;
}

public class S2C_refreshMission : S2C
{
    public eMissionEvent missionEvent;
}

public class ProtocolRefreshMission : GameProtocol<C2S_refreshMission, S2C_refreshMission>
{
    protected override S2C_refreshMission answer(C2S_refreshMission request) =>
        new() { missionEvent = getDB<UserDB>(eDB.User).refreshMainMissions() };
}
