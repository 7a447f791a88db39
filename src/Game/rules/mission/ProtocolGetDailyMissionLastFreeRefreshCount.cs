/*
 * Reads the last free refresh count of the daily missions from DailyMissionDB; asking does not use
 * up a refresh.
 */
namespace Fernhoof;

public class ProtocolGetDailyMissionLastFreeRefreshCount
    : GameProtocol<C2S_GetDailyMissionLastFreeRefreshCount, S2C_GetDailyMissionLastFreeRefreshCount>
{
    protected override S2C_GetDailyMissionLastFreeRefreshCount answer(C2S_GetDailyMissionLastFreeRefreshCount request) =>
        new() { count = getDB<DailyMissionDB>(eDB.DailyMission).lastDailyFreeRefreshCount };
}
