/*
 * Has UserDB refresh the main missions and returns what that yields.
 */
namespace Fernhoof;

public class ProtocolRefreshMission : GameProtocol<C2S_refreshMission, S2C_refreshMission>
{
    protected override S2C_refreshMission answer(C2S_refreshMission request) =>
        new() { missionEvent = getDB<UserDB>(eDB.User).refreshMainMissions() };
}
