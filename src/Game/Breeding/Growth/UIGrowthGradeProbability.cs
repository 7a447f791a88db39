/*
 * Writes the id as the grade on top of what the base cell shows; id 0 leaves it blank.
 */
namespace Fernhoof.Breeding;

public class UIGrowthGradeProbability : UIGrowthProbability
{
    public Label m_grade = null!;

    public override void initialize(int id, float probability, bool isUpgraded)
    {
        base.initialize(id, probability, isUpgraded);
        m_grade.Text = id == 0 ? "" : FormattableString.Invariant($"{id}");
    }
}
