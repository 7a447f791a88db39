/*
 * Buys season pass points by a shop id rather than an amount; the reply returns the currency item
 * beside the pass level, rewards and upgrade flag.
 */
namespace Fernhoof;

public class C2S_BuySeasonPassPoint : C2S
{
    public int passExpShopId;

    public C2S_BuySeasonPassPoint() => m_pid = (int)eProtocol.BuySeasonPassPoint;
}

public class S2C_BuySeasonPassPoint : S2C
{
    public LocalBaseItem currencyItem = null!;
    public LevelExp passLevelExp = null!;
    public CoolTimeListener.RegistCallback? cb;
    public int seasonId;
    public int passId;
    public LocalSeasonPassRewards localSeasonPassRewards = null!;
    public bool isUpgraded;
}
