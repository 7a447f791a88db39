namespace Fernhoof.Races;

/// <summary>Where on the tap bar a tap fell.</summary>
public enum eRaceTabRegion
{
    Perfect = 0,
    Good = 1,
    Miss = 2,
    RealMiss = 3,
}
