/*
 * Fills the upgrade card for one building and sends the request to improve it. The windows call
 * set with the player's level and the building; it finds the table rows for this level and the
 * next and passes them on to the helpers for look, levels and button.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A building as it is, what the next level brings, and the way there. Stands in several windows.</summary>
public partial class UIUpgradeBuilding : Component
{
    private readonly UIUpgradeBuildingButton m_button = new();
    private readonly UIUpgradeBuildingModel m_model = new();
    private readonly UIUpgradeBuildingLevel m_nowLevel = new();
    private readonly UIUpgradeBuildingLevel m_nextLevel = new();

    private Label m_description = null!;
    private SceneObject m_arrow = null!;
    private Label m_upgradePriceValue = null!;
    private Image m_upgradePriceType = null!;
    /// <summary>
    /// Set together with the texts, so that a click upgrades the building on show.
    /// </summary>
    private string m_uuid = "";

    public void set(int userLevel, LocalBuilding building)
    {
        ItemBuildingTable table = GameTableHelper.instance.getItemBuildingTable();
        // An unknown level changes nothing, not even the building a click would upgrade.
        if (table.findItemRow(building.childType, building.level) is not { } row)
            return;

        m_uuid = building.uuid;
        m_description.Text = StringHelper.get(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, building.id)?.descriptionId ?? 0);
        m_model.set(table, row);
        // Null at the top level: the second card and the arrow vanish, and the first card moves to
        // the middle.
        ItemBuildingRow? next = table.findItemRow(row.kind, row.level + 1);
        m_nowLevel.set(userLevel, row);
        m_nextLevel.set(userLevel, next);
        m_arrow.SetActive(next is not null);
        if (next is null)
            m_nowLevel.stayAlone();
        m_button.set(userLevel, table, row);
        // The price stands in the current row: going from level 3 to 4 costs what row 3 says.
        m_upgradePriceType.Sprite = GameResourceHelper.getInstance().getSprite(row.upgradePriceType);
        m_upgradePriceValue.Text = StringHelper.getCommaInt(row.upgradePrice);
    }

    public void OnClickUpgrade() => FarmHorseController.getInstance().requestUpgradeBuilding(m_uuid, 1);
}
