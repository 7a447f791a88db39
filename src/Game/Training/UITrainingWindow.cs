/*
 * Runs the screen of the training rings and leads from a ring to the window for starting a
 * training or for choosing a horse. initialize fills the ring list and the house card, refresh
 * renews both, and messages reach the window first and then the list. The house level decides the
 * text of the effect label, so upgrades and expansions lead back to setLevelHouse.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>The training rings: who trains in them, what the house is good for, and how to build on.</summary>
public partial class UITrainingWindow : UIGameWindow
{
    private UIHorseRoomScrollView m_scrollView = null!;
    private HouseCard m_house = null!;
    private Label m_txtReduce = null!;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        requestGetHorseList();
        setLevelHouse();
    }

    public override void refresh()
    {
        base.refresh();
        m_scrollView.refresh();
        setLevelHouse();
    }

    public void requestGetHorseList()
    {
        // The list is set up only while it has no items; later calls send the existing items a
        // Refresh event instead of building them again.
        if (m_scrollView.haveItem())
            m_scrollView.setItemEvent(eItemEvent.Refresh, "");
        else
            m_scrollView.initialize(new UIHorseRoomScrollView.Data { curHorseUuid = farm.curHorseUuid, eProfileMode = eProfileMode.TrainHouse });
    }

    public void onHorseUpgrade() => farm.openUpgradeBuildingWindow(eFarmHouse.Trainning);

    public void onHorseExpansion()
    {
        // Without a training house there is no uuid to expand, and the click does nothing.
        if (ItemHelper.instance.findBuildingByType(eFarmHouse.Trainning) is { } house)
            farm.openHorseHouseExpansionMsgBox(house.uuid);
    }

    /// <summary>
    /// Passed to the ring items as a callback. The slot uuid travels in the window data, so the
    /// start window knows which ring it serves.
    /// </summary>
    private static void start(string slotUuid) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITrainingStartWindowData
    {
        resourceId = eResource.UITrainingStartWindow,
        isInactiveCurrent = false,
        slotUuid = slotUuid,
    });

    private static void choose(string slotUuid) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITrainSelectWindowData
    {
        resourceId = eResource.UITrainingSelectWindow,
        isInactiveCurrent = false,
        slotUuid = slotUuid,
    });

    /// <summary>Leaves for the farm.</summary>
    public override void back() =>
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    public override void recvMessage(object message, object? data)
    {
        advanceMessage(message, data);
        // The list needs the message too, since the overrides below renew only the house card and
        // effect label.
        m_scrollView.recvMessage(message, data);
    }

    protected override void messageUpgrade(object? data) => setLevelHouse();

    protected override void messageExpansion(object? data) => setLevelHouse();

    /// <summary>Windows that lay over this one have hidden the way back to the farm.</summary>
    public override void resume(UIWindowData data)
    {
        base.resume(data);
        GameMsgHelper.post(new setEnableBottomUI(true));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Enabling can happen while no message helper exists, so this checks for one before
        // posting.
        if (!GameMsgHelper.isNullInstance())
            GameMsgHelper.post(new setEnableBottomUI(true));
    }

    /// <summary>
    /// Shows the house and writes its effect as a percentage with at most one decimal: a value of
    /// 0.125 becomes 12.5, and 0.5 becomes 50, with the decimal sign of the current culture. If the
    /// house row or its buff is missing, the label keeps its former text.
    /// </summary>
    private void setLevelHouse()
    {
        if (m_house.show(eFarmHouse.Trainning) is { } row && GameTableHelper.instance.getRow<BuffRow>(eTable.Buff, row.effTypeId) is { } buff)
            m_txtReduce.Text = StringHelper.get(buff.nameId, (row.value * 100f).ToString("0.#", CultureInfo.CurrentCulture));
    }
}
