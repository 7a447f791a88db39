/*
 * Switches the card between its states as events reach a horse. setItemEvent stops the countdown,
 * lets the base class act, then brings the list of horses and the trade buttons up to date.
 * Handlers that change the layout first call showIdle or showBusy, which reset the shared parts,
 * and then change only what differs for their event. m_countdown reports back to
 * updateItemEventCoolTime, which writes either the timer or the condition bar.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

// What the horse is doing, how long it takes, and the button that ends it.
public partial class UIHorseProfile
{
    /// <summary>
    /// Doubles as a marker: setTimer switches the label off when it is given exactly this text.
    /// </summary>
    private const string Elapsed = "00:00:00";

    public Label? m_textTimer;
    public Label? m_textStatus;

    /// <summary>Caption of the button that takes note of an end.</summary>
    public Label? m_textCureButton;

    public SceneObject? m_objStatus;
    public SceneObject? m_objTrainSelect;
    public SceneObject? m_objTimer;
    public SceneObject? m_conditionObj;
    public SceneObject? m_pregnantObj;
    public SceneObject? m_completeObj;

    /// <summary>By <see cref="eButtonState"/>.</summary>
    public SceneObject[] m_objButtonState = [];

    private readonly ItemCountdown m_countdown;

    /// <summary>
    /// Created here because a field initializer cannot refer to an instance method.
    /// </summary>
    public UIHorseProfile() => m_countdown = new ItemCountdown(updateItemEventCoolTime);

    public enum eButtonState
    {
        /// <summary>
        /// Equals no index of m_objButtonState, so setButtonObj hides every button.
        /// </summary>
        None = -1,
        Ok,
        Skip,
    }

    public override void setItemEvent(eItemEvent eEvent, object? obj)
    {
        // The cast throws for anything but a string or null. The countdown is stopped before the
        // base call, so that one started during that call keeps running.
        if ((string?)obj == itemUuid)
            m_countdown.stop();
        base.setItemEvent(eEvent, obj);
        // Another horse is gone: only the list and the slot change, while the card keeps its
        // horse. The shown horse's own removal is handled in eventDelete.
        if (eEvent == eItemEvent.Delete && (string?)obj != itemUuid)
            forget(obj as string);
        // Looked up after the base call, because eventDelete may have moved the card on to another
        // horse.
        if (horse is { } shown)
            enableTrade(shown.isIdle);
    }

    protected override void eventNone(object? obj)
    {
        showIdle();
        if (horse is not { } shown)
            return;

        setAbility(eItemEvent.None, shown.uuid);
        setCondition(shown.condition);
    }

    protected override void eventCondition(object? obj)
    {
        showIdle();
        // Without a condition bar there is nothing for the ticks to refresh, so no countdown is
        // started.
        if (m_conditionBar is null || horse is not { } shown)
            return;

        startCountdown();
        setCondition(shown.condition);
    }

    protected override void eventInjury(object? obj)
    {
        // One handler serves injury and disease; only the status text tells them apart. It starts
        // no countdown, so the timer that showBusy has just shown is hidden again.
        showBusy(horse is { itemEvent: eItemEvent.Disease } ? "horse_state_disease" : "horse_state_injury", eButtonState.Ok);
        m_objTimer?.SetActive(false);
        setOkCaption("common_cure");
    }

    /// <summary>
    /// A null code leaves the status text as it was.
    /// </summary>
    protected override void eventCure(object? obj) => showBusy(null, eButtonState.Skip);

    protected override void eventTrain(object? obj)
    {
        showBusy("horse_state_training", eButtonState.Skip);
        startCountdown();
    }

    protected override void eventTrainDone(object? obj)
    {
        if (horse is null)
            return;

        showBusy("horse_state_training_end", eButtonState.Ok);
        // No countdown runs here; the Elapsed text switches the timer label off.
        setTimer(Elapsed);
        setOkCaption("common_ok");
        if (m_completeObj is null)
            return;

        // Must follow showBusy, which does the reverse. A template without m_completeObj keeps the
        // plain status instead.
        m_completeObj.SetActive(true);
        m_objStatus?.SetActive(false);
    }

    protected override void eventPragnant(object? obj)
    {
        showBusy("horse_state_pregnant", eButtonState.Skip);
        m_pregnantObj?.SetActive(true);
        startCountdown();
    }

    protected override void eventRent(object? obj)
    {
        showBusy("horse_state_rent", eButtonState.Ok);
        setOkCaption("rent_bring_home");
        startCountdown();
    }

    protected override void eventPragnantDone(object? obj)
    {
        showBusy("horse_state_pregnant_end", eButtonState.Ok);
        m_objTimer?.SetActive(false);
        setTimer("");
        setOkCaption("common_ok");
    }

    protected override void eventGrowUp(object? obj)
    {
        // An adult horse here is caring for a foal, any other is growing up itself; the layout is
        // the same for both.
        showBusy(isMother() ? "horse_state_care" : "horse_state_grow", eButtonState.Skip);
        m_pregnantObj?.SetActive(true);
        startCountdown();
    }

    protected override void eventChild(object? obj)
    {
        showBusy(isMother() ? "horse_state_care_end" : "horse_state_grow_end", eButtonState.Ok);
        m_pregnantObj?.SetActive(true);
        setTimer(Elapsed);
        setOkCaption("common_ok");
    }

    /// <summary>
    /// Leaves the parts as the last state set them.
    /// </summary>
    protected override void eventOpening(object? obj) => startCountdown();

    /// <summary>The horse has left the farm: the next one takes its place.</summary>
    protected override void eventDelete(object? obj)
    {
        // The deleted uuid has to leave the list first, or the lookup of entry 0 could pick it
        // again.
        forget(obj as string);
        m_slotCount = 0;
        if (m_HorseUuidList.Count > 0)
            setCurrentHorse(m_HorseUuidList[0]);
        else
            m_portrait?.clear();
    }

    /// <summary>
    /// False too when no horse is found, because null never equals Adult.
    /// </summary>
    private bool isMother() => horse?.horseBio == eHorseBio.Adult;

    private void forget(string? uuid)
    {
        // An unknown or repeated uuid changes nothing and does not select anew.
        if (uuid is null || !m_HorseUuidList.Remove(uuid))
            return;

        // Removal shifts the later entries: with A, B, C and C shown in slot 2, forgetting A gives
        // slot 1. If the shown horse itself was removed, IndexOf gives -1 and the slot becomes 0.
        m_slotCount = Math.Max(0, m_HorseUuidList.IndexOf(itemUuid));
        setSelectHorse();
    }

    private void showIdle()
    {
        m_objStatus?.SetActive(false);
        m_completeObj?.SetActive(false);
        m_objTimer?.SetActive(true);
        m_conditionObj?.SetActive(true);
        m_pregnantObj?.SetActive(false);
        m_objTrainSelect?.SetActive(m_profileMode == eProfileMode.TrainHouseSelect);
        setTrainButton();
        setButtonObj(eButtonState.None);
    }

    private void showBusy(string? statusCode, eButtonState button)
    {
        // Every part is set on each call, so nothing is left over from the state before. Handlers
        // therefore make their exceptions after this call.
        m_objStatus?.SetActive(true);
        m_completeObj?.SetActive(false);
        m_objTimer?.SetActive(true);
        m_conditionObj?.SetActive(false);
        m_pregnantObj?.SetActive(false);
        m_objTrainSelect?.SetActive(false);
        setButtonObj(button);
        if (statusCode is not null && m_textStatus is not null)
            m_textStatus.Text = StringHelper.get(statusCode);
    }

    private void setButtonObj(eButtonState state)
    {
        // The array must follow the enum: index 0 is Ok, index 1 is Skip.
        for (int i = 0; i < m_objButtonState.Length; i++)
            m_objButtonState[i].SetActive(i == (int)state);
    }

    private void setTimer(string text)
    {
        if (m_textTimer is null)
            return;

        m_textTimer.Text = text;
        // A clock that has run out says nothing beside the news that it brought.
        m_textTimer.Enabled = text != Elapsed;
    }

    private void setOkCaption(string code)
    {
        if (m_textCureButton is not null)
            m_textCureButton.Text = StringHelper.get(code);
    }

    private void startCountdown()
    {
        // Takes the event from the horse itself, not from the handler that called.
        if (horse is { } shown)
            m_countdown.start(shown.uuid, shown.horseEvent);
    }

    private void updateItemEventCoolTime(eItemEvent itemEvent, int hours, int minutes, int seconds)
    {
        // A Condition tick moves the bar and leaves the timer text alone; all other events write
        // the remaining time.
        if (itemEvent != eItemEvent.Condition)
            setTimer(StringHelper.toCoolTime(hours, minutes, seconds));
        else if (horse is { } shown)
            setCondition(shown.condition);
    }
}
