namespace Fernhoof.Horses;

/// <summary>How often a horse won a prize of one kind.</summary>
public class LocalPrize
{
    [Serialized] private ePrize m_prize;
    [Serialized] private int m_score;

    public ePrize type { get => m_prize; set => m_prize = value; }
    public int score { get => m_score; set => m_score = value; }

    public LocalPrize()
    {
    }

    public LocalPrize(ePrize prizeType)
    {
        m_prize = prizeType;
    }
}
