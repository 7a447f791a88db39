/*
 * Claims a crown reward without naming one; the reply gives the item, its count and the last
 * received index.
 */
namespace Fernhoof;

public class C2S_ReceiveCrownRewardItem : C2S
{
    public C2S_ReceiveCrownRewardItem() => m_pid = (int)eProtocol.ReceiveCrownRewardItem;
}

public class S2C_ReceiveCrownRewardItem : S2C
{
    public LocalCrownRewards crownRewards = null!;
    public LocalBaseItem receiveItem = null!;
    public int receiveItemCount;
    public int lastReceiveIndex;
}
