/*
 * Checks that pass rewards left unclaimed when a season ends can still be taken in the next one.
 * The test fills the pass, claims one free reward, works out from the reward table what should
 * remain, then moves past the season's end and restarts before asking for the presents twice.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Player;
using Fernhoof.Season;

namespace Fernhoof.Tests;

public class SeasonEndTests
{
    /// <summary>What was earned outlives its season, the premium side only for who has it, and horses wait for a stall.</summary>
    [TestCase(false, TestName = "free rewards of an ended season wait")]
    [TestCase(true, TestName = "premium rewards and horses of an ended season wait")]
    public void earnedRewardsOutliveTheirSeason(bool isPremium)
    {
        using var game = RulesGame.started();
        var passDB = game.db<SeasonPassDB>(eDB.SeasonPass);
        passDB.isUpgraded = isPremium;
        // Half of int.MaxValue is far more than a few levels' worth, yet leaves room for
        // experience already held before an int overflows.
        passDB.addExp(int.MaxValue / 2);
        int season = passDB.seasonId;
        var rows = GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward).findRowsBySeasonId(season);
        int taken = rows.First(static row => row.freeRewardId == (int)eCurrency.Gold).id;
        game.ask<S2C_ReceivePassReward>(new C2S_ReceiveSeasonPassReward { seasonId = season, passId = taken });
        // Only the free side of the claimed row is left out. With free gold of 100 (claimed) and
        // 200 and premium gold of 50, 200 waits without the upgrade and 250 with it.
        long waiting = rows.Where(row => row.id != taken).Sum(static row => row.freeRewardId == (int)eCurrency.Gold ? row.freeRewardCount : 0)
            + (isPremium ? rows.Sum(static row => row.premiumRewardId == (int)eCurrency.Gold ? row.premiumRewardCount : 0) : 0);
        // Integer division makes ids 4000 to 4999 count as horses.
        int horses = isPremium ? rows.Count(static row => row.premiumRewardId / 1000 == 4) : 0;

        game.clock.Advance(TimeSpan.FromDays(100));
        game.ask<S2C_Login>(new C2S_Login());
        game.restart();
        game.ask<S2C_Login>(new C2S_Login());
        // Fetched again because the game was restarted since the first passDB was read.
        passDB = game.db<SeasonPassDB>(eDB.SeasonPass);
        Assert.That((passDB.seasonId != season, passDB.levelExp.level), Is.EqualTo((true, 1)));

        // One stall is left.
        game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.HorseHouse)!.slot = 3;
        long gold = game.gold;
        var s2c = game.ask<S2C_TakeSeasonPresents>(new C2S_TakeSeasonPresents())!;
        Assert.That(game.gold - gold, Is.EqualTo(waiting));
        // One horse takes the free stall: of three, two stay behind, and Max keeps the count at
        // zero when there were none.
        Assert.That(s2c.left.Count(static present => !present.isChest), Is.EqualTo(Math.Max(0, horses - 1)));
        Assert.That(s2c.left.Exists(static present => present.isChest), "they are opened one by one");
        gold = game.gold;
        Assert.That(game.ask<S2C_TakeSeasonPresents>(new C2S_TakeSeasonPresents()), Is.Not.Null, "to wait is no fault");
        Assert.That(game.gold, Is.EqualTo(gold), "everything comes once");
    }
}
