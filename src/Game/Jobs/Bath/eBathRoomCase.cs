namespace Fernhoof.Jobs;

/// <summary>The steps of washing a horse.</summary>
public enum eBathRoomCase
{
    Rub = 0,
    Washing = 1,
    Success = 2,
    Reward = 3,
}
