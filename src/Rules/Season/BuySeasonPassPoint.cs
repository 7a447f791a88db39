/*
 * Sells pass experience from the offers in PassExpShopTable. answer checks the offer and the
 * season, then lets takeFree or pay settle the price, and adds the experience only when that
 * returns None. Both helpers also write their part of the reply: pay sets currencyItem, takeFree
 * sets cb.
 */
using Fernhoof.Items;

namespace Fernhoof.Season;

public class C2S_BuySeasonPassPoint : C2S
{
    public int passExpShopId;

    public C2S_BuySeasonPassPoint() => m_pid = (int)eProtocol.BuySeasonPassPoint;
}

public class S2C_BuySeasonPassPoint : S2C
{
    /// <summary>
    /// Set by pay alone, so it stays null after a free offer.
    /// </summary>
    public LocalBaseItem currencyItem = null!;
    public LevelExp passLevelExp = null!;
    public CoolTimeListener.RegistCallback? cb;
    public int seasonId;
    public int passId;
    public LocalSeasonPassRewards localSeasonPassRewards = null!;
    public bool isUpgraded;
}

/// <summary>Sells pass experience; one offer is free, but has to be waited for.</summary>
public class ProtocolBuySeasonPassPoint : GameProtocol<C2S_BuySeasonPassPoint, S2C_BuySeasonPassPoint>
{
    protected override S2C_BuySeasonPassPoint answer(C2S_BuySeasonPassPoint request)
    {
        if (getRow<PassExpShopRow>(eTable.PassExpShop, request.passExpShopId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var passDB = getDB<SeasonPassDB>(eDB.SeasonPass);
        if (passDB.seasonId <= 0)
            return refuse(eProtocolError.InvalidSeasonId);

        var s2c = new S2C_BuySeasonPassPoint();
        var error = row.priceType == eShopPrice.Free ? takeFree(row, s2c) : pay(row, s2c);
        if (error != eProtocolError.None)
            return refuse(error);

        passDB.addExp(row.passExp);
        s2c.passLevelExp = passDB.levelExp;
        s2c.seasonId = passDB.seasonId;
        s2c.passId = passDB.passId;
        s2c.localSeasonPassRewards = passDB.rewards;
        s2c.isUpgraded = passDB.isUpgraded;
        return s2c;
    }

    /// <summary>
    /// Checks the balance before taking anything; on a shortage its error is returned and nothing
    /// is paid.
    /// </summary>
    private static eProtocolError pay(PassExpShopRow row, S2C_BuySeasonPassPoint s2c)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        // The cast keeps the number, so the paid members of eShopPrice must have the same values
        // as their eCurrency counterparts.
        var currency = (eCurrency)row.priceType;
        var shortage = itemDB.checkPrice(currency, row.priceValue);
        if (shortage == eProtocolError.None)
            s2c.currencyItem = itemDB.pay(currency, row.priceValue);

        return shortage;
    }

    /// <summary>
    /// The wait is kept as a timer on the player's PassExpGenerator item, under the Shop event.
    /// Without that item there is no free offer.
    /// </summary>
    private static eProtocolError takeFree(PassExpShopRow row, S2C_BuySeasonPassPoint s2c)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        if (getDB<ItemDB>(eDB.Item).findById((int)eFreeItem.PassExpGenerator) is not { } generator)
            return eProtocolError.FailedFindItem;
        if (coolTimeDB.isCoolTime(generator.uuid, (int)eItemEvent.Shop))
            return eProtocolError.IsCoolTime;

        // Restarted only after the running timer was ruled out, with the wait taken from this
        // offer's row.
        s2c.cb = TimerRules.restart(coolTimeDB, generator, eItemEvent.Shop, row.coolTime);
        return eProtocolError.None;
    }
}
