using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>Fields of made-up runners, for questions about the race itself.</summary>
public static class EvenField
{
    /// <summary>Weights of the taps of runners in the middle of the road.</summary>
    private static readonly float[] Taps = [28f, 30f, 27f, 15f];

    /// <param name="trackLength">The way.</param>
    /// <param name="runners">How many start.</param>
    /// <param name="spread">Standard deviation of each stat around 50.</param>
    /// <param name="random">Chance of the stats; the race itself has its own.</param>
    /// <param name="change">Anything special about a runner, by its number.</param>
    public static RaceSceneData create(eTrackLength trackLength, int runners, float spread, RandomSource random,
        Action<int, RaceSceneData.AiHorseData>? change = null)
    {
        var data = new RaceSceneData
        {
            trackLength = trackLength,
            realTrackLength = GameHelper.getRealTrackLength(trackLength),
            raceMode = eRaceMode.Normal,
            trackStatus = eTrackStatus.Normal,
            weatherStatus = eWeatherStatus.Clear,
            trackCondition = random.Range(0f, 0.05f),
            raceId = 101,
            tourId = 1,
        };
        for (int number = 1; number <= runners; number++)
        {
            var stat = new RaceHorseStat(draw(), draw(), draw(), draw(), draw(), random.Range(50f, 100f), (ePreferencePosition)random.Range(1, 5));
            var horse = new RaceSceneData.AiHorseData
            {
                horseNumber = number,
                aiHorse = new LocalAiHorse { stat = stat, perfections = [.. Taps] },
            };
            change?.Invoke(number, horse);
            data.horseDatas.Add(horse);
        }

        return data;

        // Twelve even draws make a good bell curve.
        float draw() => 50f + (spread * (Enumerable.Range(0, 12).Sum(_ => random.Value) - 6f));
    }
}
