using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Pays for the next level of a building, or tells why that can't be.</summary>
public class UIUpgradeBuildingButton
{
    public UIInteractableButton m_button = null!;

    /// <summary>The player level that is missing.</summary>
    public Label m_enableUpgradeUserLevel = null!;

    public SceneObject m_upgradeMax = null!;

    public void set(int userLevel, ItemBuildingTable table, ItemBuildingRow row)
    {
        bool isMax = table.findMaxLevel(row.kind) == row.level;
        m_upgradeMax.SetActive(isMax);
        m_button.Owner.SetActive(!isMax);
        setEnableUpgrade(row.playerLevel, userLevel, isMax);
    }

    private void setEnableUpgrade(int needUserLevel, int curUserLevel, bool isMax)
    {
        bool isEnabled = curUserLevel >= needUserLevel;
        m_button.setInteractable(!isMax && isEnabled);
        m_enableUpgradeUserLevel.Owner.SetActive(!isMax && !isEnabled);
        m_enableUpgradeUserLevel.Text = StringHelper.get("system_enable_upgrade_level", needUserLevel);
    }
}
