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

    /// <summary>What a race offers to tap: a ring at each mark but the last, and three small ones at the start that make up for it.</summary>
    public static int countRings(eTrackLength length) =>
        GameTableHelper.instance.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)length)?.distances.Count(static mark => mark > 0f) ?? 0;
}
