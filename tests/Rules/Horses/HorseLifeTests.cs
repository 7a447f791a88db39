/*
 * Plays the life of a farm horse through a simulated game: training, recovering condition, mating
 * and growing up. Each test starts its own RulesGame, arranges the state directly on its objects,
 * sends requests with ask and then checks the reply or the objects themselves. Time is moved by
 * hand with clock.Advance, and restart loads the farm again, so objects fetched before it must be
 * fetched anew. startTraining is shared by the tests that need a horse at work; it pays, takes the
 * first slot of the ring and checks the promised time before the test goes on.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Tests;

public class HorseLifeTests
{
    [Test]
    public void aTrainingEndsWhileTheGameIsClosed()
    {
        using var game = RulesGame.started();
        string uuid = game.horse.uuid;
        // Speed and condition are kept as plain numbers, because the training changes both and the
        // horse object is replaced by the restart.
        float speed = game.horse.stat.speed;
        float condition = game.horse.condition;
        startTraining(game, new LocalTraining(eTraining.Speed, 3));

        // The time passes before the restart, so the training is already over when the farm is
        // loaded.
        game.clock.Advance(TimeSpan.FromDays(2));
        game.restart();
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        game.ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = uuid, eEvent = eItemEvent.Training });
        Assert.That(game.horse.itemEvent, Is.EqualTo(eItemEvent.TrainingDone));
        // The finished horse still occupies its slot. The ring is freed only after the two
        // requests below.
        Assert.That(trainingRoom(game).findNotEmptySlotCount(), Is.EqualTo(1));

        // TrainingDone is an event of its own that has to be skipped before SetHorseStatus pays
        // out the plan: 3 points of speed, at the cost of some condition.
        game.ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = uuid, eEvent = eItemEvent.TrainingDone });
        game.ask<S2C_SetHorseStatus>(new C2S_SetHorseStatus { horseUuid = uuid });
        Assert.Multiple(() =>
        {
            Assert.That(game.horse.stat.speed, Is.EqualTo(speed + 3));
            Assert.That(game.horse.condition, Is.LessThan(condition));
            Assert.That(trainingRoom(game).findNotEmptySlotCount(), Is.Zero);
        });
    }

    /// <summary>Its other abilities can still be trained, also by a plan from before it was perfect.</summary>
    [Test]
    public void nobodyPaysToTrainWhatIsPerfect()
    {
        using var game = RulesGame.started();
        LocalMyHorse horse = game.horse;
        (horse.stat.speed, horse.statSave.speed, horse.statMaxSave.speed) = (100f, 90f, 40f);
        // Gold is read just before the request, so the refusal must leave both the purse and the
        // horse's event as they were.
        long gold = game.gold;
        game.ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = horse.uuid, eEvent = eItemEvent.Training, localTraining = new LocalTraining(eTraining.Speed, 1) });
        Assert.That((game.gold, horse.itemEvent), Is.EqualTo((gold, eItemEvent.None)));

        float accel = horse.stat.acceleration;
        // setTraining puts the plan on the horse directly and so passes by the refusal tested
        // above, as a plan made earlier would. The payout then skips speed, which stays at 100,
        // and still gives acceleration its 1 point.
        horse.setTraining(new LocalTraining([eTraining.Speed, eTraining.Accel], 1));
        Assert.That(game.ask<S2C_SetHorseStatus>(new C2S_SetHorseStatus { horseUuid = horse.uuid }), Is.Not.Null);
        Assert.That((horse.stat.speed, horse.stat.acceleration - accel), Is.EqualTo((100f, 1f)));
    }

    /// <summary>
    /// The first number is the time away in recovery periods. One period is worth 100 points, so
    /// half of one lifts 40 to 90; five would give 540 but stop at 100, and a negative time leaves
    /// 40 untouched.
    /// </summary>
    [TestCase(0.5, 90f, TestName = "halfTheRecoveryTimeGivesHalfTheCondition")]
    [TestCase(5d, 100f, TestName = "aLongRestGivesFullCondition")]
    [TestCase(-5d, 40f, TestName = "aClockSetBackTakesNothing")]
    public void aTiredHorseRecoversWhileTheGameIsClosed(double periods, float expected)
    {
        using var game = RulesGame.started();
        game.horse.condition = 40f;
        // Asking for the list before time moves settles what was due so far, so the later request
        // can only credit the time advanced in between.
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        int period = ConditionRules.findPeriod(game.db<FarmDB>(eDB.Farm), game.horse)!.Value;

        game.restart();
        game.clock.Advance(period * periods);
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        Assert.That(game.horse.condition, Is.EqualTo(expected).Within(0.1f));

        // No time has passed since the last request, so a second credit here would mean that the
        // same absence is counted twice.
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        Assert.That(game.horse.condition, Is.EqualTo(expected).Within(0.1f), "credited once");
    }

    /// <summary>
    /// The horse's own event differs between the cases while the requests name Condition in both,
    /// so the recovery must be booked whichever of the two events the horse is in.
    /// </summary>
    [TestCase(eItemEvent.Condition, TestName = "recoveryThatWasWatchedIsNotCreditedAgain")]
    [TestCase(eItemEvent.Race, TestName = "recoveryOfAHorseChosenForARaceIsNotCreditedAgain")]
    public void watchedRecoveryIsNotCreditedAgain(eItemEvent during)
    {
        using var game = RulesGame.started();
        game.horse.condition = 40f;
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        game.horse.itemEvent = during;
        // Ten minutes are watched second by second: 600 requests of 0.01 add 6 points, which makes
        // 46. If the list request below credited those minutes once more, the result would be
        // higher.
        for (int second = 0; second < 600; second++)
        {
            game.clock.Advance(1d);
            game.ask<S2C_AddHorseCondition>(new C2S_AddHorseCondition { horseUuid = game.horse.uuid, eEvent = eItemEvent.Condition, value = 0.01f });
        }

        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        Assert.That(game.horse.condition, Is.EqualTo(46f).Within(0.1f));
    }

    [Test]
    public void aTiredHorseRecoversWhileTheComputerSleeps()
    {
        using var game = RulesGame.started();
        game.horse.condition = 40f;
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        int period = ConditionRules.findPeriod(game.db<FarmDB>(eDB.Farm), game.horse)!.Value;

        // Half a period passes in one jump, without a restart. The request that follows carries
        // only 0.01, so the rise from 40 to 90 must come from the clock and not from the value
        // sent.
        game.clock.Advance(period * 0.5);
        game.ask<S2C_AddHorseCondition>(new C2S_AddHorseCondition { horseUuid = game.horse.uuid, eEvent = eItemEvent.Condition, value = 0.01f });
        Assert.That(game.horse.condition, Is.EqualTo(90f).Within(0.1f));

        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        Assert.That(game.horse.condition, Is.EqualTo(90f).Within(0.1f), "credited once");
    }

    /// <summary>After a long absence a window may hear of the end before anybody watches another second.</summary>
    [Test]
    public void aRecoveryThatNobodyWatchedEndsInFullCondition()
    {
        using var game = RulesGame.started();
        game.horse.condition = 40f;
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        // One and a half periods are more than enough to fill the horse, but no AddHorseCondition
        // is sent. EndCoolTime has to credit the elapsed time itself before it sets the event to
        // None.
        game.clock.Advance(ConditionRules.findPeriod(game.db<FarmDB>(eDB.Farm), game.horse)!.Value * 1.5);
        game.ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = game.horse.uuid, eEvent = eItemEvent.Condition });
        Assert.That((game.horse.condition, game.horse.itemEvent), Is.EqualTo((100f, eItemEvent.None)));
    }

    [Test]
    public void feedingDoesNotEndATraining()
    {
        using var game = RulesGame.started();
        startTraining(game, new LocalTraining(eTraining.Speed, 1));

        // 100 points fill the condition completely, which would end a recovery. The request names
        // Condition while the horse is training, so the training must go on.
        game.ask<S2C_AddHorseCondition>(new C2S_AddHorseCondition { horseUuid = game.horse.uuid, eEvent = eItemEvent.Condition, value = 100f });

        Assert.That(game.horse.itemEvent, Is.EqualTo(eItemEvent.Training));
    }

    [Test]
    public void matingGivesWhatItsTableSays()
    {
        using var game = RulesGame.started();
        var horseDB = game.db<HorseDB>(eDB.Horse);
        var mare = game.horse;
        // The search by age can also return horses on offer in the shop, so those are left out.
        var stallion = horseDB.find(eHorseBio.Adult).Find(horse => horse.gender == eGender.Male && !horse.isOfferedInShop())!;
        // The row is looked up once, as the parents' grades stay the same throughout the loop;
        // only their chances are reset.
        var row = MateScore.findRow(mare, stallion)!;
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 100_000_000);

        // With 1500 tries the standard deviation of a share is at most about 0.013, so the
        // tolerance of 0.04 for failures is about three deviations wide. Fewer tries would need
        // wider limits.
        const int tries = 1500;
        int failed = 0;
        var grades = new Dictionary<eHorseGrade, int>();
        for (int i = 0; i < tries; i++)
        {
            // Mating uses up chances, so both parents get a new one on each pass; otherwise the
            // later tries would be refused.
            mare.mateChance = stallion.mateChance = 1;
            var mated = game.ask<S2C_Mating>(new C2S_Mating { maleUuid = stallion.uuid, femaleUuid = mare.uuid })!;
            if (mated.mateFail)
            {
                failed++;
                continue;
            }

            string foal = mated.newHorse!.uuid;
            // The foal grows up at once, which also frees the mare: haveFoal must be false before
            // she can be mated again.
            game.ask<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = foal });
            var grown = horseDB.findHorse(foal)!;
            Assert.That((grown.isAdult(), grown.stat.totalStat > 0, grown.mateChance > 0, mare.haveFoal), Is.EqualTo((true, true, true, false)));
            grades[grown.grade] = grades.GetValueOrDefault(grown.grade) + 1;
            // The foal is kept in two stores and is removed from both, so that 1500 passes do not
            // fill the farm.
            horseDB.deleteHorse(foal);
            game.db<ItemDB>(eDB.Item).delete(foal);
        }

        Assert.That(failed / (float)tries, Is.EqualTo(row.mateFail).Within(0.04f));
        for (int i = 0; i < row.horseGradeProbability.Count; i++)
        {
            // Index 0 of the probabilities belongs to grade 1, hence i + 1. The shares count only
            // successful matings: with 300 failures in 1500 tries, the divisor is 1200.
            float share = grades.GetValueOrDefault((eHorseGrade)(i + 1)) / (float)(tries - failed);
            Assert.That(share, Is.EqualTo(row.horseGradeProbability[i]).Within(0.05f), $"grade {i + 1}");
        }
    }

    [TestCase(1, 0, TestName = "a stud for gold")]
    [TestCase(5, 100, TestName = "a stud for gems")]
    public void aHiredStudFathersAFoalForHisFee(int studId, int gems)
    {
        using var game = RulesGame.started();
        var items = game.db<ItemDB>(eDB.Item);
        var request = new C2S_Mating { femaleUuid = game.horse.uuid, studHorseId = studId };
        // This stud is built from the table only to work out the fee and to know his grade; the
        // request itself names him by studId.
        var stud = GameTableHelper.instance.getRow<MatingHorseRow>(eTable.MatingHorse, studId)!.createHorse();
        GameServer.calcMatingCost(game.horse, stud, eStudHorse.Buy, studId, out int gold, out int gem);
        Assert.That(gem, Is.EqualTo(gems));

        // Brings the gold to one coin below the fee, whatever the farm began with. With a fee of
        // 500 and 2000 in hand it adds -1501, which leaves 499.
        items.addCurrency(eCurrency.Gold, gold - items.findCurrency(eCurrency.Gold)!.count - 1);
        items.addCurrency(eCurrency.Gem, gem);
        int chances = game.horse.mateChance;
        Assert.That(game.ask<S2C_Mating>(request), Is.Null, "a coin is missing");
        // A refused mating must not cost the mare one of her chances.
        Assert.That(game.horse.mateChance, Is.EqualTo(chances));

        items.addCurrency(eCurrency.Gold, 1);
        long gemsBefore = items.findCurrency(eCurrency.Gem)!.count;
        var foal = game.ask<S2C_Mating>(request)!.newHorse!;
        Assert.That((items.findCurrency(eCurrency.Gold)!.count, gemsBefore - items.findCurrency(eCurrency.Gem)!.count), Is.EqualTo((0, gem)));
        var odds = foal.growthProbability.findItem(eGrowth.Grade)!;
        // The last entry of the odds is the highest grade the foal can reach.
        Assert.That(odds.getData(odds.dataCount - 1)!.id, Is.EqualTo((int)stud.grade + 1), "one grade above him is possible");
        Assert.That(game.ask<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = foal.uuid }), Is.Not.Null);
    }

    /// <summary>
    /// The same stud is hired in both cases, so the difference comes from the mare: a better mare
    /// adds the higher grades and keeps the lower ones. The order matters, since the odds are
    /// compared as a sequence from the lowest grade up.
    /// </summary>
    [TestCase(eHorseGrade.B, new[] { eHorseGrade.C, eHorseGrade.B, eHorseGrade.A })]
    [TestCase(eHorseGrade.S, new[] { eHorseGrade.C, eHorseGrade.B, eHorseGrade.A, eHorseGrade.S, eHorseGrade.SS })]
    public void theMareCountsForTheFoalOfAHiredStud(eHorseGrade mare, eHorseGrade[] possible)
    {
        using var game = RulesGame.started();
        game.horse.grade = mare;
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 100_000);

        var odds = game.ask<S2C_Mating>(new C2S_Mating { femaleUuid = game.horse.uuid, studHorseId = 2 })!.newHorse!.growthProbability.findItem(eGrowth.Grade)!;

        Assert.That(Enumerable.Range(0, odds.dataCount).Select(i => (eHorseGrade)odds.getData(i)!.id), Is.EqualTo(possible));
    }

    [Test]
    public void aStudOfTheMaresGradeIsAsGoodADealAsAnOwnStallion([Range(1, 4)] int studId)
    {
        using var game = RulesGame.started();
        GameTableHelper tables = GameTableHelper.instance;
        // Mare and stud are put on the same grade and quality below, so that hiring him and owning
        // such a stallion can be compared directly.
        LocalMyHorse stud = tables.getRow<MatingHorseRow>(eTable.MatingHorse, studId)!.createHorse(), mare = game.horse;
        (mare.grade, mare.quality, stud.quality) = (stud.grade, eHorseQuality.D, eHorseQuality.D);
        MatingRow own = MateScore.findRow(mare, stud)!;

        MatingCost.calc(mare, stud, eStudHorse.Buy, studId, out int gold, out _);
        var odds = tables.getTable<MatingHorseGradeProbabilityTable>(eTable.MatingHorseGradeProbability).getProbabilities(mare.grade, stud.grade);

        Assert.That(gold, Is.EqualTo(own.matePrice).Within(25).Percent);
        // The two tables are indexed differently. The hired odds are keyed by grade, while the
        // list of the own mating starts at grade 1, so index 3 there means grade 4. Both sides
        // therefore read the chance of one grade above the mare.
        Assert.That(odds[mare.grade + 1], Is.GreaterThan(own.horseGradeProbability[(int)mare.grade] - 0.01f), "the chance of a better foal");
    }

    [Test]
    public void aHorseGetsNewChancesToBreedOnlyOnce()
    {
        using var game = RulesGame.started();
        // Two tickets are granted, so the second refusal cannot come from having none left.
        LocalBaseItem tickets = game.db<ItemDB>(eDB.Item).grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 15001)!, 2);
        long before = tickets.count;

        bool[] renewed = [renew(), renew()];

        Assert.That(renewed, Is.EqualTo(new[] { true, false }));
        Assert.That(tickets.count, Is.EqualTo(before - 1));

        bool renew()
        {
            // The chances are emptied before each use, so any number above zero afterwards proves
            // that the ticket worked. The refused ticket must also stay in the bag.
            game.horse.mateChance = 0;
            game.ask<S2C_UseItem>(new C2S_UseItem { horseUuid = game.horse.uuid, itemId = tickets.id, count = 1 });
            return game.horse.mateChance > 0;
        }
    }

    [Test]
    public void aMareInTrainingIsNotMated()
    {
        using var game = RulesGame.started();
        startTraining(game, new LocalTraining(eTraining.Speed, 1));
        var request = new C2S_Mating { femaleUuid = game.horse.uuid, studHorseId = 1 };
        // Tuple parts are evaluated from left to right, so lastError is read after the request has
        // been refused.
        Assert.That((game.ask<S2C_Mating>(request), game.lastError), Is.EqualTo(((S2C_Mating?)null, eProtocolError.IsCoolTime)));
    }

    [Test]
    public void mareAndFoalGrowOutOfItTogetherAlsoWithoutTheSire()
    {
        using var game = RulesGame.started(seed: 5);
        var horseDB = game.db<HorseDB>(eDB.Horse);
        var coolTimeDB = game.db<CoolTimeDB>(eDB.CoolTime);
        var stallion = horseDB.find(eHorseBio.Adult).Find(horse => horse.gender == eGender.Male && !horse.isOfferedInShop())!;
        S2C_Mating mated;
        // Mating can fail by chance, so it is repeated with fresh chances and gold until there is
        // a foal.
        do
        {
            stallion.mateChance = game.horse.mateChance = 1;
            game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 10000);
            mated = game.ask<S2C_Mating>(new C2S_Mating { maleUuid = stallion.uuid, femaleUuid = game.horse.uuid })!;
        }
        while (mated.mateFail);

        // The sire may go, but the mare is held back as long as her foal needs her. After this the
        // growing up has to work without him.
        Assert.That(game.ask<S2C_SellHorse>(new C2S_SellHorse { horseUuid = stallion.uuid }), Is.Not.Null);
        Assert.That(game.ask<S2C_SellHorse>(new C2S_SellHorse { horseUuid = mated.femaleUuid }), Is.Null, "the foal needs her");

        game.restart();
        Assert.That(game.ask<S2C_GetHorseList>(new C2S_GetHorseList()), Is.Not.Null);
        // Only the foal's time is shortened. The check below expects the mare's time to have moved
        // with it.
        game.ask<S2C_ReduceCoolTime>(new C2S_ReduceCoolTime { horseUuid = mated.newHorse!.uuid, eEvent = eItemEvent.GrowUp });

        // The restart made new stores, so the old reference would show outdated times.
        coolTimeDB = game.db<CoolTimeDB>(eDB.CoolTime);
        Assert.That(coolTimeDB.findCoolTime(mated.femaleUuid, (int)eItemEvent.GrowUp)!.coolTime,
            Is.EqualTo(coolTimeDB.findCoolTime(mated.newHorse.uuid, (int)eItemEvent.GrowUp)!.coolTime));
    }

    private static LocalBuilding trainingRoom(RulesGame game) =>
        game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Trainning)!;

    private static void startTraining(RulesGame game, LocalTraining plan)
    {
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 10000);
        var started = game.ask<S2C_StartCoolTime>(new C2S_StartCoolTime
        {
            horseUuid = game.horse.uuid,
            eEvent = eItemEvent.Training,
            slotUuid = trainingRoom(game).slotList[0].uuid,
            localTraining = plan,
        });
        // The ring saves its share of the time.
        LocalBuilding ring = trainingRoom(game);
        // Expected minutes are points times the minutes per point for the horse's grade, less the
        // ring's share. For example, 3 points of 10 minutes with a share of 0.1 take 27 minutes.
        double minutes = plan.getTotalStat() * GameTableHelper.instance.findHorseGradeRow(game.horse)!.trainingTime
            * (1d - GameTableHelper.instance.getItemBuildingTable().findItemRow(ring.childType, ring.level)!.value);
        // The reply gives the end as an absolute time in ticks, so the current time is subtracted.
        // The tolerance of 0.02 minutes is a little over a second.
        Assert.That(TimeSpan.FromTicks(started!.cb.cooltime - game.clock.Now.Ticks).TotalMinutes, Is.EqualTo(minutes).Within(0.02).And.Positive);
    }

    /// <summary>
    /// The limit is inclusive: 30 is just fit enough, 29 is not.
    /// </summary>
    [TestCase(29f, false)]
    [TestCase(30f, true)]
    public void onlyAFitHorseIsMated(float condition, bool isEnabled)
    {
        using RulesGame game = RulesGame.started();
        game.horse.stat.condition = condition;

        Assert.That(game.server.isEnableMating(), Is.EqualTo(isEnabled));
    }
}
