/*
 * Shows one chest of the shop with its price, gold range and number of cards, and buys it on a
 * click. The static build creates the scene and fills the fields for labels and images, so it has
 * to run before initialize, which takes the row id and has setData write the table values into
 * them. A click sends the purchase through the farm controller, then shows the cost and opens the
 * chest.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>A chest that is opened as soon as it is paid.</summary>
public class UIBoxShopScrollItem : UIScrollItem
{
    private Label m_textBoxName = null!;
    private Label m_textGold = null!;
    private Label m_textCard = null!;
    private Label m_textPrice = null!;
    private Image m_imgCost = null!;
    private Image m_boxIcon = null!;
    private Box m_well = null!;
    private LevelLock m_lock = null!;
    private int m_shopRowId;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // Without Data the id becomes 0, and setData then depends on whether the table has such a
        // row.
        m_shopRowId = (baseData as Data)?.shopRowId ?? 0;
        setData();
    }

    public void clickBuy()
    {
        if (FarmHorseController.getInstance().requestBuyShopItem(m_shopRowId) is not { isSuccess: true } answer)
            return;

        // The cost is posted before the chest window opens, with this card's Owner passed along.
        if (answer.costItem is { } cost)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)cost.childType), cost, Owner, true));
        // requestBuyShopItem has already passed the chest to addOnce, so the window can be opened
        // by its uuid.
        if (answer.addItem is { } chest)
            GameUIHelper.getInstance().openChestWindow(chest.uuid, chest.id, eBoxOpenType.ShopOpen);
    }

    internal static SceneObject build()
    {
        var item = new UIBoxShopScrollItem();
        FaceButton buy = Ui.priceButton("Buy", RectTransform.BottomBar(62f, 14f, 14f, 14f), "Gold", "", item.clickBuy);
        item.m_imgCost = buy.icon;
        item.m_textPrice = buy.text;
        // The lock wraps the finished buy button; setData later gives it the row to judge by.
        item.m_lock = new LevelLock(buy);
        Box card = Ui.card("Chest", new RectTransform { SizeDelta = new(222f, 430f) },
            item.m_well = Ui.box("Well", RectTransform.TopBar(186f, 10f, 10f, 10f), Theme.well(Theme.Calm), item.m_boxIcon = Ui.icon("Icon", new RectTransform { SizeDelta = new(160f) }, null)),
            item.m_textBoxName = Ui.label("Name", RectTransform.TopBar(34f, 12f, 12f, 204f), "", 21f, Theme.Ink, Anchor.Center, FontWeight.Black),
            line("Cards", 244f, "card_back", out item.m_textCard), line("Gold", 294f, "Gold", out item.m_textGold), buy);
        return card.Owner.Add(item).Owner;
    }

    private static SceneObject line(string name, float top, string icon, out Label value) => Ui.box(name, RectTransform.TopBar(44f, 14f, 14f, top), Theme.Hollow,
        Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 32f, 32f), icon),
        value = Ui.label("Value", RectTransform.Fill(48f, 0f, 8f, 0f), "", 19f, Theme.Ink, Anchor.Left, FontWeight.Black));

    private void setData()
    {
        GameTableHelper tables = GameTableHelper.instance;
        // The chest needs its shop row, its item row and its box row. If one is missing, the card
        // keeps what it showed before, since nothing has been written yet.
        if (tables.getRow<ShopRow>(eTable.Shop, m_shopRowId) is not { } sold || tables.getRow<ItemRow>(eTable.Item, sold.itemId) is not { } row
            || tables.getRow<ItemBoxRow>(eTable.ItemBox, sold.itemId) is not { } box)
        {
            return;
        }

        GameResourceHelper resources = GameResourceHelper.getInstance();
        m_imgCost.Sprite = resources.getSprite((eShopPrice)sold.priceType);
        m_boxIcon.Sprite = resources.getSprite(row.iconSpriteId);
        // childType counts from 1 and the grade from 0, so 3 becomes grade 2. The clamp keeps odd
        // rows within 0 to 4: 0 becomes 0, and 7 becomes 4.
        m_well.Style = Theme.well(Theme.grade((eItemGrade)Math.Clamp(row.childType - 1, 0, 4)));
        m_textBoxName.Text = StringHelper.get(row.nameId);
        m_textGold.Text = StringHelper.toRange(box.goldCountMin, box.goldCountMax);
        m_textCard.Text = StringHelper.toCount(box.itemTotal);
        m_textPrice.Text = StringHelper.getCommaInt(sold.priceValue);
        // The lock comes last and gets the owners of the price text and the cost icon along with
        // the row.
        m_lock.refresh(sold, m_textPrice.Owner, m_imgCost.Owner);
    }

    public sealed class Data : BaseData
    {
        public int shopRowId;
    }
}
