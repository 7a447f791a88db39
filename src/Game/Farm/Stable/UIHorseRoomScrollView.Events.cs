/*
 * Turns messages and item events into changes of the rooms in a horse list. addMessages maps what
 * the windows receive to item events or direct calls, and filters by mode, since several lists may
 * hear the same message. The event handlers then find the horse's record and its room, and pass
 * the state on to that room. Creation, departure and building also change the row itself:
 * makeNewRoom restores the free rooms, the place for expansion and the end pieces.
 */
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

// What happens to horses and houses, and which room it concerns. The record of a horse is read anew each time: several
// tell of one change.
public partial class UIHorseRoomScrollView
{
    protected override void eventNone(object? obj) => showState(obj);

    protected override void eventTrainDone(object? obj) => showState(obj);

    protected override void eventPragnant(object? obj) => showState(obj);

    protected override void eventRent(object? obj) => showState(obj);

    protected override void eventCondition(object? obj) => showState(obj);

    protected override void eventPragnantDone(object? obj) => showState(obj);

    protected override void eventGrowUp(object? obj) => showState(obj);

    protected override void eventChild(object? obj) => showState(obj);

    protected override void eventCure(object? obj)
    {
        // Sends Cure itself instead of the state in the record, unlike the handlers that use
        // showState.
        if (find(obj) is { } horse)
            findRoom(horse.uuid)?.setItemEvent(eItemEvent.Cure, horse.uuid);
    }

    protected override void eventTrain(object? obj)
    {
        if (find(obj) is not { } horse)
            return;

        // The rooms are told before showState, which looks for the horse's room by the itemUuid it
        // finds then.
        foreach (UIHorseRoomScrollItem room in rooms.ToArray())
            room.setItemIdFromTrain(horse.uuid);
        showState(obj);
    }

    protected override void eventDelete(object? obj)
    {
        // Every house hears of every horse that leaves.
        if (findRoom(obj as string) is not { } room)
            return;

        // Read before the removal, while the room still has a place in the row; makeNewRoom needs
        // to know whether it was the first.
        int index = getItemIndex(room);
        removeItem<UIHorseRoomScrollItem>(room);
        makeNewRoom(index);
    }

    protected override void eventRefresh(object? obj) => refresh();

    protected override void eventCreate(object? obj)
    {
        // A horse that already has a room is skipped, so hearing twice of one arrival does not
        // fill two rooms. The expansion entry is excluded because its itemUuid is empty too.
        if (find(obj) is { } horse && findRoom(horse.uuid) is null)
            rooms.FirstOrDefault(static room => room.itemUuid.Length == 0 && !room.isExpansion)?.setHorseInfoVacancy(makeRoomData(horse.uuid));
    }

    /// <summary>
    /// No room was removed, so -1 keeps the left end as it is.
    /// </summary>
    protected override void eventCreateRoom(object? obj) => makeNewRoom(-1);

    protected override void eventUnLockTrain(object? obj)
    {
        if (house is not { } building)
            return;

        // Unbuilt rooms carry their number as slotUuid, which matches no built slot. With two
        // slots built before and slot now 3, the room numbered 3 is among the first three and gets
        // the event.
        foreach (UIHorseRoomScrollItem room in rooms.Take(building.slot).Where(room => building.slotList.TrueForAll(slot => slot.uuid != room.slotUuid)).ToArray())
            room.setItemEvent(eItemEvent.UnLockTrain, "");
        // The last one is built without having been on offer.
        if (m_profileMode == eProfileMode.TrainHouse)
        {
            // Slots beyond the present entries get new ones: five slots and four entries add the
            // fifth.
            foreach (LocalSlot slot in building.slotList.Skip(itemCount).ToArray())
                addTrainingRoom(slot.horseUuid, slot.uuid);
        }
    }

    protected override void eventCheckTrainSlot(object? obj)
    {
        if (find(obj) is { isIdle: true } horse)
            findRoom(horse.uuid)?.setItemEvent(eItemEvent.CheckTrainSlot, horse.uuid);
    }

    /// <summary>
    /// Anything but a string becomes null here, so handlers can pass their argument on unchecked.
    /// </summary>
    private static LocalMyHorse? find(object? uuid) => items.findSelectHorseByUuid(uuid as string);

    private void showState(object? obj)
    {
        // The record decides the state, whichever event led here.
        if (find(obj) is { } horse)
            findRoom(horse.uuid)?.setItemEvent(horse.itemEvent, horse.uuid);
    }

    /// <summary>The house has grown, or a horse has left it: a free room, and behind it the place for one more.</summary>
    private void makeNewRoom(int removedIndex)
    {
        // Training rooms and choice lists have no expansion entry to move. The upper bound keeps
        // repeated events from adding entries without end.
        if (!isStallRow || house is not { } building || itemCount >= building.slot + 3)
            return;

        rooms.FirstOrDefault(static room => room.isExpansion)?.setExpansionToEmpty();
        // With slot 4 of 6 a departure leaves four entries: the old expansion becomes the free
        // room and a new one makes five. At 6 of 6 there is no expansion, so the five that remain
        // get a plain empty room.
        if (building.slot < findMaxSlots(building))
            addExpansion(building);
        else if (itemCount < findMaxSlots(building))
            addRoom("");
        dressEnds(isFirst: removedIndex == 0);
    }

    private void addMessages()
    {
        // A horse without a record has gone, hence Delete as the fallback.
        m_messageUI.AddTransition(eMessageUI.HorseStatus, data => setItemEvent(find(data)?.itemEvent ?? eItemEvent.Delete, data));
        m_messageUI.AddTransition(eMessageUI.HorseCreate, data => create(data, eProfileMode.Race, eProfileMode.FarmHorse));
        m_messageUI.AddTransition(eMessageUI.FoalCreate, data => create(data, eProfileMode.FarmFoal));
        m_messageUI.AddTransition(eMessageUI.FoalDelete, data =>
        {
            // Here the record must still exist, and just the foals' list gives up the room.
            if (find(data) is not null && m_profileMode == eProfileMode.FarmFoal)
                setItemEvent(eItemEvent.Delete, data);
        });
        m_messageUI.AddTransition(eMessageUI.Expansion, data =>
        {
            // A stall row answers for its own building alone; otherwise expanding one house would
            // add a room to the other.
            if (!isStallRow)
                setItemEvent(eItemEvent.UnLockTrain, data);
            else if (house is { } building && building.uuid == data as string)
                setItemEvent(eItemEvent.CreateRoom, null);
        });
        m_messageUI.AddTransition(eMessageUI.ResetButton, data =>
        {
            // Horses that are neither idle nor training keep their state.
            if (find(data) is { isIdle: true })
                setItemEvent(eItemEvent.CheckTrainSlot, data);
            else if (find(data) is { itemEvent: eItemEvent.Training })
                setItemEvent(eItemEvent.Training, data);
        });
        m_messageUI.AddTransition(eMessageUI.SkipChild, data => findRoom(data as string)?.setSkipEvent(data));
        m_messageUI.AddTransition(eMessageUI.SkipTrain, data => findRoom(data as string)?.setSkipEvent(data));
        m_messageUI.AddTransition(eMessageUI.SelectItem, data =>
        {
            // Foals are passed over here; the stable window handles them in messageSelectItem.
            if (find(data) is { horseBio: eHorseBio.Adult })
                findRoom(data as string)?.selectHorseInfo();
        });
        m_messageUI.AddTransition(eMessageUI.ChangeName, data => findRoom(data as string)?.setName());
    }

    private void create(object? data, params IReadOnlyList<eProfileMode> modes)
    {
        if (find(data) is not null && modes.Contains(m_profileMode))
            setItemEvent(eItemEvent.Create, data);
    }
}
