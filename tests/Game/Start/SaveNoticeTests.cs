using Engine.Input;
using Engine.Storage;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>The disk is full from some moment on: the player hears of it once, and where he has the time to read it.</summary>
[Category("Slow")]
public class SaveNoticeTests
{
    private const string Result = "click Return";
    private const string Home = "click Farm";

    /// <summary>Longer than the game plays without a save.</summary>
    private const float Minute = 65f;

    private static readonly string[] s_race = [.. File.ReadAllLines(Path.Combine(SourceTree.Root, "tests", "road.script")).SkipWhile(static line => line != "# Another race")];

    /// <param name="moment">What the player does next when saving begins to fail.</param>
    /// <param name="rest">After this he can be told.</param>
    [TestCase("click Race", Result)]
    [TestCase("click Go", Result)]
    [TestCase("press", Result)]
    [TestCase(Result, Result)]
    [TestCase(Home, Home)]
    public void thePlayerIsToldOnceAndNeverDuringARace(string moment, string rest)
    {
        var store = new MemoryPreferenceStore();
        using var game = new StartedGame(store);
        game.enterFarm();
        game.play(until(moment));
        store.FailsToWrite = true;
        game.play(until(rest).Skip(until(moment).Length).Append(rest));

        Assert.That(isTold(game), "at the first rest");
        game.host.Run(1f);
        game.host.Key(Key.Escape);
        game.host.Run(1f);
        if (rest != Home)
            game.play(["wait Farm", Home]);
        Assert.That(game.reach("Farm_UI"));
        Assert.That(isTold(game), Is.False, "he knows");

        store.FailsToWrite = false;
        game.host.Run(Minute);
        store.FailsToWrite = true;
        Assert.That(isTold(game), "it has worked in between");
    }

    [Test]
    public void whatIsOverNeedsNoNotice()
    {
        var store = new MemoryPreferenceStore();
        using var game = new StartedGame(store);
        game.enterFarm();
        game.play(until("click Go"));
        store.FailsToWrite = true;
        game.play(until(Result).Skip(until("click Go").Length));
        Assert.That(store.IsFailing);

        store.FailsToWrite = false;
        game.play([Result, "wait Farm", Home]);
        Assert.That(isTold(game), Is.False);
        Assert.That(store.IsFailing, Is.False);
    }

    private static string[] until(string line) => [.. s_race.TakeWhile(each => each != line)];

    private static bool isTold(StartedGame game) => game.host.RunUntil(() => game.host.World.FindComponents<UIMsgBox>().Any(static box => box.txtBody?.Text == StringHelper.get("save_failed")), Minute);
}
