/*
 * Claims one login reward by row id; the reply has a row id too, beside the item, its count and
 * the new flag.
 */
namespace Fernhoof;

public class C2S_ReceiveLoginReward : C2S
{
    public int loginRewardRowId;

    public C2S_ReceiveLoginReward() => m_pid = (int)eProtocol.ReceiveLoginReward;
}

public class S2C_ReceiveLoginReward : S2C
{
    public int loginRewardRowId;
    public LocalLoginRewards loginRewards = null!;
    public LocalBaseItem receiveItem = null!;
    public int receiveItemCount;
    public bool isNew;
}
