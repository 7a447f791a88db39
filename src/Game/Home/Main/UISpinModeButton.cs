/*
 * Runs a button with two faces, one for a race that is ready and one for the wait. `initialize`
 * takes the race id, sets the currency icon and hands the generator item's event to the base
 * class; the two event overrides then swap the faces and start or stop the countdown.
 */
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The way to the race that the player bets on; counts down to the next one.</summary>
public class UISpinModeButton : UIItemStatus
{
    /// <summary>Shown while there is a race.</summary>
    public SceneObject m_objOn = null!;

    /// <summary>Shown while the next one is awaited.</summary>
    public SceneObject m_objOff = null!;

    public Label m_txtTime = null!;

    // What is bet: on both faces of the button.
    public Image m_imgCurrency = null!;
    public Image m_imgCurrency2 = null!;

    private readonly ItemCountdown m_countdown;
    private SafeInt m_safeRaceId;

    /// <summary>
    /// The label is looked up at each tick, not here, so `m_txtTime` may still be unset when the
    /// constructor runs.
    /// </summary>
    public UISpinModeButton() => m_countdown = new ItemCountdown((_, h, m, s) => m_txtTime.Text = StringHelper.toCoolTime(h, m, s));

    public void initialize(SafeInt raceId)
    {
        // Stored before `setIcon` reads it, and kept even when there is no generator item and the
        // rest is skipped.
        m_safeRaceId = raceId;
        if (ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator) is not { } item)
            return;

        itemUuid = item.uuid;
        setIcon();
        setItemEvent(item.itemEvent, item.uuid);
    }

    public void setIcon()
    {
        string? name = GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, m_safeRaceId.Value)?.betFeeType switch
        {
            (int)eCurrency.Gold => "Spin_iconGold",
            (int)eCurrency.Gem => "Spin_iconGem",
            _ => null,
        };
        // An unknown race or another fee type leaves both icons as they were.
        if (name is not null)
            m_imgCurrency.Sprite = m_imgCurrency2.Sprite = GameResourceHelper.getInstance().getSprite(name);
    }

    protected override void eventOpening(object? obj)
    {
        show(false);
        // The alarm check is posted only if the countdown really started.
        if (ItemHelper.instance.findItem(itemUuid) is { } item && m_countdown.start(item.uuid, item.itemEvent))
            GameMsgHelper.post(new CheckFarmCoolTimeAlarmMsg());
    }

    protected override void eventOpenDone(object? obj)
    {
        m_countdown.stop();
        show(true);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Its callback writes to the label, which goes away with the button.
        m_countdown.stop();
    }

    private void show(bool isOpen)
    {
        m_objOn.SetActive(isOpen);
        m_objOff.SetActive(!isOpen);
    }
}
