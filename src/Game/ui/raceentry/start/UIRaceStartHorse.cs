using System.Globalization;

namespace Fernhoof;

/// <summary>A runner in the list of a race's field.</summary>
public partial class UIRaceStartHorse : Component
{
    public Label m_name = null!;
    public Label? m_odds;

    /// <summary>Shown for the player's runner.</summary>
    public SceneObject? m_myBg;

    public void set(Data data)
    {
        m_name.Text = data.name;
        m_myBg?.SetActive(data.isMyHorse);
        if (m_odds is null)
            return;

        string odds = data.odds.ToString("0.00", CultureInfo.CurrentCulture);
        m_odds.Text = data.isConditionPenalty ? $"▼ {odds}" : odds;
        m_odds.Color = data.isConditionPenalty ? Theme.Bad : Theme.Ink;
    }

    /// <summary>A runner as the bets see it.</summary>
    public sealed class Data
    {
        /// <summary>The player's runner, or the one that he bets on.</summary>
        public bool isMyHorse;

        public RaceHorseStat stat = new();

        /// <summary>Percent; those of a whole field make 100.</summary>
        public float odds;

        public string name = "";
        public List<LocalSlot> potenSlot = [];

        /// <summary>It is out of form.</summary>
        public bool isConditionPenalty;

        /// <summary>Its place in the field, from 1; 0 for the player's own horse.</summary>
        public int horseNumber;
    }
}
