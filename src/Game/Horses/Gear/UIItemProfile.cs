/*
 * Fills a card from the item tables and the player's possessions. The form of setCard with a row
 * id also shows what the player does not have, while the form with a uuid needs a possession that
 * can be found. setCount chooses between the number of horseshoes and the gauge of copies, and
 * setCopies fills that gauge. The layouts make different sets of parts, so a missing part is
 * skipped and not treated as an error.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The small card of a piece of gear, a jockey or horseshoes.</summary>
public partial class UIItemProfile : UIItemStatus
{
    public Label? m_txtName;

    /// <summary>The level.</summary>
    public Label? m_txtGrade;

    public SceneObject? m_objShoeCount;
    public Label? m_txtShoeCount;
    public Image? m_imgIcon;

    /// <summary>How many came, with a plus.</summary>
    public Label? m_textCount;

    /// <summary>Has the colour of the grade.</summary>
    public Box? m_imgCard;

    /// <summary>Shown for what the player has not found yet.</summary>
    public SceneObject? m_Lock;

    /// <summary>Copies on the way to the next level.</summary>
    public UICommonExp? m_countBar;

    /// <summary>Shown when there are enough of them.</summary>
    public SceneObject? m_upgradeEffect;

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>
    /// Decides the style of the ground and nothing else in setCard.
    /// </summary>
    public enum eProfileType
    {
        Normal,
        Mini,
    }

    /// <summary>
    /// Both numbers must match, because a child type has a meaning only within its parent type: the
    /// same number can stand for a building or a jockey.
    /// </summary>
    public static bool isShoe(int parentsType, int childType) => parentsType == (int)eItem.Equip && childType == (int)eEquip.Shoes;

    public void setCard(int rowId, eProfileType profileType)
    {
        // An unknown row is logged, and the card keeps what it showed before.
        if (tables.getRow<ItemRow>(eTable.Item, rowId) is not { } row)
        {
            Logx.error("{0} is error", rowId);
            return;
        }

        LocalBaseItem? item = ItemHelper.instance.getItem(rowId);
        bool isShoes = isShoe(row.parentsType, row.childType);
        Color grade = Theme.grade((eItemGrade)row.grade);
        setText(m_txtName, StringHelper.get(row.nameId));
        // The player's own level wins. Without an item, horseshoes show their grade and other
        // things show 1: missing shoes of grade 3 read 3, a missing jockey of grade 3 reads 1.
        setText(m_txtGrade, StringHelper.getCommaInt(item?.level ?? (isShoes ? row.grade : 1)));
        if (m_imgCard is not null)
            m_imgCard.Style = profileType == eProfileType.Mini ? Theme.slot(grade) : Theme.well(grade);
        if (m_imgIcon is not null)
            m_imgIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
        // Horseshoes are never locked, since having none of them is not the same as not having
        // found them.
        m_Lock?.SetActive(item is null && !isShoes);
        if (item is not null || isShoes)
            setAddCount();
        setCount(row, item, isShoes);
    }

    /// <summary>Something that the player received; its number is the grade.</summary>
    public void setCard(string uuid)
    {
        // Both the possession and its row must be found, or the card stays as it is.
        if (ItemHelper.instance.findItemByUuid(uuid) is not { } item || tables.getRow<ItemRow>(eTable.Item, item.id) is not { } row)
            return;

        setText(m_txtName, StringHelper.get(row.nameId));
        // The number comes from m_addCount, which is how many came this time, and not from the
        // total in item.count.
        setAddCount();
        setText(m_txtGrade, StringHelper.getCommaInt(row.grade));
        // Money, feed and the like have no grade and shine like the best.
        if (m_imgCard is not null)
            m_imgCard.Style = Theme.slot(Theme.grade(row.grade == 0 ? eItemGrade.Grade4 : (eItemGrade)row.grade));
        if (m_imgIcon is not null)
            m_imgIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
        m_objShoeCount?.SetActive(false);
        // Things without a grade have no next level, so their gauge is hidden.
        m_countBar?.Owner.SetActive(row.grade != 0);
        if (tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable).findItemRow(item.parentsType, item.childType, row.grade, item.level) is { } upgrade)
            setCopies(item, upgrade);
    }

    public void setCardInfo(string uuid, int count)
    {
        (itemUuid, m_addCount) = (uuid, count);
        setCard(uuid);
    }

    public void setUpgradeEffect(bool isActive) => m_upgradeEffect?.SetActive(isActive);

    private void setCount(ItemRow row, LocalBaseItem? item, bool isShoes)
    {
        var upgrades = tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable);
        ItemUpgradeRow? upgrade = upgrades.findItemRow(row.parentsType, row.childType, row.grade, item?.level ?? 1);
        long count = item?.count ?? 0;
        // The mark asks for an owned item below the top level with enough copies. With a needExp
        // of 5, 5 copies show it and 4 do not; a missing upgrade row or a negative needExp hides
        // it.
        setUpgradeEffect(!isShoes && item is not null && upgrade is { needExp: >= 0 } && item.level < upgrades.MaxLevel && count >= upgrade.needExp);
        m_objShoeCount?.SetActive(isShoes);
        m_countBar?.Owner.SetActive(!isShoes);
        if (isShoes)
        {
            // The default horseshoes do not run out, so a text takes the place of their number.
            bool isEndless = tables.getRow<ItemEquipRow>(eTable.ItemEquip, row.id) is { isDefault: true };
            setText(m_txtShoeCount, isEndless ? StringHelper.get("item_horse_01") : StringHelper.getCommaInt(count));
        }
        else if (upgrade is not null)
        {
            setCopies(item, upgrade);
        }
    }

    private void setCopies(LocalBaseItem? item, ItemUpgradeRow upgrade)
    {
        // A negative needExp means that no number of copies leads further. It is treated like the
        // top level: a full bar with the text for the maximum.
        if (upgrade.needExp < 0 || tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable).isAtTop(item))
        {
            m_countBar?.setFull(StringHelper.get(eString.Max));
            return;
        }

        // The maximum goes in before the value, so that the copies are measured against this
        // level's need: 3 copies with a needExp of 10 stand at 3 of 10.
        m_countBar?.setMaxValue(upgrade.needExp);
        m_countBar?.setImmediatelyFloatNotAnimation(item?.count ?? 0);
    }

    /// <summary>
    /// Digits are grouped as the player's culture does it: 1500 becomes +1,500 where the comma
    /// separates thousands.
    /// </summary>
    private void setAddCount() => setText(m_textCount, string.Create(CultureInfo.CurrentCulture, $"+{m_addCount:N0}"));

    private static void setText(Label? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }
}
