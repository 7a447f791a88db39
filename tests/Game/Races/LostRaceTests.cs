using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class LostRaceTests
{
    private static readonly RaceHorseStat Winner = new(60f, 60f, 60f, 60f, 60f, 100f, ePreferencePosition.One);

    [SetUp]
    public void load() => ShippedTables.load();

    [Test]
    public void itSaysWhatDecidedAndWhatHelps()
    {
        // Much is missing in endurance, which counts little, and something in speed, which counts most.
        var slow = new RaceHorseStat(45f, 60f, 60f, 40f, 60f, 100f, ePreferencePosition.One);
        var strong = new RaceHorseStat(70f, 60f, 60f, 60f, 60f, 100f, ePreferencePosition.One);

        Assert.That(LostRace.explain(slow, Winner, canLearn: true), Does.Contain(StringHelper.get("horse_status_01")));
        Assert.That(LostRace.explain(slow, Winner, canLearn: false), Is.EqualTo(StringHelper.get("race_lesson_breed")));
        Assert.That(LostRace.explain(strong, Winner, canLearn: true), Is.EqualTo(StringHelper.get("race_lesson_riding")));
    }
}
