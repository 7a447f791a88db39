/*
 * Joins the upgrade card and the income card for the farm's ground in one window. Opening it and
 * each upgrade message lead to setInfo, which gives both cards the same player level and building.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The pasture: what it earns, and how it can earn more.</summary>
public partial class UIFarmStatusWindow : UIGameWindow
{
    private UIUpgradeBuilding m_upgrade = null!;
    private UIFarmStatusIncome m_income = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Data of another type, or without a callback, leaves this null, and the income card then
        // calls nobody.
        m_income.m_collectCallback = (data as UIFarmStatusWindowData)?.collectCallback;
        setInfo();
        m_income.loadNpc(Owner);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public void onClickIncome() => m_income.requestCollectIncome();

    protected override void messageUpgrade(object? data) => setInfo();

    private void setInfo()
    {
        // Without a ground both cards keep what they showed before.
        if (UIFarmIncomeTimer.ground is not { } ground)
            return;

        int userLevel = FarmHorseController.getInstance().getUserLevel();
        m_upgrade.set(userLevel, ground);
        m_income.set(userLevel, ground);
    }

    [Template("UI/Prefab/UIFarmStatusWindow")]
    private static SceneObject build()
    {
        // The right margin of 372 is the income card's 320, its margin of 34 and a gap of 18.
        var window = new UIFarmStatusWindow { m_upgrade = UIUpgradeBuilding.build(RectTransform.Fill(34f, 60f, 372f, 34f)) };
        window.m_income = UIFarmStatusIncome.build(RectTransform.RightBar(320f, 60f, 34f, 34f), window.onClickIncome);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIFarmStatusWindow", 960f, 530f, StringHelper.get("label_farm"), window.onClose,
            window.m_upgrade, window.m_income)));
    }
}
