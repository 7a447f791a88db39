/*
 * Takes a bundle's horse into the stable. The bundle item is found by the uuid in the request, and
 * its horse among the offers by the bundle's uuid as parent. With both in hand, BundleHorses
 * closes the bundle in the timer database and then makes the horse the player's own.
 */
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Shop;

namespace Fernhoof.Unused;

public class C2S_AddShopHorse : C2S
{
    public string bundleUuid = "";

    public C2S_AddShopHorse() => m_pid = (int)eProtocol.AddShopHorse;
}

public class S2C_AddShopHorse : S2C
{
    public string newHorseUuid = "";
    public string bundleUuid = "";
}

/// <summary>Brings the special horse of a bundle into the stable.</summary>
public class ProtocolAddShopHorse : GameProtocol<C2S_AddShopHorse, S2C_AddShopHorse>
{
    protected override S2C_AddShopHorse answer(C2S_AddShopHorse request)
    {
        // Both lookups come before close and own, so a missing bundle or horse is refused before
        // either is called.
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.bundleUuid) is not { } bundle
            || getDB<HorseDB>(eDB.Horse).offers.findHorseByParentsUuid(bundle.uuid) is not { } horse)
        {
            return refuse(eProtocolError.InvalidStudHorseId);
        }

        BundleHorses.close(getDB<CoolTimeDB>(eDB.CoolTime), bundle);
        BundleHorses.own(getDB<HorseDB>(eDB.Horse), horse);
        return new S2C_AddShopHorse { newHorseUuid = horse.uuid, bundleUuid = bundle.uuid };
    }
}
