/*
 * Holds the points planned for one stat and shows them. onInc, onDec and setCurrentStat all go
 * through setTrainingStat, which limits the points, redraws texts, bars and buttons, and then
 * reports through changed.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>One stat: how many points of training it gets.</summary>
public partial class UITrainingStartType : Component
{
    private static readonly Color s_full = Color.Hex(0xFFA500);
    private static readonly Color s_gain = Color.Hex(0x7BF300);

    public eTraining m_trainingType;
    public Label m_trainingStatText = null!;
    public Label m_currentMaxStatText = null!;

    /// <summary>Shares of what the horse can reach: what it has, and with the new points.</summary>
    public Box m_current = null!;

    public Box m_planned = null!;
    public UIInteractableButton m_incButton = null!;
    public UIInteractableButton m_decButton = null!;

    private int m_currentStat;
    private int m_maxStat;

    public int trainingStat { get; private set; }

    /// <summary>The points have changed.</summary>
    public Action? changed { get; set; }

    public void setCurrentStat(int curStat, int maxStat)
    {
        (m_currentStat, m_maxStat) = (curStat, maxStat);
        // Drops the points of the horse shown before. It also writes "+0", so the text for a full
        // stat has to come after it.
        setTrainingStat(0);
        if (curStat < maxStat)
            return;

        m_trainingStatText.Text = StringHelper.get("common_max");
        m_trainingStatText.Color = s_full;
    }

    /// <summary>At most what is still missing.</summary>
    public void setTrainingStat(int stat)
    {
        // With 47 of 50, a wish for 5 becomes 3. Should the stat stand above its ceiling, the
        // inner Max gives 0, as Math.Clamp throws when the upper bound is below the lower.
        trainingStat = Math.Clamp(stat, 0, Math.Max(0, m_maxStat - m_currentStat));
        m_trainingStatText.Text = FormattableString.Invariant($"+{trainingStat}");
        m_trainingStatText.Color = trainingStat > 0 ? s_gain : Color.White;
        m_decButton.setInteractable(trainingStat > 0);
        m_incButton.setInteractable(m_currentStat + trainingStat < m_maxStat);
        string color = trainingStat > 0 ? "#7BF300" : "#FEB241";
        m_currentMaxStatText.Text = FormattableString.Invariant($"<color={color}>{m_currentStat + trainingStat}</color>/<color=#7BF300>{m_maxStat}</color>");
        m_current.FillAmount = share(m_currentStat);
        m_planned.FillAmount = share(m_currentStat + trainingStat);
        // Raised on each call, even if the points stay the same. While
        // UITrainingStartTypes.setHorse goes through its stats, the later ones still hold their
        // old points.
        changed?.Invoke();
    }

    public void onInc() => setTrainingStat(trainingStat + 1);

    public void onDec() => setTrainingStat(trainingStat - 1);

    /// <summary>
    /// The cast avoids whole-number division, and Max keeps a ceiling of 0 from dividing by zero.
    /// </summary>
    private float share(int stat) => Math.Clamp(stat / (float)Math.Max(1, m_maxStat), 0f, 1f);
}
