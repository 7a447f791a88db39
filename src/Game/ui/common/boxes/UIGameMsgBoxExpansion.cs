/*
 * Offers one more place in a house and shows which of two prices applies. initialize finds the
 * house and asks the server for the player's level; show runs with the answer, and either marks
 * the house as full or compares that level with the one the next place needs. The gold and gem
 * buttons are never switched on together by it.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>
/// Another place in a house. From a player's level on it costs its usual price; before that it can be had at once, for
/// more.
/// </summary>
public partial class UIGameMsgBoxExpansion : UIMsgBox
{
    private Label m_txtLock = null!;
    private Label m_directPriceValue = null!;
    private Image m_directPriceIcon = null!;
    private Label m_expansionPriceValue = null!;
    private Image m_expansionPriceIcon = null!;
    private UIInteractableButton m_okGold = null!;
    private UIInteractableButton m_okGem = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is UIMsgBoxData && ItemHelper.instance.findBuildingWithId(uuid) is { } building)
            GameServer.getInstance().requestGetUserLevel(level => show(building, level));
    }

    private void show(LocalBuilding building, int userLevel)
    {
        var slots = GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable);
        // A house with as many places as its kind allows has no next row to price, so this check
        // comes first.
        if (building.slot >= slots.findMaxSlotCount(building.childType))
        {
            showFull();
            return;
        }

        if (slots.findRow(building.childType, building.slot + 1) is not { } next)
            return;

        // With level1 at 10, a player of level 10 gets the gold button, while one of level 9 gets
        // the gem button and a text naming 10.
        bool isOpen = userLevel >= next.level1;
        m_txtLock.Text = isOpen ? "" : StringHelper.get("system_enable_upgrade_level", next.level1);
        m_okGold.Owner.SetActive(isOpen);
        m_okGem.Owner.SetActive(!isOpen);
        showPrice(m_expansionPriceValue, m_expansionPriceIcon, next.priceType1, next.unlockPrice1);
        showPrice(m_directPriceValue, m_directPriceIcon, next.priceType2, next.unlockPrice2);
    }

    private void showFull()
    {
        m_txtLock.Text = "";
        m_okGem.Owner.SetActive(false);
        m_expansionPriceValue.Text = StringHelper.get("common_max");
        // The value is now a word and not an amount, so the currency icon goes.
        m_expansionPriceIcon.Owner.SetActive(false);
        m_okGold.setInteractable(false);
    }

    private static void showPrice(Label value, Image icon, eCurrency currency, int price)
    {
        value.Text = price.ToString("N0", CultureInfo.CurrentCulture);
        icon.Sprite = GameResourceHelper.getInstance().getSprite(currency);
    }
}
