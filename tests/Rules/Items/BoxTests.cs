/*
 * Checks how boxes are drawn, opened and kept, mostly by sending requests to a running rules game
 * and then reading its databases. A box is an item with a uuid, and a slot of the box house points
 * at it through horseUuid. Opening with ShopOpen pays at once, while the plain request depends on
 * the state the box is in. Restarts in the middle of a test show what a saved farm keeps and what
 * it puts right while loading.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Races;
using Fernhoof.Season;

namespace Fernhoof.Tests;

public class BoxTests
{
    [Test]
    public void aBoxesTotalIsSplitByGrade()
    {
        // The rate belongs to the grade, not to the entry. Of 10, the 60 gives 6 to both entries
        // of grade 1 together and the 30 gives 3 to grade 2; the one left over lands on the first
        // entry, hence 4, 3, 3.
        List<ProtocolGetBoxItem.Data> entries = [entry(1, 60), entry(1, 60), entry(2, 30)];

        BoxDraw.splitTotal(entries, spareRate: 10f, total: 10);

        Assert.That(entries.Select(item => item.itemCount), Is.EqualTo(new[] { 4, 3, 3 }));

        static ProtocolGetBoxItem.Data entry(int grade, float rate) => new() { itemGrade = grade, itemCountRate = rate };
    }

    [Test]
    public void everyBoxHoldsItsTotalAndNothingTwice()
    {
        using var game = RulesGame.started();
        foreach (var box in GameTableHelper.instance.getRowList<ItemBoxRow>(eTable.ItemBox))
        {
            // Repeated so that a rule which breaks just in some draws has a chance to show.
            for (int i = 0; i < 200; i++)
            {
                var entries = BoxDraw.draw(box);
                Assert.That(entries, Has.Count.EqualTo(box.getItem), $"box {box.id}");
                Assert.That(entries!.Select(entry => entry.itemId), Is.Unique, $"box {box.id}");
                Assert.That(entries!.Sum(entry => entry.itemCount), Is.EqualTo(box.itemTotal), $"box {box.id}");
            }
        }
    }

    [Test]
    public void gearAtItsTopIsDrawnTooThoughNothingMakesItBetter()
    {
        using var game = RulesGame.started();
        ItemDB items = game.db<ItemDB>(eDB.Item);
        var tables = GameTableHelper.instance;
        // Whatever can be drawn is owned at the top level beforehand, so the chest has no card
        // left that could improve anything.
        foreach (ItemRandRow row in tables.getRowList<ItemRandRow>(eTable.ItemRand))
            items.grant(tables.getRow<ItemRow>(eTable.Item, row.itemId)!, 1000).level = tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable).MaxLevel;

        LocalBaseItem chest = items.addByItemId((int)eItem.Box, 1, 8001, 0, 1);
        // Gold is taken out of the answer because itemTotal counts the other entries alone.
        var cards = game.ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = chest.uuid, eOpenType = eBoxOpenType.ShopOpen })!
            .boxItems.FindAll(entry => entry.itemId != (int)eCurrency.Gold);

        Assert.That(cards.Sum(entry => entry.itemCount), Is.EqualTo(tables.getRow<ItemBoxRow>(eTable.ItemBox, 8001)!.itemTotal));
        // Refused although the cards have just arrived, as the gear is at MaxLevel. The request
        // carries the item id in shopRowId.
        Assert.That(game.ask<S2C_UpgradeEquipItem>(new C2S_UpgradeEquipItem { shopRowId = cards[0].itemId }), Is.Null);
    }

    [Test]
    public void aStarterBoxFillsAgain()
    {
        using var game = RulesGame.started();
        var slot = BoxRules.findBoxHouse(game.db<FarmDB>(eDB.Farm))!.slotList[0];
        string box = slot.horseUuid;

        var opened = game.ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = box });

        Assert.That(opened?.boxItems, Is.Not.Empty);
        // The slot still points at the same box, which is now counting down; that is why the
        // second request gets null.
        Assert.That((slot.horseUuid, game.db<ItemDB>(eDB.Item).findByUuid(box)?.itemEvent), Is.EqualTo((box, eItemEvent.Opening)));
        Assert.That(game.ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = box }), Is.Null, "not ready yet");
    }

    [Test]
    public void aPlaceIsFreeWhenItsChestIsGone()
    {
        using var game = RulesGame.started();
        ItemRow chestRow = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 8001)!;
        LocalBaseItem chest = BoxRules.place(game.db<FarmDB>(eDB.Farm), game.db<ItemDB>(eDB.Item), chestRow)!;
        Assert.That(game.ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = chest.uuid, eOpenType = eBoxOpenType.ShopOpen }), Is.Not.Null);
        Assert.That(places().Count(slot => slot.horseUuid == chest.uuid), Is.Zero);

        // A saved farm on which chests were lost.
        int free = places().Count(static slot => slot.isFree);
        // New uuids with no item behind them make the slots look taken. The filter tests a slot
        // just before the loop changes it, so filling one doesn't disturb the rest.
        foreach (LocalSlot slot in places().Where(static slot => slot.isFree))
            slot.horseUuid = LocalBaseItem.newUuid();
        game.restart();

        Assert.That(free, Is.GreaterThan(0));
        Assert.That(places().Count(static slot => slot.isFree), Is.EqualTo(free));

        // Looked up at each call, so the count after the restart comes from the loaded farm and
        // not from a list held since before.
        List<LocalSlot> places() => BoxRules.findBoxHouse(game.db<FarmDB>(eDB.Farm))!.slotList;
    }

    /// <summary>The game may end between the gift and its opening, also when it is given again.</summary>
    [Test]
    public void aChestThatWasNeverOpenedWaitsAmongThePresents()
    {
        using var game = RulesGame.started();
        int starterBoxes = game.db<ItemDB>(eDB.Item).findItems((int)eItem.Box).Count;
        game.db<ItemDB>(eDB.Item).grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 8005)!, 2);
        game.restart();
        // Taken but not opened: after the restart the chest must be a present again, which is why
        // the loop below still finds two.
        take();
        game.restart();

        for (int left = 1; left >= 0; left--)
        {
            LocalBaseItem chest = take();
            Assert.That(game.ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = chest.uuid, eOpenType = eBoxOpenType.ShopOpen })?.boxItems, Is.Not.Empty);
            game.restart();
            Assert.That(game.ask<S2C_GetSeasonPresents>(new C2S_GetSeasonPresents())!.presents, Has.Count.EqualTo(left));
        }

        // Neither the opened chests nor the one taken in vain may stay behind as items.
        Assert.That(game.db<ItemDB>(eDB.Item).findItems((int)eItem.Box), Has.Count.EqualTo(starterBoxes));

        LocalBaseItem take() => game.ask<S2C_TakeSeasonPresents>(new C2S_TakeSeasonPresents { index = 0 })!.items[0].item;
    }

    [Test]
    public void aChestThatARaceGivesCanBeOpenedAtOnce()
    {
        using var game = RulesGame.started();
        RaceRow race = GameTableHelper.instance.getRowList<RaceRow>(eTable.Race)
            .First(static row => BundleRules.findFirst(row.clearRewardBundleId) is { row.parentsType: (int)eItem.Box });
        // The reward is asked for on the strength of this record; no race is run.
        game.db<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord.incRecord(1, 1, race.id, 1);

        LocalBaseItem chest = game.ask<S2C_ReceiveResultRewardItem>(new C2S_ReceiveResultRewardItem { raceId = race.id })!.rewards[0];

        Assert.That(game.ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = chest.uuid })?.boxItems, Is.Not.Empty);
        // The text is what a failure would mean: a chest from a race pays once.
        Assert.That(game.ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = chest.uuid }), Is.Null, "it pays again");
    }
}
