/*
 * Checks who owns which horse, what a sale pays and which horse becomes the current one when
 * another leaves. HorseDB keeps the player's horses and the shop's offers in separate lists, and
 * the tests move horses between or out of them, through requests or directly, to see that the two
 * never mix. The last test needs no game and works on a bare HorseDB.
 */
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Horses;

namespace Fernhoof.Tests;

public class HorseTradeTests
{
    private static HorseDB horses(RulesGame game) => game.db<HorseDB>(eDB.Horse);

    [Test]
    public void aSalePaysForTheFameOfTheHorseToo()
    {
        using var game = RulesGame.started();
        int plain = HorsePrices.findSellPrice(game.horse)!.Value;
        game.horse.totalReward = 104_999;
        int famous = HorsePrices.findSellPrice(game.horse)!.Value;
        Assert.That(famous, Is.GreaterThan(plain));

        long gold = game.gold;
        game.ask<S2C_SellHorse>(new C2S_SellHorse { horseUuid = game.horse.uuid });
        Assert.That(game.gold - gold, Is.EqualTo(famous));
    }

    [Test]
    public void whatTheShopOffersIsNeverThePlayers()
    {
        using var game = RulesGame.started();
        string[] offered = [.. horses(game).offers.getHorses().Select(static horse => horse.uuid)];
        // The list is copied first, because each sale removes a horse from the one being walked
        // through.
        foreach (LocalMyHorse own in horses(game).horses.getHorses().ToArray())
            game.ask<S2C_SellHorse>(new C2S_SellHorse { horseUuid = own.uuid });
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        Assert.That(game.horse, Is.Null);
        Assert.That(game.ask<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = offered[0] }), Is.Null);
    }

    [Test]
    public void anOlderSaveIsMended()
    {
        using var game = RulesGame.started();
        LocalMyHorse[] own = [.. horses(game).horses.getHorses()];
        LocalMyHorse offer = horses(game).offers.getHorses()[0];
        // Builds a save in which an offer stands first among the player's horses and the current
        // horse is missing. Loading must bring the offers back to four and choose one of the
        // player's own.
        horses(game).offers.delete(offer.uuid);
        horses(game).horses.getHorses().Insert(0, offer);
        horses(game).horses.getHorses().RemoveAll(horse => horse == game.horse);
        game.restart();

        Assert.That(horses(game).offers.count, Is.EqualTo(4));
        Assert.That(own.Select(static horse => horse.uuid), Does.Contain(game.horse.uuid));
    }

    /// <summary>Whoever leaves, a grown horse looks after the farm.</summary>
    [Test]
    public void aFoalTakesOverOnlyWhenItIsAlone()
    {
        var stable = new HorseDB();
        // The second foal stands before the adult, so choosing simply the next in the list would
        // fail the first check.
        LocalMyHorse[] all = [new(), new(), new() { horseBio = eHorseBio.Adult }];
        foreach (LocalMyHorse horse in all)
            stable.createHorse(horse, horse == all[0]);
        stable.deleteHorse(all[0].uuid);
        Assert.That(stable.getCurHorse(), Is.SameAs(all[2]));
        stable.deleteHorse(all[2].uuid);
        Assert.That(stable.getCurHorse(), Is.SameAs(all[1]));
    }
}
