namespace Fernhoof.Races;

/// <summary>A race that the player's horse has ended, and that has not been settled yet.</summary>
public class LocalDecidedRace
{
    [Serialized] private int m_raceId;
    [Serialized] private int m_ranking;
    [Serialized] private string m_horseUuid = "";
    [Serialized] private eRaceMode m_raceMode = eRaceMode.Normal;

    public int raceId { get => m_raceId; set => m_raceId = value; }

    /// <summary>The horse's place, from 1.</summary>
    public int ranking { get => m_ranking; set => m_ranking = value; }
    public string horseUuid { get => m_horseUuid; set => m_horseUuid = value; }
    public eRaceMode raceMode { get => m_raceMode; set => m_raceMode = value; }
    public bool isEmpty => m_raceId == 0;
}
