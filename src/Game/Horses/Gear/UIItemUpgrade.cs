/*
 * Shows what an item does now, what it will do one level higher, the copies gathered and the
 * price. The row id comes through initialize or a select message, and setData draws everything
 * from it and keeps it in m_curId. refresh draws that id again, and clickUpgrade sends it to
 * FarmHorseController along with showEffect as the callback. The layout must have set the labels
 * and gauge before the first id arrives.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The next level of a piece of gear: what it brings, and what it costs.</summary>
public partial class UIItemUpgrade : UIGameWindow
{
    /// <summary>
    /// Made together with the window, because the layout puts the picture's parts into it.
    /// </summary>
    private readonly UIItemProfile m_proFile = new();
    private Label m_name = null!;
    private Label m_nowStat = null!;
    private Label m_upStat = null!;
    private Label m_price = null!;
    private Image m_currency = null!;

    /// <summary>Too few copies, enough of them, the last level.</summary>
    private SceneObject[] m_buttonState = [];

    private UIGauge m_copies = null!;
    private SceneObject m_upgradeEffect = null!;
    /// <summary>
    /// Changes only when a row was found, so refresh repeats the last valid item.
    /// </summary>
    private int m_curId;

    /// <summary>
    /// The values are indexes into m_buttonState; keep the order the same as in content().
    /// </summary>
    private enum eButtonState
    {
        Impossible,
        Possible,
        Max,
    }

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Missing data or data of another type becomes 0, as for a window that is told later what
        // to show.
        setData((data as UIItemUpgradeData)?.rowId ?? 0);
    }

    public override void refresh()
    {
        base.refresh();
        setData(m_curId);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public void clickUpgrade() => FarmHorseController.getInstance().requestUpgrade(m_curId, showEffect);

    /// <summary>
    /// Anything but an int becomes 0.
    /// </summary>
    protected override void messageSelectItem(object? data) => setData(data is int rowId ? rowId : 0);

    /// <summary>
    /// The id in the message is not looked at: any Refresh draws the current item again.
    /// </summary>
    protected override void messageRefresh(object? data) => refresh();

    /// <summary>0 changes nothing.</summary>
    private void setData(int rowId)
    {
        if (tables.getRow<ItemRow>(eTable.Item, rowId) is not { } row)
            return;

        m_curId = rowId;
        m_proFile.setCard(rowId, UIItemProfile.eProfileType.Normal);
        m_name.Text = StringHelper.get(row.nameId);
        var upgrades = tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable);
        LocalBaseItem? item = ItemHelper.instance.getItem(rowId);
        // An item that the player lacks is shown as if it were at level 1, with 0 copies.
        int level = item?.level ?? 1;
        if (upgrades.findItemRow(row.parentsType, row.childType, row.grade, level) is not { } upgrade)
            return;

        bool isMax = level >= upgrades.MaxLevel;
        // Goes into both effects alike, so the difference between them comes from the level alone.
        float bonus = GameServer.getInstance().requestGetItemCollection()?.getStat((eItem)row.parentsType, row.childType) ?? 0f;
        m_nowStat.Text = getEffect(rowId, upgrade.itemEffectValueToString(bonus));
        // At level 4 this reads the row for level 5. If that row is missing, the present one is
        // used and both lines tell the same effect.
        m_upStat.Text = isMax
            ? StringHelper.get(eString.Max)
            : getEffect(rowId, (upgrades.findItemRow(row.parentsType, row.childType, row.grade, level + 1) ?? upgrade).itemEffectValueToString(bonus));
        long copies = item?.count ?? 0;
        m_copies.Owner.SetActive(!isMax);
        // A negative needExp is shown as 0.
        m_copies.setValue(copies, Math.Max(upgrade.needExp, 0));
        m_price.Text = StringHelper.getCommaInt(upgrade.upgradePrice);
        m_currency.Sprite = GameResourceHelper.getInstance().getSprite((eShopPrice)upgrade.upgradeCurrencyType);
        // The top level is tested first, so surplus copies do not bring the price button back.
        // Below it, a needExp of 10 gives Possible with 10 copies and Impossible with 9.
        eButtonState state = isMax ? eButtonState.Max
            : item is not null && upgrade.needExp >= 0 && copies >= upgrade.needExp ? eButtonState.Possible
            : eButtonState.Impossible;
        for (int i = 0; i < m_buttonState.Length; i++)
            m_buttonState[i].SetActive(i == (int)state);
    }

    private static string getEffect(int rowId, string value)
    {
        // Looks at the first effect only. A missing row, a missing entry or a type without a name
        // ends in the text for no effect.
        int type = tables.getRow<ItemEquipRow>(eTable.ItemEquip, rowId)?.statusTypes.ElementAtOrDefault(0) ?? 0;
        int nameId = type > 0 ? tables.getTable<BuffTable>(eTable.Buff).getNameId((eBuff)type) : 0;
        return nameId > 0 ? StringHelper.get(nameId, value) : StringHelper.get("common_no_effect");
    }

    /// <summary>Light bursts out behind the card.</summary>
    private void showEffect()
    {
        // The callback can come after the window is gone, and then there is nothing left to
        // animate.
        if (!this.IsAlive())
            return;

        m_upgradeEffect.SetActive(true);
        m_upgradeEffect.Transform.LocalScale = new(0.2f);
        // The light grows for 0.35 seconds, stays for 0.7 and shrinks for 0.25, so it is switched
        // off after about 1.3 seconds.
        m_upgradeEffect.Animate().Unscaled().ScaleTo(1f, 0.35f, Ease.BackOut).Then().Wait(0.7f).Then().ScaleTo(0.01f, 0.25f, Ease.In).Finally(() => m_upgradeEffect.SetActive(false));
        m_proFile.Owner.Animate().Unscaled().ScaleTo(1.18f, 0.14f).Then().ScaleTo(1f, 0.3f, Ease.BackOut);
    }
}
