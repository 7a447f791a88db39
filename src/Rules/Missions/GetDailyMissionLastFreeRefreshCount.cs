/*
 * Reports how many daily missions may still be exchanged for free, read straight from
 * DailyMissionDB; asking neither uses up an exchange nor refills the count.
 */
namespace Fernhoof.Missions;

public class C2S_GetDailyMissionLastFreeRefreshCount : C2S
{
    public C2S_GetDailyMissionLastFreeRefreshCount() => m_pid = (int)eProtocol.GetDailyMissionLastFreeRefreshCount;
}

public class S2C_GetDailyMissionLastFreeRefreshCount : S2C
{
    public int count;
}

public class ProtocolGetDailyMissionLastFreeRefreshCount
    : GameProtocol<C2S_GetDailyMissionLastFreeRefreshCount, S2C_GetDailyMissionLastFreeRefreshCount>
{
    protected override S2C_GetDailyMissionLastFreeRefreshCount answer(C2S_GetDailyMissionLastFreeRefreshCount request) =>
        new() { count = getDB<DailyMissionDB>(eDB.DailyMission).lastDailyFreeRefreshCount };
}
