/*
 * Claims a race's reward items; the list in the reply starts empty, so it needs no null check.
 */
namespace Fernhoof;

public class C2S_ReceiveResultRewardItem : C2S
{
    public int raceId;

    public C2S_ReceiveResultRewardItem() => m_pid = (int)eProtocol.ReceiveResultRewardItem;
}

public class S2C_ReceiveResultRewardItem : S2C
{
    public List<LocalBaseItem> rewards = [];
}
