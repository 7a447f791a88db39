using Engine.Canvas;
using Engine.Input;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class FullScreenTests
{
    [SetUp]
    public void watch() => Screen.FullAsked += fill;

    [TearDown]
    public void leave()
    {
        Screen.FullAsked -= fill;
        Screen.IsFull = false;
    }

    /// <summary>The key works while the options are open. Their switch then leads back with one click.</summary>
    [Test]
    public void theSwitchKnowsWhatTheKeyDid()
    {
        using var race = new RiddenRace();
        UIRaceScene.openOptions();
        race.host.Run(1f);
        race.host.Key(Key.F11);
        Assert.That(Screen.IsFull);

        race.host.Click("FullScreen/Toggle");

        Assert.That(Screen.IsFull, Is.False);
    }

    private static void fill(bool isFull) => Screen.IsFull = isFull;
}
