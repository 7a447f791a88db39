using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>The four ways to run a race. The player picks what he wants to read about.</summary>
public class UIHelpWindowPreference : UIHelpWindowPage
{
    public List<PreferencePosition> m_positions = [];
    public Color m_selectColor = Theme.Star;
    public Color m_unselectColor = Color.White;

    private ePreferencePosition m_positionType = ePreferencePosition.One;

    public override void select()
    {
        base.select();
        setPosition(m_positionType);
    }

    public void onClick(int preferencePositionType) => setPosition((ePreferencePosition)preferencePositionType);

    public void setPosition(ePreferencePosition positionType)
    {
        m_positionType = positionType;
        for (int i = 0; i < m_positions.Count; i++)
        {
            bool isChosen = i == (int)positionType - 1;
            m_positions[i].selectBg.Color = m_positions[i].horseIconBg.Color = isChosen ? m_selectColor : m_unselectColor;
            if (isChosen)
                setDescription(m_positions[i].descriptionCode);
        }
    }

    /// <summary>One way: its text, and what takes the colour of the choice.</summary>
    public sealed record PreferencePosition(string descriptionCode, Graphic selectBg, Graphic horseIconBg);
}
