/*
 * Shows whether the race can be entered, or counts down until it can. initialize takes the race,
 * finds the generator item and hands its event to the base class; eventOpening and eventOpenDone
 * then switch between the two looks. At most one countdown is registered at a time, and
 * stopCounting is the one place that ends it.
 */
namespace Fernhoof;

/// <summary>The way to the race that the player bets on; counts down to the next one.</summary>
public class UISpinModeButton : UIItemStatus
{
    public SceneObject m_objOn = null!;
    public SceneObject m_objOff = null!;
    public Label m_txtTime = null!;
    public Image m_imgCurrency = null!;

    private SafeInt m_safeRaceId;
    /// <summary>
    /// Kept because unregist needs the object that regist was given; null while nothing is counted.
    /// </summary>
    private CoolTimeListener.RegistCallback? m_counted;

    public void initialize(SafeInt raceId)
    {
        m_safeRaceId = raceId;
        if (ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator) is not { } item)
            return;

        // Has to be set before the event is passed on, since eventOpening finds the item by it.
        itemUuid = item.uuid;
        setIcon();
        setItemEvent(item.itemEvent, item.uuid);
    }

    /// <summary>Shows what is bet.</summary>
    public void setIcon()
    {
        if (GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, m_safeRaceId.Value) is { } row)
            m_imgCurrency.Sprite = GameResourceHelper.getInstance().getSprite((eCurrency)row.betFeeType);
    }

    protected override void eventOpening(object? obj)
    {
        show(false);
        // Ends an earlier countdown first, so that a repeated event does not leave two callbacks
        // writing to one label.
        stopCounting();
        if (ItemHelper.instance.findItem(itemUuid) is not { } item
            || GameCoolTimeHelper.getInstance().findCoolTime(item.uuid, (int)item.itemEvent) is null)
        {
            return;
        }

        var counted = new CoolTimeListener.RegistCallback
        {
            id = item.uuid,
            type = (int)item.itemEvent,
            update = (_, _, h, m, s) => m_txtTime.Text = StringHelper.toCoolTime(h, m, s),
        };
        m_counted = counted;
        GameCoolTimeHelper.getInstance().regist(counted);
    }

    protected override void eventOpenDone(object? obj)
    {
        stopCounting();
        show(true);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        stopCounting();
    }

    private void stopCounting()
    {
        // The helper may already be gone when the button is destroyed, so it is asked for only
        // while it exists.
        if (m_counted is { } counted && !CoolTimeHelper.isNullInstance())
            GameCoolTimeHelper.getInstance().unregist(counted);
        m_counted = null;
    }

    private void show(bool isOpen)
    {
        m_objOn.SetActive(isOpen);
        m_objOff.SetActive(!isOpen);
    }
}
