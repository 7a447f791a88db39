/*
 * Holds a training's row id, end, kind and optional tab as plain values without checks.
 */
namespace Fernhoof;

public class UIImmediatelyCompleteTrainingWindowData : UIGameWindowData
{
    public int trainingRowId;

    /// <summary>The end, in ticks.</summary>
    public long coolTime;

    public eTraining trainingType;
    public UITrainingTab? tab;
}
