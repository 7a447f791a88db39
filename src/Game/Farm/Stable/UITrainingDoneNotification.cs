using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>A horse has finished its training.</summary>
public class UITrainingDoneNotification : UICoolTimeNotification
{
    public override void refresh()
    {
        base.refresh();
        refresh(eItemEvent.TrainingDone, eItemEvent.Training);
    }
}
