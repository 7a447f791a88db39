/*
 * Puts a bundle on offer by granting it in the Opening state and starting its timer. The bundle's
 * horses are created first and then tied to it through parentId, marked as shop goods and stored
 * with both the horses and the items. That tie is how BuyHorse finds the horse when the bundle is
 * opened, and how BundleCoolTime finds it when the time runs out.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Shop;

public class C2S_AddBundle : C2S
{
    public int bundleId;

    public C2S_AddBundle() => m_pid = (int)eProtocol.AddBundle;
}

public class S2C_AddBundle : S2C
{
    public LocalBaseItem? bundleItem;
    /// <summary>
    /// The last horse of the bundle; null when it brings none.
    /// </summary>
    public LocalMyHorse? bundleHorse;
    public CoolTimeListener.RegistCallback? cb;
}

/// <summary>Puts a bundle on offer, for a limited time.</summary>
public class ProtocolAddBundle : GameProtocol<C2S_AddBundle, S2C_AddBundle>
{
    protected override S2C_AddBundle answer(C2S_AddBundle request)
    {
        if (ShopOffers.find(request.bundleId) is not { } offer)
            return refuse(eProtocolError.FailedFindRow);

        var itemDB = getDB<ItemDB>(eDB.Item);
        // When an item with this id is already there, the answer stays empty instead of being a
        // refusal: nothing is granted twice and the timer is not restarted.
        if (itemDB.findById(offer.item.id) is not null)
            return new S2C_AddBundle();
        // Done before the grant, so that a horse that cannot be created refuses the request with
        // nothing changed.
        if (createHorses(offer.item.id) is not { } horses)
            return refuse(eProtocolError.FailedFindRow);

        var bundle = itemDB.grant(offer.item, 1);
        bundle.itemEvent = eItemEvent.Opening;
        foreach (var horse in horses)
        {
            horse.parentId = bundle.uuid;
            horse.itemEvent = eItemEvent.Shop;
            horse.subEvent = eItemEvent.SpecialSold;
            horse.owner = getDB<FarmDB>(eDB.Farm).getFarmUuid();
            getDB<HorseDB>(eDB.Horse).createHorse(horse, false);
            itemDB.addSafe(horse);
        }

        return new S2C_AddBundle
        {
            bundleItem = bundle,
            bundleHorse = horses.LastOrDefault(),
            cb = TimerRules.restart(getDB<CoolTimeDB>(eDB.CoolTime), bundle, eItemEvent.Opening, offer.shop.coolTime),
        };
    }

    /// <summary>
    /// An empty list means a bundle without horses, which is fine; null means that a special horse
    /// could not be created.
    /// </summary>
    private static List<LocalMyHorse>? createHorses(int bundleItemId)
    {
        var horses = new List<LocalMyHorse>();
        foreach (var entry in getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(bundleItemId))
        {
            if (getRow<ItemRow>(eTable.Item, entry.itemId) is not { parentsType: (int)eItem.Horse })
                continue;
            if (getTable<HorseSpecialTable>(eTable.HorseSpecialTable).createLocalSpecHorse(entry.itemId) is not { } horse)
                return null;

            horses.Add(horse);
        }

        return horses;
    }
}
