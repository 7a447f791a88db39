namespace Fernhoof.Races;

/// <summary>What the player has yet to hear of his last race.</summary>
public class LocalRaceNews
{
    [Serialized] private int m_ranking;
    [Serialized] private int m_gold;
    [Serialized] private int m_wonTournamentId;
    [Serialized] private bool m_isWorldWon;
    [Serialized] private string m_horseUuid = "";

    /// <summary>The place of his horse in a race whose result he never saw; 0 for none.</summary>
    public int ranking { get => m_ranking; set => m_ranking = value; }

    /// <summary>What that place has earned.</summary>
    public int gold { get => m_gold; set => m_gold = value; }

    /// <summary>The country whose last race was won; 0 for none.</summary>
    public int wonTournamentId { get => m_wonTournamentId; set => m_wonTournamentId = value; }
    public bool isWorldWon { get => m_isWorldWon; set => m_isWorldWon = value; }
    public string horseUuid { get => m_horseUuid; set => m_horseUuid = value; }
}
