/*
 * Shows a building at its present level beside what the following level brings, and sends the
 * request to upgrade it. set is the way in: it finds the table row for the building's type and
 * level, fills in name, picture and text, and passes the row to setNextModel, the two Level cards
 * and setButton. It also keeps the uuid, so a later click acts on the building that was set last.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>A building as it is, what the next level brings, and the way there. Stands in several windows.</summary>
public partial class UIUpgradeBuilding : Component
{
    private readonly Level m_nowLevel = new();
    private readonly Level m_nextLevel = new();

    private Image m_curModelIcon = null!;
    private Label m_curModelName = null!;

    private Label m_description = null!;

    // The next look, and from which level on.
    private SceneObject m_nextModelObj = null!;
    private Image m_nextModelIcon = null!;
    private Label m_nextModelLevel = null!;

    private SceneObject m_arrow = null!;
    private Label m_upgradePriceValue = null!;
    private Image m_upgradePriceType = null!;
    private UIInteractableButton m_button = null!;

    /// <summary>The player level that is missing.</summary>
    private Label m_enableUpgradeUserLevel = null!;

    private SceneObject m_upgradeMax = null!;
    private string m_uuid = "";

    private static ItemBuildingTable table => GameTableHelper.instance.getItemBuildingTable();

    public void set(int userLevel, LocalBuilding building)
    {
        // Without a row for this level nothing is touched: the card keeps its former content and
        // its former uuid.
        if (table.findItemRow(building.childType, building.level) is not { } row)
            return;

        m_uuid = building.uuid;
        m_curModelName.Text = StringHelper.get(row.nameId);
        m_curModelIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.spriteIconid);
        m_description.Text = StringHelper.get(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, building.id)?.descriptionId ?? 0);
        setNextModel(row);

        // No row for the following level means the building is at its top. If the rows end at
        // level 10, a building at 10 gets null here: the next card and the arrow disappear, and
        // the ribbon replaces the pay button.
        ItemBuildingRow? next = table.findItemRow(row.kind, row.level + 1);
        m_nowLevel.set(userLevel, row);
        m_nextLevel.set(userLevel, next);
        m_arrow.SetActive(next is not null);
        if (next is null)
            m_nowLevel.stayAlone();
        setButton(userLevel, row, isMax: next is null);
    }

    public void OnClickUpgrade() => FarmHorseController.getInstance().requestUpgradeBuilding(m_uuid, 1);

    private void setNextModel(ItemBuildingRow row)
    {
        m_nextModelObj.SetActive(row.resourceId != 0);
        // This lookup is separate from level + 1, because the look may change only some levels
        // later; the label therefore prints the level of the row that was found.
        ItemBuildingRow? next = table.findNextUpgradeBuildingResource(row.kind, row.level);
        // The parent is the box around the picture, so the frame goes as well, while the label
        // stays to say that this is the final look.
        m_nextModelIcon.Owner.Parent!.SetActive(next is not null);
        m_nextModelIcon.Sprite = next is null ? null : GameResourceHelper.getInstance().getSprite(next.spriteIconid);
        m_nextModelLevel.Text = next is null ? StringHelper.get("building_final_look") : StringHelper.get("common_noticefarm", next.level);
    }

    private void setButton(int userLevel, ItemBuildingRow row, bool isMax)
    {
        // The level needed is read from the present row, not the next one. With playerLevel 8, a
        // player at 7 sees a button that can't be pressed and a line naming 8. At the top level
        // that line stays hidden, whatever the player's level.
        bool isEnabled = userLevel >= row.playerLevel;
        m_upgradeMax.SetActive(isMax);
        m_button.Owner.SetActive(!isMax);
        m_button.setInteractable(isEnabled);
        m_enableUpgradeUserLevel.Owner.SetActive(!isMax && !isEnabled);
        m_enableUpgradeUserLevel.Text = StringHelper.get("system_enable_upgrade_level", row.playerLevel);
        m_upgradePriceType.Sprite = GameResourceHelper.getInstance().getSprite(row.upgradePriceType);
        m_upgradePriceValue.Text = row.upgradePrice.ToString("N0", CultureInfo.CurrentCulture);
    }

    /// <summary>What the building does at one level.</summary>
    private sealed class Level
    {
        public SceneObject card = null!;
        public Label level = null!;
        public Label stat = null!;

        public void stayAlone()
        {
            RectTransform rect = card.Rect();
            // Anchor and pivot both move to the middle of the bottom edge, so that X = 0 centres
            // the card; its height above the edge is kept.
            rect.Anchor = new(0.5f, 0f);
            rect.Pivot = new(0.5f, 0f);
            rect.AnchoredPosition = rect.AnchoredPosition with { X = 0f };
        }

        public void set(int userLevel, ItemBuildingRow? row)
        {
            card.SetActive(row is not null);
            if (row is null)
                return;

            level.Text = StringHelper.levelToStr(row.level);
            // Income depends on the player's level as well as the building's, so it is calculated;
            // other effects come from the row's own value. A missing buff row counts as not being
            // income.
            bool isIncome = GameTableHelper.instance.getRow<BuffRow>(eTable.Buff, row.effTypeId)?.effectType == eBuff.IncomeUp;
            stat.Text = isIncome
                ? StringHelper.get("item_effect_building_04", GameHelper.calcIncome(userLevel, row.kind, row.level).ToString("N0", CultureInfo.CurrentCulture))
                : StringHelper.getBuildingEffect((eFarmHouse)row.kind, row.value);
        }
    }
}
