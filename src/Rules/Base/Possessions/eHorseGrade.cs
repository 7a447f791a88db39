namespace Fernhoof.Base;

/// <summary>Grade of a horse, lowest first. Stored in tables and saved games.</summary>
public enum eHorseGrade
{
    NONE = 0,
    C = 1,
    B = 2,
    A = 3,
    S = 4,
    SS = 5,
    SSS = 6,
}
