/*
 * Lists horses whose event is Cure and passes later events on to the rows. initialize fills the
 * list through initItems; setItemEvent then feeds events to the state machine, and eventNone looks
 * for the row concerned.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Those of some horses that are under treatment.</summary>
public class UICureScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is Data data)
            initItems(data);
    }

    public bool haveItem() => itemCount > 0;

    /// <summary>The list hears the events of all horses.</summary>
    public override void setItemEvent(eItemEvent eEvent, object? obj)
    {
        setEventTransition();
        m_ItemEvent.Advance(eEvent, obj);
    }

    /// <summary>
    /// The search works because a row sets its itemUuid to the horse's uuid. The row found is told
    /// that the treatment is over but is not taken out here; an unknown uuid does nothing.
    /// </summary>
    protected override void eventNone(object? obj) => find<UICureScrollItem>(item => item.itemUuid == obj as string)?.setItemEvent(eItemEvent.None, obj);

    private void initItems(Data data)
    {
        Dispose(true);
        // Of three horses with the events Cure, None and Cure, two get a row, in the order of the
        // given list.
        foreach (LocalMyHorse horse in data.horses.Where(static horse => horse.itemEvent == eItemEvent.Cure))
            addItem<UICureScrollItem>(new UICureScrollItem.Data { horseUuid = horse.uuid });
    }

    [Template("UI/Prefab/UICureScrollView")]
    private static SceneObject build()
    {
        ScrollRect list = Ui.list(nameof(UICureScrollView), RectTransform.Fill(), 10f);
        list.Owner.Add(new UICureScrollView { m_itemPrefabs = [UICureScrollItem.build] });
        return list.Owner;
    }

    public sealed class Data : BaseData
    {
        public List<LocalMyHorse> horses = [];
    }
}
