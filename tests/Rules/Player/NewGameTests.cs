/*
 * Checks what a player has right after the start and that the server can answer what the screens
 * send. RulesGame.started() gives a game whose first horse is already born, while new RulesGame()
 * gives one without that step. Requests go through ask, which hands back the typed answer or null.
 */
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Player;

namespace Fernhoof.Tests;

public class NewGameTests
{
    [Test]
    public void aNewGameCanBePlayedAtOnce()
    {
        using var game = RulesGame.started();

        Assert.Multiple(() =>
        {
            Assert.That(game.db<HorseDB>(eDB.Horse).getHorseCountCurrent(), Is.EqualTo(2));
            Assert.That(game.db<HorseDB>(eDB.Horse).offers.count, Is.EqualTo(4));
            Assert.That(game.gold, Is.GreaterThan(0));
            Assert.That(game.ask<S2C_Login>(new C2S_Login())?.farmResourceId, Is.GreaterThan(0));
        });
    }

    [Test]
    public void askingForASecondNewGameChangesNothing()
    {
        using var game = RulesGame.started();
        // The snapshot is compared as a whole, so a second gift of gold, a horse or an item would
        // show. The answer must still name the horse the player already has.
        string before = game.snapshot();

        var again = game.ask<S2C_FirstBorn>(new C2S_FirstBorn());

        Assert.That(again?.horse.uuid, Is.EqualTo(game.horse.uuid));
        Assert.That(game.snapshot(), Is.EqualTo(before));
    }

    [Test]
    public void everyRequestThatScreensSendHasAHandler()
    {
        using var game = new RulesGame();

        // The list is exact in both directions: a new request without a handler fails here, and so
        // does giving one of these two a handler without removing it.
        Assert.That(game.server.getUnhandled(), Is.EquivalentTo(new[] { eProtocol.AddHorse, eProtocol.UseInitMateChanceTicket }));
    }
}
