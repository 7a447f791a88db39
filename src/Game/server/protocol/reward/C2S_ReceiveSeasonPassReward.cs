/*
 * Claims a reward of one season and pass, premium or not; the reply is S2C_ReceivePassReward,
 * where the item and the horse may each be null.
 */
namespace Fernhoof;

public class C2S_ReceiveSeasonPassReward : C2S
{
    public int seasonId;
    public int passId;
    public bool isPremium;

    public C2S_ReceiveSeasonPassReward() => m_pid = (int)eProtocol.ReceiveSeasonPassReward;
}

public class S2C_ReceivePassReward : S2C
{
    public int passId;
    public bool isPremium;
    public LocalBaseItem? receiveItem;
    public int receiveItemCount;
    public bool isNew;
    public LocalMyHorse? horse;
}
