/*
 * Offers what can be done with the shown horse: start, finish or skip. setHorse keeps only the
 * uuid and chooses between the two buttons; onStart and onSkip then look the horse up again and
 * branch on its itemEvent. initialize must have given the slot and the training's maker before a
 * training can start.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>Starts the training. For a busy horse it ends what keeps it busy.</summary>
public class UITrainingStartSkipButton : Component
{
    public Label m_text = null!;
    public UIInteractableButton m_startButton = null!;
    public SceneObject m_skipButton = null!;

    private string m_horseUuid = "";
    private string m_slotUuid = "";
    /// <summary>
    /// Asked only when a training is started, not when initialize receives it.
    /// </summary>
    private Func<LocalTraining>? m_makeLocalTraining;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    /// <summary>
    /// Looked up on each use, so a press acts on the horse's present state; null when it isn't
    /// found, and then both buttons do nothing.
    /// </summary>
    private LocalMyHorse? horse => ItemHelper.instance.findSelectHorseByUuid(m_horseUuid);

    public void initialize(string slotUuid, Func<LocalTraining> makeLocalTraining) => (m_slotUuid, m_makeLocalTraining) = (slotUuid, makeLocalTraining);

    public void setHorse(LocalMyHorse shown)
    {
        m_horseUuid = shown.uuid;
        bool isSkip = shown.isHurt || shown.itemEvent is eItemEvent.Training or eItemEvent.GrowUp;
        bool isDone = shown.itemEvent is eItemEvent.TrainingDone or eItemEvent.Child;
        m_skipButton.SetActive(isSkip);
        m_startButton.Owner.SetActive(!isSkip);
        // An idle horse gets a locked button here; setInteractableStartButton unlocks it, and so
        // has to be called after setHorse.
        m_startButton.setInteractable(isDone);
        m_text.Text = StringHelper.get(isDone ? "common_done" : shown.canLearn ? "common_training_start" : "common_max");
    }

    public void setInteractableStartButton(bool isInteractable) => m_startButton.setInteractable(isInteractable);

    public void onStart()
    {
        switch (horse)
        {
            case { itemEvent: eItemEvent.TrainingDone } trained:
                farm.requestSkipHorseEvent(isAd: false, trained.uuid, trained.itemEvent, null);
                break;
            case { itemEvent: eItemEvent.Child } parent:
                HorseSkips.growUp(parent);
                break;
            // Takes any horse the cases above have left, so it must stay last.
            case { } idle:
                requestStartTraining(idle);
                break;
        }
    }

    public void onSkip()
    {
        switch (horse?.itemEvent)
        {
            case eItemEvent.Training:
                HorseSkips.openTimeReduceWindow(m_horseUuid, eResource.UIHorseTimeReduceWindow, null);
                break;
            case eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury or eItemEvent.Disease:
                HorseSkips.openTimeReduceWindow(m_horseUuid, eResource.UIHorseCureWindow, null);
                break;
            // checkRoom is asked for this event only; when it says no, no window is opened from
            // here.
            case eItemEvent.GrowUp when HorseSkips.checkRoom():
                HorseSkips.openTimeReduceWindow(m_horseUuid, eResource.UIHorseTimeReduceWindow, null);
                break;
        }
    }

    private void requestStartTraining(LocalMyHorse idle)
    {
        // No maker, no training or a total of 0 points sends nothing.
        if (m_makeLocalTraining?.Invoke() is not { } training || training.getTotalStat() == 0)
            return;

        GameServer.getInstance().requestStartHorseEvent(idle.uuid, "", eItemEvent.Training, (_, _) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITrainingActionWindowData
        {
            resourceId = eResource.UITrainingActionWindow,
            isInactiveCurrent = false,
            trainingTypes = training.getActiveTrainingTypes(),
        }), m_slotUuid, training);
    }
}
