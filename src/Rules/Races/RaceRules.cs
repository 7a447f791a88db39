namespace Fernhoof.Races;

public static class RaceRules
{
    private const int CrownPlaces = 4;

    /// <summary>Crowns for a finish: 3, 2 and 1 for the first three, nothing after that.</summary>
    public static int calcCrownByRanking(int ranking) => Math.Max(CrownPlaces - ranking, 0);

    /// <summary>Metres; 0 for a length that does not exist.</summary>
    public static int getRealTrackLength(eTrackLength trackLength) => trackLength switch
    {
        eTrackLength.TL_1000 => 1000,
        eTrackLength.TL_1200 => 1200,
        eTrackLength.TL_1400 => 1400,
        eTrackLength.TL_1800 => 1800,
        eTrackLength.TL_2000 => 2000,
        _ => 0,
    };
}
