namespace Fernhoof.Races;

/// <summary>The opponents of each race that was entered, kept until its result is taken.</summary>
public class RaceDB : LocalDB
{
    [Serialized] private List<LocalAiHorses> m_aiHorses = [];
    [Serialized] private LocalDecidedRace m_decided = new();
    [Serialized] private LocalRaceNews m_news = new();

    /// <summary>From the finish of a race until its result is taken.</summary>
    public LocalDecidedRace decided { get => m_decided; set => m_decided = value; }

    /// <summary>Until it is told: he may end the game before.</summary>
    public LocalRaceNews news { get => m_news; set => m_news = value; }

    public override void checkValid() => m_aiHorses.ForEach(static field => field.checkValid());

    public LocalAiHorses? findAiHorses(int raceId) => m_aiHorses.Find(aiHorses => aiHorses.raceId == raceId);

    public bool existAiHorses(int raceId) => findAiHorses(raceId) != null;

    public void addAiHorseDatas(LocalAiHorses aiHoreses)
    {
        if (!existAiHorses(aiHoreses.raceId))
            m_aiHorses.Add(aiHoreses);
        else if (Logx.isActive)
            Logx.error("Already exist aiHoreses, race id {0}", aiHoreses.raceId);
    }

    public void removeAiHorseDatas(int raceId)
    {
        if (findAiHorses(raceId) is { } aiHorses)
            m_aiHorses.Remove(aiHorses);
    }
}
