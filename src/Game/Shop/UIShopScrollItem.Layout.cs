/*
 * Builds the buy button with a group of widgets for each look of the price. The groups fill the
 * same space in the button, and setData hides them before it shows the one that fits the row.
 * priceButton has to run before setData, which writes to the price labels made here.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public partial class UIShopScrollItem
{
    /// <summary>The button that buys, in the look of each price.</summary>
    protected SceneObject priceButton(RectTransform rect)
    {
        Button buy = Ui.paying(Ui.button("Buy", rect, "", onClick));
        Color edge = Theme.letterEdge(eButtonLook.Go);
        SceneObject money = Ui.group("Money", RectTransform.Fill(10f, 4f, 10f, 10f),
            m_imgCost = Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 34f, 34f), null),
            m_normalPrice = Ui.bold("Price", RectTransform.Fill(36f), "", 23f, edge));
        // "Now" and "Later" must stay direct children of this group: refresh looks at
        // m_FreeParent.Parent to tell whether the free look is showing.
        SceneObject free = Ui.group("Free", RectTransform.Fill(10f, 4f, 10f, 10f),
            m_FreeParent = Ui.group("Now", RectTransform.Fill(),
                Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 34f, 34f), "icon_ads"),
                Ui.bold("Text", RectTransform.Fill(36f), StringHelper.get("common_free"), 23f, edge)),
            // The same goods may stand beside it for money.
            m_coolTimeParent = Ui.group("Later", RectTransform.Fill(),
                Ui.bold("Free", RectTransform.TopBar(18f), StringHelper.get("common_free"), 16f, edge),
                m_coolTime = Ui.bold("Time", RectTransform.Fill(0f, 16f, 0f, 0f), "", 21f, edge)));
        SceneObject store = Ui.group("Store", RectTransform.Fill(10f, 4f, 10f, 10f), m_inappPrice = Ui.bold("Price", RectTransform.Fill(), "", 23f, edge));
        // setData picks by price type minus one, so types 1 and 2 share the money look, 3 is free
        // and 4 is store.
        stateObjs = [money, money, free, store];
        // Money stands in stateObjs twice; this list names it once, so each group is attached a
        // single time.
        foreach (SceneObject look in new[] { money, free, store })
            look.SetParent(buy.Owner, keepWorld: false);
        m_buyButton = new LevelLock(buy);
        return buy.Owner;
    }
}
