/*
 * Routes the events of one item to overridable handlers through two tables, one for the events
 * themselves and one for skips. setItemEvent drops an event whose uuid differs from itemUuid,
 * makes sure that both tables are filled, then advances the event table with the uuid as argument.
 * The skip table is only filled here; advancing it is left to derived classes. Set itemUuid before
 * showItemEvent or setItemEvent, since the comparison uses the id held at that moment.
 */
namespace Fernhoof.Widgets;

/// <summary>
/// A view of one item of the player. Whoever owns the view tells it the item's events; those of other items are ignored.
/// Each event calls the operation of its name, and so does each skip: the player ends at once what the item is doing.
/// </summary>
public abstract class UIItemStatus : Disposable
{
    /// <summary>
    /// Both tables loop over this list, so a harm added here gets eventInjury and eventSkipCure
    /// together.
    /// </summary>
    private static readonly eItemEvent[] s_harms = [eItemEvent.RaceInjury, eItemEvent.SelfPlayInjury, eItemEvent.Disease];

    protected readonly HorseEventFSM m_ItemEvent = new();
    protected readonly HorseEventFSM m_ItemSkipEvent = new();

    private string m_itemUuid = "";

    public string itemUuid
    {
        get => m_itemUuid;
        // Changes only which events are let through. No handler runs, so a view that is given
        // another item shows nothing of it until an event arrives or showItemEvent is called.
        set => m_itemUuid = value;
    }

    /// <summary>An event of the item whose uuid is the second value.</summary>
    public virtual void setItemEvent(eItemEvent eEvent, object? obj)
    {
        // Compares the text of the ids: a view that holds "a1" ignores an event sent with "b2".
        // The value must be a string or null, as the cast throws on any other type.
        if ((string?)obj != m_itemUuid)
            return;

        // An event can come before OnWake has run, and the table would then still be empty.
        setEventTransition();
        m_ItemEvent.Advance(eEvent, obj);
    }

    /// <summary>
    /// For a window that opens: what its item is doing. The last second of a wait may pass with that, and nobody tells a window
    /// that isn't open yet.
    /// </summary>
    protected void showItemEvent(LocalBaseItem item)
    {
        // Kept in a local because item.itemEvent can change during the first call. If Training was
        // read and the item then stands at TrainingDone, the second call passes that on. It looks
        // again only once, so a change during the second call is not followed. An item whose uuid
        // is not itemUuid is ignored both times.
        eItemEvent shown = item.itemEvent;
        setItemEvent(shown, item.uuid);
        if (item.itemEvent != shown)
            setItemEvent(item.itemEvent, item.uuid);
    }

    protected void setEventTransition()
    {
        // The count makes repeated calls harmless, and each table is checked by itself. A derived
        // class that adds a transition of its own must call this first, or the count is no longer
        // zero and the standard set is left out.
        if (m_ItemEvent.transitionCount == 0)
            addEvents();
        if (m_ItemSkipEvent.transitionCount == 0)
            addSkips();
    }

    protected void lazyAddEventTransition() => setEventTransition();

    protected override void OnWake() => setEventTransition();

    /// <summary>
    /// These handlers do nothing until overridden, so a view overrides just the events it shows.
    /// The tables hold delegates to virtual methods, so an override is called without being
    /// registered again.
    /// </summary>
    protected virtual void eventNone(object? obj) { }
    protected virtual void eventInjury(object? obj) { }
    protected virtual void eventCure(object? obj) { }
    protected virtual void eventTrain(object? obj) { }
    protected virtual void eventTrainDone(object? obj) { }
    protected virtual void eventPragnant(object? obj) { }
    protected virtual void eventRent(object? obj) { }
    protected virtual void eventCondition(object? obj) { }
    protected virtual void eventPragnantDone(object? obj) { }
    protected virtual void eventGrowUp(object? obj) { }
    protected virtual void eventChild(object? obj) { }
    protected virtual void eventDelete(object? obj) { }
    protected virtual void eventRefresh(object? obj) { }
    protected virtual void eventCreate(object? obj) { }
    protected virtual void eventCreateRoom(object? obj) { }
    protected virtual void eventSelectTrain(object? obj) { }
    protected virtual void eventUnSelectTrain(object? obj) { }
    protected virtual void eventLockTrain(object? obj) { }
    protected virtual void eventUnLockTrain(object? obj) { }
    protected virtual void eventCheckTrainSlot(object? obj) { }
    protected virtual void eventReadyPotential(object? obj) { }
    protected virtual void eventChange(object? obj) { }
    protected virtual void eventWaiting(object? obj) { }
    protected virtual void eventOpening(object? obj) { }
    protected virtual void eventOpenDone(object? obj) { }

    protected virtual void eventSkipCure(object? obj) { }
    protected virtual void eventSkipTrain(object? obj) { }
    protected virtual void eventSkipTrainDone(object? obj) { }
    protected virtual void eventSkipRent(object? obj) { }
    protected virtual void eventSkipPragnant(object? obj) { }
    protected virtual void eventSkipPragnantDone(object? obj) { }
    protected virtual void eventSkipGrowUp(object? obj) { }
    protected virtual void eventSkipChild(object? obj) { }
    protected virtual void eventSkipWaiting(object? obj) { }
    protected virtual void eventSkipOpening(object? obj) { }
    protected virtual void eventSkipOpenDone(object? obj) { }
    protected virtual void eventSkipCondition(object? obj) { }
    protected virtual void eventSkipNone(object? obj) { }

    private void addEvents()
    {
        // A new eItemEvent value needs a row here before it can reach a handler in this table.
        m_ItemEvent.AddTransition(eItemEvent.None, eventNone);
        foreach (eItemEvent harm in s_harms)
            m_ItemEvent.AddTransition(harm, eventInjury);
        m_ItemEvent.AddTransition(eItemEvent.Cure, eventCure);
        m_ItemEvent.AddTransition(eItemEvent.Training, eventTrain);
        m_ItemEvent.AddTransition(eItemEvent.TrainingDone, eventTrainDone);
        m_ItemEvent.AddTransition(eItemEvent.Pragnant, eventPragnant);
        m_ItemEvent.AddTransition(eItemEvent.Rent, eventRent);
        m_ItemEvent.AddTransition(eItemEvent.Condition, eventCondition);
        m_ItemEvent.AddTransition(eItemEvent.PragnantDone, eventPragnantDone);
        m_ItemEvent.AddTransition(eItemEvent.GrowUp, eventGrowUp);
        m_ItemEvent.AddTransition(eItemEvent.Child, eventChild);
        m_ItemEvent.AddTransition(eItemEvent.Delete, eventDelete);
        m_ItemEvent.AddTransition(eItemEvent.Refresh, eventRefresh);
        m_ItemEvent.AddTransition(eItemEvent.Create, eventCreate);
        m_ItemEvent.AddTransition(eItemEvent.CreateRoom, eventCreateRoom);
        m_ItemEvent.AddTransition(eItemEvent.SelectTrain, eventSelectTrain);
        m_ItemEvent.AddTransition(eItemEvent.UnSelectTrain, eventUnSelectTrain);
        m_ItemEvent.AddTransition(eItemEvent.LockTrain, eventLockTrain);
        m_ItemEvent.AddTransition(eItemEvent.UnLockTrain, eventUnLockTrain);
        m_ItemEvent.AddTransition(eItemEvent.CheckTrainSlot, eventCheckTrainSlot);
        m_ItemEvent.AddTransition(eItemEvent.ReadyPotential, eventReadyPotential);
        m_ItemEvent.AddTransition(eItemEvent.Change, eventChange);
        m_ItemEvent.AddTransition(eItemEvent.Waiting, eventWaiting);
        m_ItemEvent.AddTransition(eItemEvent.Opening, eventOpening);
        m_ItemEvent.AddTransition(eItemEvent.OpenDone, eventOpenDone);
    }

    /// <summary>
    /// Holds fewer events than addEvents: Cure, Delete, Refresh and the training slot events, among
    /// others, have no skip. The harms lead to eventSkipCure, though eItemEvent.Cure itself has no
    /// row.
    /// </summary>
    private void addSkips()
    {
        // Who is hurt is cured by skipping.
        foreach (eItemEvent harm in s_harms)
            m_ItemSkipEvent.AddTransition(harm, eventSkipCure);
        m_ItemSkipEvent.AddTransition(eItemEvent.Training, eventSkipTrain);
        m_ItemSkipEvent.AddTransition(eItemEvent.TrainingDone, eventSkipTrainDone);
        m_ItemSkipEvent.AddTransition(eItemEvent.Rent, eventSkipRent);
        m_ItemSkipEvent.AddTransition(eItemEvent.Pragnant, eventSkipPragnant);
        m_ItemSkipEvent.AddTransition(eItemEvent.PragnantDone, eventSkipPragnantDone);
        m_ItemSkipEvent.AddTransition(eItemEvent.GrowUp, eventSkipGrowUp);
        m_ItemSkipEvent.AddTransition(eItemEvent.Child, eventSkipChild);
        m_ItemSkipEvent.AddTransition(eItemEvent.Waiting, eventSkipWaiting);
        m_ItemSkipEvent.AddTransition(eItemEvent.Opening, eventSkipOpening);
        m_ItemSkipEvent.AddTransition(eItemEvent.OpenDone, eventSkipOpenDone);
        m_ItemSkipEvent.AddTransition(eItemEvent.Condition, eventSkipCondition);
        m_ItemSkipEvent.AddTransition(eItemEvent.None, eventSkipNone);
    }
}
