using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The five abilities as plain bars against the most that any horse can have.</summary>
public class UIBarCompare : Component
{
    /// <summary>In the order of <see cref="RaceHorseStat.Abilities"/>.</summary>
    public UICommonExp[] m_slideStat = [];

    public void SetValueAll(RaceHorseStat stat)
    {
        if (GameTableHelper.instance.findAbilityScale() is not { } scale)
            return;

        foreach (eTraining kind in RaceHorseStat.Abilities)
        {
            if (m_slideStat.ElementAtOrDefault((int)kind - 1) is not { } bar)
                continue;

            float max = scale.getStat(kind);
            int value = (int)stat.getStat(kind);
            bar.setMaxValue(max);
            bar.setMidImmediately(value, max);
            bar.setImmediately(value);
        }
    }
}
