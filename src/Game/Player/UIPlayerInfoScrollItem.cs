namespace Fernhoof;

/// <summary>One of the farm's houses, and the way to its upgrade.</summary>
public class UIPlayerInfoScrollItem : Component
{
    public Label m_name = null!;
    public Image m_icon = null!;
    public Label m_level = null!;

    /// <summary>Seen when the player may upgrade it.</summary>
    public SceneObject m_upgradeArrow = null!;

    public eFarmHouse m_buildingType;

    public void refresh(int userLevel)
    {
        ItemBuildingTable table = GameTableHelper.instance.getItemBuildingTable();
        if (ItemHelper.instance.findBuildingByType(m_buildingType) is not { } building || table.findItemRow(building.childType, building.level) is not { } row)
            return;

        m_name.Text = StringHelper.get(row.nameId);
        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(row.spriteIconid);
        m_level.Text = StringHelper.levelToStr(building.level);
        m_upgradeArrow.SetActive(building.level < table.findMaxLevel(row.kind) && userLevel >= row.playerLevel);
    }

    public void onInfo()
    {
        // The pasture's window shows what it earns as well.
        if (m_buildingType == eFarmHouse.Ground && GameUIHelper.getInstance().getWindow<UIFarmMainMiddle>(nameof(eResource.UIFarmMainMiddle)) is { } farm)
            farm.clickIncomeButton();
        else
            FarmHorseController.getInstance().openUpgradeBuildingWindow(m_buildingType);
    }
}
