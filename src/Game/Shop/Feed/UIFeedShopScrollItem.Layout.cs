/*
 * Builds the feed card in two forms from one private method: a plain one for the shop, and a
 * taller one that stands beside a horse and has a button to feed it. The shared part holds the
 * labels, the icon and the price button.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public partial class UIFeedShopScrollItem
{
    internal static SceneObject buildForHorse()
    {
        var feed = new UIFeedShopScrollItem();
        Button use = UIMissionGoal.on(Ui.button("Use", RectTransform.At(Anchor.Bottom, 0f, 98f, 156f, 56f), StringHelper.get("button_feed"), feed.onUseItem, eButtonLook.Warm), 1, eMission.Condition);
        // Feeding is refused at full condition, so the button does not suit the mission then. The
        // lambda looks at the horse whenever it is asked, as none is known yet while the card is
        // built.
        use.GetComponent<UIMissionGoal>()!.m_suits = _ => !feed.isMaxCondition();
        feed.m_useButton = Ui.interactable(use);
        feed.m_useClickHandPosition = use.Owner;
        // The height of 314 instead of 254 leaves 60 more for the feeding button.
        SceneObject card = build(feed, 314f);
        // The button was made before its card, so it is attached afterwards, with its position
        // taken relative to the card.
        use.Owner.SetParent(card, keepWorld: false);
        return card;
    }

    /// <summary>
    /// Here m_useButton and m_useClickHandPosition stay null, which refresh allows for.
    /// </summary>
    public static SceneObject buildForShop() => build(new UIFeedShopScrollItem(), 254f);

    private static SceneObject build(UIFeedShopScrollItem feed, float high)
    {
        Box card = Ui.card("Feed", new RectTransform { SizeDelta = new(180f, high) },
            feed.m_name = Ui.label("Name", RectTransform.TopBar(30f, 10f, 10f, 10f), "", 19f, Theme.Ink, Anchor.Center, FontWeight.Black),
            feed.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -42f, 82f, 82f), null),
            Ui.count("Owned", RectTransform.At(Anchor.Top, 52f, -94f, 46f, 32f), "", out feed.m_userCount),
            feed.m_effect = Ui.label("Effect", RectTransform.TopBar(26f, 8f, 8f, 128f), "", 17f, Color.Hex(0x2C9A3A)),
            feed.m_count = Ui.label("Count", RectTransform.BottomBar(26f, 8f, 8f, 69f), "", 19f, Theme.Ink, weight: FontWeight.Black),
            feed.priceButton(RectTransform.At(Anchor.Bottom, 0f, 12f, 156f, 56f)));
        card.Owner.Add(feed);
        return card.Owner;
    }
}
