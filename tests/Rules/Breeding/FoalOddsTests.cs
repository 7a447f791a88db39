/*
 * Checks how items change the odds of a growing foal and whether draws follow those odds. The
 * table-driven tests build a LocalGrowthProbabilityItem from plain weights with make, apply an
 * item and read the weights back. The last test draws from a complete LocalGrowthProbability many
 * times. ServerTables is created before each test and disposed after it.
 */
using Fernhoof.Base;
using Fernhoof.Horses;

namespace Fernhoof.Tests;

public class FoalOddsTests
{
    private ServerTables m_tables = null!;

    [SetUp]
    public void start() => m_tables = new ServerTables();

    [TearDown]
    public void end() => m_tables.Dispose();

    /// <summary>
    /// The results fit one rule: each outcome gains up to 10 points from those below it, lowest
    /// first. From 0, 60, 40, 0 the 60 pays twice, giving 0, 40, 50, 10. From 5, 20, 75 the 5 runs
    /// out and the 20 pays the rest, giving 0, 15, 85.
    /// </summary>
    [TestCase(new float[] { 0, 60, 40, 0 }, new float[] { 0, 40, 50, 10 })]
    [TestCase(new float[] { 5, 95 }, new float[] { 0, 100 })]
    [TestCase(new float[] { 0, 0, 100 }, new float[] { 0, 0, 100 })]
    [TestCase(new float[] { 5, 20, 75 }, new float[] { 0, 15, 85 })]
    [TestCase(new float[] { 0, 0, 0 }, new float[] { 0, 0, 0 })]
    public void aGrowthItemMovesWeightFromTheLowestOutcomeUp(float[] before, float[] after)
    {
        LocalGrowthProbabilityItem odds = make(eGrowth.Grade, before);
        odds.useGradeOrQuality(10f);
        Assert.That(weights(odds), Is.EqualTo(after).Within(0.001f));
    }

    /// <summary>
    /// The cost is shared equally until a surface is empty. From 40, 5, 55 the second can pay only
    /// 5 of its 10, so the third pays 15. From 90, 0, 10 only 10 points are left to gain.
    /// </summary>
    [TestCase(new float[] { 40, 30, 30 }, 20f, new float[] { 60, 20, 20 })]
    [TestCase(new float[] { 40, 5, 55 }, 20f, new float[] { 60, 0, 40 })]
    [TestCase(new float[] { 90, 0, 10 }, 20f, new float[] { 100, 0, 0 })]
    public void aTrackItemTakesWhatItGivesFromTheOtherSurfaces(float[] before, float points, float[] after)
    {
        LocalGrowthProbabilityItem odds = make(eGrowth.Track, before);
        odds.useTrack(eBuff.GrassTrackUp, points);
        Assert.That(weights(odds), Is.EqualTo(after).Within(0.001f));
    }

    [Test]
    public void aFoalGrowsUpAsItsOddsSay()
    {
        var odds = new LocalGrowthProbability(eHorseGrade.B);
        odds.use(eGrowth.Track, eBuff.SandTrackUp, 20f);
        // The draws use odds that were written to JSON and read back, so a weight lost in saving
        // would show.
        odds = MurvexHelper.JsonHelper.fromJson<LocalGrowthProbability>(MurvexHelper.JsonHelper.toJson(odds))!;

        const int foals = 10_000;
        // Outcomes are numbered from 1, so place 0 stays unused and is skipped below.
        var tracks = new int[4];
        var qualities = new int[4];
        for (int i = 0; i < foals; i++)
        {
            Assert.That(odds.drawGrade(), Is.EqualTo((int)eHorseGrade.B));
            tracks[odds.drawTrack()]++;
            qualities[odds.drawQuality()]++;
        }

        // The sand item's 20 points come in equal parts from the other two surfaces. At 10,000
        // draws the standard deviation is at most half a point, so a margin of 2 is wide.
        Assert.That(tracks.Skip(1).Select(count => count * 100f / foals), Is.EqualTo(new[] { 30f, 50f, 20f }).Within(2f));
        Assert.That(qualities.Skip(1).Select(count => count * 100f / foals), Is.EqualTo(new[] { 60f, 25f, 15f }).Within(2f));
    }

    private static LocalGrowthProbabilityItem make(eGrowth kind, float[] weights)
    {
        var odds = new LocalGrowthProbabilityItem(kind);
        // Track weights take successive eBuff values from GrassTrackUp on, so the order of that
        // enum matters here.
        for (int i = 0; i < weights.Length; i++)
            odds.addData(i + 1, kind == eGrowth.Track ? eBuff.GrassTrackUp + i : eBuff.GradeUp, weights[i]);
        return odds;
    }

    private static float[] weights(LocalGrowthProbabilityItem odds) => [.. Enumerable.Range(0, odds.dataCount).Select(odds.getProbability)];
}
