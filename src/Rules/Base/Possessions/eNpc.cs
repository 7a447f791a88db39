namespace Fernhoof.Base;

/// <summary>Child types of farm staff.</summary>
public enum eNpc
{
    None = 0,
    Jockey = 1,
    Training = 2,
    Mating = 3,
}
