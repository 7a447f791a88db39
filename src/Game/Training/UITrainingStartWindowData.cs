/*
 * Carries the ring's slot uuid to UITrainingStartWindow, whose initialize hands it to the start
 * and skip button.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public class UITrainingStartWindowData : UIGameWindowData
{
    /// <summary>The training ring.</summary>
    public string slotUuid = "";
}
