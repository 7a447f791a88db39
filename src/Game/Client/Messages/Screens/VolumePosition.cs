namespace Fernhoof.Client;

/// <summary>The rooms of the farm that have a light of their own.</summary>
public enum VolumePosition
{
    Farm,
    HorseHouse,
    FoalHouse,
    MateHouse,
    HorseProfile,
}
