using Fernhoof.Races;

namespace Fernhoof.Unused;

/// <summary>An icon for each tap to come, marked from the last to the first.</summary>
public class UIRaceDicision : Component
{
    public Func<UIRaceTabDicision> m_template = static () => UIRaceTabDicision.build();

    private readonly List<UIRaceTabDicision> m_icons = [];
    private int m_current;

    public void initialize(int count)
    {
        for (int i = 0; i < count; i++)
        {
            UIRaceTabDicision icon = m_template();
            icon.id = i;
            icon.Owner.SetParent(Owner, keepWorld: false);
            m_icons.Add(icon);
        }

        resetDecision();
    }

    public void setDecisionSprite(eRaceTabRegion region)
    {
        if (m_current < 0)
            return;

        m_icons.ForEach(icon => icon.setDecision(m_current, region == eRaceTabRegion.Perfect ? eTabDicision.Good : eTabDicision.Bad));
        m_current--;
    }

    public void resetDecision()
    {
        m_current = m_icons.Count - 1;
        m_icons.ForEach(static icon => icon.setDecision(icon.id, eTabDicision.Start));
    }
}

/// <summary>How a tap went; Start: it is still to come.</summary>
public enum eTabDicision
{
    Start,
    Good,
    Bad,
}
