/*
 * Pins down which advice LostRace gives to a player who didn't win. The tests build a run by hand,
 * with the runner's abilities, the track length, the seconds behind and the riding, and compare
 * the answer with a text from the string table. Other cases ask directly whether training would
 * help, or which horse to train. The tables are loaded before each test, and ItemHelper is emptied
 * before and after it, because the horses one test puts there would otherwise be found by the
 * next.
 */
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class LostRaceTests
{
    /// <summary>
    /// The arguments are speed, gallop, acceleration, endurance and balance, then condition. With
    /// 60 in all five abilities, what a runner lacks can be read off its own numbers: one with 45
    /// is 15 short.
    /// </summary>
    private static readonly RaceHorseStat Winner = new(60f, 60f, 60f, 60f, 60f, 100f, ePreferencePosition.One);

    [SetUp]
    public void load()
    {
        ShippedTables.load();
        ItemHelper.instance.Dispose();
    }

    [TearDown]
    public void forget() => ItemHelper.instance.Dispose();

    [Test]
    public void itSaysWhatDecidedAndWhatHelps()
    {
        // Much is missing in endurance, which counts little, and something in speed, which counts most.
        var slow = new RaceHorseStat(45f, 60f, 60f, 40f, 60f, 100f, ePreferencePosition.One);
        // It is 15 short in everything, so no single ability explains the loss.
        var weak = new RaceHorseStat(45f, 45f, 45f, 45f, 45f, 100f, ePreferencePosition.One);
        var strong = new RaceHorseStat(70f, 60f, 60f, 60f, 60f, 100f, ePreferencePosition.One);

        // Speed is 15 short and endurance 20, yet speed has to be named, since it counts more. The
        // learner can still gain 20 points, which makes the advice useful.
        Assert.That(LostRace.explain(new(slow, eTrackLength.TL_1000), Winner, learner: make("Patches", 45f, 20f)), Does.Contain(StringHelper.get("horse_status_01")));
        Assert.That(LostRace.explain(new(slow, eTrackLength.TL_1000) { secondsBehind = 0.5f }, Winner, learner: null), Is.EqualTo(StringHelper.get("race_lesson_luck")), "well ridden, it wins as often as not");
        Assert.That(LostRace.explain(new(weak, eTrackLength.TL_1000), Winner, learner: null), Is.EqualTo(StringHelper.get("race_lesson_breed")));
        Assert.That(LostRace.explain(new(weak, eTrackLength.TL_1000) { isPlaceEnough = true }, Winner, learner: null), Is.Empty, "nobody needs a stronger horse who gets on with this one");
        // This runner is 10 ahead in speed and behind in nothing, so even a horse that could learn
        // more brings no advice to train.
        Assert.That(LostRace.explain(new(strong, eTrackLength.TL_1000) { secondsBehind = 0.5f }, Winner, learner: make("Patches", 45f, 20f)), Is.EqualTo(StringHelper.get("race_lesson_luck")));
    }

    /// <summary>In a long race the field comes in farther apart.</summary>
    [TestCase(55f, eTrackLength.TL_1000, 1.2f, LostRace.eRiding.Good, "race_lesson_riding")]
    [TestCase(55f, eTrackLength.TL_2000, 1.2f, LostRace.eRiding.Good, "race_lesson_luck")]
    [TestCase(55f, eTrackLength.TL_2000, 2.7f, LostRace.eRiding.Good, "race_lesson_riding")]
    [TestCase(70f, eTrackLength.TL_1000, 2.7f, LostRace.eRiding.Good, "race_lesson_riding")]
    [TestCase(70f, eTrackLength.TL_1000, 0.6f, LostRace.eRiding.Best, "race_lesson_luck")]
    [TestCase(70f, eTrackLength.TL_1000, 2.7f, LostRace.eRiding.Best, "", Description = "he can't tap better")]
    public void luckIsBlamedOnlyByWhoWasClose(float ability, eTrackLength length, float secondsBehind, LostRace.eRiding riding, string expected)
    {
        // Endurance stays at 60, so a runner of 55 is 5 short in the other four abilities. Being
        // 1.2 seconds behind is too much for luck over TL_1000 but still luck over TL_2000, where
        // 2.7 seconds are too much. For the best riding nothing is left to blame, and the answer
        // is empty.
        var run = new LostRace.Run(new RaceHorseStat(ability, ability, ability, 60f, ability, 100f, ePreferencePosition.One), length) { secondsBehind = secondsBehind, riding = riding };
        Assert.That(LostRace.explain(run, Winner, learner: null), Is.EqualTo(expected.Length == 0 ? "" : StringHelper.get(expected)));
    }

    /// <summary>What is said of another horse can be done at once. Of one that is away for hours nothing is said.</summary>
    [TestCase(eItemEvent.None, "race_lesson_other", "race_lesson_train")]
    [TestCase(eItemEvent.Condition, "race_lesson_other", "race_lesson_train")]
    [TestCase(eItemEvent.Child, "race_lesson_other", "race_lesson_train")]
    [TestCase(eItemEvent.Disease, "race_lesson_treat", "race_lesson_train")]
    [TestCase(eItemEvent.RaceInjury, "race_lesson_treat", "race_lesson_train")]
    [TestCase(eItemEvent.TrainingDone, "mating_trained", "mating_trained")]
    [TestCase(eItemEvent.Training, null, null)]
    [TestCase(eItemEvent.Pragnant, null, null)]
    [TestCase(eItemEvent.GrowUp, null, null)]
    [TestCase(eItemEvent.Rent, null, null)]
    public void adviceAboutAnotherHorseFitsWhatItDoes(eItemEvent doing, string? ifBetter, string? ifItCanLearn)
    {
        var other = new LocalMyHorse { name = "Marigold", itemEvent = doing };
        // Alone, this run would get race_lesson_breed, as the weak one does above. Another horse
        // that is away replaces that with silence, not with the advice to buy.
        var run = new LostRace.Run(new RaceHorseStat(45f, 45f, 45f, 45f, 45f, 100f, ePreferencePosition.One), eTrackLength.TL_1000);

        Assert.That(LostRace.explain(run with { betterHorse = other }, Winner, learner: null), Is.EqualTo(text(ifBetter)));
        Assert.That(LostRace.explain(run with { horseToTrain = other }, Winner, learner: null), Is.EqualTo(text(ifItCanLearn)));
        // A better horse that can be had goes before training the runner. If it is away, the
        // learner's advice comes through again and names speed.
        Assert.That(LostRace.explain(run with { betterHorse = other }, Winner, learner: make("Patches", 45f, 20f)), ifBetter is null ? Does.Contain(StringHelper.get("horse_status_01")) : Is.EqualTo(text(ifBetter)));

        // A null code stands for no advice at all. The horse's name is filled into the other
        // texts.
        static string text(string? code) => code is null ? "" : StringHelper.get(code, "Marigold");
    }

    /// <summary>A horse a little weaker than the winner: most riders make up for that.</summary>
    [TestCase(false, LostRace.eRiding.Good, 100f, "race_lesson_ability")]
    [TestCase(false, LostRace.eRiding.LateTaps, 100f, "race_lesson_riding")]
    [TestCase(false, LostRace.eRiding.TooLittleGallop, 100f, "race_lesson_gallop")]
    [TestCase(false, LostRace.eRiding.Jockey, 100f, "race_lesson_jockey")]
    [TestCase(false, LostRace.eRiding.NoTaps, 60f, "race_target_guide")]
    [TestCase(false, LostRace.eRiding.Good, 60f, "race_lesson_tired")]
    [TestCase(true, LostRace.eRiding.LateTaps, 60f, "race_lesson_hurt")]
    public void whatWouldHaveWonItIsNamed(bool isHurt, LostRace.eRiding riding, float condition, string expected)
    {
        // Speed is 3 short and the rest is even, so if an ability is named it must be speed. The
        // rows also fix what goes first when several causes apply: an injury before tiredness and
        // late taps, and never having tapped before tiredness.
        var run = new LostRace.Run(new RaceHorseStat(57f, 60f, 60f, 60f, 60f, condition, ePreferencePosition.One), eTrackLength.TL_1000)
        {
            isHurt = isHurt,
            riding = riding,
            secondsBehind = 0.5f,
        };
        Assert.That(LostRace.explain(run, Winner, learner: make("Patches", 45f, 20f)), Is.EqualTo(StringHelper.get(expected, StringHelper.get("horse_status_01"))));
    }

    /// <summary>Worn out, it has four fifths of its abilities left.</summary>
    [TestCase(60f, LostRace.eRiding.Good, "race_lesson_tired")]
    [TestCase(60f, LostRace.eRiding.LateTaps, "race_lesson_tired", Description = "no rider makes up for that")]
    [TestCase(45f, LostRace.eRiding.Good, "race_lesson_breed")]
    public void whoRodeATiredHorseIsToldToFeedIt(float rested, LostRace.eRiding riding, string expected)
    {
        // The abilities are reduced before the run is made, as explain is given those the horse
        // ran with. A rested 60 comes down to 48, and rest alone would bring it level with the
        // winner. A rested 45 comes down to 36, and would still be 15 short when fed, so a
        // stronger horse is advised.
        RaceHorseStat stat = RunnerAbilities.tire(new RaceHorseStat(rested, rested, rested, rested, rested, 15f, ePreferencePosition.One));
        Assert.That(LostRace.explain(new(stat, eTrackLength.TL_1000) { riding = riding }, Winner, learner: null), Is.EqualTo(StringHelper.get(expected)));
    }

    /// <summary>Over a long way most horses of one or two stars run out of breath, the winner as well.</summary>
    [Test]
    public void theFavouriteWhoLostALongRaceNeedsNoStrongerHorse()
    {
        // Both have 20 in endurance, so the runner is 3 short in the other abilities and even in
        // this one. Its low endurance must not count against it, since the winner suffers as much.
        var run = new LostRace.Run(new RaceHorseStat(57f, 57f, 57f, 20f, 57f, 100f, ePreferencePosition.One), eTrackLength.TL_2000) { secondsBehind = 0.5f };
        var winner = new RaceHorseStat(60f, 60f, 60f, 20f, 60f, 100f, ePreferencePosition.One);
        Assert.That(LostRace.explain(run, winner, learner: null), Is.EqualTo(StringHelper.get("race_lesson_luck")));
    }

    /// <summary>Nobody is sent to the training ground with a horse that can't win here whatever it learns.</summary>
    [TestCase(30f, 20f, false, false)]
    [TestCase(30f, 20f, true, true, Description = "its place opens the next race")]
    [TestCase(45f, 20f, false, true)]
    [TestCase(60f, 0f, false, false)]
    public void trainingIsAdvisedWhereItHelps(float trained, float left, bool isPlaceEnough, bool expected)
    {
        // What counts is the sum of what is trained and what is left. From 30 with 20 left the
        // horse reaches 50, which is 10 short, unless a place is enough. From 45 with 20 left it
        // reaches 65 and passes the winner. At 60 with nothing left, training can't add anything.
        LocalMyHorse horse = make("Patches", trained, left);
        Assert.That(LostRace.canCatchUp(horse, new(horse.stat, eTrackLength.TL_1000) { isPlaceEnough = isPlaceEnough }, Winner), Is.EqualTo(expected));
    }

    /// <summary>The winner leads in speed, and a little in acceleration.</summary>
    [TestCase(20f, 20f, eTraining.Speed)]
    [TestCase(0f, 20f, eTraining.Accel)]
    [TestCase(0f, 0f, null, Description = "it can only learn more of what it does better")]
    public void nobodyIsSentToTrainWhatHisHorseKnows(float speedLeft, float accelerationLeft, eTraining? expected)
    {
        LocalMyHorse horse = make("Patches", 45f, 20f);
        (horse.statMaxSave.speed, horse.statMaxSave.acceleration) = (speedLeft, accelerationLeft);
        // The shortfall is taken from the run: 15 in speed, 3 in acceleration, none in the others.
        // What can be learnt comes from the horse. With no speed left the advice moves on to
        // acceleration; with neither left it names the horse and no ability, although gallop,
        // endurance and balance could still gain 20.
        var run = new LostRace.Run(new RaceHorseStat(45f, 60f, 57f, 60f, 70f, 100f, ePreferencePosition.One), eTrackLength.TL_1000);
        Assert.That(LostRace.explain(run, Winner, horse), Is.EqualTo(expected is { } ability
            ? StringHelper.get("race_lesson_ability", StringHelper.get(ability))
            : StringHelper.get("race_lesson_train", "Patches")));
    }

    [Test]
    public void itNamesTheHorseThatTrainingMakesStronger()
    {
        LocalMyHorse runner = make("Patches", trained: 60f, left: 0f);
        LocalMyHorse lent = make("Comet", 40f, 40f);
        lent.itemEvent = eItemEvent.Rent;
        // With training, Windfall gets from 40 to 70 and passes the runner's 60. Tilda would end
        // at 61, and Comet at 80 but it is lent out.
        ItemHelper.instance.addRange([runner, lent, make("Tilda", 60f, 1f), make("Windfall", 40f, 30f), make("Sorrel", 80f, 0f)]);
        RaceRow race = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, 101)!;

        Assert.That(LostRace.findHorseToTrain(runner, race)?.name, Is.EqualTo("Windfall"), "Comet is away, Tilda hardly gains, Sorrel knows it all");
    }

    /// <summary>
    /// The points left are added to the trained ones and are no upper limit: 45 with 20 left can
    /// become 65. The name serves as uuid too, so horses in one test need different names.
    /// </summary>
    private static LocalMyHorse make(string name, float trained, float left) => new()
    {
        parentsType = (int)eItem.Horse,
        uuid = name,
        name = name,
        grade = eHorseGrade.C,
        horseBio = eHorseBio.Adult,
        stat = new(trained, trained, trained, trained, trained, 100f, ePreferencePosition.One),
        statSave = new(trained, trained, trained, trained, trained, 100f, ePreferencePosition.One),
        statMaxSave = new(left, left, left, left, left, 0f, ePreferencePosition.One),
    };
}
