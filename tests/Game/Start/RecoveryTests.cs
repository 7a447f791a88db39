using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Items;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A farm that reads but breaks the game can be left for an earlier day.</summary>
public class RecoveryTests
{
    private string m_folder = null!;

    private string save => Path.Combine(m_folder, "save");

    [SetUp]
    public void start() => m_folder = Directory.CreateTempSubdirectory("fernhoof").FullName;

    [TearDown]
    public void clean() => Directory.Delete(m_folder, recursive: true);

    [Test]
    public void afterTwoFailedStartsEarlierDaysAreOffered()
    {
        playDay(gold: 1234);
        File.SetLastWriteTime(save, new DateTime(2026, 5, 3, 20, 0, 0));
        playDay(gold: 77);

        for (int i = 0; i < 2; i++)
        {
            using var broken = new StartedGame(new FilePreferenceStore(save));
            Assert.That(broken.reach("Farm_UI"), $"nothing is asked at start {i}");
            global::Engine.Diagnostics.Log.Error("The farm is broken", new InvalidOperationException());
            broken.host.Run(10f);
            broken.quit();
        }

        using (var game = new StartedGame(new FilePreferenceStore(save)))
        {
            Assert.That(game.host.RunUntil(() => game.host.CanTouch("Copy0/Take"), 5f));
            game.host.Run(1f);
            game.host.Click("Copy0/Take");
            Assert.That(game.reach("Farm_UI"));
            Assert.That(gold, Is.EqualTo(1234));
            game.host.Run(10f);
        }

        using var next = new StartedGame(new FilePreferenceStore(save));
        Assert.That(next.reach("Farm_UI"), "all is well again");
    }

    private static long gold => LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count;

    private void playDay(int gold)
    {
        using var game = new StartedGame(new FilePreferenceStore(save));
        if (!game.reach("Farm_UI"))
            game.enterFarm();
        LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item)).findCurrency(eCurrency.Gold)!.count = gold;
        game.host.Run(8f);
        game.quit();
    }
}
