namespace Fernhoof.Horses;

public enum eHorseSelfPlayAnimationGroup
{
    Idle = 1,
    Walk = 2,
    Run = 3,
    Eat = 4,
    Sleep = 5,
    /// <summary>One past the last group.</summary>
    Count = 6,
}
