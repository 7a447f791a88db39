using Fernhoof.Horses;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>How the horse that everybody begins with fares in a race, ridden as on a first evening, against new rivals each time.</summary>
public sealed record FirstHorse
{
    private const int FirstMare = 1;

    // After the race before.
    private const float Condition = 95f;

    public float wonPercent { get; private init; }

    public float secondPercent { get; private init; }

    /// <summary>The mean of what the entry tells before.</summary>
    public float shownPercent { get; private init; }

    /// <summary>The same for the strongest rival.</summary>
    public float rivalPercent { get; private init; }

    /// <param name="simulator">Runs the races.</param>
    /// <param name="row">The race.</param>
    /// <param name="training">Points that the horse has learnt.</param>
    /// <param name="count">Of races.</param>
    public static FirstHorse race(RaceSimulator simulator, RaceRow row, int training, int count)
    {
        int won = 0, second = 0;
        float shown = 0f, rival = 0f;
        for (int i = 0; i < count; i++)
        {
            RandomSource.Current = new RandomSource(i);
            RaceSceneData race = prepare(row, training);
            float[] chances = ShownChances.find(race, new LocalRiding().share);
            int mine = race.myHorseNumber - 1;
            shown += chances[mine];
            rival += chances.Where((_, stall) => stall != mine).Max();
            int place = simulator.run(race, i, RaceTapper.beginner()).mine!.place;
            won += place == 1 ? 1 : 0;
            second += place == 2 ? 1 : 0;
        }

        return new FirstHorse
        {
            wonPercent = won * 100f / count,
            secondPercent = second * 100f / count,
            shownPercent = shown / count,
            rivalPercent = rival / count,
        };
    }

    private static RaceSceneData prepare(RaceRow row, int training)
    {
        LocalMyHorse horse = GameTableHelper.instance.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createLocalHorseDefault(FirstMare)!;
        horse.stat += RaceFieldBuilder.calStatAddMax(horse.statMaxSave, training);
        horse.stat.condition = Condition;
        var rivals = new LocalAiHorses();
        RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount - 1, 0f, []);
        return RaceSetup.create(row, RaceSetup.describe(horse, RunnerAbilities.calcStat(horse, row, [], 0f), [], eGameWatchType.Manual), rivals, eGameWatchType.Manual);
    }
}
