/*
 * Shows the chance of each talent for one horse grade at a time. Opening the window picks the page
 * of the grade handed in, and each page that becomes active looks up its grade's chances and
 * writes them into one shared set of lines. The lines come from build, which must have filled
 * m_abilities and m_horseGrade by then.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>How likely each talent is, a grade a page.</summary>
public partial class UIPotentialGuideWindow : UIGuideWindow
{
    private readonly List<Ability> m_abilities = [];

    private UIHorseGrade m_horseGrade = null!;

    public override int pageCount => (int)GameSettings.instance.ui.maxShowPotentialGuideHorseGrade;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Pages count from 0 and grades from 1: grade 3 opens page 2, and grade 0 would give -1,
        // so it is raised to page 0.
        setPage(Math.Max((int)((UIPotentialGuideWindowData)data).horseGrade - 1, 0));
    }

    protected override void setActivePage(int page, bool isActive)
    {
        // A page that is left needs no clearing, as the next one overwrites the same lines.
        if (isActive)
            setAbility(page);
    }

    private void setAbility(int page)
    {
        var grade = (eHorseGrade)(page + 1);
        m_horseGrade.initialize(grade);
        GameTableHelper tables = GameTableHelper.instance;
        // A grade without a row gives an empty list: every line is hidden, and the division by
        // total is never reached.
        var chances = tables.findHorseGradeRow(grade, eHorseQuality.A) is { } row
            ? tables.getTable<HorsePotentialTable>(eTable.HorsePotential).getBuffProbabilities(row.potentialType).ToArray()
            : [];
        // Values are weights, not percentages: 30 out of a total of 120 gives 25. The cast cuts
        // off fractions, so three equal weights give 33 each.
        decimal total = chances.Sum(static chance => chance.Value);
        for (int i = 0; i < m_abilities.Count; i++)
        {
            m_abilities[i].gameObject.SetActive(i < chances.Length);
            if (i >= chances.Length)
                continue;

            m_abilities[i].name.Text = StringHelper.get("common_stat_effect", chances[i].Key);
            m_abilities[i].probability.Text = StringHelper.toPercent((int)(chances[i].Value * 100 / total));
        }
    }

    /// <summary>One line: what a talent adds, and how likely it is.</summary>
    private sealed record Ability(SceneObject gameObject, Label name, Label probability);
}

public class UIPotentialGuideWindowData : UIGameWindowData
{
    public eHorseGrade horseGrade;
}
