/*
 * Runs races against the game server and checks the rivals, the money, the help after defeats, the
 * boxes and the remembered riding. A test starts its own RulesGame, sends requests through ask and
 * reads the result from the answer or from the databases. The helper enter asks for the field of
 * the first race, finish reports a place without starting the race first, and career reads the
 * current race record. restart shows whether something was saved or only held in memory.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class RaceTests
{
    private const int FirstRaceId = 101;
    private const int LastRaceId = 1505;

    [Test]
    public void aPlayerMeetsTheSameHorsesUntilTheRaceIsRun()
    {
        using var game = RulesGame.started();
        // The field is drawn at the first look and kept, also across a restart. Otherwise a player
        // could look in again until weaker rivals came. Only a finished race clears it.
        string first = enter(game);

        Assert.That(enter(game), Is.EqualTo(first), "looked in twice");
        game.restart();
        Assert.That(enter(game), Is.EqualTo(first), "after a restart");

        finish(game, 3);
        Assert.That(enter(game), Is.Not.EqualTo(first), "after the race");
    }

    [Test]
    public void aLevelReachedByTheBonusAfterARacePaysItsGift()
    {
        using var game = RulesGame.started();
        ItemDB items = game.db<ItemDB>(eDB.Item);
        UserDB user = game.db<UserDB>(eDB.User);
        // The level before the first one with a gift is filled up to one point below its need, so
        // that any experience from the bonus tips it over.
        PlayerRow next = GameTableHelper.instance.getRowList<PlayerRow>(eTable.PlayerTable).First(static row => row is { id: > 1, rewardId: > 0 });
        (user.userLevel.level, user.userLevel.exp) = (next.id - 1, UserLevelRules.findNeed(next.id - 1) - 1);
        long gold = game.gold, gems = items.findCurrency(eCurrency.Gem)!.count;

        var bonus = game.ask<S2C_ReceiveRaceResultAdsReward>(new C2S_ReceiveRaceResultAdsReward { raceId = FirstRaceId, ranking = 1 })!;

        Assert.That(bonus.nowUserLevel.level, Is.EqualTo(next.id));
        // The gems that the bonus itself pays are taken off, so what remains is the gift of the
        // level. The last condition keeps an empty gift from passing as a correct one.
        Assert.That((game.gold - gold, items.findCurrency(eCurrency.Gem)!.count - gems - bonus.addGem), Is.EqualTo((gift(eCurrency.Gold), gift(eCurrency.Gem))).And.Not.EqualTo((0L, 0L)));

        // A bundle may hold the same currency in several entries, so they are summed.
        long gift(eCurrency currency) => GameTableHelper.instance.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(next.rewardId).Where(entry => entry.itemId == (int)currency).Sum(static entry => entry.itemCount);
    }

    /// <summary>Early and late fields alike: horses of one grade have few coats of their own.</summary>
    [TestCase(101)]
    [TestCase(1505)]
    public void rivalsHaveCoatsOfTheirOwn(int raceId)
    {
        using var game = RulesGame.started();
        RaceRow race = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId)!;
        var field = new LocalAiHorses();
        // One place fewer than the race holds, because the player's horse takes the last one.
        RaceFieldBuilder.createRaceHorse(field, race.ai, race.trackType, race.horseCount - 1, 0f, []);

        var coats = Enumerable.Range(0, field.horseCount)
            .Select(i => GameTableHelper.instance.getRow<HorseTotalRow>(eTable.HorseTotalTable, field.getHorse(i)!.lookId)!.textureId);
        Assert.That(coats, Is.Unique);
    }

    [Test]
    public void noRivalHasTheNameOfOnesOwnHorse()
    {
        using var game = RulesGame.started();
        RaceRow race = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, FirstRaceId)!;
        var names = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        // The own horse takes each name of the pool in turn, against a newly drawn field. A single
        // name could be missed by luck even if nothing kept it out. The ids are expected to run
        // from 1 without gaps.
        for (int i = 1; i <= names.rows.Count; i++)
        {
            game.horse.name = names.getName(i)!;
            var field = new LocalAiHorses();
            RaceFieldBuilder.createRaceHorse(field, race.ai, race.trackType, race.horseCount - 1, 0f, []);
            Assert.That(Enumerable.Range(0, field.horseCount).Select(k => names.getName(field.getHorse(k)!.namePoolId)), Has.None.EqualTo(game.horse.name));
        }
    }

    [Test]
    public void nobodyRunsTwiceInALeagueRace()
    {
        using var game = RulesGame.started();
        RaceRow race = GameTableHelper.instance.getTable<RaceTable>(eTable.Race).rows.First(static row => row.botGradePick.Count > 0 && row.ai == 0);
        var field = new LocalAiHorses();
        // A field of 20 makes a repeated name far more likely to show than a small one.
        RaceFieldBuilder.createRaceHorse(field, race.ai, race.trackType, 20, 0f, race.botGradePick);
        Assert.That(Enumerable.Range(0, field.horseCount).Select(i => field.getHorse(i)!.horseName), Is.Unique);
    }

    [Test]
    public void aRaceCostsItsFeeAndPaysItsPrizeByPlace()
    {
        using var game = RulesGame.started();
        var race = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, FirstRaceId)!;
        long before = game.gold;
        float condition = game.horse.condition;

        game.ask<S2C_RaceStart>(new C2S_RaceStart { raceId = FirstRaceId, myHorseUuid = game.horse.uuid, eMode = eRaceMode.Normal });
        Assert.That(game.gold, Is.EqualTo(before - race.fee));

        var result = finish(game, 1);
        Assert.Multiple(() =>
        {
            Assert.That(game.gold, Is.GreaterThan(before));
            // The horse is credited with the prize before the fee. With a fee of 100 and a prize
            // of 300 the gold rises by 200, and adding the fee gives 300 again.
            Assert.That(game.horse.totalReward, Is.EqualTo(game.gold - before + race.fee));
            // Start and finish together tire the horse once, not twice.
            Assert.That(game.horse.condition, Is.EqualTo(condition - race.minusCondition).Within(0.01f));
            Assert.That(game.horse.prize.Find(prize => prize.type == ePrize.Gold)?.score, Is.EqualTo(1));
            Assert.That(result?.newOpenRaceId, Is.EqualTo(race.nextRaceId));
        });
    }

    [TestCase(1, 1f)]
    [TestCase(2, 0f)]
    public void aWinMakesTheHorseCarryMore(int place, float points)
    {
        using var game = RulesGame.started();
        finish(game, place);
        // The points belong to a horse in a race, so both are named here.
        Assert.That(game.server.requestGetPenaltyPoint(game.horse.uuid, FirstRaceId), Is.EqualTo(points));
    }

    [Test]
    public void losingAgainAndAgainSlowsTheOpponentsDownUntilTheNextRaceOpens()
    {
        using var game = RulesGame.started();
        for (int i = 0; i < 10; i++)
            finish(game, 6);
        // The restart makes sure that the help was saved. A negative advantage means slower
        // rivals, and the win below ends it because it opens the next race.
        game.restart();
        Assert.That(career(game).advantagePoint, Is.Negative);

        finish(game, 1);
        Assert.That(career(game).advantagePoint, Is.Zero);
    }

    /// <summary>It opens no other, which would end that. Farms of earlier versions hold help from there.</summary>
    [Test]
    public void theLastRaceSlowsNobodyDown()
    {
        using var game = RulesGame.started();
        for (int i = 0; i < 10; i++)
            finish(game, 6, LastRaceId);
        Assert.That(career(game).advantagePoint, Is.Zero);

        // Puts help on the last race as an older save may hold it. Loading has to clear it, since
        // no later race could.
        career(game).setAdvantage(LastRaceId, 1, 12, -2f);
        game.restart();
        Assert.That(career(game).advantagePoint, Is.Zero);
    }

    /// <summary>The help that a late race has brought holds in the first one too.</summary>
    [Test]
    public void noRivalIsSlowedToAStandstill()
    {
        using var game = RulesGame.started();
        // The help is collected in race 901 and then tried in race 101, where rivals have less
        // speed to lose.
        for (int i = 0; i < 30; i++)
            finish(game, 6, raceId: 901);

        var rivals = game.ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = FirstRaceId, eMode = eRaceMode.Normal })!.aiHorses;
        // A check on the whole list also passes when the list is empty, so it must not be empty.
        Assert.That(Enumerable.Range(0, rivals.horseCount).Select(i => rivals.getHorse(i)!.stat).SelectMany(static stat => new[] { stat.speed, stat.acceleration }),
            Is.Not.Empty.And.All.InRange(12f, 20f));
    }

    [Test]
    public void aGoodFinishBringsABoxOnceTheGeneratorIsReady()
    {
        using var game = RulesGame.started();
        var ask = new C2S_ReceiveRaceResultBox { raceId = FirstRaceId, myHorseRanking = 1, horseUuid = game.horse.uuid };
        // The same request is sent throughout. What changes between the answers is the clock and
        // the room in the box house.
        Assert.That(game.ask<S2C_ReceiveRaceResultBox>(ask)?.box, Is.Null, "too early");

        game.clock.Advance(TimeSpan.FromDays(1));
        Assert.That(game.ask<S2C_ReceiveRaceResultBox>(ask)?.box?.itemEvent, Is.EqualTo(eItemEvent.Waiting));
        Assert.That(game.ask<S2C_ReceiveRaceResultBox>(ask)?.box, Is.Null, "the generator starts again");

        // What finds no place is not lost: it comes with the next good finish.
        while (BoxRules.place(game.db<FarmDB>(eDB.Farm), game.db<ItemDB>(eDB.Item), GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 8001)!) is not null) { }
        // The generator is ready again but the house is full, so the answer says so and gives no
        // box.
        game.clock.Advance(TimeSpan.FromDays(1));
        Assert.That(game.ask<S2C_ReceiveRaceResultBox>(ask)?.isHouseFull, Is.True);
        // Clearing the slot makes room. The clock does not move before the next request, so the
        // box can come only if the full house has left the generator ready.
        BoxRules.findBoxHouse(game.db<FarmDB>(eDB.Farm))!.slotList[0].horseUuid = "";
        Assert.That(game.ask<S2C_ReceiveRaceResultBox>(ask)?.box, Is.Not.Null);
    }

    [Test]
    public void trainingPointsWithoutRoomAreDropped()
    {
        // There is room for 2 points of speed and 1 of acceleration. Of the 50 points 3 are placed
        // and 47 dropped, and handing them out must end even though points are left.
        var max = new RaceHorseStat(2, 0, 1, 0, 0, 0, ePreferencePosition.One);

        var added = RaceFieldBuilder.calStatAddMax(max, 50);

        Assert.That((added.speed, added.acceleration, added.totalStat), Is.EqualTo((2f, 1f, 3)));
    }

    private static string enter(RulesGame game)
    {
        var answer = game.ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = FirstRaceId, eMode = eRaceMode.Normal });
        Assert.That(answer?.aiHorses.horseCount, Is.GreaterThan(3));
        // The whole field is turned into text, so a difference in any written value of a rival
        // counts as another field.
        return MurvexHelper.JsonHelper.toJson(answer!.aiHorses);
    }

    /// <summary>Only the last race of a country counts, and only its first win.</summary>
    [TestCase(104, 0, false)]
    [TestCase(105, 1, false)]
    [TestCase(1505, 15, true)]
    public void aCountryIsWonOnce(int raceId, int country, bool isWorld)
    {
        // Second place comes first, then two wins: the defeat must not use up the first win, and
        // the second win must not count again. Country 0 means that none was won.
        using var game = RulesGame.started();
        (int, bool)[] days = [.. new[] { 2, 1, 1 }.Select(place => finish(game, place, raceId)!).Select(static result => (result.wonTournamentId, result.isWorldWon))];

        Assert.That(days, Is.EqualTo(new[] { (0, false), (country, isWorld), (0, false) }));
    }

    /// <summary>Prize money counts in steps; a place alone changes no price.</summary>
    [Test]
    public void aHorseIsCalledWorthMoreOnlyWhenItIs()
    {
        using var game = RulesGame.started();
        // Each total below lies one short of a multiple of the step, so the prize of the next win
        // crosses it. The first step raises the selling price alone, the fifth raises the mating
        // price too, and at a thousand steps mating has reached its top.
        int step = GameTableHelper.instance.getRow<PrizeRow>(eTable.Prize, 1)!.getPrize;
        Assert.That(notices(), Is.EqualTo((false, false)));
        game.horse.totalReward = step - 1;
        Assert.That(notices(), Is.EqualTo((true, false)), "its foals stay as they are");
        game.horse.totalReward = (step * 5L) - 1;
        Assert.That(notices(), Is.EqualTo((true, true)));
        game.horse.totalReward = (step * 1000L) - 1;
        Assert.That(notices(), Is.EqualTo((true, false)), "as a parent it is at its best");

        (bool, bool) notices()
        {
            // Both notices are cleared first, so what is read afterwards comes from this one race.
            game.horse.clearValueUpNotice(eHorseValueUpNotice.Sell);
            game.horse.clearValueUpNotice(eHorseValueUpNotice.Mate);
            finish(game, 1);
            return (game.horse.isValueUpNotice(eHorseValueUpNotice.Sell), game.horse.isValueUpNotice(eHorseValueUpNotice.Mate));
        }
    }

    /// <summary>The chances before a race are the player's own. One race that he forgot changes nothing, but who never gallops is told what that is worth.</summary>
    [Test]
    public void howThePlayerRidesIsRemembered()
    {
        using var game = RulesGame.started();
        float beginner = enter();
        // The remembered value moves towards the new rides without passing them: after eight races
        // at 0.9 it has risen by at least 0.2 and is at most 0.9.
        for (int i = 0; i < 8; i++)
            finish(game, 1, riding: 0.9f);
        float good = enter();
        Assert.That(good, Is.InRange(beginner + 0.2f, 0.9f));

        // A race without a riding value leaves the memory alone, and so does a single one in which
        // the player sat still.
        finish(game, 1, riding: null);
        finish(game, 1, riding: LocalRiding.SatStill);
        Assert.That(enter(), Is.EqualTo(good), "a jockey rode, then the player was called away");

        // The second still race in a row does count. The earlier value is not lost, though: one
        // ride at 0.8 brings it back to within 0.02 of where it was.
        finish(game, 1, riding: LocalRiding.SatStill);
        Assert.That(enter(), Is.EqualTo(LocalRiding.SatStill));
        finish(game, 1, riding: 0.8f);
        Assert.That(enter(), Is.EqualTo(good).Within(0.02f));

        // Hides the helper of the same name in this test and returns the remembered riding instead
        // of the field.
        float enter() => game.ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = FirstRaceId, eMode = eRaceMode.Normal })!.riding;
    }

    private static RaceRecord career(RulesGame game) => game.db<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord.curRaceRecord;

    /// <summary>
    /// Sends the result alone, so no fee is paid and no start is needed. Without a riding value the
    /// race says nothing about how the player rides.
    /// </summary>
    private static S2C_ReceiveRaceResultReward? finish(RulesGame game, int ranking, int raceId = FirstRaceId, float? riding = null) =>
        game.ask<S2C_ReceiveRaceResultReward>(new C2S_ReceiveRaceResultReward
        {
            raceId = raceId,
            myHorseRanking = ranking,
            horseUuid = game.horse.uuid,
            eMode = eRaceMode.Normal,
            riding = riding,
        });
}
