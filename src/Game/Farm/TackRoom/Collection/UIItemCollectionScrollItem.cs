/*
 * Shows one set and lets the player claim its current step. The scroll view passes in a Data, and
 * setData turns it into pieces, level, bonus text and button state. A claim goes to the server
 * through onReceive; the answer runs setData again for the next step, then tells the collection
 * window, the tack room window and the notifications. The row keeps the set's first table row
 * throughout and looks up the current step from the needed level.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A set: its pieces, the level that they need, and the bonus.</summary>
public partial class UIItemCollectionScrollItem : UIScrollItem
{
    private Image m_category = null!;
    private Label m_name = null!;
    private Label m_bonusStat = null!;
    private UIInteractableButton m_receiveButton = null!;
    private SceneObject m_allReceived = null!;
    private UIItemCollectionScrollItemSlot[] m_slots = [];
    /// <summary>
    /// The set's first step, not the current one; its category and grade identify the set in
    /// requests and lookups.
    /// </summary>
    private CollectionBonusRow m_row = null!;
    /// <summary>
    /// The level of the step now shown, also sent to analytics when that step is claimed.
    /// </summary>
    private int m_needLevel;

    private static GameTableHelper tables => GameTableHelper.instance;

    private static CollectionBonusTable bonuses => tables.getTable<CollectionBonusTable>(eTable.CollectionBonus);

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is Data data)
            setData(data.firstRow, data.grade, data.stat);
    }

    public void onReceive() => GameServer.getInstance().requestCallback<S2C_ReceiveItemCollectionStat>(
        new C2S_ReceiveItemCollectionStat { collectionCategory = m_row.collectionCategory, itemGrade = m_row.itemGrade }, answer =>
        {
            // Logged before setData, which moves m_needLevel on to the next step, and before the
            // check below, so a claim counts even if the row is gone by now.
            FirebaseAnalytics.logItemCollectionEvent(m_row.collectionCategory, (int)m_row.itemGrade, m_needLevel);
            if (!this.IsAlive() || answer.stat is null)
                return;

            // Taken before setData overwrites the label, since the flying text must show the bonus
            // just claimed and not the next one.
            string claimed = m_bonusStat.Text ?? "";
            setData(m_row, answer.grade, answer.receiveStat);
            var windows = GameUIHelper.getInstance();
            // The collection window gets the new totals and the label as the starting point of the
            // flight.
            windows.getWindow<UIItemCollectionWindow>(nameof(eResource.UIItemCollectionWindow))?.receiveStat(m_row.collectionCategory, answer.stat, m_bonusStat.Owner, claimed);
            windows.getWindow<UIBoxWindow>(nameof(eResource.UIBoxWindow))?.collectionEquip.refreshAbilityAndItemInfo();
            GameSoundHelper.post(eSfxId.SF_Item_upgarde);
            if (!UINotificationHelper.isNullInstance())
                UINotificationHelper.instance.refresh((int)eNotification.ItemCollection);
        });

    private void setData(CollectionBonusRow firstRow, LocalItemCollectionGrade? grade, LocalItemCollectionStat.Stat? stat)
    {
        m_row = firstRow;
        // Without a grade the player has no piece yet, and the first step's level applies.
        m_needLevel = grade?.needItemLevel ?? firstRow.needLevel;
        // The set goes on from step to step: each has a row of its own.
        CollectionBonusRow row = bonuses.findRow(firstRow.collectionCategory, firstRow.itemGrade, m_needLevel) ?? firstRow;
        bool isAllReceived = grade is { isAllReceived: true };
        m_allReceived.SetActive(isAllReceived);
        m_receiveButton.Owner.SetActive(!isAllReceived);
        // No grade means nothing to claim, so the button stays disabled.
        m_receiveButton.setInteractable(grade?.isEnableReceive() ?? false);
        m_name.Text = StringHelper.get($"common_collection_mission0{(int)row.collectionCategory}_{Math.Clamp((int)row.itemGrade, 1, 4)}", m_needLevel);
        m_category.Sprite = GameResourceHelper.getInstance().getSprite(row.itemCategorySpriteId);
        // Slots beyond the set's pieces are hidden: a set of two leaves the third slot inactive.
        for (int i = 0; i < m_slots.Length; i++)
        {
            m_slots[i].Owner.SetActive(i < row.itemIds.Count);
            if (i < row.itemIds.Count)
                m_slots[i].initialize(row.itemIds[i], row.itemGrade, grade);
        }

        // A finished set shows the sum claimed so far, falling back to the step's buff and to 0 if
        // there is no stat; an unfinished one shows what the current step would add.
        int buffId = isAllReceived ? stat?.buffId ?? row.buffId : row.buffId;
        // Fractions become percentages with one or two decimals: 0.05 reads 5.0 and 0.0325 reads
        // 3.25, with the separator of the player's culture.
        string value = ((isAllReceived ? stat?.value ?? 0f : row.value) * 100f).ToString("0.0#", CultureInfo.CurrentCulture);
        m_bonusStat.Text = tables.getRow<BuffRow>(eTable.Buff, buffId) is { } buff ? StringHelper.get(buff.nameId, value) : "";
        m_bonusStat.Color = isAllReceived ? Theme.Warm.Darker(0.1f) : Theme.Go.Darker(0.2f);
    }

    public sealed class Data : BaseData
    {
        /// <summary>The set's first step.</summary>
        public CollectionBonusRow firstRow = null!;

        /// <summary>What the player has of it; null before the first piece.</summary>
        public LocalItemCollectionGrade? grade;

        /// <summary>
        /// The sum claimed for the set's buff; the scroll view leaves it null when there is no
        /// grade.
        /// </summary>
        public LocalItemCollectionStat.Stat? stat;
    }
}
