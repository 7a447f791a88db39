/*
 * Draws one farm in a scroll list, with a sign for the farm in use or a button to move to it or
 * buy it. build makes the parts and ties the buttons to the item, and initialize later takes the
 * farm from the row's Data and sets the status. Preview, name and price are not set by initialize
 * but through their own setters. Both buttons ask for confirmation first.
 */
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A farm: it is played now, it can be moved to, or it is for sale.</summary>
public class UISelectFarmScrollItem : UIScrollItem
{
    public Image m_preview = null!;
    public Label m_name = null!;
    public SceneObject m_using = null!;
    public SceneObject m_buy = null!;
    public SceneObject m_move = null!;
    public Image m_buyIcon = null!;
    public Label m_buyValue = null!;

    private LocalFarm? m_farm;
    private int m_playFarmid;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // Null or data of another type leaves the farm and the status as they were.
        if (baseData is not Data data)
            return;

        (m_farm, m_playFarmid) = (data.farm, data.playFarmId);
        // The farm is compared by its childType, so playFarmId must be a childType too.
        setStatus(m_farm.isOwn, m_farm.childType, m_playFarmid);
    }

    public void setPreview(int iconId) => m_preview.Sprite = GameResourceHelper.getInstance().getSprite(iconId);

    public void setName(int nameId) => m_name.Text = StringHelper.get(nameId);

    public void setPrice(int currencyType, int value)
    {
        m_buyValue.Text = StringHelper.getCommaInt(value);
        m_buyIcon.Sprite = GameResourceHelper.getInstance().getItemSprite(currencyType);
    }

    /// <summary>
    /// Shows exactly one of the three. With playFarmId 3, an owned farm 3 shows the in-use sign and
    /// an owned farm 4 the move button; a farm that is not owned shows the buy button whatever its
    /// id.
    /// </summary>
    public void setStatus(bool isOwn, int curFarmId, int playFarmId)
    {
        m_buy.SetActive(!isOwn);
        m_using.SetActive(isOwn && curFarmId == playFarmId);
        m_move.SetActive(isOwn && curFarmId != playFarmId);
    }

    internal static SceneObject build()
    {
        // Made before the buttons, since their click handlers are methods of this item.
        var item = new UISelectFarmScrollItem
        {
            m_preview = Ui.icon("Preview", RectTransform.At(Anchor.Left, 14f, 0f, 96f, 96f), "icon_pasture"),
            m_name = Ui.label("Name", RectTransform.Fill(126f, 10f, 236f, 10f), "", 26f, align: Anchor.Left),
            m_using = Ui.label("Using", RectTransform.RightBar(200f, 10f, 10f, 20f), StringHelper.get(eString.InUse), 23f, Theme.Go),
        };
        // Stands in the same place as the move button, which works because setStatus never shows
        // both. The icon and the empty text are replaced by setPrice.
        FaceButton buy = Ui.priceButton("Buy", RectTransform.At(Anchor.Right, -20f, 0f, 200f, 62f), "Gold", "", item.openBuyFarmMsgBox);
        item.m_buy = buy.Owner;
        item.m_buyIcon = buy.icon;
        item.m_buyValue = buy.text;
        item.m_move = Ui.button("Move", RectTransform.At(Anchor.Right, -20f, 0f, 200f, 62f), StringHelper.get("farms_move"), item.openMoveFarmMsgBox, eButtonLook.Calm).Owner;
        return Ui.box("Farm", new RectTransform { SizeDelta = new(640f, 120f) }, Theme.Row, item.m_preview, item.m_name, item.m_using, item.m_buy, item.m_move).Owner.Add(item).Owner;
    }

    private void openMoveFarmMsgBox() => GameUIHelper.getInstance().openOkCancelMsgBox(eString.Information, eString.MoveFarmQuestion, requestMoveFarm);

    private void openBuyFarmMsgBox() => GameUIHelper.getInstance().openOkCancelMsgBox(eString.Information, eString.BuyFarmQuestion, requestBuyFarm);

    // No other farm can be bought or moved to yet.
    private void requestMoveFarm()
    {
    }

    private void requestBuyFarm()
    {
    }

    public class Data : BaseData
    {
        public int playFarmId;
        public LocalFarm farm = null!;
    }
}
