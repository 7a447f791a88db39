/*
 * Tells the window which course to finish: the row id goes into the server request, and the
 * training type picks the countdown to follow and stop.
 */
using Fernhoof.Training;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UIImmediatelyCompleteTrainingWindowData : UIGameWindowData
{
    public int trainingRowId;

    /// <summary>The end, in ticks.</summary>
    public long coolTime;

    public eTraining trainingType;
    public UITrainingTab? tab;
}
