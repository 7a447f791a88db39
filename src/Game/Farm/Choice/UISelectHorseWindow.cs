/*
 * Fetches the player's horses from the server and shows them in a sortable list, with the number
 * of adults against the slots of the stable. Opening, refreshing and the sort button all go
 * through requestGetHorseList, which on success stores the order, rebuilds the rows and names the
 * next order on the button. An expansion message updates only the count and the slot button, from
 * the number that was stored last.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>All horses of the player. The one that he takes out is the one that the farm looks after and races enter first.</summary>
public partial class UISelectHorseWindow : UIGameWindow
{
    private Label m_title = null!;
    private Label m_sorting = null!;
    private Button m_addSlotButton = null!;
    private UISelectHorseScrollView m_scrollView = null!;
    private int m_horseCount;
    private LocalMyHorses.eSorting m_sortingType;
    private LocalMyHorses.eSorting m_nextSortingType;
    private eAlaram m_alarmType;
    private string m_alaramHorseUuid = "";

    private static LocalBuilding? stable => ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse);

    public enum eAlaram
    {
        None,
        Mating,
        GrownUp,
    }

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Has to come before the request, which passes both values on to the rows.
        if (data is UISelectHorseWindowData select)
            (m_alarmType, m_alaramHorseUuid) = (select.alarmType, select.alaramHorseUuid);
        requestGetHorseList(LocalMyHorses.eSorting.Name);
    }

    public override void refresh()
    {
        base.refresh();
        requestGetHorseList(m_sortingType);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        m_scrollView.snapToGrownUp();
    }

    public void onSorting() => requestGetHorseList(m_nextSortingType);

    public void onAddSlot()
    {
        if (stable is { } house)
            FarmHorseController.getInstance().openHorseHouseExpansionMsgBox(house.uuid);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    protected override void messageExpansion(object? data) => showStalls();

    private void requestGetHorseList(LocalMyHorses.eSorting sortingType)
    {
        // Without a successful answer the rows, the count and both orders stay as they were, so
        // the next press of the sort button asks for the same order again.
        if (GameServer.getInstance().request<S2C_GetHorseList>(new C2S_GetHorseList()) is not { isSuccess: true } answer)
            return;

        m_sortingType = sortingType;
        // Stored in a field because messageExpansion calls showStalls without a new list at hand.
        m_horseCount = answer.horses.getHorses().Count(static horse => horse.isAdult());
        showStalls();
        m_scrollView.initialize(new UISelectHorseScrollView.Data
        {
            horses = answer.horses,
            curHorseUuid = answer.curHorseUuid,
            sortingType = sortingType,
            alarmType = m_alarmType,
            alaramHorseUuid = m_alaramHorseUuid,
        });
        setNextSortingType(sortingType);
    }

    /// <summary>The button names the order that the next press brings.</summary>
    private void setNextSortingType(LocalMyHorses.eSorting sortingType)
    {
        // The value just below End still steps to End itself; only from End does the cycle go back
        // to Name.
        m_nextSortingType = sortingType < LocalMyHorses.eSorting.End ? sortingType + 1 : LocalMyHorses.eSorting.Name;
        m_sorting.Text = StringHelper.get(m_nextSortingType switch
        {
            LocalMyHorses.eSorting.Grade => "label_grade",
            LocalMyHorses.eSorting.Level => "label_lv",
            _ => "horse_sort_name",
        });
    }

    /// <summary>Foals live in a house of their own.</summary>
    private void showStalls()
    {
        // Without a stable the count is shown against 0 slots.
        int stalls = stable?.slot ?? 0;
        m_title.Text = StringHelper.get("label_own_horse_count", m_horseCount, stalls);
        Ui.setEnabled(m_addSlotButton, stalls < GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable).findMaxSlotCount((int)eFarmHouse.HorseHouse));
    }
}
