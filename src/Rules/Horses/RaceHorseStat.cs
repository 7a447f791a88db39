using Fernhoof.Items;

namespace Fernhoof.Horses;

/// <summary>Racing abilities of a horse, its condition and its preferred place in the field.</summary>
public class RaceHorseStat
{
    /// <summary>
    /// The five abilities, in the order in which tables and screens list them. Whatever holds for all of them goes through
    /// this list; <see cref="AbilityBonus"/> tells what raises each.
    /// </summary>
    public static readonly eTraining[] Abilities =
        [eTraining.Speed, eTraining.Accel, eTraining.Gallop, eTraining.Endurance, eTraining.Balance];

    private const float MaxAbility = 1000f;

    [Serialized] private float m_speed;
    [Serialized] private float m_gallop;
    [Serialized] private float m_acceleration;
    [Serialized] private float m_condition;
    [Serialized] private float m_endurance;
    [Serialized] private float m_balance;
    [Serialized] private ePreferencePosition m_preferencePosition = ePreferencePosition.One;

    public float speed { get => m_speed; set => m_speed = value; }
    public float gallop { get => m_gallop; set => m_gallop = value; }
    public float acceleration { get => m_acceleration; set => m_acceleration = value; }
    public float condition { get => m_condition; set => m_condition = value; }
    public float endurance { get => m_endurance; set => m_endurance = value; }
    public float balance { get => m_balance; set => m_balance = value; }
    public ePreferencePosition prefer { get => m_preferencePosition; set => m_preferencePosition = value; }

    /// <summary>The five abilities as the whole numbers that the screens show, added up.</summary>
    public int totalStat => (int)m_speed + (int)m_gallop + (int)m_acceleration + (int)m_endurance + (int)m_balance;

    public float totalAiStat => m_speed + m_gallop + m_acceleration + m_endurance + m_balance;

    /// <summary>Abilities that no horse can have come from outside the game. With some of them a race would never end.</summary>
    public void limit()
    {
        foreach (eTraining ability in Abilities)
            setStat(ability, Math.Clamp(getStat(ability), 0f, MaxAbility));
        m_condition = Math.Clamp(m_condition, 0f, Define.MAX_CONDITION);
    }

    public RaceHorseStat()
    {
    }

    public RaceHorseStat(float speed, float gallop, float acceleration, float endurance, float balance, float condition, ePreferencePosition prefer)
    {
        m_speed = speed;
        m_gallop = gallop;
        m_acceleration = acceleration;
        m_endurance = endurance;
        m_balance = balance;
        m_condition = condition;
        m_preferencePosition = prefer;
    }

    public void copyStat(RaceHorseStat statCopy)
    {
        foreach (eTraining ability in Abilities)
            setStat(ability, statCopy.getStat(ability));
        m_condition = statCopy.m_condition;
        m_preferencePosition = statCopy.m_preferencePosition;
    }

    public RaceHorseStat copy()
    {
        var stat = new RaceHorseStat();
        stat.copyStat(this);
        return stat;
    }

    // Sums and differences include the condition; products and quotients keep that of the left side.

    public static RaceHorseStat operator +(RaceHorseStat a, RaceHorseStat b) =>
        a.with(ability => a.getStat(ability) + b.getStat(ability), a.m_condition + b.m_condition);

    public static RaceHorseStat operator -(RaceHorseStat a, RaceHorseStat b) =>
        a.with(ability => a.getStat(ability) - b.getStat(ability), a.m_condition - b.m_condition);

    public static RaceHorseStat operator -(float x, RaceHorseStat b) =>
        b.with(ability => x - b.getStat(ability), x - b.m_condition);

    public static RaceHorseStat operator *(RaceHorseStat a, RaceHorseStat b) =>
        a.with(ability => a.getStat(ability) * b.getStat(ability), a.m_condition);

    public static RaceHorseStat operator *(RaceHorseStat a, float x) =>
        a.with(ability => a.getStat(ability) * x, a.m_condition);

    public static RaceHorseStat operator /(RaceHorseStat a, RaceHorseStat b) =>
        a.with(ability => a.getStat(ability) / b.getStat(ability), a.m_condition);

    public float getStat(eTraining trainingType) => trainingType switch
    {
        eTraining.Speed => m_speed,
        eTraining.Accel => m_acceleration,
        eTraining.Gallop => m_gallop,
        eTraining.Endurance => m_endurance,
        eTraining.Balance => m_balance,
        _ => 0f,
    };

    public void setStat(eTraining trainingType, float value)
    {
        switch (trainingType)
        {
            case eTraining.Speed:
                m_speed = value;
                break;
            case eTraining.Accel:
                m_acceleration = value;
                break;
            case eTraining.Gallop:
                m_gallop = value;
                break;
            case eTraining.Endurance:
                m_endurance = value;
                break;
            case eTraining.Balance:
                m_balance = value;
                break;
        }
    }

    /// <summary>Adds the bonus of an open potential slot.</summary>
    public void add(LocalSlot poten)
    {
        if (AbilityBonus.findByPotential(poten.buffType) is { } ability)
            setStat(ability, getStat(ability) + poten.stat);
    }

    /// <summary>Sets each ability that the map names to its value, or to that share of the base record.</summary>
    public void setBuff(Dictionary<eBuff, float> buff, RaceHorseStat? baseStat = null)
    {
        foreach (eTraining ability in Abilities)
        {
            if (buff.TryGetValue(ability.statusBuff, out float amount))
                setStat(ability, amount * (baseStat?.getStat(ability) ?? 1f));
        }
    }

    public ePreferencePosition calStat() => m_preferencePosition;

    public static bool CheckFreeStyle(int first, int second) => first - second is >= -5 and <= 5;

    private RaceHorseStat with(Func<eTraining, float> value, float condition)
    {
        var stat = new RaceHorseStat { condition = condition, prefer = m_preferencePosition };
        foreach (eTraining ability in Abilities)
            stat.setStat(ability, value(ability));
        return stat;
    }
}
