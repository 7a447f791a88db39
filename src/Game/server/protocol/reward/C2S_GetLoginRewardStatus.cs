/*
 * Fetches the login rewards; the reply also has the day to show for tomorrow's reward.
 */
namespace Fernhoof;

public class C2S_GetLoginRewardStatus : C2S
{
    public C2S_GetLoginRewardStatus() => m_pid = (int)eProtocol.GetLoginRewardStatus;
}

public class S2C_GetLoginRewardStatus : S2C
{
    public LocalLoginRewards loginRewards = null!;
    public int showTomorrowLoginRewardDay;
}
