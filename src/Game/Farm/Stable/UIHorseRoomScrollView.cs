/*
 * Builds a row of horse entries for one of several uses and keeps it current. initialize registers
 * the messages once, clears the list and fills it by mode: stalls and training rooms come from the
 * building's slots, the other modes from a selection of horses. Later changes arrive through
 * recvMessage or setItemEvent and reach the handlers in the other part of this class, which find
 * rooms by horse uuid. The remaining methods scroll to a room, hide the cards and dress the two
 * ends of a stall row.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>
/// The rooms of a house side by side, or the player's horses in the order that suits what they are wanted for. It follows
/// all that happens to the horses: each event goes to the room of its horse.
/// </summary>
public partial class UIHorseRoomScrollView : UIScrollView
{
    /// <summary>
    /// The training house shows at least this many rooms, built or not.
    /// </summary>
    private const int TrainingRooms = 4;

    private readonly MessageUIFSM m_messageUI = new();
    private eProfileMode m_profileMode;
    private bool m_isFoal;

    /// <summary>
    /// A lazy query that asks the list again at each walk. Callers that may change the list while
    /// walking take ToArray first.
    /// </summary>
    protected IEnumerable<UIHorseRoomScrollItem> rooms => Enumerable.Range(0, itemCount).Select(getItem<UIHorseRoomScrollItem>).OfType<UIHorseRoomScrollItem>();

    private static ItemHelper items => ItemHelper.instance;

    private bool isStallRow => m_profileMode is eProfileMode.FarmHorse or eProfileMode.FarmFoal;

    /// <summary>
    /// Modes other than the two stall rows fall to the training house, which is why
    /// eventUnLockTrain can use this in the choice lists too.
    /// </summary>
    private LocalBuilding? house => items.findBuildingByType(m_profileMode switch
    {
        eProfileMode.FarmHorse => eFarmHouse.HorseHouse,
        eProfileMode.FarmFoal => eFarmHouse.FoalHouse,
        _ => eFarmHouse.Trainning,
    });

    public override void initialize(UIScrollView.BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data data)
            return;

        // initialize may run more than once on the same list; the count keeps the transitions from
        // being registered twice.
        if (m_messageUI.transitionCount == 0)
            addMessages();
        m_isFoal = data.isFoal;
        m_profileMode = data.eProfileMode;
        // Must stand before the switch: what the base class disposes of is then the previous
        // filling and not the entries added below.
        base.Dispose(true);
        switch (m_profileMode)
        {
            case eProfileMode.FarmHorse or eProfileMode.FarmFoal:
                addStalls(data);
                // Comes after addStalls because the tutorial is attached to entry 0; without that
                // entry none is created.
                if (m_profileMode == eProfileMode.FarmHorse)
                    createTutorialObject<UITutorial>(eTutorialType.HorseHouse, eTutorialId.StartHorseHouse, 0);
                break;
            case eProfileMode.TrainHouse:
                addTrainingRooms();
                if (createTutorialObject<UIHelpWindowTutorial>(eTutorialType.Training, eTutorialId.StartTrainHouse, 0) is { } lesson)
                    lesson.helpWindowPage = UIHelpWindow.ePage.Stat;
                break;
            case eProfileMode.Race:
                addHorses(items.getMyHorseAllByBioSortStatus(eHorseBio.Adult), data);
                break;
            case eProfileMode.TrainHouseSelect:
                addHorses(data.horses, data);
                break;
            case eProfileMode.TrainDone:
                // Keeps adults whose training has ended but whose record still says TrainingDone.
                addHorses(items.getMyHorseAllByBio(eHorseBio.Adult).Where(static horse => horse.itemEvent == eItemEvent.TrainingDone), data);
                break;
        }

        // Needs the filled row, as it looks for the news among the rooms.
        if (m_profileMode is eProfileMode.FarmHorse or eProfileMode.FarmFoal or eProfileMode.TrainHouse)
            showNews();
    }

    public override void refresh()
    {
        // Records are read again by each room; the number and order of entries stay as they are.
        foreach (UIHorseRoomScrollItem room in rooms.ToArray())
            room.setHorseInfo();
    }

    public bool haveItem() => itemCount > 0;

    /// <summary>The list hears the events of all horses.</summary>
    public override void setItemEvent(eItemEvent eEvent, object? obj)
    {
        // The transitions are set up before each Advance, so an event that arrives before
        // initialize finds them as well.
        setEventTransition();
        m_ItemEvent.Advance(eEvent, obj);
    }

    public void cbHorseEvent(eItemEvent itemEvent, object? horseUuid) => setItemEvent(itemEvent, horseUuid);

    /// <summary>
    /// The message has to be a boxed eMessageUI; the cast throws on another type.
    /// </summary>
    public void recvMessage(object message, object? data) => m_messageUI.Advance((eMessageUI)message, data);

    /// <summary>Shows or hides the cards of all rooms, and brings one horse into view.</summary>
    public void setActiveProfileAndSnapItem(bool isActive, string snapHorseUuid)
    {
        if (itemCount == 0)
            return;

        int index = 0;
        // With an empty uuid the cards stay as they are and the row glides to the first entry.
        if (snapHorseUuid.Length > 0)
        {
            foreach (UIHorseRoomScrollItem room in rooms)
                room.setActiveProfile(isActive);
            // FindLastIndex gives -1 for a horse without a room, which Max turns into 0, the first
            // entry.
            index = Math.Max(0, rooms.ToList().FindLastIndex(room => room.itemUuid == snapHorseUuid));
        }

        snapToHorizontal(index, isImmediately: false);
    }

    /// <summary>Glides to the room of this horse, if it has one.</summary>
    public void showStall(string horseUuid)
    {
        if (findRoom(horseUuid) is { } room)
            snapToHorizontal(getItemIndex(room), isImmediately: false);
    }

    /// <summary>The first visit to a house is explained.</summary>
    private T? createTutorialObject<T>(eTutorialType tutorialType, eTutorialId tutorialId, int itemIndex)
        where T : UITutorial, new() => getItem<UIHorseRoomScrollItem>(itemIndex) is not { } room ? null : TutorialStep.create<T>(room, tutorialType, tutorialId, static step =>
    {
        step.contentAnchor = UITutorialManager.eAnchor.RB;
        step.skipAnchor = UITutorialManager.eAnchor.RT;
    });

    /// <summary>
    /// Empty rooms and the expansion entry hold an empty itemUuid. Without this test an empty
    /// argument would match the first of them and events would land in a room without a horse.
    /// </summary>
    protected UIHorseRoomScrollItem? findRoom(string? horseUuid) =>
        string.IsNullOrEmpty(horseUuid) ? null : rooms.FirstOrDefault(room => room.itemUuid == horseUuid);

    /// <summary>A mark on the way here told of a foal that is grown, or of a finished training: it may be in the last room.</summary>
    private void showNews()
    {
        // A grown foal goes before a finished training, and within each the first room in the row
        // wins. Without news the row stays where it is.
        if ((find(eItemEvent.Child) ?? find(eItemEvent.TrainingDone)) is { } news)
            showStall(news.itemUuid);

        UIHorseRoomScrollItem? find(eItemEvent done) => rooms.FirstOrDefault(room => items.findSelectHorseByUuid(room.itemUuid)?.itemEvent == done);
    }

    private void addStalls(Data data)
    {
        if (house is not { } building)
            return;

        List<LocalMyHorse> horses = items.getMyHorseAllByBio(data.eBio);
        // The slots set the number of rooms, not the horses: 4 slots and 2 horses give two
        // occupied rooms and two empty ones. Horses beyond the last slot get no entry.
        for (int i = 0; i < building.slot; i++)
            addRoom(horses.ElementAtOrDefault(i)?.uuid ?? "");
        // Behind the last room stands the place for one more, as long as the building is below its
        // limit.
        if (building.slot < findMaxSlots(building))
            addExpansion(building);
        // Done last, when it is settled which entries are the first and the last.
        dressEnds(isFirst: true);
    }

    private void addTrainingRooms()
    {
        if (house is not { } building)
            return;

        // Built slots come first and the rest is numbered up to TrainingRooms: two built slots are
        // followed by rooms "3" and "4". More than four slots are shown too, and then no numbers
        // are added.
        foreach (LocalSlot slot in building.slotList)
            addTrainingRoom(slot.horseUuid, slot.uuid);
        // Rooms that can still be built go by their numbers.
        while (itemCount < TrainingRooms)
            addTrainingRoom("", FormattableString.Invariant($"{itemCount + 1}"));
    }

    /// <summary>
    /// itemCount is read before the entry is added, so it is the zero-based index of the new room.
    /// </summary>
    private void addTrainingRoom(string horseUuid, string slotUuid) => addItem<UIHorseRoomScrollItem>(new UIHorseRoomScrollItem.Data
    {
        horseUuid = horseUuid,
        slotUuid = slotUuid,
        trainingSlotIndex = itemCount,
        profileMode = m_profileMode,
        cbReturnHorseEvent = setItemEvent,
    });

    private void addHorses(IEnumerable<LocalMyHorse> horses, Data data)
    {
        // The source may be a deferred query, as for TrainDone; the array fixes the selection
        // before entries are added.
        foreach (LocalMyHorse horse in horses.ToArray())
        {
            addItem<UIHorseRoomScrollItem>(new UIHorseRoomScrollItem.Data
            {
                horseUuid = horse.uuid,
                slotUuid = data.slotUuid,
                profileMode = m_profileMode,
                eSortTrains = data.eSortTrains,
                isFoal = m_isFoal,
                cbReturnHorseEvent = setItemEvent,
            });
        }
    }

    private void addRoom(string horseUuid) => addItem<UIHorseRoomScrollItem>(makeRoomData(horseUuid));

    /// <summary>
    /// Leaves slotUuid empty, since stalls are found by the horse and not by a slot as training
    /// rooms are.
    /// </summary>
    private UIHorseRoomScrollItem.Data makeRoomData(string horseUuid) => new()
    {
        horseUuid = horseUuid,
        profileMode = m_profileMode,
        isFoal = m_isFoal,
        cbReturnHorseEvent = cbHorseEvent,
    };

    private void addExpansion(LocalBuilding building)
    {
        // Starts as an empty room and is then marked as expansion, with both counts for its text,
        // such as 4 of 6.
        UIHorseRoomScrollItem.Data data = makeRoomData("");
        (data.isExpansion, data.curSlotCount, data.maxSlotCount) = (true, building.slot, findMaxSlots(building));
        addItem<UIHorseRoomScrollItem>(data);
    }

    /// <summary>
    /// The limit comes from the table by the building's childType, so it can differ from one
    /// building to another.
    /// </summary>
    private static int findMaxSlots(LocalBuilding building) =>
        GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable).findLimit(building.childType);

    /// <summary>What is seen beyond the first and the last room.</summary>
    private void dressEnds(bool isFirst)
    {
        // The left end changes when the row is built or its first room is removed; in other cases
        // its pieces can stay.
        if (isFirst)
        {
            getFirstItem<UIHorseRoomScrollItem>()?.loadLeftStall();
            getFirstItem<UIHorseRoomScrollItem>()?.loadExtraLeftStall();
        }

        // The right end is loaded each time, because the last entry may be a new one.
        getLastItem<UIHorseRoomScrollItem>()?.loadRightStall();
        getLastItem<UIHorseRoomScrollItem>()?.loadExtraRightStall();
    }

    public class Data : UIScrollView.BaseData
    {
        public string curHorseUuid = "";
        public LocalMyHorses.eSorting sortingType;
        public eHorseBio eBio = eHorseBio.Adult;
        public eProfileMode eProfileMode;

        /// <summary>What is to be done with the chosen horse belongs to this slot.</summary>
        public string slotUuid = "";

        /// <summary>Who can be chosen for a training, in this order.</summary>
        public IEnumerable<LocalMyHorse> horses = [];

        /// <summary>What there is to learn.</summary>
        public List<eTraining> eSortTrains = [];

        public bool isFoal;
    }
}
