/*
 * Checks when the farm lets its horses play on their own. A stub of the horses and the real
 * checker share one scene object, and the test reads from the stub what the checker last told it.
 * It goes through idling, a touch, a pause and idling again in one run, so each step starts from
 * the state the one before left.
 */
using Engine.Objects;
using Fernhoof.Farm;
using Fernhoof.Home;

namespace Fernhoof.Tests;

public class ScreenModeTests : InterfaceFixture
{
    /// <summary>Horses play on their own only while nobody touches the farm and no window is open.</summary>
    [Test]
    public void horsesPlayWhileThePlayerIsAway()
    {
        var horses = new Horses();
        var checker = new UIFarmScreenModeChecker();
        Host.World.Add(new SceneObject("Farm") { Components = [horses, checker] });
        checker.initialize();

        Host.Run(31f);
        Assert.That(horses.isSelfPlay, Is.True);

        Host.ClickAt(new(10f, 10f));
        Host.Run(5f);
        Assert.That(horses.isSelfPlay, Is.False);

        checker.pause(true);
        // Almost twice the 31 seconds that were enough before, so it is the pause that holds the
        // horses back and not too short a wait.
        Host.Run(60f);
        Assert.That(horses.isSelfPlay, Is.False);

        checker.pause(false);
        Host.Run(31f);
        Assert.That(horses.isSelfPlay, Is.True);
    }

    /// <summary>
    /// Keeps only the last value passed to playHorse; the other calls are accepted and do nothing.
    /// </summary>
    private sealed class Horses : Component, IFarmHorses
    {
        public bool isSelfPlay { get; private set; }

        public void playHorse(bool isSelfPlay) => this.isSelfPlay = isSelfPlay;

        public void setActivePlayHorse(bool isActive, bool isSelfPlay) { }

        public void moveHorseToFeedPosition(Action? arriveCallback) { }

        public void grownUpFoal() { }

        public void setEnableHorse(bool isEnabled) { }
    }
}
