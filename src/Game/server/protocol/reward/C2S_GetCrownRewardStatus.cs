/*
 * Fetches the crown rewards and their cooldown; the request has no fields of its own.
 */
namespace Fernhoof;

public class C2S_GetCrownRewardStatus : C2S
{
    public C2S_GetCrownRewardStatus() => m_pid = (int)eProtocol.GetCrownRewardStatus;
}

public class S2C_GetCrownRewardStatus : S2C
{
    public LocalCrownRewards crownRewards = null!;
    public long crownRewardCoolTime;
}
