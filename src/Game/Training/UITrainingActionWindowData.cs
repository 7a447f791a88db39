/*
 * Hands UITrainingActionWindow the stats whose icons it is to show.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public class UITrainingActionWindowData : UIGameWindowData
{
    public List<eTraining> trainingTypes = [];
}
