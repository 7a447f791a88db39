using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Training;

/// <summary>In which order horses are offered for training.</summary>
public static class TrainingOrder
{
    /// <summary>First who has time and can still learn one of these, the best grade leading; then who is busy; last who knows it all.</summary>
    public static List<LocalMyHorse> sort(IEnumerable<LocalMyHorse> horses, IReadOnlyList<eTraining> types)
    {
        FarmHorseController farm = FarmHorseController.getInstance();
        ILookup<int, LocalMyHorse> groups = horses.ToLookup(horse =>
            !horse.isIdle ? 1 : farm.checkTrainAvailable(horse.uuid, types) ? 0 : 2);
        return [.. groups[0].OrderByDescending(static horse => horse.grade), .. groups[1], .. groups[2]];
    }
}
