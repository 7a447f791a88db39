/*
 * Runs the staff card: it shows one member of a given type, lets the player page through the
 * others and reports who is shown. initialize sets the uuid and fills the list; control then goes
 * through setCurrentNpc and setCurrentNpcOne to setInfo, which fills the widgets and passes the
 * member's event to setItemEvent. The event overrides choose between the idle row and the busy
 * row, and the skip overrides act on the horse served. They find the member through itemUuid, so
 * that has to be set before them.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>A member of the farm's staff: who it is, how skilled, and which horse keeps it busy.</summary>
public partial class UINpcProfile : UIItemStatus
{
    public Label m_txtName = null!;
    public Label m_textTimer = null!;
    public Label m_textStatus = null!;
    public Label m_txtNpcCount = null!;
    public Label m_txtItemCount = null!;
    public Label m_textGrade = null!;
    public Image m_imgNpc = null!;

    /// <summary>How far it is from its next level.</summary>
    public Box m_imgBar = null!;

    /// <summary>Shown while it has no horse to see to.</summary>
    public SceneObject m_objDesc = null!;

    public SceneObject m_objStatus = null!;

    private readonly ItemCountdown m_countdown;
    /// <summary>
    /// Uuids of the staff of one type, in the order of paging; m_slotCount is a position in it,
    /// counted from zero.
    /// </summary>
    private readonly List<string> m_npcUuidList = [];
    private int m_slotCount;

    public UINpcProfile() => m_countdown = new ItemCountdown((_, hours, minutes, seconds) => m_textTimer.Text = StringHelper.toCoolTime(hours, minutes, seconds));

    /// <summary>Told when another one is shown, and of changes made from here.</summary>
    public Action<eItemEvent, object?>? cbReturnHorseEvent { get; set; }

    /// <summary>
    /// Looked up anew at each use, so a change of itemUuid takes effect at once; null when nobody
    /// has that uuid.
    /// </summary>
    private LocalNpc? npc => ItemHelper.instance.findNpcByUuid(itemUuid);

    public void initialize(string npcUuid, eNpc eType)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(npcUuid), "npc is null");
        itemUuid = npcUuid;
        getNpcList(eType);
    }

    public void getNpcList(eNpc eType)
    {
        m_npcUuidList.Clear();
        m_npcUuidList.AddRange(ItemHelper.instance.findNpcByTypeAll(eType).Select(static npc => npc.uuid));
        // A uuid that is not in the list leaves the former position as it was.
        int index = m_npcUuidList.IndexOf(itemUuid);
        if (index >= 0)
            m_slotCount = index;
        setCurrentNpc(itemUuid);
    }

    public void setCurrentNpc(string uuid)
    {
        // With an empty list nothing is shown or reported, nor when the remembered position lies
        // beyond a list that has become shorter.
        if (m_slotCount < m_npcUuidList.Count)
            setCurrentNpcOne(uuid);
    }

    public void setCurrentNpcOne(string uuid)
    {
        if (ItemHelper.instance.findNpcByUuid(uuid) is not { } chosen)
            return;

        setInfo(chosen);
        // The listener gets itemUuid and not the argument: setInfo moves it to the chosen member
        // only once both table rows are found.
        cbReturnHorseEvent?.Invoke(eItemEvent.Change, itemUuid);
    }

    public void setInfo(LocalNpc shown)
    {
        // Both rows are fetched before anything is written, so a missing one leaves the whole card
        // as it was.
        GameTableHelper tables = GameTableHelper.instance;
        if (tables.getRow<ItemRow>(eTable.Item, shown.id) is not { } row
            || tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable).findItemRow(shown.parentsType, shown.childType, row.grade, shown.level) is not { } upgrade)
            return;

        itemUuid = shown.uuid;
        m_imgNpc.Sprite = GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
        m_txtName.Text = StringHelper.get(row.nameId);
        m_txtNpcCount.Text = FormattableString.Invariant($"{m_slotCount + 1}/{m_npcUuidList.Count}");
        m_textGrade.Text = shown.grade.ToString(CultureInfo.InvariantCulture);
        m_txtItemCount.Text = FormattableString.Invariant($"{shown.count}/{upgrade.needExp}");
        // The divisor is at least 1, so a need of 0 does no harm. 30 of 40 fills 0.75 of the bar;
        // 50 of 40 is held at 1, while the text still says 50/40.
        m_imgBar.FillAmount = Math.Clamp(shown.count / (float)Math.Max(1, upgrade.needExp), 0f, 1f);
        setItemEvent(shown.itemEvent, shown.uuid);
        if (shown.itemEvent != eItemEvent.None)
            GameUIHelper.getInstance().sendMessageUI(eResource.UITrainingSelectWindow, eMessageUI.LockButton, shown.uuid);
    }

    public void onNextNpc() => browse(1);

    public void onPrevNpc() => browse(-1);

    /// <summary>Ends at once what the horse that it serves is doing.</summary>
    public void OnClickSkip()
    {
        if (npc is { } shown)
            m_ItemSkipEvent.Advance(shown.itemEvent, shown.uuid);
    }

    public override void Dispose(bool disposing)
    {
        // Stopped here as well as in OnDestroyed, so that no tick writes to the label whichever of
        // the two comes first.
        m_countdown.stop();
        base.Dispose(disposing);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    protected override void eventNone(object? obj)
    {
        m_countdown.stop();
        m_objDesc.SetActive(true);
        m_objStatus.SetActive(false);
    }

    protected override void eventTrain(object? obj) => showStatus("horse_state_training", isTimed: true);

    protected override void eventTrainDone(object? obj) => showStatus("horse_state_training_end", isTimed: false);

    protected override void eventPragnant(object? obj) => showStatus("horse_state_pregnant", isTimed: true);

    protected override void eventPragnantDone(object? obj) => showStatus("horse_state_pregnant_end", isTimed: false);

    protected override void eventGrowUp(object? obj) => showStatus("horse_state_care", isTimed: true);

    protected override void eventChild(object? obj) => showStatus("horse_state_care_end", isTimed: false);

    protected override void eventSkipTrain(object? obj) => openTimeReduceWindow();

    protected override void eventSkipPragnant(object? obj) => openTimeReduceWindow();

    protected override void eventSkipGrowUp(object? obj) => openTimeReduceWindow();

    protected override void eventSkipPragnantDone(object? obj)
    {
        // The request needs the horse's parentId besides its uuid, so the horse itself is looked
        // up; if none is found, nothing is sent.
        if (ItemHelper.instance.findSelectHorseByUuid(npc?.horseuuid) is { } served)
            FarmHorseController.getInstance().requestMatingBorn(served.parentId, served.uuid);
    }

    protected override void eventSkipChild(object? obj)
    {
        if (npc is { } shown)
            FarmHorseController.getInstance().requestGrowUpDone(shown.horseuuid);
    }

    private void browse(int step)
    {
        int count = m_npcUuidList.Count;
        // A single member at position 0 has nobody to change to. From any other position the step
        // still goes on and lands on 0.
        if (count == 0 || (count == 1 && m_slotCount == 0))
            return;

        // Adding the count keeps a step back from going below zero: from 0 in a list of 3, (0 - 1
        // + 3) % 3 gives 2, the last one.
        m_slotCount = (m_slotCount + step + count) % count;
        setCurrentNpc(m_npcUuidList[m_slotCount]);
    }

    private void showStatus(string textCode, bool isTimed)
    {
        // The former countdown has to end first, or its ticks would write into the text that is
        // cleared below.
        m_countdown.stop();
        m_objDesc.SetActive(false);
        m_objStatus.SetActive(true);
        m_textStatus.Text = StringHelper.get(textCode);
        m_textTimer.Text = "";
        // The time left belongs to the horse, so the countdown is started with the horse's uuid
        // and not the member's.
        if (isTimed && npc is { } shown)
            m_countdown.start(shown.horseuuid, shown.itemEvent);
    }

    private void openTimeReduceWindow()
    {
        // The window gets one callback that calls the listener first and then the card's own
        // setItemEvent; without a listener only the latter remains.
        if (npc is { } shown)
            HorseSkips.openTimeReduceWindow(shown.horseuuid, eResource.UIHorseTimeReduceWindow, cbReturnHorseEvent + setItemEvent);
    }
}
