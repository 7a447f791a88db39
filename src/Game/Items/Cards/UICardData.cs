using System.Diagnostics.CodeAnalysis;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Items;

/// <summary>The face of a card: the item on a field of its grade, with its count, or with its level and the copies for the next one.</summary>
public partial class UICardData : Component
{
    private const float NewDelay = 0.5f;

    public Image m_imgIcon = null!;
    public Box m_imgBg = null!;
    public readonly GradeCount m_gradeCount = new();
    public readonly JustCount m_justCount = new();

    /// <summary>"x3", for lists.</summary>
    public Label? m_getCount;

    public StateAnimator m_upgradeAnimator = null!;
    public SceneObject m_new = null!;

    public enum eUpgradeMotion
    {
        Unavailable,
        Available,
    }

    public UICard.Data data { get; private set; } = new();

    private static GameTableHelper tables => GameTableHelper.instance;

    private static ItemUpgradeTable upgrades => tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable);

    public static bool isJustCount(ItemRow row) => row.grade == 0 || row.childType == 4 || row.parentsType == (int)eItem.Feed;

    /// <summary>An item that the player does not have leaves the card as it is.</summary>
    public void initialize(UICard.Data data, bool countEnable)
    {
        this.data = data;
        if (!find(out LocalBaseItem? item, out ItemRow? row))
            return;

        // Grade 0 is money, feed and the like: always welcome, so it shines like the best.
        m_imgBg.Style = Theme.cardFace(Theme.grade(row.grade == 0 ? eItemGrade.Grade4 : (eItemGrade)row.grade));
        m_imgIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.bigIconSpriteId > 0 ? row.bigIconSpriteId : row.iconSpriteId);
        bool isJust = isJustCount(row);
        m_justCount.root.SetActive(isJust);
        m_gradeCount.root.SetActive(!isJust);
        if (isJust)
            m_justCount.value.Text = StringHelper.getCommaInt(row.childType == 4 || row.parentsType == (int)eItem.Feed ? item.count : data.itemCount);
        else
            setGradeCount(item, row);

        if (m_getCount is not null)
        {
            m_getCount.Owner.SetActive(countEnable && item.parentsType != (int)eItem.Currency);
            m_getCount.Text = StringHelper.toCount(data.itemCount, isDigit: true);
        }

        checkUpgradeMotion(item, row);
        setNew(data.isNew);
    }

    /// <summary>The card has turned its face to the player: what had played unseen plays again.</summary>
    public void turnCard()
    {
        if (!find(out LocalBaseItem? item, out ItemRow? row))
            return;

        checkUpgradeMotion(item, row);
        setNew(data.isNew);
    }

    private static ItemUpgradeRow? findUpgrade(LocalBaseItem item, ItemRow row) =>
        upgrades.findItemRow(item.parentsType, item.childType, row.grade, item.level);

    private bool find([NotNullWhen(true)] out LocalBaseItem? item, [NotNullWhen(true)] out ItemRow? row)
    {
        item = ItemHelper.instance.findItemByUuid(data.itemUuid);
        row = item is null ? null : tables.getRow<ItemRow>(eTable.Item, item.id);
        return item is not null && row is not null;
    }

    private void setGradeCount(LocalBaseItem item, ItemRow row)
    {
        m_gradeCount.level.Text = StringHelper.getCommaInt(item.level);
        m_gradeCount.oldCount = data.oldItemCount;
        if (findUpgrade(item, row) is not { } upgrade)
            return;

        m_gradeCount.curCount = (int)item.count;
        m_gradeCount.needCount = Math.Max(upgrade.needExp, 0);
        if (upgrades.isAtTop(item))
            m_gradeCount.gauge.showFull(StringHelper.get(eString.Max));
        else
            m_gradeCount.gauge.setValue(m_gradeCount.curCount, m_gradeCount.needCount);
    }

    /// <summary>Fills the gauge from what the player had to what he has, and tells whether that is enough for the next level.</summary>
    private void checkUpgradeMotion(LocalBaseItem item, ItemRow row)
    {
        bool isUpgrade = false;
        if (m_gradeCount.root.ActiveSelf)
        {
            if (findUpgrade(item, row) is not { } upgrade)
                return;
            isUpgrade = !upgrades.isAtTop(item) && item.count >= upgrade.needExp;
        }

        m_upgradeAnimator.Play((isUpgrade ? eUpgradeMotion.Available : eUpgradeMotion.Unavailable).ToString());
        if (!m_gradeCount.root.ActiveInHierarchy || upgrades.isAtTop(item))
            return;

        UIGauge gauge = m_gradeCount.gauge;
        gauge.animationSpeed = Math.Max(1f, (m_gradeCount.curCount - m_gradeCount.oldCount) / 0.6f);
        gauge.setValue(m_gradeCount.oldCount, m_gradeCount.needCount);
        gauge.setAnimation(m_gradeCount.curCount, m_gradeCount.needCount);
    }

    private void setNew(bool isNew)
    {
        m_new.SetActive(false);
        if (isNew && Owner.ActiveInHierarchy)
        {
            After(NewDelay, () =>
            {
                m_new.SetActive(true);
                m_new.Transform.LocalScale = new(0.3f);
                m_new.Animate().Unscaled().ScaleTo(1f, 0.3f, Ease.BackOut);
            });
        }
    }

    /// <summary>For what comes in levels.</summary>
    public sealed class GradeCount
    {
        public SceneObject root = null!;
        public UIGauge gauge = null!;
        public Label level = null!;
        public int oldCount;
        public int curCount;
        public int needCount;
    }

    /// <summary>For what is only counted.</summary>
    public sealed class JustCount
    {
        public SceneObject root = null!;
        public Label value = null!;
    }
}
