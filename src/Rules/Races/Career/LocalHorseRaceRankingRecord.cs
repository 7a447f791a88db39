namespace Fernhoof.Races;

/// <summary>Penalty points of one horse in one race. They only grow.</summary>
public class LocalHorseRaceRankingRecord
{
    [Serialized] private int m_raceId;
    [Serialized] private float m_penaltyPoint;

    public int raceId => m_raceId;
    public float penaltyPoint { get => m_penaltyPoint; set => m_penaltyPoint = value; }

    public LocalHorseRaceRankingRecord()
    {
    }

    public LocalHorseRaceRankingRecord(int raceId)
    {
        m_raceId = raceId;
    }
}
