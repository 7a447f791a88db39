/*
 * Compares what a request does to the player's possessions with what the game tables promise. A
 * named function prepares a fresh game and returns a Deal: the request, its price and the goods
 * that come or go. The method make then sends the request twice when there is a price, first with
 * one coin too few and then with the exact sum, and compares everything owned before and after.
 * Since the whole inventory is compared, a side effect on some other item fails the test too. Shop
 * offers go through the same check, straight from their table rows.
 */
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Jobs;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;
using Fernhoof.Unused;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What each request takes from the player and what it gives, to the last coin, as the tables say.</summary>
public class DealTests
{
    /// <summary>
    /// Holds functions and not finished deals, because prices depend on tables and on a horse that
    /// exist once a game has started. The test names come from the keys alone, so listing them runs
    /// none of the functions.
    /// </summary>
    private static readonly Dictionary<string, Func<RulesGame, Deal>> s_deals = new()
    {
        ["a training"] = static game => new(train(game, 3), eCurrency.Gold, 3 * grade(game).trainingPrice),
        ["the end of a training"] = static game => endTraining(game),
        ["a chest at once"] = static game => openChest(game),
        ["a cure on the farm"] = static game => cure(game, new C2S_SkipCoolTime { horseUuid = game.horse.uuid, eEvent = eItemEvent.Disease }, eCurrency.Gold, grade(game).curePrice),
        ["a cure beside the horse"] = static game =>
        {
            // This way of curing has its price and currency in the row of the disease, whereas the
            // cure on the farm is priced by the grade of the horse.
            var row = (HorseEventInjuryDiseaseRow)GameTableHelper.instance.getHorseEventTypeRow(eItemEvent.Disease)!;
            return cure(game, new C2S_EndCure { isUseItem = true }, row.cureCurrencyType, row.cureCurrencyValue);
        },
        ["a meal"] = static game =>
        {
            int feed = GameTableHelper.instance.getTable<ItemTable>(eTable.Item).getItemType((int)eItem.Feed)[0].id;
            // Two are given and one is eaten, so the check sees a stack shrink by one and not just
            // vanish.
            give(game, feed, 2);
            game.horse.condition = 40f;
            return new(new C2S_UseItem { horseUuid = game.horse.uuid, itemId = feed, count = 1 }, [(feed, -1)]);
        },
        ["a trick without a rest"] = static game =>
        {
            PlayWithRow row = find<PlayWithRow>(eTable.PlayWith, (int)ePlayWithId.Jump);
            return new(new C2S_ResetPlayWithCoolTime { playWithId = ePlayWithId.Jump }, row.coolTimeResetCurrencyType, row.coolTimeResetCurrencyValue);
        },
        ["money back after a mating that failed"] = static _ => new(
            new C2S_BuyItem { itemId = (int)eCurrency.Gold, count = 123 }, [((int)eCurrency.Gold, 123)]),
        ["another talent"] = static game =>
        {
            // The slot is put into the unlocked state first, and its own number then names the
            // talent in the request.
            LocalSlot slot = game.horse.potenSlot[0];
            slot.itemEvent = eItemEvent.UnLock;
            return new(new C2S_SetPotentialReset { horseUuid = game.horse.uuid, ePotential = (ePotential)slot.slot },
                grade(game).potential_GenerateCostType, grade(game).potential_GenerateCost);
        },
        ["a horse for gold"] = static game => buyHorse(game, eCurrency.Gold),
        ["a horse for gems"] = static game => buyHorse(game, eCurrency.Gem),
        ["other horses in the shop"] = static game => new(new C2S_ResetShopHorse(), eCurrency.Gem, setting.shopRenewCash),
        ["a sold horse"] = static game => new(
            new C2S_SellHorse { horseUuid = game.horse.uuid }, [(game.horse.id, -1), ((int)eCurrency.Gold, HorsePrices.findSellPrice(game.horse)!.Value)]),
        ["a better stable"] = static game =>
        {
            LocalBuilding stable = house(game, eFarmHouse.HorseHouse);
            // The price stands in the row of the present level, so it has to be read before the
            // request raises that level.
            ItemBuildingRow row = GameTableHelper.instance.getItemBuildingTable().findItemRow(stable.childType, stable.level)!;
            return new(new C2S_UpgradeItem { buildingUuid = stable.uuid, value = 1 }, row.upgradePriceType, row.upgradePrice);
        },
        ["a stall"] = static game => addStall(game, isEarly: false),
        ["a stall before its time"] = static game => addStall(game, isEarly: true),
        ["better gear"] = static game => upgradeGear(game),
        ["income of the farm"] = static game =>
        {
            // The income is taken from the row of level 2, so the building has to stand at that
            // level with its income ready. The cast drops any fraction of the value.
            LocalBuilding ground = house(game, eFarmHouse.Ground);
            (ground.level, ground.itemEvent) = (2, eItemEvent.OpenDone);
            int income = (int)GameTableHelper.instance.getItemBuildingTable().findItemRow(ground.childType, 2)!.value;
            return new(new C2S_SkipCoolTime { horseUuid = ground.uuid, eEvent = eItemEvent.OpenDone }, [((int)eCurrency.Gold, income)]);
        },
        ["a day's work"] = static game =>
        {
            // A job may pay in just one of the two currencies; a reward of zero is skipped when
            // the goods are added up.
            PartTimeJobRow row = find<PartTimeJobRow>(eTable.PartTimeJob, (int)ePartTimeJobId.HorseHoofChange);
            return new(new C2S_ReceivePartTimeJobReward { partTimeJobId = ePartTimeJobId.HorseHoofChange },
                [((int)eCurrency.Gold, row.rewardGold), ((int)eCurrency.Gem, row.rewardGem)]);
        },
        ["another daily mission"] = static game => new(
            new C2S_RefreshDailyMission { type = eRefreshDailyMission.RenewCash }, eCurrency.Gem, find<MissionSettingRow>(eTable.MissionSettingTable, 1).dailyMissionRenewPrice),
        ["a login"] = static game =>
        {
            // The reward that can be taken now is looked up by its status, so the test doesn't
            // depend on the day on which the game starts.
            int today = game.db<DailyRewardDB>(eDB.DailyReward).loginRewards.findRewardByStatus(eReceiveStatus.Possible)!.loginRewardRowId;
            LoginRewardRow row = find<LoginRewardRow>(eTable.LoginReward, today);
            return new(new C2S_ReceiveLoginReward { loginRewardRowId = today }, [(row.rewardId, row.rewardCount)]);
        },
        ["season points for gold"] = static game => buyPassPoints(eShopPrice.Gold),
        ["season points for gems"] = static game => buyPassPoints(eShopPrice.Cash),
        ["a free step of the season"] = static game => takePassReward(game, isPremium: false, static _ => true),
        ["a horse of the season"] = static game => takePassReward(game, isPremium: true, static item => item.parentsType == (int)eItem.Horse),
    };

    private static IEnumerable<string> Names => s_deals.Keys;

    private static GameSettingRow setting => find<GameSettingRow>(eTable.GameSettingTable, 1);

    /// <summary>
    /// One test case per key, each with a game of its own, so what a deal prepares cannot leak into
    /// the next.
    /// </summary>
    [TestCaseSource(nameof(Names))]
    public void aDealCostsAndGivesWhatTheTablesSay(string name)
    {
        using var game = RulesGame.started();
        make(game, s_deals[name](game));
    }

    [Test]
    public void theShopSellsAtItsPrices()
    {
        using var game = RulesGame.started();
        // Offers with several goods or with a price that is no game currency are left out, since a
        // Deal built here has one item and a price to put into the purse.
        var offers = GameTableHelper.instance.getRowList<ShopRow>(eTable.Shop)
            .Where(static row => row.active && ShopOffers.findCurrency(row.priceType) != eCurrency.None && row.itemCounts.Count == 1).ToArray();
        // Without this an empty selection would pass, because the loop below would check nothing.
        Assert.That(offers, Is.Not.Empty);
        // All offers share one game. That works because make sets the purse and counts the
        // possessions anew for each of them.
        foreach (ShopRow row in offers)
            make(game, new(new C2S_BuyShopItem { shopRowId = row.id }, (eCurrency)row.priceType, row.priceValue, [(row.itemId, row.itemCount)]));
    }

    /// <summary>Refused while a coin is missing; then it takes the price and gives the goods, and touches nothing else.</summary>
    private static void make(RulesGame game, Deal deal)
    {
        // The request as text goes into the failure messages, to tell which offer failed when many
        // run in one test.
        string request = JsonHelper.toJson(deal.request);
        // Deals that cost nothing have no currency, so there is no purse to empty and no refusal
        // to expect.
        if (deal.currency != eCurrency.None)
        {
            // With a price of zero the purse would be set to -1 below and the refusal would prove
            // nothing.
            Assert.That(deal.price, Is.Positive, request);
            // Adding zero changes no amount; it is the way to get hold of the purse item, whose
            // count is then set directly.
            LocalBaseItem purse = game.db<ItemDB>(eDB.Item).addCurrency(deal.currency, 0);
            // With a price of 50 the purse holds 49 and the request must fail, then 50 and it must
            // succeed and leave nothing.
            purse.count = deal.price - 1;
            Assert.That(game.ask<S2C>(deal.request), Is.Null, $"a coin is missing: {request}");
            // Null alone could have many causes; the error shows that it was the money.
            Assert.That(game.lastError, Is.EqualTo(deal.currency == eCurrency.Gem ? eProtocolError.NotEnoughGem : eProtocolError.NotEnoughGold), request);
            purse.count = deal.price;
        }

        // Counted after the refused attempt and with the exact price in the purse. Had the refusal
        // given or taken anything other than this currency, it would already be part of this
        // count.
        Dictionary<(int kind, int id), long> expected = count(game);
        // For a deal without a price this adds zero to no currency, which add ignores.
        add(expected, (int)deal.currency, -deal.price);
        foreach (var (id, count) in deal.goods)
            add(expected, id, count);

        Assert.That(game.ask<S2C>(deal.request), Is.Not.Null, $"{game.lastError} to {request}");
        // The order of the entries doesn't matter, but an item too many or too few does, whatever
        // its kind.
        Assert.That(held(count(game)), Is.EquivalentTo(held(expected)), request);

        // Drops entries of zero, so a stack that is used up but still listed equals one that was
        // removed. The emptied purse is such a case.
        static IEnumerable<KeyValuePair<(int kind, int id), long>> held(Dictionary<(int, int), long> items) => items.Where(static item => item.Value != 0);
    }

    private static void add(Dictionary<(int kind, int id), long> items, int id, long count)
    {
        // Must come before the look-up of the item row, since eCurrency.None is passed in here
        // with an amount of zero.
        if (count == 0)
            return;

        (int, int) key = (find<ItemRow>(eTable.Item, id).parentsType, id);
        // A missing entry counts as zero, so goods that the player didn't own before start at the
        // amount given.
        items[key] = items.GetValueOrDefault(key) + count;
    }

    /// <summary>All that the player has. A horse counts when it stands in the stable and among the possessions.</summary>
    private static Dictionary<(int kind, int id), long> count(RulesGame game)
    {
        ItemDB items = game.db<ItemDB>(eDB.Item);
        // A horse has a record in HorseDB and an item with the same uuid. Requiring both means
        // that a bought horse which lacks one of them isn't counted, and the deal fails.
        var horses = game.db<HorseDB>(eDB.Horse).horses.getHorses().Where(horse => items.findByUuid(horse.uuid) is not null);
        // Items of the kind horse are left out here and come in through the second list, so no
        // horse is counted twice. Several items may share an id, like two boxes of one sort, and
        // are summed into one entry.
        return items.items.Where(static item => item.parentsType != (int)eItem.Horse).Select(static item => (item.parentsType, item.id, item.count))
            .Concat(horses.Select(static horse => ((int)eItem.Horse, horse.id, 1L)))
            .GroupBy(static item => (item.Item1, item.id))
            .ToDictionary(static group => group.Key, static group => group.Sum(static item => item.Item3));
    }

    /// <summary>
    /// Just builds the request; the price grows with the points, so 3 points cost three times the
    /// trainingPrice of the grade.
    /// </summary>
    private static C2S_StartCoolTime train(RulesGame game, int points) => new()
    {
        horseUuid = game.horse.uuid,
        eEvent = eItemEvent.Training,
        slotUuid = house(game, eFarmHouse.Trainning).slotList[0].uuid,
        localTraining = new LocalTraining(eTraining.Speed, points),
    };

    private static Deal endTraining(RulesGame game)
    {
        const int Steps = 3;
        // Pays for starting the training. That happens before make counts anything, so its cost is
        // no part of this deal.
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 100_000);
        game.ask<S2C_StartCoolTime>(train(game, 3));
        // The end is moved to three whole steps and half a minute from now. If completeTime were
        // 10, 30.5 minutes would be left, and the price must still be that of 3 steps: the begun
        // one is free.
        game.db<CoolTimeDB>(eDB.CoolTime).findCoolTime(game.horse.uuid, (int)eItemEvent.Training)!.coolTime =
            game.clock.Now.AddMinutes((Steps * setting.completeTime) + 0.5).Ticks;
        return new(new C2S_SkipCoolTime { horseUuid = game.horse.uuid, eEvent = eItemEvent.Training }, eCurrency.Gem, Steps * setting.completeCash);
    }

    private static Deal openChest(RulesGame game)
    {
        // The box with the longest wait is chosen because a short one could come out at a price of
        // zero, which make rejects.
        ItemBoxRow row = GameTableHelper.instance.getRowList<ItemBoxRow>(eTable.ItemBox).MaxBy(static row => row.openTime)!;
        LocalBaseItem chest = BoxRules.place(game.db<FarmDB>(eDB.Farm), game.db<ItemDB>(eDB.Item), find<ItemRow>(eTable.Item, row.id))!;
        // Whole-number division from left to right drops what is begun. With an openTime of 7500
        // and a completeTime of 10 that is 125, then 12 steps, times completeCash. Multiplying
        // earlier would change the result.
        return new(new C2S_SkipCoolTime { horseUuid = chest.uuid, eEvent = eItemEvent.Waiting }, eCurrency.Gem,
            row.openTime / 60 / setting.completeTime * setting.completeCash);
    }

    private static Deal cure(RulesGame game, C2S request, eCurrency currency, int price)
    {
        // Both ways of curing need a sick horse; they differ in the request and in where the price
        // comes from.
        game.horse.itemEvent = eItemEvent.Disease;
        return new(request, currency, price);
    }

    private static Deal buyHorse(RulesGame game, eCurrency currency)
    {
        var table = GameTableHelper.instance.getTable<ShopHorseTable>(eTable.ShopHorse);
        // One index serves for three lists: the price types, the horses on offer and the prices of
        // the row. It is also what the request sends as rowId. A price type missing from the table
        // would give -1 and fail at the next line.
        int place = table.shopPriceTypes.ToList().IndexOf(currency == eCurrency.Gem ? eShopPrice.Cash : eShopPrice.Gold);
        LocalMyHorse horse = ShopHorseRules.findOffered(game.db<HorseDB>(eDB.Horse))[place];
        return new(new C2S_BuyHorse { rowId = place, horseUuid = horse.uuid }, currency, table.getShopHorseRowData(1)!.horsePrices[place], [(horse.id, 1)]);
    }

    private static Deal addStall(RulesGame game, bool isEarly)
    {
        LocalBuilding stable = house(game, eFarmHouse.HorseHouse);
        // The row wanted is that of the stall to be added, hence one more than the stable has now.
        RoomSlotRow row = GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable).findRow(stable.childType, stable.slot + 1)!;
        // The level decides which price applies. If level1 were 5, a player of level 5 pays
        // unlockPrice1 in the currency of the row, and one of level 4 pays unlockPrice2 in gems.
        game.db<UserDB>(eDB.User).userLevel.level = isEarly ? row.level1 - 1 : row.level1;
        eCurrency currency = isEarly ? eCurrency.Gem : row.priceType1;
        return new(new C2S_AddBuildingSlot { buildingUuid = stable.uuid, value = 1, type = (int)currency }, currency, isEarly ? row.unlockPrice2 : row.unlockPrice1);
    }

    private static Deal upgradeGear(RulesGame game)
    {
        // Takes the last piece of head gear in the table; its grade then selects the upgrade row
        // for level 1.
        ItemRow bridle = GameTableHelper.instance.getTable<ItemTable>(eTable.Item).getItemKind((int)eItem.Equip, (int)eEquip.Head)[^1];
        ItemUpgradeRow row = GameTableHelper.instance.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable)
            .findItemRow(bridle.parentsType, bridle.childType, find<ItemEquipRow>(eTable.ItemEquip, bridle.id).grade, 1)!;
        // One more than the upgrade uses up: with a needExp of 10, 11 are given, 10 go and the
        // gear itself remains.
        give(game, bridle.id, row.needExp + 1);
        return new(new C2S_UpgradeEquipItem { shopRowId = bridle.id }, row.upgradeCurrencyType, row.upgradePrice, [(bridle.id, -row.needExp)]);
    }

    private static Deal buyPassPoints(eShopPrice price)
    {
        // The cast below relies on both enums having the same numbers for gold and gems. Points
        // are no item, so the deal lists no goods and make checks the payment alone.
        PassExpShopRow row = GameTableHelper.instance.getRowList<PassExpShopRow>(eTable.PassExpShop).First(row => row.priceType == price);
        return new(new C2S_BuySeasonPassPoint { passExpShopId = row.id }, (eCurrency)price, row.priceValue);
    }

    private static Deal takePassReward(RulesGame game, bool isPremium, Func<ItemRow, bool> isWanted)
    {
        var pass = game.db<SeasonPassDB>(eDB.SeasonPass);
        pass.isUpgraded = isPremium;
        // Enough points to reach any step of the season. Half of the largest int leaves room for
        // points already there, where the full value could overflow.
        pass.addExp(int.MaxValue / 2);
        // Some steps have no reward on one of the two tracks. The test for zero comes first so
        // that no item row is looked up for them.
        PassRewardRow row = GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward).findRowsBySeasonId(pass.seasonId)
            .First(row => row.getRewardId(isPremium) != 0 && isWanted(find<ItemRow>(eTable.Item, row.getRewardId(isPremium))));
        return new(new C2S_ReceiveSeasonPassReward { seasonId = pass.seasonId, passId = row.id, isPremium = isPremium },
            [(row.getRewardId(isPremium), row.getRewardCount(isPremium))]);
    }

    private static void give(RulesGame game, int id, int count) => game.db<ItemDB>(eDB.Item).grant(find<ItemRow>(eTable.Item, id), count);

    private static HorseGradeRow grade(RulesGame game) => GameTableHelper.instance.findHorseGradeRow(game.horse)!;

    private static LocalBuilding house(RulesGame game, eFarmHouse kind) => game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)kind)!;

    /// <summary>
    /// The row has to exist: a wrong id gives null here and fails where the row is first used, not
    /// in this method.
    /// </summary>
    private static T find<T>(eTable table, int id)
        where T : TableRow => GameTableHelper.instance.getRow<T>(table, id)!;

    /// <summary>
    /// What a request should change. The price is positive and is taken off by make, so it must not
    /// be repeated in the goods; goods carry a sign, with -1 for one item given away.
    /// </summary>
    private sealed record Deal(C2S request, eCurrency currency, int price, (int id, long count)[] goods)
    {
        public Deal(C2S request, eCurrency currency, int price)
            : this(request, currency, price, [])
        {
        }

        /// <summary>
        /// For deals that cost nothing. The missing currency is what makes make skip the attempt
        /// with too little money.
        /// </summary>
        public Deal(C2S request, (int id, long count)[] goods)
            : this(request, eCurrency.None, 0, goods)
        {
        }
    }
}
