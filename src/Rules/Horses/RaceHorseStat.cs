using Fernhoof.Items;

namespace Fernhoof.Horses;

/// <summary>Racing abilities of a horse, its condition and its preferred place in the field.</summary>
public class RaceHorseStat
{
    /// <summary>The five abilities, in the order in which tables and screens list them.</summary>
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
        m_speed = Math.Clamp(m_speed, 0f, MaxAbility);
        m_gallop = Math.Clamp(m_gallop, 0f, MaxAbility);
        m_acceleration = Math.Clamp(m_acceleration, 0f, MaxAbility);
        m_endurance = Math.Clamp(m_endurance, 0f, MaxAbility);
        m_balance = Math.Clamp(m_balance, 0f, MaxAbility);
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
        m_speed = statCopy.m_speed;
        m_gallop = statCopy.m_gallop;
        m_acceleration = statCopy.m_acceleration;
        m_condition = statCopy.m_condition;
        m_endurance = statCopy.m_endurance;
        m_balance = statCopy.m_balance;
        m_preferencePosition = statCopy.m_preferencePosition;
    }

    public RaceHorseStat copy() =>
        new(m_speed, m_gallop, m_acceleration, m_endurance, m_balance, m_condition, m_preferencePosition);

    // Sums and differences include the condition; products and quotients keep that of the left side.

    public static RaceHorseStat operator +(RaceHorseStat a, RaceHorseStat b) =>
        new(a.m_speed + b.m_speed, a.m_gallop + b.m_gallop, a.m_acceleration + b.m_acceleration,
            a.m_endurance + b.m_endurance, a.m_balance + b.m_balance, a.m_condition + b.m_condition, a.m_preferencePosition);

    public static RaceHorseStat operator -(RaceHorseStat a, RaceHorseStat b) =>
        new(a.m_speed - b.m_speed, a.m_gallop - b.m_gallop, a.m_acceleration - b.m_acceleration,
            a.m_endurance - b.m_endurance, a.m_balance - b.m_balance, a.m_condition - b.m_condition, a.m_preferencePosition);

    public static RaceHorseStat operator -(float x, RaceHorseStat b) =>
        new(x - b.m_speed, x - b.m_gallop, x - b.m_acceleration,
            x - b.m_endurance, x - b.m_balance, x - b.m_condition, b.m_preferencePosition);

    public static RaceHorseStat operator *(RaceHorseStat a, RaceHorseStat b) =>
        new(a.m_speed * b.m_speed, a.m_gallop * b.m_gallop, a.m_acceleration * b.m_acceleration,
            a.m_endurance * b.m_endurance, a.m_balance * b.m_balance, a.m_condition, a.m_preferencePosition);

    public static RaceHorseStat operator *(RaceHorseStat a, float x) =>
        new(a.m_speed * x, a.m_gallop * x, a.m_acceleration * x, a.m_endurance * x, a.m_balance * x, a.m_condition, a.m_preferencePosition);

    public static RaceHorseStat operator /(RaceHorseStat a, RaceHorseStat b) =>
        new(a.m_speed / b.m_speed, a.m_gallop / b.m_gallop, a.m_acceleration / b.m_acceleration,
            a.m_endurance / b.m_endurance, a.m_balance / b.m_balance, a.m_condition, a.m_preferencePosition);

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
        switch (poten.buffType)
        {
            case eBuff.PotentialSpeed: m_speed += poten.stat; break;
            case eBuff.PotentialAccel: m_acceleration += poten.stat; break;
            case eBuff.PotentialGallop: m_gallop += poten.stat; break;
            case eBuff.PotentialEndurance: m_endurance += poten.stat; break;
            case eBuff.PotentialConner: m_balance += poten.stat; break;
        }
    }

    /// <summary>Sets each ability that the map names to its value, or to that share of the base record.</summary>
    public void setBuff(Dictionary<eBuff, float> buff, RaceHorseStat? baseStat = null)
    {
        m_speed = value(eBuff.StatusSpeed, m_speed, baseStat?.m_speed);
        m_acceleration = value(eBuff.StatusAccel, m_acceleration, baseStat?.m_acceleration);
        m_gallop = value(eBuff.StatusGallop, m_gallop, baseStat?.m_gallop);
        m_endurance = value(eBuff.StatusEndurance, m_endurance, baseStat?.m_endurance);
        m_balance = value(eBuff.StatusConner, m_balance, baseStat?.m_balance);

        float value(eBuff kind, float current, float? whole) =>
            buff.TryGetValue(kind, out float amount) ? amount * (whole ?? 1f) : current;
    }

    public ePreferencePosition calStat() => m_preferencePosition;

    public static bool CheckFreeStyle(int first, int second) => first - second is >= -5 and <= 5;
}
