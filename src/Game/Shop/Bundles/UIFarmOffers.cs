using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The player's special offers over the farm, each with the time that is left.</summary>
public class UIFarmOffers : Component, IFarmOverlayPart
{
    private readonly List<UIItemBundleProfile> m_itemShopProfiles = [];
    private bool m_isChanged;

    public void initializePart()
    {
        List<LocalBaseItem> offers = ItemHelper.instance.findItemByParentTypeWithEvent((int)eItem.Bundle, eItemEvent.Opening);
        if (offers.Select(static offer => offer.uuid).SequenceEqual(m_itemShopProfiles.Select(static card => card.itemUuid)))
        {
            // Each visit to the farm counts its timers anew, and may have read them after the cards were shown.
            m_itemShopProfiles.ForEach(static card => card.setItemEvent(eItemEvent.Opening, card.itemUuid));
            return;
        }

        foreach (UIItemBundleProfile card in m_itemShopProfiles)
            card.Owner.Destroy();
        m_itemShopProfiles.Clear();
        foreach (LocalBaseItem offer in offers)
        {
            UIItemBundleProfile card = build(m_itemShopProfiles.Count);
            card.Owner.SetParent(Owner, keepWorld: false);
            card.setCurrentItem(offer.uuid);
            if (GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, offer.id) is { } sold)
                card.Owner.Add(new UITip { m_text = () => StringHelper.get(sold.nameId) });
            m_itemShopProfiles.Add(card);
        }
    }

    /// <summary>Offers come, are bought and end. One may end while its card is being made, so they are shown anew in the next frame.</summary>
    public void recvMessage(eMessageUI message, object? data) =>
        m_isChanged |= message is eMessageUI.ResetButton or eMessageUI.ResetHorseShop or eMessageUI.HorseStatus;

    protected override void OnUpdate()
    {
        if (!m_isChanged)
            return;

        m_isChanged = false;
        initializePart();
    }

    internal static UIFarmOffers create() => Ui.group("Offers", RectTransform.At(Anchor.TopRight, -104f, -92f, 92f, 310f)).Add(new UIFarmOffers());

    private static UIItemBundleProfile build(int place)
    {
        var card = new UIItemBundleProfile { m_imgItem = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -4f, 70f, 70f), null) };
        Box face = Ui.box("Offer", RectTransform.At(Anchor.TopLeft, 0f, place * -106f, 92f, 98f), Theme.slot(Theme.Magic), card.m_imgItem,
            Ui.box("Timer", RectTransform.BottomBar(28f, 4f, 4f, 2f), Theme.Pill, card.m_txtTimer1 = Ui.bold("Text", RectTransform.Fill(4f, 1f, 4f, 1f), "", 16f)));
        Ui.pressable(face, card.onSpecHorseInfo);
        return face.Owner.Add(card);
    }
}
