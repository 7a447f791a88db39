using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>What the race's entry tells about a field.</summary>
public static class ShownChances
{
    /// <summary>In percent, by stall.</summary>
    public static float[] find(RaceSceneData race)
    {
        float rider = WinChances.findRider(GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.raceId)!);
        return WinChances.estimate(
        [
            .. race.horseDatas.Cast<RaceSceneData.AiHorseData>()
                .Select(runner => runner.isMyHorse
                    ? WinChances.ride(runner.aiHorse.stat, race.trackLength, rider)
                    : WinChances.rival(runner.aiHorse.stat, race.trackLength)),
        ], race.trackLength);
    }
}
