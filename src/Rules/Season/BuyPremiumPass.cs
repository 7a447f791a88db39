/*
 * Turns on the premium side of the pass for the product row the client names. Such a row can also
 * lift the pass to a level and bring a bonus item. Every refusal comes before the first change, so
 * a refused request leaves pass and items untouched.
 */
using Fernhoof.Items;
using Fernhoof.Shop;

namespace Fernhoof.Season;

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

/// <summary>Unlocks the premium side of the pass, after the store has sold it.</summary>
public class ProtocolBuyPremiumPass : GameProtocol<C2S_BuyPremiumPass, S2C_BuyPremiumPass>
{
    protected override S2C_BuyPremiumPass answer(C2S_BuyPremiumPass request)
    {
        var passDB = getDB<SeasonPassDB>(eDB.SeasonPass);
        if (getRow<PassInAppRow>(eTable.PassInApp, request.passInAppRowId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);
        if (passDB.isUpgraded)
            return refuse(eProtocolError.AlreadySeasonPassPremium);

        // An id of 0 means the product has no bonus, which is fine; a positive id without an item
        // row is refused.
        var bonusRow = row.bonusItemId > 0 ? getRow<ItemRow>(eTable.Item, row.bonusItemId) : null;
        if (row.bonusItemId > 0 && bonusRow is null)
            return refuse(eProtocolError.FailedFindRow);

        var s2c = new S2C_BuyPremiumPass();
        // The level is only ever raised: a row with passLevel 10 acts on a pass at level 4, but
        // not on one at 10 or 12.
        if (passDB.seasonId > 0 && row.passLevel > passDB.levelExp.level)
        {
            passDB.initLevelExp(row.passLevel);
            s2c.isLevelUp = true;
        }

        if (bonusRow is not null)
        {
            s2c.bonusItem = getDB<ItemDB>(eDB.Item).grant(bonusRow, row.bonusItemCount);
            s2c.receiveBonusItemCount = row.bonusItemCount;
        }

        passDB.isUpgraded = true;
        s2c.passLevelExp = passDB.levelExp;
        s2c.localSeasonPassRewards = passDB.rewards;
        s2c.isUpgraded = true;
        s2c.passId = passDB.passId;
        return s2c;
    }
}
