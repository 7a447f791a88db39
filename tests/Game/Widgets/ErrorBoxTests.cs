/*
 * Checks what happens after an error is logged: the report is kept in a file, its folder can be
 * shown, and the player can leave the game even when other layers cover the screen. Log.Error
 * reaches the player only after GameExceptionHelper has been initialized, so the tests do that
 * first and forget resets the singletons afterwards.
 */
using Engine.Diagnostics;
using Engine.Hosting;
using Engine.Input;
using Fernhoof.Client;
using MurvexHelper;

namespace Fernhoof.Tests;

public class ErrorBoxTests : InterfaceFixture
{
    [TearDown]
    public void forget() => NonMonoSingletons.resetAll();

    [Test]
    public void aReportThatNobodyReceivesIsKept()
    {
        string file = GameExceptionHelper.saveReport("no horse", "in the stable")!;
        Assert.That(File.ReadAllText(file), Does.Contain("no horse").And.Contains("in the stable"));
        File.Delete(file);
    }

    [Test]
    public void theFolderOfAKeptReportIsShown()
    {
        string? shown = null;
        var opener = Desktop.Opener;
        // Notes the link in place of opening it, and reports success because the noted link is not
        // null.
        Desktop.Opener = link => (shown = link) is not null;
        GameExceptionHelper.instance.initialize("", Crypto.empty());

        Log.Error("Frame", new InvalidOperationException("no horse"));
        Host.Run(1f);
        Host.Click("Ok");
        // Put back before the assertion, which throws when it fails and would leave the
        // replacement to later tests.
        Desktop.Opener = opener;

        Assert.That(Directory.GetFiles(shown!).Select(File.ReadAllText), Has.Some.Contains("no horse"));
        Directory.Delete(shown!, recursive: true);
    }

    /// <summary>An error may come while a loading screen and the waiting layer cover everything, and leave them there.</summary>
    [TestCase("Ok", true)]
    [TestCase("Cancel", true)]
    [TestCase("", false)]
    public void thePlayerAlwaysGetsOutOfABrokenGame(string button, bool isCovered)
    {
        GameExceptionHelper.instance.initialize("help@example.org", Crypto.empty());
        if (isCovered)
        {
            // Nothing in the test takes the loader or the waiting layer away, so the error box has
            // to be usable in spite of both.
            UISceneLoader.create("UI/Prefab/UIStartAppSceneLoader")!.fadeOut(static () => { });
            UIScene.instance()!.setActiveWait(true, "Loading");
            Host.Run(1f);
        }

        Log.Error("Frame", new InvalidOperationException("no horse"));
        Host.Run(1f);
        Assert.That(Host.World.HasQuit, Is.False, "the player is asked first");
        // Without a button name the Escape key is the way out.
        if (button.Length > 0)
            Host.Click(button);
        else
            Host.Key(Key.Escape);
        Assert.That(Host.RunUntil(() => Host.World.HasQuit, 2f));
    }
}
