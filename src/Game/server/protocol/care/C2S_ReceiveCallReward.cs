/*
 * Request without parameters for the reward of a call; the reply needs its item set and gives the
 * added count separately.
 */
namespace Fernhoof;

public class C2S_ReceiveCallReward : C2S
{
    public C2S_ReceiveCallReward() => m_pid = (int)eProtocol.ReceiveCallReward;
}

public class S2C_ReceiveCallReward : S2C
{
    public string horseUuid = "";
    public LocalBaseItem item = null!;
    public int addItemCount;
}
