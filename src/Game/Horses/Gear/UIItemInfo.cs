/*
 * Fills a detail view for one item row: its card, name, up to two effects, and whichever of the
 * equip, worn, upgrade and buy parts apply. setSelect finds the row and setData draws it and keeps
 * its id, on which the equip, upgrade and horseshoe buttons then act. setEquipItemId has to run
 * before a selection, because setData compares the row with the worn ids that it fetched. After a
 * change of gear, clickEquip fetches those ids again and tells the open windows to refresh.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Farm;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>What a piece of gear does, and the buttons to put it on, improve it or get more.</summary>
public partial class UIItemInfo : Component
{
    public UIItemProfile? m_proFile;
    public Label? m_name;
    public Label? m_stat1;

    /// <summary>The second effect.</summary>
    public Label? m_stat2;

    public SceneObject? m_objUpgrade;
    public SceneObject? m_objBuy;
    public UIInteractableButton? m_buyPossibleButton;

    /// <summary>By <see cref="eButtonUpgradeState"/>.</summary>
    public SceneObject[] m_buttonUpgrade = [];

    /// <summary>Shown for what is worn, and for what could be.</summary>
    public SceneObject? m_worn;

    public SceneObject? m_equip;

    private Label? m_equipText;
    private Label? m_wornText;

    /// <summary>Shown for what the player has, and for what he has not found yet.</summary>
    public SceneObject? m_hording;

    public SceneObject? m_notHording;

    /// <summary>Where the upgrade window opens.</summary>
    public SceneObject? m_upgradeParants;

    /// <summary>
    /// A copy of the server's answer, as fresh as the last setEquipItemId. While it is empty,
    /// nothing counts as worn.
    /// </summary>
    private readonly List<int> m_curItemIds = [];
    /// <summary>
    /// The last row that was found, 0 before that. A row id that is not in the table leaves it
    /// alone.
    /// </summary>
    private int m_curId;
    /// <summary>
    /// Kept from clickUpgrade so that OnDisabled can close the window together with this view.
    /// </summary>
    private UIWindow? m_itemUpgrade;

    /// <summary>
    /// The values are indexes into m_buttonUpgrade, so the order here and in that array must stay
    /// the same.
    /// </summary>
    public enum eButtonUpgradeState
    {
        Impossible,
        Possible,
        Max,
    }

    /// <summary>Ids of what is worn.</summary>
    public IReadOnlyList<int> curItemList => m_curItemIds;

    public int curId => m_curId;

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>Reads what is worn.</summary>
    public void setEquipItemId()
    {
        // Cleared before the request, so a failed answer leaves an empty list and not the former
        // one.
        m_curItemIds.Clear();
        if (GameServer.getInstance().requestGetEquip(eRaceMode.Normal) is { isSuccess: true } worn)
            m_curItemIds.AddRange(worn.itemList.Select(static item => item.id));
    }

    /// <summary>0 changes nothing.</summary>
    public void setSelect(int rowId)
    {
        if (rowId == 0)
            return;

        if (tables.getRow<ItemRow>(eTable.Item, rowId) is { } row)
            setData(row);
        else
            Logx.error("Invalid item row {0}", rowId);
    }

    public void clickEquip()
    {
        // A refused change ends here: no list is read again, no window is told and no sound plays.
        if (GameServer.getInstance().request<S2C_SetCurItem>(new C2S_SetCurItem { row = m_curId }) is not { isSuccess: true } answer)
            return;

        // Read again before the messages go out, so that a receiver which looks at curItemList
        // finds the new state.
        setEquipItemId();
        var windows = GameUIHelper.getInstance();
        // A removeId of 0 means that no message goes out for a removed item. Otherwise two go out,
        // first for what came off and then for what is now worn.
        if (answer.removeId != 0)
            windows.sendMessageUIAll(eMessageUI.Refresh, answer.removeId);
        windows.sendMessageUIAll(eMessageUI.Refresh, answer.curId);
        GameSoundHelper.post(eSfxId.SF_Equip_change);
    }

    public void clickUpgrade() => m_itemUpgrade = FarmHorseController.getInstance().openUpgradeWindow(m_upgradeParants, m_curId);

    public void clickBuyShoe() => GameUIHelper.getInstance().openExhaustHorseShoeWindow(isChangeEquip: false, m_curId);

    public void onClickNotHolding() => GameUIHelper.getInstance().openOkCancelMsgBox(
        StringHelper.get("common_information"), StringHelper.get("system_item_shop"), eResource.UIMsgBoxCommon,
        static () => GameMsgHelper.post(new GotoShop(eShopCategory.Box, eItemShopTab.None)), null);

    /// <summary>Asks whether to go where horseshoes are sold.</summary>
    public void openGoToShopMsgBox() => GameUIHelper.getInstance().openOkCancelMsgBox(
        StringHelper.get("common_info"), StringHelper.get("system_buy_go"), eResource.UIMsgBoxCommon,
        static () => GameUIHelper.getInstance().cbGotoShop(eShopCategory.HorseShoe), null);

    protected override void OnDisabled()
    {
        // The window hangs on this view's selection, so it goes when the view is disabled.
        // Forgetting it afterwards keeps a second disabling from closing it again.
        m_itemUpgrade.OrNull()?.onClose();
        m_itemUpgrade = null;
    }

    private void setData(ItemRow row)
    {
        m_curId = row.id;
        m_proFile?.setCard(row.id, UIItemProfile.eProfileType.Normal);
        if (m_name is not null)
            m_name.Text = StringHelper.get(row.nameId);

        nameWearing(isJockey: row.parentsType == (int)eItem.Npc);
        LocalBaseItem? item = ItemHelper.instance.getItem(row.id);
        bool isShoes = UIItemProfile.isShoe(row.parentsType, row.childType);
        var upgrades = tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable);
        // An item that the player lacks is looked up at level 1. If the table has no matching row
        // the update ends here, with the id, card and name already set.
        if (upgrades.findItemRow(row.parentsType, row.childType, row.grade, item?.level ?? 1) is not { } upgrade)
            return;

        // Horseshoes count as held even when the player has none, so they show the equip or worn
        // part and not the one for missing gear.
        bool isHolding = item is not null || isShoes;
        m_hording?.SetActive(isHolding);
        m_notHording?.SetActive(!isHolding);
        bool isWorn = m_curItemIds.Contains(row.id);
        m_worn?.SetActive(isHolding && isWorn);
        m_equip?.SetActive(isHolding && !isWorn);
        // The order of the tests matters: a missing item comes first, then the top level, then the
        // copies. With a needExp of 10, 10 copies give Possible and 9 give Impossible; a negative
        // needExp gives Impossible however many there are.
        setUpgradeButton(item is null ? eButtonUpgradeState.Impossible
            : item.level >= upgrades.MaxLevel ? eButtonUpgradeState.Max
            : upgrade.needExp >= 0 && item.count >= upgrade.needExp ? eButtonUpgradeState.Possible
            : eButtonUpgradeState.Impossible);
        if (tables.getRow<ItemEquipRow>(eTable.ItemEquip, row.id) is not { } equip)
            return;

        // Horseshoes are bought and other items are upgraded, so these two parts exclude each
        // other.
        m_objUpgrade?.SetActive(!isShoes);
        m_objBuy?.SetActive(isShoes);
        m_buyPossibleButton?.setInteractable(!equip.isDefault);
        // The collection's bonus for this kind goes into both effects; without an answer from the
        // server it is 0.
        float bonus = GameServer.getInstance().requestGetItemCollection()?.getStat((eItem)row.parentsType, row.childType) ?? 0f;
        // Horseshoes take the first effect from their own equip row: a value of 0.05 with a bonus
        // of 0.02 reads 7.0. For other items it comes from the upgrade row and so follows the
        // level.
        setEffect(m_stat1, equip, 0, isShoes ? toPercent(equip.statusValues.ElementAtOrDefault(0) + bonus) : upgrade.itemEffectValueToString(bonus));
        setEffect(m_stat2, equip, 1, toPercent(equip.statusValues.ElementAtOrDefault(1) + bonus));
    }

    /// <summary>Gear is worn; a jockey rides.</summary>
    private void nameWearing(bool isJockey)
    {
        if (m_equipText is null || m_wornText is null)
            return;

        m_equipText.Text = StringHelper.get(isJockey ? "label_select" : "label_equip");
        m_wornText.Text = StringHelper.get(isJockey ? "label_riding" : "label_equipped");
    }

    /// <summary>
    /// Turns a share into a number with one decimal and adds no percent sign: 0.125 becomes 12.5,
    /// with the decimal mark of the player's culture.
    /// </summary>
    private static string toPercent(float share) => (share * 100f).ToString("F1", CultureInfo.CurrentCulture);

    private static void setEffect(Label? label, ItemEquipRow equip, int index, string value)
    {
        if (label is null)
            return;

        // A missing entry reads as type 0, which has no name. The first label then says that there
        // is no effect, while the second is hidden.
        int type = equip.statusTypes.ElementAtOrDefault(index);
        int nameId = type > 0 ? tables.getTable<BuffTable>(eTable.Buff).getNameId((eBuff)type) : 0;
        label.Owner.SetActive(index == 0 || nameId > 0);
        label.Text = nameId > 0 ? StringHelper.get(nameId, value) : StringHelper.get("common_no_effect");
    }

    private void setUpgradeButton(eButtonUpgradeState state)
    {
        for (int i = 0; i < m_buttonUpgrade.Length; i++)
            m_buttonUpgrade[i].SetActive(i == (int)state);
    }
}
