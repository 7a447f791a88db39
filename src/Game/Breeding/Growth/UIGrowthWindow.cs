/*
 * Shows one foal at a time, held only as m_horseUuid and looked up afresh on each use. Opening the
 * window and the two arrows all end in show, which stores the uuid and then fills name, time,
 * panels and arrows. A status message for this foal sets the time anew, or closes the window once
 * it is no baby. Dispose stops the countdown, moves the camera back and tells the opener which
 * foal was shown last.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>Looks after a growing foal: what it may become, how to help it, and how long it takes. The camera comes close.</summary>
public partial class UIGrowthWindow : UIGameWindow
{
    private readonly ItemCountdown m_countdown;

    private List<UIGrowthPanel> m_growthPanels = [];
    private UIInteractableButton m_nextButton = null!;
    private UIInteractableButton m_prevButton = null!;
    private Label m_coolTime = null!;
    private SceneObject m_skipButton = null!;
    private SceneObject m_completeButton = null!;
    private Label m_statusTitle = null!;
    private Label m_name = null!;
    private string m_horseUuid = "";
    private Action<string>? m_returnCallback;

    /// <summary>
    /// The lambda reads m_coolTime only when the countdown calls it, so build can assign the label
    /// after construction.
    /// </summary>
    public UIGrowthWindow() => m_countdown = new ItemCountdown((_, hours, minutes, seconds) => m_coolTime.Text = StringHelper.toCoolTime(hours, minutes, seconds));

    /// <summary>
    /// When this is null, the camera moves, the arrows and the growth effect are simply skipped.
    /// </summary>
    private static UIHorseRoomWindow? room => GameUIHelper.getInstance().getWindow<UIHorseRoomWindow>(nameof(eResource.UIHorseRoomWindow));

    /// <summary>
    /// Null when ItemHelper finds no horse of this uuid; callers must cope with that.
    /// </summary>
    private LocalMyHorse? horse => ItemHelper.instance.findSelectHorseByUuid(m_horseUuid);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var growth = (UIGrowthWindowData)data;
        m_returnCallback = growth.returnCallback;
        room?.playGrowthCameraAnimation(CloseFieldOfView);
        show(growth.horseUuid, growth.isFirstScrollItem, growth.isLastScrollItem, runPoundingScaleEffect: false);
    }

    public override void refresh()
    {
        base.refresh();
        m_name.Text = horse?.name ?? "";
        setCoolTime();
        setGrowthPanels(runPoundingScaleEffect: false);
    }

    public void onSkip() => eventSkipGrowUp(null);

    public void onComplete() => eventSkipChild(null);

    /// <summary>
    /// The room picks the neighbour and reports whether it is first or last, which show needs for
    /// the arrows.
    /// </summary>
    public void onNextHorse() => room?.selectNextFoal(m_horseUuid, (uuid, isFirst, isLast) => show(uuid, isFirst, isLast, runPoundingScaleEffect: true));

    public void onPrevHorse() => room?.selectPrevFoal(m_horseUuid, (uuid, isFirst, isLast) => show(uuid, isFirst, isLast, runPoundingScaleEffect: true));

    /// <summary>Milk, brushes and balls that better the odds of one kind.</summary>
    public void onOpenGrowthShopWindow(eGrowth growthType) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGrowthShopWindowData
    {
        resourceId = eResource.UIGrowthShopWindow,
        growthType = growthType,
        horseUuid = m_horseUuid,
        upgradedCallback = isUpgraded =>
        {
            // Only an item that took effect calls for the room's growth effect.
            if (isUpgraded)
                room?.loadGrowthEffect(m_horseUuid);
        },
    });

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        m_countdown.stop();
        room?.playGrowthCameraAnimation(StableView.FieldOfView);
        m_returnCallback?.Invoke(m_horseUuid);
        m_returnCallback = null;
    }

    protected override void messageHorseStatus(object? data)
    {
        // Messages about another horse, or without a uuid string, are ignored.
        if ((data as string) != m_horseUuid)
            return;

        // A missing horse fails this pattern too, so it also closes the window.
        if (horse is { horseBio: eHorseBio.Baby })
            setCoolTime();
        else
            onClose();
    }

    protected override void eventSkipGrowUp(object? obj)
    {
        if (HorseSkips.checkRoom())
            HorseSkips.openTimeReduceWindow(m_horseUuid, eResource.UIHorseTimeReduceWindow, setItemEvent);
    }

    protected override void eventSkipChild(object? obj)
    {
        if (horse is { } foal)
            HorseSkips.growUp(foal);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Stopped here as well, so that no tick writes to a destroyed label.
        m_countdown.stop();
    }

    private void show(string horseUuid, bool isFirst, bool isLast, bool runPoundingScaleEffect)
    {
        // Must come first, as the horse property used below looks up this uuid.
        m_horseUuid = horseUuid;
        itemUuid = horseUuid;
        m_name.Text = horse?.name ?? "";
        setCoolTime();
        setGrowthPanels(runPoundingScaleEffect);
        m_prevButton.setInteractable(!isFirst);
        m_nextButton.setInteractable(!isLast);
    }

    private void setCoolTime()
    {
        // start sets the countdown going and its result tells whether the foal still grows.
        // Without a foal it is not called, and the state counts as grown.
        bool isGrowing = horse is { } foal && m_countdown.start(foal.uuid, foal.itemEvent);
        m_statusTitle.Text = StringHelper.get(isGrowing ? "horse_state_grow" : "horse_state_grow_end");
        m_skipButton.SetActive(isGrowing);
        m_completeButton.SetActive(!isGrowing);
        // The label would otherwise keep the last time shown.
        if (!isGrowing)
            m_coolTime.Text = StringHelper.toCoolTime(0, 0, 0);
    }

    private void setGrowthPanels(bool runPoundingScaleEffect)
    {
        foreach (UIGrowthPanel panel in m_growthPanels)
            panel.initialize(horse, runPoundingScaleEffect);
    }
}
