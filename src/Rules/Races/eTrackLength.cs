/*
 * Race lengths as codes from 1 to 5, not distances; RaceRules.getRealTrackLength gives the
 * distance.
 */
namespace Fernhoof.Races;

public enum eTrackLength
{
    TL_1000 = 1,
    TL_1200 = 2,
    TL_1400 = 3,
    TL_1800 = 4,
    TL_2000 = 5,
}
