namespace Fernhoof;

/// <summary>A page on which the player picks what he wants to read about.</summary>
public abstract class UIHelpWindowChoice : UIHelpWindowPage
{
    public Color m_selectColor = Theme.Star;
    public Color m_unselectColor = Color.White;

    /// <summary>What lies behind each thing to pick, and the code of its text.</summary>
    public List<(Graphic selectBg, string descriptionCode)> m_choices = [];

    public override void select()
    {
        base.select();
        choose(getChosen());
    }

    /// <summary>Number of what is picked, from 1.</summary>
    protected abstract int getChosen();

    protected void choose(int number)
    {
        for (int i = 0; i < m_choices.Count; i++)
            m_choices[i].selectBg.Color = i == number - 1 ? m_selectColor : m_unselectColor;
        if (number >= 1 && number <= m_choices.Count)
            setDescription(m_choices[number - 1].descriptionCode);
    }
}

/// <summary>The four ways to run a race.</summary>
public class UIHelpWindowPreference : UIHelpWindowChoice
{
    private ePreferencePosition m_positionType = ePreferencePosition.One;

    public void setPosition(ePreferencePosition positionType)
    {
        m_positionType = positionType;
        choose((int)positionType);
    }

    protected override int getChosen() => (int)m_positionType;
}

/// <summary>What a horse can train.</summary>
public class UIHelpWindowStat : UIHelpWindowChoice
{
    public Image m_stageIcon = null!;
    public Label m_statName = null!;

    private eTraining m_trainingType = eTraining.Speed;

    public override void select()
    {
        base.select();
        setStat(m_trainingType);
    }

    public void setStat(eTraining trainingType)
    {
        m_trainingType = trainingType;
        m_stageIcon.Sprite = GameResourceHelper.getInstance().getSprite(trainingType);
        m_statName.Text = StringHelper.get(trainingType);
        choose((int)trainingType);
    }

    protected override int getChosen() => (int)m_trainingType;
}
