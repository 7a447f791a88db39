namespace Fernhoof.Races;

/// <summary>
/// The place in the field where the player's horse likes to run: at the head, just behind it, in the pack or at the end.
/// It moves with the field; whoever taps there earns a little more.
/// </summary>
public class PreferencePositionChecker
{
    private const float CheckInterval = 0.5f;

    private readonly PreferencePositionRow? m_preferencePositionRow;
    private readonly RaceHorse m_myHorse;
    private readonly RaceHorse[] m_rivals;
    private float m_wait;

    public PreferencePositionChecker(RaceHorse myHorse, IEnumerable<RaceHorse> horses)
    {
        m_myHorse = myHorse;
        m_rivals = [.. horses.Where(static horse => !horse.isMyHorse)];
        m_preferencePositionRow = GameTableHelper.instance.getRow<PreferencePositionRow>(eTable.PreferencePosition, (int)myHorse.preferencePosition);
    }

    /// <summary>At the last look.</summary>
    public bool isInField { get; private set; }

    /// <summary>What a tap earns here beyond its own worth.</summary>
    public int chargeCount => isInField ? m_preferencePositionRow!.chargeCount : 0;

    public void step(float seconds)
    {
        m_wait -= seconds;
        if (m_wait > 0f)
            return;

        m_wait = CheckInterval;
        isInField = m_rivals.Length > 0 && m_preferencePositionRow is { } row && look(row);
    }

    private bool look(PreferencePositionRow row)
    {
        float home = m_myHorse.preferencePosition switch
        {
            ePreferencePosition.Three => m_rivals.Average(static horse => horse.courseLength),
            ePreferencePosition.Four => m_rivals.Min(static horse => horse.courseLength),
            _ => m_rivals.Max(static horse => horse.courseLength),
        };
        float ahead = m_myHorse.courseLength - home;
        return isStretched(row) && ahead >= row.backFieldRange && ahead <= row.frontFieldRange;
    }

    /// <summary>By what they have run: the stalls alone draw no field out.</summary>
    private bool isStretched(PreferencePositionRow row)
    {
        float first = m_rivals.Max(static horse => horse.absRaceLength), last = m_rivals.Min(static horse => horse.absRaceLength);
        float middle = m_rivals.Average(static horse => horse.absRaceLength);
        return isWide(row.condition1, first - last) || isWide(row.condition2, first - middle) || isWide(row.condition3, middle - last);
    }

    private static bool isWide(float condition, float gap) => condition > 0f && gap >= condition;
}
