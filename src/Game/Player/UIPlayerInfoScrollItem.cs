/*
 * Shows one farm house in a list row: name, icon, level and an arrow when an upgrade is open to
 * the player. build makes the empty row, and initialize fills it from Data, which carries the
 * house type and the player's level; the house's own level comes from ItemHelper. A press goes to
 * the pasture's income window or to the upgrade window, by the type kept in m_buildingType.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>One of the farm's houses, and the way to its upgrade.</summary>
public class UIPlayerInfoScrollItem : UIScrollItem
{
    public Label m_name = null!;
    public Image m_icon = null!;
    public Label m_level = null!;

    /// <summary>Seen when the player may upgrade it.</summary>
    public SceneObject m_upgradeArrow = null!;

    /// <summary>
    /// The whole row is the button; build sets it before initialize can use it.
    /// </summary>
    private Button m_info = null!;
    private eFarmHouse m_buildingType;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        m_buildingType = data.buildingType;
        Owner.Name = m_buildingType.ToString();
        // From a race nobody can build.
        m_info.Enabled = WorldScene.instance() is not IRaceWorld;
        // Comes after m_info.Enabled is set, since the arrow depends on it.
        setLevel(data.userLevel);
    }

    public void onInfo()
    {
        // The pasture's window shows what it earns as well.
        if (m_buildingType == eFarmHouse.Ground && World.FindComponent<IFarmMiddle>(includeInactive: true) is { } farm)
            farm.clickIncomeButton();
        else
            FarmHorseController.getInstance().openUpgradeBuildingWindow(m_buildingType);
    }

    internal static SceneObject build()
    {
        var item = new UIPlayerInfoScrollItem();
        Image arrow = Ui.icon("Arrow", RectTransform.At(Anchor.Right, -22f, 0f, 44f, 44f), "mark_up");
        arrow.Color = Theme.Go;
        item.m_upgradeArrow = arrow;
        Box row = Ui.box("House", new RectTransform { SizeDelta = new(0f, 104f) }, Theme.Row,
            Ui.box("Light", RectTransform.At(Anchor.Left, 12f, 0f, 100f, 84f), Theme.well(Theme.Go), item.m_icon = Ui.icon("Icon", RectTransform.Fill(8f, 2f, 8f, 2f), null)),
            item.m_name = Ui.label("Name", RectTransform.TopBar(40f, 130f, 80f, 14f), "", 26f, align: Anchor.Left, weight: FontWeight.Black),
            item.m_level = Ui.label("Level", RectTransform.BottomBar(34f, 130f, 80f, 14f), "", 22f, Theme.InkSoft, Anchor.Left), arrow);
        item.m_info = Ui.pressable(row, item.onInfo);
        return row.Owner.Add(item).Owner;
    }

    private void setLevel(int userLevel)
    {
        ItemBuildingTable table = GameTableHelper.instance.getItemBuildingTable();
        // Without a building or its table row the name, icon, level and arrow stay as they were.
        if (ItemHelper.instance.findBuildingByType(m_buildingType) is not { } building || table.findItemRow(building.childType, building.level) is not { } row)
            return;

        m_name.Text = StringHelper.get(row.nameId);
        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(row.spriteIconid);
        m_level.Text = StringHelper.levelToStr(building.level);
        // Needs a row that can be pressed, a level below the highest, and the player level that
        // the current row asks for: if that is 10, a player at 9 sees no arrow and one at 10 does.
        m_upgradeArrow.SetActive(m_info.Enabled && building.level < table.findMaxLevel(row.kind) && userLevel >= row.playerLevel);
    }

    public sealed class Data : BaseData
    {
        public int userLevel;
        public eFarmHouse buildingType;
    }
}
