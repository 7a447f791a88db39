/*
 * Keeps the figures of one mating with a stud in serialized fields behind plain properties, and
 * clear() returns them to their starting values so that the object can serve again.
 */
namespace Fernhoof.Breeding;

/// <summary>Summary of a mating with a stud, for the screen that shows its result.</summary>
public class LocalMating
{
    [Serialized] private long m_studHorseId;
    [Serialized] private int m_studHorseKindId;
    [Serialized] private eHorseGrade m_studHorseGrade = eHorseGrade.C;
    [Serialized] private float m_studHorseCondition;
    [Serialized] private float m_myHorseCondition;
    [Serialized] private long m_coolTime;

    public long studHorseId { get => m_studHorseId; set => m_studHorseId = value; }
    public int studHorseKindId { get => m_studHorseKindId; set => m_studHorseKindId = value; }
    public eHorseGrade studHorseGrade { get => m_studHorseGrade; set => m_studHorseGrade = value; }
    public float studHorseCondition { get => m_studHorseCondition; set => m_studHorseCondition = value; }
    public float myHorseCondition { get => m_myHorseCondition; set => m_myHorseCondition = value; }
    public long coolTime { get => m_coolTime; set => m_coolTime = value; }

    /// <summary>
    /// The grade goes back to C, its initial value, and the numbers to zero. A field added to the
    /// class needs its line here as well, or it keeps the figure of the mating before.
    /// </summary>
    public void clear()
    {
        m_studHorseId = 0;
        m_studHorseKindId = 0;
        m_studHorseGrade = eHorseGrade.C;
        m_studHorseCondition = 0;
        m_myHorseCondition = 0;
        m_coolTime = 0;
    }
}
