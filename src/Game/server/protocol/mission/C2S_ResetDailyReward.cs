/*
 * Resets the daily rewards; the reply returns them with a cooldown.
 */
namespace Fernhoof;

public class C2S_ResetDailyReward : C2S
{
    public C2S_ResetDailyReward() => m_pid = (int)eProtocol.ResetDailyReward;
}

public class S2C_ResetDailyReward : S2C
{
    public LocalDailyRewards dailyRewards = null!;
    public long coolTime;
}
