/*
 * Answers with the login rewards and the login day announced for tomorrow, where 0 means none.
 */
namespace Fernhoof.Rewards;

public class C2S_GetLoginRewardStatus : C2S
{
    public C2S_GetLoginRewardStatus() => m_pid = (int)eProtocol.GetLoginRewardStatus;
}

public class S2C_GetLoginRewardStatus : S2C
{
    public LocalLoginRewards loginRewards = null!;
    public int showTomorrowLoginRewardDay;
}

public class ProtocolGetLoginRewardStatus : GameProtocol<C2S_GetLoginRewardStatus, S2C_GetLoginRewardStatus>
{
    protected override S2C_GetLoginRewardStatus answer(C2S_GetLoginRewardStatus request)
    {
        var rewardDB = getDB<DailyRewardDB>(eDB.DailyReward);
        // Brings the login rewards up to date before they are sent. The announcement is only read
        // here; DailyRewardDB.checkLogin is what clears it.
        rewardDB.loginRewards.checkLogin();
        return new S2C_GetLoginRewardStatus
        {
            loginRewards = rewardDB.loginRewards,
            showTomorrowLoginRewardDay = rewardDB.showTomorrowLoginRewardDay,
        };
    }
}
