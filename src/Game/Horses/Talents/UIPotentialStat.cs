/*
 * Drives one row of a horse's gifts: what it says, which buttons it offers, and what they ask of
 * the controller. The list calls initPotential, which remembers the horse and lets setLock redraw
 * the row from the horse's slot and grade. A click looks the horse up again and sends a request;
 * the answer goes out through cbReturnHorseEvent. The row does not redraw itself after an answer,
 * but relies on the listener to call initPotential again.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>One of a horse's hidden gifts.</summary>
public partial class UIPotentialStat : Component
{
    /// <summary>
    /// Its number serves as the slot number and is compared with the grade's potentialCount, so the
    /// enum's values and their order matter.
    /// </summary>
    public ePotential m_potential;
    public Image? m_imgOff;
    public Label? m_txtStat;
    public Button? m_btnAwake;
    public Button? m_btnReset;

    /// <summary>Keeps the talent from being drawn anew; the other button lets it go again.</summary>
    public Button? m_btnLock;

    public Button? m_btnUnlock;

    /// <summary>Shown for a gift that this kind of horse can have, and for one that it can't.</summary>
    public SceneObject? m_open;

    public SceneObject? m_close;

    /// <summary>Has a state for each <see cref="eOpenMotion"/>.</summary>
    public StateAnimator? m_openAnimator;

    /// <summary>Where a hand points at the button.</summary>
    public SceneObject? m_clickHandDummy;

    private string m_horseUuid = "";
    /// <summary>
    /// Place in the list, counted from 0. Only the request to awaken uses it; drawing anew goes by
    /// m_potential and locking by the slot's uuid.
    /// </summary>
    private int m_index;
    /// <summary>
    /// Null while no hand is shown. It hangs under the row's parent, not under the row, so it has
    /// to be destroyed by hand.
    /// </summary>
    private UIClickHand? m_clickHand;

    /// <summary>
    /// The names are the keys of the animator's states.
    /// </summary>
    public enum eOpenMotion
    {
        Idle,
        Normal,
    }

    public Action<eItemEvent, object?>? cbReturnHorseEvent { get; set; }

    private static FarmHorseController controller => FarmHorseController.getInstance();

    public void initPotential(string horseUuid, int index)
    {
        // An unknown horse leaves the row with the horse and the look it had.
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is null)
            return;

        m_horseUuid = horseUuid;
        m_index = index;
        setLock(horseUuid);
    }

    /// <summary>
    /// Needs the horse, its slot for this gift and its grade row; if one is missing, nothing on the
    /// row changes.
    /// </summary>
    public void setLock(string horseUuid)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is not { } horse
            || findSlot(horse) is not { } slot
            || GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
        {
            return;
        }

        // A horse at Second has reached the rows First and Second, but not Third. None is ruled
        // out first, so such a horse has reached nothing.
        bool isReached = horse.potential != ePotential.None && horse.potential >= m_potential;
        bool isReset = isReached && m_btnReset is not null && controller.checkPotentialResetOne(horseUuid, m_potential);
        // Reaching the gift is not enough: its slot must still be closed and the horse must be
        // waiting for an awakening.
        bool isAwake = isReached && slot.isClose && horse.subEvent == eItemEvent.ReadyPotential;
        m_btnReset?.Owner.SetActive(isReset);
        m_btnLock?.Owner.SetActive(isReset);
        m_btnUnlock?.Owner.SetActive(slot is { isOpen: true, itemEvent: eItemEvent.Lock });
        if (m_btnAwake is not null)
        {
            // A closed slot shows the button even when it can't be pressed yet; the hand comes
            // only when it can.
            m_btnAwake.Owner.SetActive(slot.isClose);
            Ui.setEnabled(m_btnAwake, isAwake);
            setActiveClickHand(isAwake);
        }

        showState(slot);
        // With a potentialCount of 3, rows 1 to 3 show the open group and row 4 the closed one.
        m_open?.SetActive((int)m_potential <= row.potentialCount);
        m_close?.SetActive((int)m_potential > row.potentialCount);
    }

    /// <summary>The hand that points at the button; it comes only the first few times.</summary>
    public void setActiveClickHand(bool isActive)
    {
        if (!isActive)
        {
            m_clickHand.OrNull()?.Owner.Destroy();
            m_clickHand = null;
            return;
        }

        // A hand that is already there ends the call before the counter is touched, so redrawing
        // the row does not use up another showing.
        if (m_clickHand.IsAlive() || m_clickHandDummy is null || Owner.Parent is null
            || UITutorialManager.orNull is { } tutorial && tutorial.isCurTutorialStatus(eTutorialType.Potential))
        {
            return;
        }

        // Without a settings row the limit is 0. The hand is made only if incValue returns true
        // for that limit.
        int most = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.potentialClickShowCount ?? 0;
        if (!GamePlayerPrefsHelper.getInstance().incValue(PlayerPrefsKey.PotentialClickShowCount, most))
            return;

        m_clickHand = UIClickHand.create(Owner.Parent, m_clickHandDummy.Transform.Position, UIClickHand.eDir.Right, UIClickHand.eMotion.Toggle);
        m_clickHand?.setActive(true);
    }

    /// <summary>
    /// The hand is put away last: setItemEvent can make the list redraw this row, and setLock might
    /// then bring the hand up again.
    /// </summary>
    public void OnClickPotential() => withHorse(_ => controller.requestSetPotentialAwake(m_horseUuid, m_index, (itemEvent, uuid) =>
    {
        playOpenMotion(eOpenMotion.Normal);
        setItemEvent(itemEvent, uuid);
        setActiveClickHand(false);
    }));

    public void OnClickPotentialReset() => withHorse(_ => controller.requestSetPotentialReset(m_horseUuid, m_potential, (itemEvent, uuid) =>
    {
        playOpenMotion(eOpenMotion.Normal);
        setItemEvent(itemEvent, uuid);
    }));

    /// <summary>
    /// Serves both lock buttons: UnLock becomes Lock and Lock becomes UnLock. A missing slot or one
    /// in another state, such as Disable, sends no request.
    /// </summary>
    public void onClickLock() => withHorse(horse =>
    {
        if (findSlot(horse) is { itemEvent: eItemEvent.UnLock or eItemEvent.Lock } slot)
        {
            eItemEvent next = slot.itemEvent == eItemEvent.UnLock ? eItemEvent.Lock : eItemEvent.UnLock;
            controller.requestSetPotentialLock(m_horseUuid, slot.uuid, next, setItemEvent);
        }
    });

    public void setItemEvent(eItemEvent itemEvent, object? horseUuid) => cbReturnHorseEvent?.Invoke(itemEvent, horseUuid);

    public void playOpenMotion(eOpenMotion motion) => m_openAnimator?.Play(motion.ToString());

    /// <summary>
    /// Goes by slot number, not by place in the list; null if the horse has no such slot.
    /// </summary>
    private LocalSlot? findSlot(LocalMyHorse horse) => horse.potenSlot.Find(slot => slot.slot == (int)m_potential);

    /// <summary>
    /// Looks the horse up at each click instead of keeping it, and does nothing if it is no longer
    /// found.
    /// </summary>
    private void withHorse(Action<LocalMyHorse> action)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(m_horseUuid) is { } horse)
            action(horse);
    }

    /// <summary>
    /// The case for an open slot must stay ahead of the plain UnLock and Lock cases, which are
    /// meant for slots that are not open. Other events leave text and icon as they were.
    /// </summary>
    private void showState(LocalSlot slot)
    {
        switch (slot.itemEvent)
        {
            case eItemEvent.Disable:
                show(StringHelper.get("common_lock"), "icon_lock");
                break;
            case eItemEvent.UnLock or eItemEvent.Lock when slot.isOpen:
                show(StringHelper.get(slot.buffType, slot.stat), "icon_potential");
                break;
            case eItemEvent.UnLock:
                show(StringHelper.get("common_can_potential"), null);
                break;
            case eItemEvent.Lock:
                show(StringHelper.get("common_lock"), null);
                break;
        }
    }

    /// <summary>
    /// A null icon keeps the present sprite, while the text is always replaced.
    /// </summary>
    private void show(string? text, string? icon)
    {
        if (m_txtStat is not null)
            m_txtStat.Text = text;
        if (m_imgOff is not null && icon is not null)
            m_imgOff.Sprite = GameResourceHelper.getInstance().getSpriteFromName(icon);
    }
}
