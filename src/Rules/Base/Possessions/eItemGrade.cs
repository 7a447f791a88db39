namespace Fernhoof.Base;

/// <summary>Grades of gear, jockeys, cards and chest pools.</summary>
public enum eItemGrade
{
    Grade0 = 0,
    Grade1 = 1,
    Grade2 = 2,
    Grade3 = 3,
    Grade4 = 4,
}
