using System.Collections;

namespace Fernhoof.Widgets;

/// <summary>A level with bars that compare: what is there, what training adds, what could be.</summary>
public class UICommonExp : Component
{
    /// <summary>Seconds for a full bar.</summary>
    public float m_aniTime = 0.5f;

    public List<UIGaugeAdd> m_exp = [];

    private int m_level;
    private Routine? m_coAnimation;

    public UILevelExp.Data getCurData() => m_exp is [var first, ..]
        ? new UILevelExp.Data(new LevelExp(m_level, (long)first.curValue), (long)first.maxValue)
        : new UILevelExp.Data(new LevelExp(m_level, 0), 0);

    /// <summary>A level that is passed, with the experience that fills it.</summary>
    public UILevelExp.Data getMediumData(LevelExp levelExp) => new(levelExp, levelExp.exp);

    public UILevelExp.Data getLastData(LevelExp levelExp, long maxExp) => new(levelExp, maxExp);

    public void setMaxValue(float firstValue, float curValue, float trainValue, float maxValue, float buffValue) =>
        m_exp.ForEach(bar => bar.setMaxValue(firstValue, curValue, trainValue, maxValue, buffValue));

    public void setMaxValue(float maxValue) => m_exp.ForEach(bar => bar.setMaxValue(maxValue));

    public void initFillAmount() => m_exp.ForEach(static bar => bar.initFillAmount());

    public void setImmediatelyAddEffect(float add, float baseValue) => m_exp.ForEach(bar => bar.setValueEffect(add, baseValue));

    public void setExpAddEffect(float curEffect, float baseValue) => setImmediatelyAddEffect(curEffect, baseValue);

    public void setImmediately(float levelExp) => m_exp.ForEach(bar => bar.setValue(levelExp));

    /// <summary>Nothing more to gain: full bars with a word in place of numbers.</summary>
    public void setFull(string text)
    {
        setMaxValue(1f);
        setImmediatelyFloatNotAnimation(1f);
        foreach (UIGaugeAdd bar in m_exp)
            bar.m_value?.Text = text;
    }

    public void setExpImmediately(float curExp) => setImmediately(curExp);

    public void setImmediatelyFloatNotAnimation(float curExp) => m_exp.ForEach(bar => bar.setValue(curExp));

    /// <summary>Each bar moves at its own speed.</summary>
    public void setAnimation(float levelExp) => m_exp.ForEach(bar => bar.setAnimation(levelExp));

    public void setExp(float curExp) => setAnimation(curExp);

    public void setExp(UILevelExp.Data data) => setExp(data.levelExp.exp);

    public void setImmediatelyFloat(float curExp) => setAnimation(curExp);

    // The bar at the back.
    public void setTotalImmediately(float levelExp, float maxExp) => m_exp.ForEach(bar => bar.setTotalBar(levelExp, maxExp));

    public void setTotalExp(float curExp, float maxExp) => setTotalImmediately(curExp, maxExp);

    // The bar in the middle.
    public void setMidImmediately(float levelExp, float maxExp) => m_exp.ForEach(bar => bar.setMidBar(levelExp, maxExp));

    public void setMidExp(float curExp, float maxExp) => setMidImmediately(curExp, maxExp);

    public void setMidTrainImmediately(float levelExp, float trainStat, float maxExp) =>
        m_exp.ForEach(bar => bar.setMidValueTrain(levelExp, trainStat, maxExp));

    public void setMidExpTrain(float curExp, float trainStat, float maxExp) => setMidTrainImmediately(curExp, trainStat, maxExp);

    /// <summary>Experience a second: a full bar takes the same time at every level.</summary>
    public float calcSpeed(long maxExp) => maxExp / m_aniTime;

    /// <summary>Shows a gain level by level. A newer one ends an older one, whose callback is not called.</summary>
    public void setAnimation(IReadOnlyList<UILevelExp.Data> datas, Action? callback = null)
    {
        if (Logx.isActive)
            Logx.assert(datas.Count > 0, "Data is empty");
        m_coAnimation?.Stop();
        m_coAnimation = null;
        if (datas.Count == 0)
            return;

        if (Owner.ActiveInHierarchy)
            m_coAnimation = StartRoutine(coAnimation(datas, callback));
        else
            setImmediately(datas[^1].levelExp.exp);
    }

    private IEnumerator coAnimation(IReadOnlyList<UILevelExp.Data> datas, Action? callback)
    {
        UILevelExp.Data last = datas[^1];
        float exp = datas[0].levelExp.exp;
        foreach (UILevelExp.Data step in datas)
        {
            m_level = step.levelExp.level;
            long target = step.levelExp.level < last.levelExp.level ? step.maxExp : step.levelExp.exp;
            if (exp >= target)
                continue;

            // Without a maximum there is no speed: it is there at once.
            while (step.maxExp > 0 && exp < target)
            {
                exp += Time.Delta * calcSpeed(step.maxExp);
                setImmediately(MathF.Min(exp, target));
                yield return null;
            }

            exp = 0f;
        }

        setImmediately(last.levelExp.exp);
        callback?.Invoke();
    }
}
