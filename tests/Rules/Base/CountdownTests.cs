/*
 * Lets a horse's rental run out on the clock and checks that the client's timers report it in
 * timesUp.
 */
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Tests;

public class CountdownTests
{
    [Test]
    public void aTimerThatEndsHasTheServerFinishIt()
    {
        using var game = RulesGame.started();
        var timers = game.add<GameCoolTimeHelper>();
        timers.initialize();
        // ItemHelper is reached through a static instance, so it is emptied before this game's
        // horses go in.
        ItemHelper.instance.Dispose();
        ItemHelper.instance.addRange(game.db<HorseDB>(eDB.Horse).horses.getHorses());

        game.server.requestStartHorseEvent(game.horse.uuid, "", eItemEvent.Rent);
        Assert.That(timers.findCoolTime(game.horse.uuid, (int)eItemEvent.Rent), Is.Not.Null);
        Assert.That(game.timesUp, Is.Empty);

        game.clock.Advance(TimeSpan.FromDays(10));
        // Set up anew after the jump, before the horses' timers are asked for.
        timers.initialize();
        timers.requestGetHorseCoolTime();
        Assert.That(game.timesUp, Has.Member((game.horse.uuid, eItemEvent.Rent)));
    }
}
