using System.Globalization;

namespace Fernhoof.Horses;

/// <summary>A radar of the five abilities: what the horse can do, within what it may reach.</summary>
public class UIPolygonManager : Component
{
    public UIPolygon m_abilityMax = null!;
    public UIPolygon m_abilityNow = null!;

    /// <summary>In the order of <see cref="RaceHorseStat.Abilities"/>.</summary>
    public Label[] m_txtStat = [];

    public void SetValue(RaceHorseStat cur, RaceHorseStat max, RaceHorseStat scale)
    {
        foreach (eTraining stat in RaceHorseStat.Abilities)
            SetValue(stat, cur.getStat(stat), max.getStat(stat), scale.getStat(stat));
    }

    /// <summary>Shows what the horse can do as it might be.</summary>
    public void OnClickRoll() => m_abilityNow.Roll();

    public void SetValue(eTraining stat, float statValue, float maxValue, float baseValue)
    {
        int corner = (int)stat - 1;
        m_abilityMax.SetValue(corner, baseValue > 0f ? maxValue / baseValue : 0f);
        m_abilityNow.SetValue(corner, baseValue > 0f ? statValue / baseValue : 0f);
        if (m_txtStat.ElementAtOrDefault(corner) is { } label)
            label.Text = statValue.ToString("0.#", CultureInfo.CurrentCulture);
    }
}
