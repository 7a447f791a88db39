namespace Fernhoof.Races;

/// <summary>The player's place in a race that he watches.</summary>
public partial class UIRaceAutoRanking : UIRaceObject
{
    public int m_minSize = 50;
    public int m_maxSize = 30;

    private Label? m_txtjRanking;
    private (int, int) m_shown;

    public void setRanking(int place, int horseCount)
    {
        // Asked for in every step of the race.
        if (m_shown == (place, horseCount))
            return;

        m_shown = (place, horseCount);
        m_txtjRanking ??= Owner.Children.FirstOrDefault()?.GetComponent<Label>();
        if (m_txtjRanking is not null)
            m_txtjRanking.Text = FormattableString.Invariant($"<size={m_minSize}>{place}</size><size={m_maxSize}>/{horseCount}</size>");
    }
}
