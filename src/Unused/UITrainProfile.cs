/*
 * Shows one trainable stat of a horse as current and highest value, and takes the click that
 * chooses it. initialize stores horse and stat and calls refresh, which finds the horse and hands
 * it to setInfo. A click changes nothing here: it is reported through cbReturnHorseEvent, and the
 * highlight follows when the select event comes back. Lock and unlock messages go to the training
 * window by its resource name.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>One thing that a horse can be trained in, with what it can do and could reach. Its uuid is the name of the stat.</summary>
public class UITrainProfile : UIItemStatus
{
    public Label m_txtName = null!;
    public Label m_txtStat = null!;
    public Image m_imgTrain = null!;

    /// <summary>Marks the chosen one.</summary>
    public SceneObject m_objSelect = null!;

    /// <summary>Covers what can't get better.</summary>
    public SceneObject m_objMax = null!;

    public UIInteractableButton m_btnSelect = null!;

    /// <summary>
    /// Set by initialize; setInfo needs it to pick the table row, the picture and the stat.
    /// </summary>
    private eTraining m_eTrain;
    private float m_curValue;
    private float m_maxValue;

    public string horseUuid { get; private set; } = "";

    public SceneObject objMax => m_objMax;

    /// <summary>Told that the player wants this one.</summary>
    public Action<eItemEvent, object?>? cbReturnHorseEvent { get; set; }

    public void initialize(string horseUuid, eTraining eTrain)
    {
        (this.horseUuid, m_eTrain, itemUuid) = (horseUuid, eTrain, eTrain.ToString());
        m_objSelect.SetActive(false);
        refresh();
    }

    /// <summary>Reads the horse anew.</summary>
    public void refresh()
    {
        // When the horse is not found, the last values stay on show.
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse)
            setInfo(horse);
    }

    public void setInfo(LocalMyHorse horse)
    {
        // Without a table row for this stat nothing is changed, the values included.
        if (GameTableHelper.instance.getRow<StatusTypeRow>(eTable.StatusTypeTable, (int)m_eTrain) is not { } row)
            return;

        m_txtName.Text = StringHelper.get(row.nameId);
        m_imgTrain.Sprite = GameResourceHelper.getInstance().getSprite(m_eTrain);
        // Carries the stat's distance from Speed over to the buffs: Speed is 0 steps away and
        // gives PotentialSpeed, the next stat gives the buff after it. Both enums must therefore
        // keep their stats in the same order.
        eBuff gift = eBuff.PotentialSpeed + (m_eTrain - eTraining.Speed);
        // A stat of 40 with a matching slot of 5 counts as 45; without such a slot it counts as
        // 40. With saved values of 30 and 20 the highest is 50, so the text reads 45/50.
        m_curValue = horse.stat.getStat(m_eTrain) + (horse.potenSlot.Find(slot => slot.isBuffType(gift))?.stat ?? 0);
        m_maxValue = horse.statSave.getStat(m_eTrain) + horse.statMaxSave.getStat(m_eTrain);
        m_txtStat.Text = string.Format(CultureInfo.CurrentCulture, "{0:N0}/{1:N0}", m_curValue, m_maxValue);
        // Compares the unrounded values. 49.6 of 50 is shown as 50/50 but can still be trained.
        bool isMax = m_maxValue <= m_curValue;
        m_objMax.SetActive(isMax);
        m_btnSelect.setInteractable(!isMax);
        if (isMax)
            setItemEvent(eItemEvent.LockTrain, itemUuid);
    }

    public void OnClickTrain()
    {
        // A chosen stat is not reported again. The list unselects its previous choice on each
        // report, so a repeated one would take the highlight off the same row.
        if (!m_objSelect.ActiveSelf && !m_objMax.ActiveSelf)
            cbReturnHorseEvent?.Invoke(eItemEvent.SelectTrain, itemUuid);
    }

    protected override void eventSelectTrain(object? obj)
    {
        // The window's button is unlocked only when there is still something to gain.
        if (m_curValue < m_maxValue)
            tellWindow(eMessageUI.UnLockButton);
        m_objSelect.SetActive(true);
    }

    protected override void eventUnSelectTrain(object? obj) => m_objSelect.SetActive(false);

    protected override void eventLockTrain(object? obj) => tellWindow(eMessageUI.LockButton);

    protected override void eventNone(object? obj) => refresh();

    private void tellWindow(eMessageUI message) => GameUIHelper.getInstance().sendMessageUI(eResource.UITrainingSelectWindow, message, itemUuid);
}
