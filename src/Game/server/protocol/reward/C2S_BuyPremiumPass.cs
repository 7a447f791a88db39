/*
 * Buys the premium pass by its in-app row; the reply has the pass level, upgrade and level-up
 * flags, rewards, and a nullable bonus item with its count.
 */
namespace Fernhoof;

public class C2S_BuyPremiumPass : C2S
{
    public int passInAppRowId;

    public C2S_BuyPremiumPass() => m_pid = (int)eProtocol.BuyPremiumPass;
}

public class S2C_BuyPremiumPass : S2C
{
    public LevelExp passLevelExp = null!;
    public LocalBaseItem? bonusItem;
    public LocalSeasonPassRewards localSeasonPassRewards = null!;
    public int receiveBonusItemCount;
    public bool isUpgraded;
    public int passId;
    public bool isLevelUp;
}
