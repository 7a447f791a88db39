/*
 * Sets up a race from a table row, generated rivals and one player horse, and checks what comes
 * out. The rivals' conditions are noted before the set-up and compared afterwards. The same data
 * must give each stall one horse and mark a single one as the player's.
 */
using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Races;
using MurvexHelper;

namespace Fernhoof.Tests;

public class RaceSetupTests
{
    /// <summary>Rivals are kept in the save until a race is over: setting it up again and again must not change them.</summary>
    [Test]
    public void everyStallIsTakenAndRivalsStayAsTheyAre()
    {
        ShippedTables.load();
        RandomSource.Current = new RandomSource(8);
        RaceRow row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, 405)!;
        var rivals = new LocalAiHorses();
        RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount, 0f, []);
        // Copies the values out, so a change made to the rivals in place would show in the later
        // comparison.
        float[] before = conditions(rivals);
        var horse = new LocalMyHorse { uuid = "mine", levelExp = new LevelExp(7, 0), stat = new RaceHorseStat(50f, 50f, 50f, 50f, 50f, 10f, ePreferencePosition.Two) };

        RaceSceneData.AiHorseData mine = RaceSetup.describe(horse, RunnerAbilities.calcStat(horse, row, new() { [eBuff.StatusSpeed] = 0.1f }, 0f), [], eGameWatchType.Manual);
        RaceSceneData data = RaceSetup.create(row, mine, rivals, eGameWatchType.Manual);

        Assert.Multiple(() =>
        {
            Assert.That(data.horseDatas.Select(each => each.horseNumber), Is.EqualTo(Enumerable.Range(1, row.horseCount)));
            Assert.That(data.horseDatas.Select(each => each.horseUuid), Is.Unique);
            Assert.That(data.horseDatas.Single(each => each.isMyHorse).horseNumber, Is.EqualTo(data.myHorseNumber));
            Assert.That(conditions(rivals), Is.EqualTo(before));
            // The gear adds a tenth to 50 and the condition leaves 0.8 of that: 50 * 1.1 = 55, 55
            // * 0.8 = 44.
            Assert.That(mine.aiHorse.stat.speed, Is.EqualTo(50f * 1.1f * 0.8f).Within(0.01f), "gear helps, bad condition costs");
            // The reckoning must leave the horse's own stat alone, or gear would add up from race
            // to race.
            Assert.That(horse.stat.speed, Is.EqualTo(50f));
            Assert.That(mine.horseLevel, Is.EqualTo(7));
        });
    }

    private static float[] conditions(LocalAiHorses horses) =>
        [.. Enumerable.Range(0, horses.horseCount).Select(i => horses.getHorse(i)!.stat.condition)];
}
