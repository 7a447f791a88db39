using System.Collections;

namespace Fernhoof.Widgets;

/// <summary>
/// A level and the experience in it. Gains are shown level by level: the bar fills up, the number steps up, and the next
/// bar begins empty.
/// </summary>
public class UILevelExp : Component
{
    /// <summary>Seconds for a full bar.</summary>
    public float m_aniTime = 0.5f;

    public Label? m_levelText;
    public List<UIGauge> m_exp = [];

    private int m_level;
    private Routine? m_coAnimation;

    public SceneObject? levelTextObject => m_levelText?.Owner;

    /// <summary>The first step of an animation: what is shown now.</summary>
    public Data getCurData() => m_exp is [var first, ..]
        ? new Data(new LevelExp(m_level, (long)first.curValue), (long)first.maxValue)
        : new Data(new LevelExp(m_level, 0), 0);

    /// <summary>A level that is passed, with the experience that fills it.</summary>
    public Data getMediumData(LevelExp levelExp) => new(levelExp, levelExp.exp);

    /// <summary>The last step: what is shown in the end.</summary>
    public Data getLastData(LevelExp levelExp, long maxExp) => new(levelExp, maxExp);

    public void setImmediately(LevelExp levelExp, long maxExp)
    {
        setLevel(levelExp.level, true);
        setExp(levelExp.exp, maxExp);
    }

    public void setImmediately(long levelExp, long maxExp) => setExp(levelExp, maxExp);

    public void setExp(long curExp, long maxExp)
    {
        foreach (UIGauge gauge in m_exp)
        {
            gauge.setValue(Math.Max(curExp, 0), maxExp);
            // The last level leads nowhere.
            if (maxExp <= 0)
                gauge.showFull(StringHelper.get(eString.Max));
        }
    }

    public void setExp(Data data) => setExp(data.levelExp.exp, data.maxExp);

    public virtual void setLevel(int level, bool isImmediately)
    {
        m_level = level;
        if (m_levelText is not null)
            m_levelText.Text = levelToString(level);
    }

    public virtual string levelToString(int level) => StringHelper.levelToStr(level);

    /// <summary>Experience a second: a full bar takes the same time at every level.</summary>
    public float calcSpeed(long maxExp) => maxExp / m_aniTime;

    /// <summary>Shows a change step by step. A newer one ends an older one, whose callback is not called.</summary>
    public void setAnimation(IReadOnlyList<Data> datas, Action? callback = null, float speedUp = 1f)
    {
        if (Logx.isActive)
            Logx.assert(datas.Count > 0, "Data is empty");
        m_coAnimation?.Stop();
        m_coAnimation = null;
        if (datas.Count == 0)
            return;

        if (Owner.ActiveInHierarchy)
            m_coAnimation = StartRoutine(coAnimation(datas, callback, speedUp));
        else
            setImmediately(datas[^1].levelExp, datas[^1].maxExp);
    }

    private IEnumerator coAnimation(IReadOnlyList<Data> datas, Action? callback, float speedUp)
    {
        Data last = datas[^1];
        float exp = datas[0].levelExp.exp;
        foreach (Data step in datas)
        {
            setLevel(step.levelExp.level, false);
            long target = step.levelExp.level < last.levelExp.level ? step.maxExp : step.levelExp.exp;
            float speed = speedUp * calcSpeed(step.maxExp);
            float direction = MathF.Sign(target - exp);
            if (direction == 0f)
                continue;

            // Without a maximum there is no speed: it is there at once.
            while (speed > 0f && (target - exp) * direction > 0f)
            {
                exp += Time.Delta * speed * direction;
                if ((target - exp) * direction < 0f)
                    break;
                setExp((long)exp, step.maxExp);
                yield return null;
            }

            setExp(target, step.maxExp);
            exp = 0f;
        }

        setExp(last);
        callback?.Invoke();
    }

    /// <summary>One step of an animation: a level, its experience, and how much fills its bar.</summary>
    public readonly record struct Data(LevelExp levelExp, long maxExp);
}
