/*
 * Swaps the horses on offer for new ones made for the player's current level, paid in gems unless
 * the request is free. Settings, price, generator and new horses are all checked before the
 * payment, so a refusal costs nothing. Afterwards the old horses are deleted, the new ones
 * offered, and the generator's timer restarted.
 */
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Shop;

public class C2S_ResetShopHorse : C2S
{
    /// <summary>
    /// Skips both the price check and the payment, and leaves currencyItem null.
    /// </summary>
    public bool isFree;

    public C2S_ResetShopHorse() => m_pid = (int)eProtocol.ResetShopHorse;
}

public class S2C_ResetShopHorse : S2C
{
    public List<LocalMyHorse> beforeHorses = [];
    public List<LocalMyHorse> newHorses = [];
    public CoolTimeListener.RegistCallback? cb;
    public LocalBaseItem? currencyItem;
}

/// <summary>Replaces the horses of the shop.</summary>
public class ProtocolResetShopHorse : GameProtocol<C2S_ResetShopHorse, S2C_ResetShopHorse>
{
    protected override S2C_ResetShopHorse answer(C2S_ResetShopHorse request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        var userDB = getDB<UserDB>(eDB.User);
        if (getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting)
            return refuse(eProtocolError.FailedFindRow);

        var shortage = request.isFree ? eProtocolError.None : itemDB.checkPrice(eCurrency.Gem, setting.shopRenewCash);
        if (shortage != eProtocolError.None)
            return refuse(shortage);
        if (itemDB.findById((int)eFreeItem.HorseGenerator) is not { } generator)
            return refuse(eProtocolError.FailedFindItem);

        if (ShopHorseRules.createAll(userDB.userLevel.level, GivenNames.draw()) is not { } horses)
            return refuse(eProtocolError.FailedFindRow);

        // The old horses are gathered before the new ones are offered; otherwise the loop below
        // would delete the new ones too.
        var s2c = new S2C_ResetShopHorse
        {
            beforeHorses = ShopHorseRules.findOffered(getDB<HorseDB>(eDB.Horse)),
            newHorses = horses,
            currencyItem = request.isFree ? null : itemDB.pay(eCurrency.Gem, setting.shopRenewCash),
        };
        foreach (var old in s2c.beforeHorses)
        {
            itemDB.delete(old.uuid);
            getDB<HorseDB>(eDB.Horse).offers.delete(old.uuid);
        }

        ShopHorseRules.offer(horses);
        // BuyHorse takes its prices from this stored level, so it has to be renewed together with
        // the horses.
        userDB.setHorseShopResetUserLevel();
        s2c.cb = TimerRules.restart(getDB<CoolTimeDB>(eDB.CoolTime), generator, eItemEvent.ShopHorseReset, setting.shopHorseTime);
        return s2c;
    }
}
