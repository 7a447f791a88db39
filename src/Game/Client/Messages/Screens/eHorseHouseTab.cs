namespace Fernhoof.Client;

/// <summary>The tabs of the horse selection.</summary>
public enum eHorseHouseTab
{
    None,
    HorseHouse,
    FoalHouse,
    Mate,
    Cure,
}
