using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Tests;

public class CountdownTests
{
    [Test]
    public void aTimerThatEndsHasTheServerFinishIt()
    {
        using var game = RulesGame.started();
        var farm = game.add<Farm>();
        var timers = game.add<GameCoolTimeHelper>();
        timers.initialize();
        ItemHelper.instance.Dispose();
        ItemHelper.instance.addRange(game.db<HorseDB>(eDB.Horse).horses.getHorses());

        game.server.requestStartHorseEvent(game.horse.uuid, "", eItemEvent.Rent);
        Assert.That(timers.findCoolTime(game.horse.uuid, (int)eItemEvent.Rent), Is.Not.Null);
        Assert.That(farm.ended, Is.Empty);

        game.clock.Advance(TimeSpan.FromDays(10));
        timers.initialize();
        timers.requestGetHorseCoolTime();
        Assert.That(farm.ended, Has.Member((game.horse.uuid, eItemEvent.Rent)));
    }

    private sealed class Farm : Component, IFarmTimers
    {
        public List<(string, eItemEvent)> ended { get; } = [];

        public void requestEndHorseEvent(string uuid, eItemEvent itemEvent, Action<eItemEvent, object?>? callback) =>
            ended.Add((uuid, itemEvent));

        public void requestResetShopHorses(bool isFree)
        {
        }

        public void requestAddHorseCondition(string horseUuid, float value, Action<eItemEvent, object?>? callback)
        {
        }
    }
}
