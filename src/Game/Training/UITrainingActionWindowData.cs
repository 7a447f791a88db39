namespace Fernhoof;

public class UITrainingActionWindowData : UIGameWindowData
{
    public List<eTraining> trainingTypes = [];
}
