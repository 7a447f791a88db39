using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>
/// Another place in a house. From a player's level on it costs its usual price; before that it can be had at once, for
/// more.
/// </summary>
public partial class UIGameMsgBoxExpansion : UIMsgBox
{
    private Image m_houseIcon = null!;
    private Label m_txtLock = null!;
    private Label m_directPriceValue = null!;
    private Image m_directPriceIcon = null!;
    private Label m_expansionPriceValue = null!;
    private Image m_expansionPriceIcon = null!;
    private UIInteractableButton m_okGold = null!;
    private UIInteractableButton m_okGem = null!;
    private int m_places;

    private LocalBuilding? house => ItemHelper.instance.findBuildingWithId(uuid);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIMsgBoxData || house is not { } building)
            return;

        m_places = building.slot;
        if (GameTableHelper.instance.getItemBuildingTable().findItemRow(building.childType, building.level) is { } row)
            m_houseIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.spriteIconid);
        GameServer.getInstance().requestGetUserLevel(level => show(building, level));
    }

    /// <summary>The shop may have lain over the question, and the place was built from there. The next one has another price.</summary>
    public override void refresh()
    {
        base.refresh();
        if (house?.slot != m_places)
            startClose();
    }

    /// <summary>Only a price buys: the back key and the cross just close the box.</summary>
    public override void onClose() => startClose();

    private void show(LocalBuilding building, int userLevel)
    {
        var slots = GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable);
        if (building.slot >= slots.findMaxSlotCount(building.childType))
        {
            showFull();
            return;
        }

        if (slots.findRow(building.childType, building.slot + 1) is not { } next)
            return;

        showPrice(m_directPriceValue, m_directPriceIcon, next.priceType2, next.unlockPrice2);
        if (userLevel < next.level1)
        {
            m_txtLock.Text = StringHelper.get("system_enable_upgrade_level", next.level1);
            offer(m_okGem, insteadOf: m_okGold);
            return;
        }

        showPrice(m_expansionPriceValue, m_expansionPriceIcon, next.priceType1, next.unlockPrice1);
        offer(m_okGold, insteadOf: m_okGem);
    }

    private static void offer(UIInteractableButton price, UIInteractableButton insteadOf)
    {
        insteadOf.setInteractable(false);
        insteadOf.Owner.SetActive(false);
        price.Rect().AnchoredPosition = price.Rect().AnchoredPosition with { X = 0f };
    }

    private void showFull()
    {
        showNoPrice(m_okGold, m_expansionPriceValue, m_expansionPriceIcon);
        showNoPrice(m_okGem, m_directPriceValue, m_directPriceIcon);
    }

    private static void showNoPrice(UIInteractableButton button, Label value, Image icon)
    {
        button.setInteractable(false);
        icon.Owner.SetActive(false);
        value.Text = StringHelper.get("common_max");
        // Into the middle: there is no icon beside it.
        value.Rect().OffsetMin = value.Rect().OffsetMin with { X = -value.Rect().OffsetMax.X };
    }

    private static void showPrice(Label value, Image icon, eCurrency currency, int price)
    {
        value.Text = StringHelper.getCommaInt(price);
        icon.Sprite = GameResourceHelper.getInstance().getSprite(currency);
    }
}
