/*
 * Checks the ways a horse reaches the farm, and the tables that decide what it will be. Each entry
 * of s_ways prepares one request without sending it, and itNeedsAStall sends that same request
 * twice, first to a full stable and then to one with a free stall. The remaining tests compare
 * season rewards and mating rows with the tables behind them.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Season;
using Fernhoof.Shop;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>However a horse comes to the farm: it needs a stall, and is what was promised.</summary>
public class NewHorseTests
{
    private static readonly Dictionary<string, Func<RulesGame, C2S>> s_ways = new()
    {
        ["the shop"] = static game => new C2S_BuyHorse { rowId = 0, horseUuid = ShopHorseRules.findOffered(game.db<HorseDB>(eDB.Horse))[0].uuid },
        ["an offer"] = static game =>
        {
            // The first bundle that contains a horse and also has a row in the shop table; a
            // bundle without such a row is passed over.
            int bundle = GameTableHelper.instance.getRowList<ItemBundleRow>(eTable.ItemBundleTable)
                .First(static row => isHorse(row.itemId) && GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, row.bundleId) is not null).bundleId;
            // The bundle is added as soon as the request is built, since the purchase refers to it
            // by the uuid it gets here.
            return new C2S_BuyHorse { bundleUuid = game.ask<S2C_AddBundle>(new C2S_AddBundle { bundleId = bundle })!.bundleItem!.uuid };
        },
        ["the season"] = static game => takeSeasonHorse(game),
    };

    private static IEnumerable<string> Ways => s_ways.Keys;

    [TestCaseSource(nameof(Ways))]
    public void itNeedsAStall(string way)
    {
        using var game = RulesGame.started();
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 1_000_000);
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gem, 1_000_000);
        // The request is prepared before the stable is filled, so that only the arrival of the
        // horse meets the full stalls.
        C2S request = s_ways[way](game);
        HorseDB horses = game.db<HorseDB>(eDB.Horse);
        int stalls = StableRules.countStalls(game.db<FarmDB>(eDB.Farm));
        // Copies of the current horse fill the remaining stalls. Each needs a uuid of its own,
        // because horses are found and deleted by it.
        while (horses.getHorseCountCurrent() < stalls)
            horses.createHorse(new LocalMyHorse(game.horse) { uuid = LocalBaseItem.newUuid() }, false);

        Assert.That(game.ask<S2C>(request), Is.Null, "all stalls are taken");
        horses.deleteHorse(horses.horses.getHorses()[^1].uuid);
        // Sending the identical request again also proves that the refusal did not use up the
        // offer or the reward.
        Assert.That(game.ask<S2C>(request), Is.Not.Null, $"{game.lastError}: one stall is free");
        Assert.That(horses.getHorseCountCurrent(), Is.EqualTo(stalls));
    }

    [Test]
    public void theHorseOfASeasonIsWhatItsTableSays()
    {
        using var game = RulesGame.started();
        LocalMyHorse horse = game.ask<S2C_ReceivePassReward>(takeSeasonHorse(game))!.horse!;

        // The id of the received horse is also the key of its row in the reward table.
        PassRewardHorseRow row = GameTableHelper.instance.getRow<PassRewardHorseRow>(eTable.PassRewardHorse, horse.id)!;
        Assert.That((horse.grade, horse.quality, horse.mateChance, horse.preferTrack), Is.EqualTo((row.horseGrade, row.horseQuality, row.mateCount, row.preferenceTrack)));
    }

    [Test]
    public void aSeasonPaysOnlyTheStepsThatWereReached()
    {
        using var game = RulesGame.started();
        var pass = game.db<SeasonPassDB>(eDB.SeasonPass);
        // Each step of the season is asked for without any experience being added, and only the
        // levels whose request was answered are kept. A fresh pass has reached level 1 and nothing
        // more.
        int[] granted = [.. GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward).findRowsBySeasonId(pass.seasonId)
            .Where(row => game.ask<S2C>(new C2S_ReceiveSeasonPassReward { seasonId = pass.seasonId, passId = row.id }) is not null)
            .Select(static row => row.passLevel)];
        Assert.That(granted, Is.EqualTo(new[] { 1 }));
    }

    /// <summary>Grade and prize money of the parents decide about the foal, and the best grade that is promised can be drawn.</summary>
    [Test]
    public void betterParentsHaveBetterFoals()
    {
        using var game = RulesGame.started();
        LocalMyHorse mare = game.horse, stallion = new(mare) { gender = eGender.Male };
        int usual = odds().id;
        // Only one thing changes at a time: prize money first, then it is set back to 0 before the
        // grade is raised, so each gain has a single cause.
        mare.totalReward = stallion.totalReward = 100_000_000;
        Assert.That(odds().id, Is.GreaterThan(usual), "prize money");
        mare.totalReward = stallion.totalReward = 0;
        mare.grade = stallion.grade = eHorseGrade.S;
        Assert.That(odds().id, Is.GreaterThan(usual), "grade");
        // The highest grade a row promises must be the last one with a chance above zero. Chances
        // of 0.5, 0.5 and 0 end at index 1, which is grade 2.
        foreach (MatingRow row in GameTableHelper.instance.getRowList<MatingRow>(eTable.Mating))
            Assert.That((int)row.highestHorseGrade, Is.EqualTo(row.horseGradeProbability.ToList().FindLastIndex(static chance => chance > 0f) + 1), $"row {row.id}");

        // Looks the row up anew at each call, so it reflects what the parents are at that moment.
        MatingRow odds() => MateScore.findRow(mare, stallion)!;
    }

    private static C2S_ReceiveSeasonPassReward takeSeasonHorse(RulesGame game)
    {
        var pass = game.db<SeasonPassDB>(eDB.SeasonPass);
        pass.isUpgraded = true;
        // Half the int range is enough to reach the step wherever it stands, and leaves room for
        // experience already there.
        pass.addExp(int.MaxValue / 2);
        PassRewardRow row = GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward).findRowsBySeasonId(pass.seasonId).First(static row => isHorse(row.premiumRewardId));
        return new C2S_ReceiveSeasonPassReward { seasonId = pass.seasonId, passId = row.id, isPremium = true };
    }

    /// <summary>
    /// An unknown item gives a null row, and null equals no number, so the answer is then false.
    /// </summary>
    private static bool isHorse(int itemId) => GameTableHelper.instance.getRow<ItemRow>(eTable.Item, itemId)?.parentsType == (int)eItem.Horse;
}
