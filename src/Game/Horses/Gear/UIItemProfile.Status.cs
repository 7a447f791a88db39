/*
 * Lets a card follow the possession whose uuid is in itemUuid, from flying in to the end of its
 * timer. initialize and initializeCardTest first stop what still runs through deleteObject, then
 * show the new possession. The event methods translate its state into the status part, the income
 * button or a countdown. The countdown reports back to updateItemEventCoolTime, which writes the
 * remaining time.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

// A card that follows one possession: flying in, its timer, and what ends that.
public partial class UIItemProfile
{
    public Label? m_textTimer;

    /// <summary>Shown while a timer runs, or its end waits for the player.</summary>
    public SceneObject? m_objStatus;

    public Button? m_btnIncome;

    /// <summary>Told Change and the uuid when the card turns to a possession.</summary>
    public Action<eItemEvent, object?>? cbReturnHorseEvent;

    private readonly ItemCountdown m_countdown;
    private readonly BezierMove m_bezierMove = new() { speed = 1500f, randAngle = 1, centerCurveScale = new(0f, 160f), centerPositionRate = new(0.4f, 0.6f) };
    /// <summary>
    /// Set by setCardInfo and written with a plus by setAddCount; 0 on a card that never received
    /// anything.
    /// </summary>
    private int m_addCount;

    /// <summary>
    /// Made here because the callback is an instance method, which a field initializer may not use.
    /// </summary>
    public UIItemProfile() => m_countdown = new(updateItemEventCoolTime);

    private static FarmHorseController farm => FarmHorseController.getInstance();

    /// <summary>Shows a building.</summary>
    public void initialize(string uuid)
    {
        // Stops the previous possession's flight and timer first, or they would go on acting on
        // the card after it shows another.
        deleteObject();
        itemUuid = uuid;
        setCurrentItem(uuid);
    }

    /// <summary>Shows what was received, on a card that flies from one place to the other if there are two.</summary>
    public void initializeCardTest(string uuid, int count, IReadOnlyList<SceneObject> path, Action<eItemEvent, object?>? cbEnd)
    {
        deleteObject();
        setCardInfo(uuid, count);
        // With fewer than two places the card stays where it is and cbEnd is not called. Places
        // after the second are ignored.
        if (path is not [var start, var end, ..])
            return;

        (m_bezierMove.moveObject, m_bezierMove.startPosition, m_bezierMove.destPosition) = (Owner, start.Transform.Position, end.Transform.Position);
        // The uuid is read on arrival and not now, so the callback gets whatever the card shows by
        // then.
        m_bezierMove.arriveCallback = () => cbEnd?.Invoke(eItemEvent.Change, itemUuid);
        // Put at the start before the move begins, so that the card does not first appear at its
        // old place.
        Transform.Position = m_bezierMove.startPosition;
        m_bezierMove.move(this);
    }

    public void setCurrentItem(string uuid)
    {
        // Looks among buildings only. Another uuid leaves texts, event and listener untouched.
        if (ItemHelper.instance.findBuildingWithId(uuid) is not { } building)
            return;

        itemUuid = building.uuid;
        setText(m_txtName, GameTableHelper.instance.getRow<ItemRow>(eTable.Item, building.id) is { } row ? StringHelper.get(row.nameId) : "");
        setText(m_txtGrade, StringHelper.getCommaInt(building.level));
        setItemEvent(building.itemEvent, building.uuid);
        // Comes last, so that a listener finds the card's texts and event already changed.
        cbReturnHorseEvent?.Invoke(eItemEvent.Change, itemUuid);
    }

    public void setHorseSkipEvent(eItemEvent itemEvent, object? uuid)
    {
        // An event for another possession is dropped. A value that is not a string becomes null
        // here and so does not match a card that has a uuid.
        if (uuid as string != itemUuid)
            return;

        setEventTransition();
        m_ItemSkipEvent.Advance(itemEvent, uuid);
    }

    public void OnClickSkip()
    {
        // Looks the item up again, so that its present event is used and not the one from when the
        // card was filled.
        if (ItemHelper.instance.findItemByUuid(itemUuid) is { } item)
            setHorseSkipEvent(item.itemEvent, item.uuid);
    }

    public void OnClickSellItem()
    {
        if (ItemHelper.instance.findSelectHorseByUuid(itemUuid) is { } horse)
            UIHorseProfile.askToSell(horse);
    }

    /// <summary>Lets nothing move or count any more.</summary>
    public void deleteObject()
    {
        // Also runs on a new card where nothing has started, and more than once while a card is
        // taken down, so both stops must put up with having nothing to do.
        m_bezierMove.stop();
        m_countdown.stop();
    }

    public override void Dispose(bool disposing)
    {
        if (disposing)
            deleteObject();
        base.Dispose(disposing);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        deleteObject();
    }

    protected override void eventNone(object? obj) => m_objStatus?.SetActive(false);

    protected override void eventInjury(object? obj) => m_objStatus?.SetActive(false);

    protected override void eventCure(object? obj) => m_objStatus?.SetActive(true);

    protected override void eventTrainDone(object? obj) => m_objStatus?.SetActive(true);

    protected override void eventTrain(object? obj) => setCoolTime();

    protected override void eventPragnant(object? obj) => setCoolTime();

    protected override void eventRent(object? obj) => setCoolTime();

    protected override void eventOpening(object? obj)
    {
        // Locked while the opening counts down; eventOpenDone unlocks it.
        m_btnIncome?.Interactable = false;
        setCoolTime();
    }

    protected override void eventOpenDone(object? obj)
    {
        m_btnIncome?.Interactable = true;
        m_objStatus?.SetActive(false);
    }

    protected override void eventSkipOpenDone(object? obj)
    {
        // Sends the item's present event with the request. If the uuid is no longer found, nothing
        // is sent.
        if (ItemHelper.instance.findItemByUuid(itemUuid) is { } item)
            farm.requestSkipHorseEvent(isAd: false, item.uuid, item.itemEvent, null);
    }

    /// <summary>Only the pasture and horses have timers that a card tells.</summary>
    private void setCoolTime()
    {
        // Comes before the check, so a building of another kind shows the status part without a
        // countdown being started.
        m_objStatus?.SetActive(true);
        if (ItemHelper.instance.findItemByUuid(itemUuid) is { } item
            && (item.parentsType == (int)eItem.Horse || (item.parentsType == (int)eItem.Building && item.childType == (int)eFarmHouse.Ground)))
            m_countdown.start(item.uuid, item.itemEvent);
    }

    private void updateItemEventCoolTime(eItemEvent type, int hours, int minutes, int seconds)
    {
        // Ticks of a Condition countdown leave the text alone.
        if (type != eItemEvent.Condition)
            setText(m_textTimer, StringHelper.toCoolTime(hours, minutes, seconds));
    }
}
