/*
 * Shows a title and a time for the horse. For Training and GrowUp an ItemCountdown keeps rewriting
 * the label; otherwise it shows what setCoolTime was last given.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>How long the training will take; for a busy horse, what it does and how long still.</summary>
public class UITrainingStartTime : Component
{
    public Label m_title = null!;
    public Label m_coolTime = null!;

    private readonly ItemCountdown m_countdown;

    public UITrainingStartTime() => m_countdown = new ItemCountdown((_, hours, minutes, seconds) => m_coolTime.Text = StringHelper.toCoolTime(hours, minutes, seconds));

    public void setHorse(LocalMyHorse horse)
    {
        // The old countdown must end first, or it would write the previous horse's time over this
        // one's.
        m_countdown.stop();
        setCoolTime(0);
        m_title.Text = StringHelper.get(horse.itemEvent switch
        {
            eItemEvent.Training => "horse_state_training",
            eItemEvent.GrowUp => "horse_state_care",
            eItemEvent.TrainingDone => "horse_state_training_end",
            eItemEvent.Child => "horse_state_care_end",
            _ => "common_training_time",
        });
        if (horse.itemEvent is eItemEvent.Training or eItemEvent.GrowUp)
            m_countdown.start(horse.uuid, horse.itemEvent);
    }

    /// <summary>
    /// Negative seconds count as 0. 3725 gives 1 hour, 62 % 60 = 2 minutes and 5 seconds.
    /// </summary>
    public void setCoolTime(int second)
    {
        int left = Math.Max(0, second);
        m_coolTime.Text = StringHelper.toCoolTime(left / 3600, left / 60 % 60, left % 60);
    }

    /// <summary>
    /// The countdown writes to this component's label, so it mustn't outlive it.
    /// </summary>
    protected override void OnDestroyed() => m_countdown.stop();
}
