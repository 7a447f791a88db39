/*
 * Checks weighted drawing and shuffling by counting: a draw is repeated thousands of times and the
 * counts are compared with the expected share. The random source gets the same seed before each
 * test, so a run can be repeated and the tolerances don't depend on luck.
 */
using Engine.Maths;
using MurvexHelper;

namespace Fernhoof.Tests;

public class ProbabilityHelperTests
{
    [SetUp]
    public void seed() => RandomSource.Current = new RandomSource(1);

    [Test]
    public void drawsFollowTheWeights()
    {
        var selector = new ProbabilityHelper.Selector();
        selector.add(1, 0.1f);
        selector.add(2, 0.2f);
        selector.add(3, 0.7f);
        selector.add(4, 0f);

        int[] counts = new int[5];
        for (int i = 0; i < 20000; i++)
            counts[selector.selectId()]++;

        Assert.That(counts[0] + counts[4], Is.Zero, "never nothing, never an entry without weight");
        // A weight of 0.1 in a sum of 1 gives 2000 of 20000 draws; the tolerance is about six
        // standard deviations (42 each).
        Assert.That(counts[1], Is.EqualTo(2000).Within(250));
        Assert.That(counts[2], Is.EqualTo(4000).Within(300));
    }

    [Test]
    public void withoutWeightsAnyEntryAndWithoutEntriesNone()
    {
        var selector = new ProbabilityHelper.Selector();
        Assert.That(selector.selectId(), Is.Zero);
        selector.add(8, 0f);
        Assert.That(selector.selectId(), Is.EqualTo(8));
    }

    [Test]
    public void shuffleReachesEveryOrderAlike()
    {
        var counts = new Dictionary<string, int>();
        for (int i = 0; i < 6000; i++)
        {
            char[] letters = ['a', 'b', 'c'];
            SystemHelper.shuffle2(letters);
            string order = new(letters);
            counts[order] = counts.GetValueOrDefault(order) + 1;
        }

        Assert.That(counts, Has.Count.EqualTo(6));
        // Three letters have 3! = 6 orders, so 6000 shuffles give 1000 for each.
        Assert.That(counts.Values, Is.All.EqualTo(1000).Within(150));
    }
}
