using Fernhoof.Horses;

namespace Fernhoof.Training;

/// <summary>The points for all five stats. A horse with something else to do gets none.</summary>
public class UITrainingStartTypes : Component
{
    public List<UITrainingStartType> m_types = [];

    /// <summary>Lies over the stats of a busy horse.</summary>
    public SceneObject m_disable = null!;

    public bool isActiveDisable => m_disable.ActiveSelf;

    public void setHorse(LocalMyHorse horse)
    {
        (RaceHorseStat current, RaceHorseStat ceiling) = (HorseStats.getCurrent(horse), HorseStats.getCeiling(horse));
        foreach (UITrainingStartType type in m_types)
            type.setCurrentStat((int)current.getStat(type.m_trainingType), (int)ceiling.getStat(type.m_trainingType));

        m_disable.SetActive(!horse.isFree);
    }

    public int getTotalTrainingStat() => m_types.Sum(static type => type.trainingStat);

    public LocalTraining makeLocalTraining()
    {
        var training = new LocalTraining();
        foreach (UITrainingStartType type in m_types)
            training.addStat(type.m_trainingType, type.trainingStat);
        return training;
    }
}
