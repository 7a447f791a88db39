/*
 * Shows the upgrade card for one kind of house, under a ribbon with the house's name. The kind is
 * remembered on opening, and the building is looked up anew at each upgrade or horse status
 * message, so the card follows the current data.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Makes one of the farm's houses better.</summary>
public partial class UIUpgradeBuildingWindow : UIGameWindow
{
    private Label m_title = null!;
    private UIUpgradeBuilding m_upgrade = null!;
    private eFarmHouse m_farmHouseType;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // The window must be opened with its own data type; the cast throws on another. The kind
        // has to be known before setInfo searches by it.
        m_farmHouseType = ((UIUpgradeBuildingWindowData)data).farmHouseType;
        setInfo();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    protected override void messageUpgrade(object? data) => setInfo();

    protected override void messageHorseStatus(object? data) => setInfo();

    private void setInfo()
    {
        // If the player has no such house, title and card stay as they are.
        if (ItemHelper.instance.findBuildingByType(m_farmHouseType) is not { } building)
            return;

        m_title.Text = StringHelper.get(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, building.id)?.nameId ?? 0);
        m_upgrade.set(FarmHorseController.getInstance().getUserLevel(), building);
    }

    [Template("UI/Prefab/UIUpgradeBuildingWindow")]
    private static SceneObject build()
    {
        var window = new UIUpgradeBuildingWindow { m_upgrade = UIUpgradeBuilding.build(RectTransform.Fill(34f, 60f, 34f, 34f)) };
        return Ui.asWindow(window, Ui.window("UIUpgradeBuildingWindow", 640f, 530f, "", window.onClose,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out window.m_title), window.m_upgrade));
    }
}
