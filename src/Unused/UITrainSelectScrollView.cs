/*
 * Lists the abilities of one horse and keeps track of which one is chosen. initialize adds a row
 * for each ability and lets setDefault choose the first that can grow. Clicks reach the list
 * through cbHorseEvent, which moves the choice from the old row to the new one. Messages from
 * outside enter through recvMessage, and one about this horse makes the rows read it again. The
 * choice is kept as a stat name in itemUuid, which must stay readable as an eTraining.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>What is a horse to learn? One of the five stats is chosen, if any can get better.</summary>
public class UITrainSelectScrollView : UIScrollView
{
    private readonly MessageUIFSM m_messageUI = new();
    private string m_horseUuid = "";

    /// <summary>The name of the chosen stat is the list's uuid.</summary>
    public eTraining selected => Enum.Parse<eTraining>(itemUuid);

    /// <summary>
    /// A fresh array on each call, so a loop over it is not disturbed by changes to the list.
    /// Entries that are not rows of this type are left out.
    /// </summary>
    private IEnumerable<UITrainingSelectScrollItem> rows => Enumerable.Range(0, itemCount).Select(getItem<UITrainingSelectScrollItem>).OfType<UITrainingSelectScrollItem>().ToArray();

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        // The view can be initialized more than once, but the message must be tied to its handler
        // a single time.
        if (m_messageUI.transitionCount == 0)
            m_messageUI.AddTransition(eMessageUI.HorseStatus, messageHorseStatus);
        if (baseData is not Data data)
            return;

        (m_horseUuid, itemUuid) = (data.horseUuid, nameof(eTraining.None));
        // Must come before the rows are added, or it would take the new ones too.
        Dispose(true);
        foreach (eTraining stat in RaceHorseStat.Abilities)
            addItem<UITrainingSelectScrollItem>(new UITrainingSelectScrollItem.Data { horseUuid = m_horseUuid, eTrain = stat, cbReturnHorseEvent = cbHorseEvent });
        setDefault();
    }

    public bool haveItem() => itemCount > 0;

    /// <summary>Chooses the first stat that can get better.</summary>
    public void setDefault()
    {
        // The highlights go first, since the select event below is sent straight to the row and
        // not through the list's own eventSelectTrain.
        unselectTrainAll();
        // When no stat can grow, nothing is highlighted and itemUuid keeps its value.
        if (rows.FirstOrDefault(static row => row.isEnableTrain()) is not { } first)
            return;

        first.setItemEvent(eItemEvent.SelectTrain, first.itemUuid);
        itemUuid = first.itemUuid;
    }

    public void unselectTrainAll()
    {
        foreach (UITrainingSelectScrollItem row in rows)
            row.setItemEvent(eItemEvent.UnSelectTrain, row.itemUuid);
    }

    /// <summary>The list hears the events of all its rows.</summary>
    public override void setItemEvent(eItemEvent eEvent, object? obj)
    {
        // The transitions must be in place before the event is advanced.
        setEventTransition();
        m_ItemEvent.Advance(eEvent, obj);
    }

    public void cbHorseEvent(eItemEvent eEvent, object? uuid) => setItemEvent(eEvent, uuid);

    /// <summary>
    /// The message has to be an eMessageUI in a box; anything else makes the cast throw.
    /// </summary>
    public void recvMessage(object message, object? data) => m_messageUI.Advance((eMessageUI)message, data);

    protected override void eventSelectTrain(object? obj)
    {
        // itemUuid still names the old choice here. With Speed chosen and another stat clicked,
        // Speed's row loses its highlight and only then is the new name stored. The clicked row
        // has already highlighted itself.
        if (rows.FirstOrDefault(row => row.itemUuid == itemUuid) is { } previous)
            previous.setItemEvent(eItemEvent.UnSelectTrain, itemUuid);
        itemUuid = obj as string ?? nameof(eTraining.None);
    }

    protected override void eventNone(object? obj) => eventRefresh(obj);

    protected override void eventRefresh(object? obj)
    {
        foreach (UITrainingSelectScrollItem row in rows)
            row.setTrainInfo();
    }

    private void messageHorseStatus(object? uuid)
    {
        // News of other horses is ignored, and so is data that is not a string, which becomes null
        // and matches no uuid.
        if (uuid as string == m_horseUuid)
            setItemEvent(eItemEvent.Refresh, uuid);
    }

    [Template("UI/Prefab/UITrainSelectScrollView")]
    private static SceneObject build()
    {
        ScrollRect list = Ui.list(nameof(UITrainSelectScrollView), RectTransform.Fill(), 10f);
        list.Owner.Add(new UITrainSelectScrollView { m_itemPrefabs = [UITrainingSelectScrollItem.build] });
        return list.Owner;
    }

    public sealed class Data : BaseData
    {
        public string horseUuid = "";
        public eProfileMode eProfileMode;
    }
}
