/*
 * Lists the player's horses in a chosen order, with the numbers of horses and slots in the title.
 * Opening the window and pressing the sort button both lead to requestGetHorseList, which asks the
 * server anew, refills the scroll view and then moves the button on to the following order. The
 * window that sells slots reports back through setSlotCount, which updates the title and the
 * button without another request.
 */
namespace Fernhoof;

/// <summary>All horses of the player. The one that he takes out is the one that the farm looks after and races enter first.</summary>
public partial class UISelectHorseWindow : UIGameWindow
{
    private Label m_title = null!;
    private Label m_sorting = null!;
    private Button m_addSlotButton = null!;
    private UISelectHorseScrollView m_scrollView = null!;
    private int m_horseCount;
    private int m_slotCount;
    /// <summary>
    /// The order that the next press will ask for, not the one on screen.
    /// </summary>
    private LocalMyHorses.eSorting m_nextSortingType;
    private eAlaram m_alarmType;
    private string m_alaramHorseUuid = "";

    public enum eAlaram
    {
        None,
        Mating,
        GrownUp,
    }

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Has to come before the request below, which hands both fields to the scroll view. With
        // other data the alarm stays None.
        if (data is UISelectHorseWindowData select)
            (m_alarmType, m_alaramHorseUuid) = (select.alarmType, select.alaramHorseUuid);
        requestGetHorseList(LocalMyHorses.eSorting.Name);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        m_scrollView.snapToGrownUp();
    }

    public void onSorting() => requestGetHorseList(m_nextSortingType);

    public void onAddSlot() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIAddHorseSlotWindowData
    {
        resourceId = eResource.UIAddHorseSlotWindow,
        posLayer = eUIPos.MiddleTop,
        isInactiveCurrent = false,
        horseCount = m_horseCount,
        slotCount = m_slotCount,
        setSlotCountCallback = setSlotCount,
    });

    private void requestGetHorseList(LocalMyHorses.eSorting sortingType)
    {
        // Without a successful answer the list, the counts and the sort button stay as they are,
        // so the next press asks for the same order again.
        if (GameServer.getInstance().request<S2C_GetHorseList>(new C2S_GetHorseList()) is not { isSuccess: true } answer)
            return;

        // Horses offered in the shop are left out of the count but still go to the scroll view: of
        // seven horses with one on offer, the title counts six. This must precede setSlotCount,
        // which writes m_horseCount into the title.
        m_horseCount = answer.horses.getHorses().Count(static horse => !horse.isOfferedInShop());
        setSlotCount(answer.slotCount);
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
        // Steps up one value at a time as far as End, and from End goes back to Name.
        m_nextSortingType = sortingType < LocalMyHorses.eSorting.End ? sortingType + 1 : LocalMyHorses.eSorting.Name;
        m_sorting.Text = StringHelper.get(m_nextSortingType switch
        {
            LocalMyHorses.eSorting.Grade => "label_grade",
            LocalMyHorses.eSorting.Level => "label_lv",
            _ => "horse_sort_name",
        });
    }

    /// <summary>
    /// Serves the list request and also the slot window, as its callback. The number is kept
    /// because onAddSlot passes it on when that window is opened again.
    /// </summary>
    private void setSlotCount(int slotCount)
    {
        m_slotCount = slotCount;
        m_title.Text = StringHelper.get("label_own_horse_count", m_horseCount, slotCount);
        setInteractableAddSlotButton(slotCount);
    }

    private void setInteractableAddSlotButton(int slotCount) => Ui.setEnabled(m_addSlotButton, UIAddHorseSlotWindow.findNextSlot(slotCount) is not null);
}
