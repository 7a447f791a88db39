namespace Fernhoof.Horses;

/// <summary>What of a horse became worth more since the player last looked.</summary>
public enum eHorseValueUpNotice
{
    Sell = 0,
    Mate = 1,
}
