namespace Fernhoof.Breeding;

/// <summary>What grade the foal of a pair will have; the best that is possible stands out.</summary>
public partial class UIMatingPredictionGrade : Component
{
    // A share of a percent that floating numbers lose on the way.
    private const float Rounding = 0.001f;

    /// <summary>From the lowest grade up.</summary>
    public List<PredictionGrade> m_predictionGrades = [];

    /// <param name="shares">Each of 1, in the order of the grades.</param>
    public void setGradePercent(IReadOnlyList<float> shares)
    {
        for (int i = 0; i < m_predictionGrades.Count; i++)
        {
            m_predictionGrades[i].setGrade(i + 1);
            float percent = i < shares.Count ? shares[i] * 100f : 0f;
            m_predictionGrades[i].setProbability(percent > 0f ? percent + Rounding : 0f);
        }

        m_predictionGrades.FindLast(static cell => cell.m_provalue > 0f)?.setOutLine(true);
    }

    /// <summary>For a hired stud only the grades of the two parents count.</summary>
    public void setProbability(eHorseGrade left, eHorseGrade right)
    {
        var odds = GameTableHelper.instance.getTable<MatingHorseGradeProbabilityTable>(eTable.MatingHorseGradeProbability).getProbabilities(left, right);
        setGradePercent([.. Enumerable.Range(1, m_predictionGrades.Count).Select(grade => odds.GetValueOrDefault((eHorseGrade)grade))]);
    }
}
