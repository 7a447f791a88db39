using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>What a horse can train. The player picks what he wants to read about.</summary>
public class UIHelpWindowStat : UIHelpWindowPage
{
    public List<StatType> m_statTypes = [];
    public Color m_selectColor = Theme.Star;
    public Color m_unselectColor = Color.White;
    public Image m_stageIcon = null!;
    public Label m_statName = null!;

    private eTraining m_trainingType = eTraining.Speed;

    public override void select()
    {
        base.select();
        setStat(m_trainingType);
    }

    public void onClick(int trainingType) => setStat((eTraining)trainingType);

    public void setStat(eTraining trainingType)
    {
        m_trainingType = trainingType;
        m_stageIcon.Sprite = GameResourceHelper.getInstance().getSprite(trainingType);
        m_statName.Text = StringHelper.get(trainingType);
        for (int i = 0; i < m_statTypes.Count; i++)
        {
            bool isChosen = i == (int)trainingType - 1;
            m_statTypes[i].selectBg.Color = isChosen ? m_selectColor : m_unselectColor;
            if (isChosen)
                setDescription(m_statTypes[i].descriptionCode);
        }
    }

    /// <summary>One stat: its text, and what takes the colour of the choice.</summary>
    public sealed record StatType(string descriptionCode, Graphic selectBg);
}
