/*
 * Shows what the pasture will earn at level 1 and what that step costs, and sends the upgrade when
 * the player pays. build creates the widgets and stores the labels in the window, so it has to run
 * before initialize fills them. The window does not close on the click but in messageUpgrade, once
 * the upgrade has been announced.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The offer to put the pasture in order, with which the farm begins to earn.</summary>
public partial class UIFarmFirstUpgradeWindow : UIGameWindow
{
    private readonly UIUpgradeBuildingModel m_model = new();

    private Label m_income = null!;
    private Label m_price = null!;

    private static ItemBuildingTable table => GameTableHelper.instance.getItemBuildingTable();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Row 0 is the pasture before its first upgrade and carries the price of the step to level
        // 1. Without it the labels stay empty.
        if (table.findItemRow((int)eFarmHouse.Ground, 0) is not { } row)
            return;

        // Level 1 is passed instead of the row's level 0, because the offer shows the income after
        // the upgrade.
        int income = GameHelper.calcIncome(FarmHorseController.getInstance().getUserLevel(), row.kind, 1);
        m_model.set(table, row);
        m_income.Text = StringHelper.get("item_effect_building_04", StringHelper.getCommaInt(income));
        m_price.Text = StringHelper.getCommaInt(row.upgradePrice);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>The answer closes the window; when there is too little gold it stays.</summary>
    public void onUpgrade()
    {
        if (ItemHelper.instance.findBuildingByType(eFarmHouse.Ground) is { } ground)
            FarmHorseController.getInstance().requestUpgradeBuilding(ground.uuid, 1);
    }

    /// <summary>
    /// The check keeps onClose from being called again while the window is already closing.
    /// </summary>
    protected override void messageUpgrade(object? data)
    {
        if (!isClosing)
            onClose();
    }

    [Template("UI/Prefab/UIFarmFirstUpgradeWindow")]
    private static SceneObject build()
    {
        var window = new UIFarmFirstUpgradeWindow();
        FaceButton pay = UIMissionGoal.on(Ui.priceButton("Upgrade", RectTransform.At(Anchor.Bottom, 0f, 32f, 270f, 78f), "Gold", "", window.onUpgrade), 0, eMission.BuildUpgarde, eMission.BuildExpansion, eMission.FarmIncome);
        // The price is written on the button itself, so its text label serves as m_price.
        window.m_price = pay.text;
        return Ui.asWindow(window, Ui.window("UIFarmFirstUpgradeWindow", 620f, 520f, StringHelper.get("farm_first_upgrade"), window.onClose,
            Ui.box("Light", RectTransform.At(Anchor.Top, 0f, -62f, 300f, 180f), Theme.well(Theme.Go),
                window.m_model.m_curModelIcon = Ui.icon("Picture", new RectTransform { SizeDelta = new(164f, 164f) }, null)),
            window.m_model.buildNext(RectTransform.At(Anchor.TopRight, -24f, -90f, 124f, 124f)),
            window.m_model.m_curModelName = Ui.label("Name", RectTransform.TopBar(40f, 40f, 40f, 252f), "", 28f, weight: FontWeight.Black),
            Ui.paragraph("Text", RectTransform.TopBar(64f, 60f, 60f, 294f), StringHelper.get("farm_first_upgrade_text"), 21f, Theme.InkSoft, Anchor.Center),
            window.m_income = Ui.label("Income", RectTransform.TopBar(34f, 40f, 40f, 362f), "", 23f, Theme.Go, weight: FontWeight.Black),
            pay));
    }
}
