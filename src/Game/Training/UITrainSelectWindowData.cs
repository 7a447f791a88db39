/*
 * Tells UITrainingSelectWindow which ring its trainings are for.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public class UITrainSelectWindowData : UIGameWindowData
{
    /// <summary>The training ring.</summary>
    public string slotUuid = "";
}
