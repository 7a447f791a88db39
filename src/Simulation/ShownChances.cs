using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>What the race's entry tells about a field.</summary>
public static class ShownChances
{
    /// <summary>In percent, by stall.</summary>
    /// <param name="race">With the player's horse.</param>
    /// <param name="riding">How well he rides.</param>
    public static float[] find(RaceSceneData race, float riding) => WinChances.estimate(
    [
        .. race.horseDatas.Cast<RaceSceneData.AiHorseData>()
            .Select(runner => runner.isMyHorse
                ? WinChances.ride(runner.aiHorse.stat, race.trackLength, riding)
                : WinChances.rival(runner.aiHorse, race.trackLength)),
    ]);
}
