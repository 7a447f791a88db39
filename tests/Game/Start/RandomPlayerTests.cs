using System.Globalization;

namespace Fernhoof.Tests;

/// <summary>
/// The farm's books stay right, and there is always a way on, whatever somebody presses. To hunt for faults with other players:
/// <c>HUNT_SEEDS=100-160 ./test RandomPlayer</c>, with <c>HUNT_HABITS</c> and <c>HUNT_STEPS</c> if you like.
/// </summary>
[Category("Slow")]
public class RandomPlayerTests
{
    [TestCaseSource(nameof(players))]
    public void leavesTheFarmInOrder(int seed, string habit, int steps)
    {
        using var player = new RandomPlayer(seed, habit);
        for (int i = 0; i < steps; i++)
        {
            string[] faults = player.step();
            Assert.That(faults, Is.Empty, $"step {i} of the {habit} {seed}:\n{player.story}");
        }

        Assert.That(player.findsHome(), $"the {habit} {seed} finds no way back to the farm:\n{player.story}");
        Assert.That(player.hasPaidAttention, "what the game asks of its rules can't be heard any more");
    }

    private static IEnumerable<TestCaseData> players()
    {
        if (find("HUNT_SEEDS") is not { } seeds)
            return [new TestCaseData(1, "newcomer", 250), new TestCaseData(2, "later", 250), new TestCaseData(3, "carer", 250)];

        int[] ends = [.. seeds.Split('-').Select(static end => int.Parse(end, CultureInfo.InvariantCulture))];
        string[] habits = find("HUNT_HABITS")?.Split(',') ?? [.. RandomPlayer.habits];
        int steps = int.Parse(find("HUNT_STEPS") ?? "400", CultureInfo.InvariantCulture);
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1).Select(seed => new TestCaseData(seed, habits[seed % habits.Length], steps));
    }

    private static string? find(string name) => Environment.GetEnvironmentVariable(name) is { Length: > 0 } value ? value : null;
}
