/*
 * Loads the options scene in a headless host, switches the language to Korean and back by clicks,
 * and compares the label texts of the three stages.
 */
using Engine.Canvas.Graphics;
using Engine.Hosting;
using Engine.Resources;
using Fernhoof.Look;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class LanguageChoiceTests
{
    [Test]
    public void AnotherLanguageShowsAtOnceAndTheWindowStaysOpen()
    {
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(LookOptions).Assembly);
        using var host = new HeadlessHost();
        host.World.Scenes.Load("window/options");
        host.Run(1.5f);
        // Taken after 1.5 seconds of running and before the first click, as the measure for both
        // later readings.
        string[] english = texts();

        host.Click("Language");
        host.Run(0.5f);
        host.Click("Kr");
        host.Run(0.5f);
        string[] korean = texts();
        host.Click("Language");
        host.Run(0.5f);
        host.Click("En");
        host.Run(0.5f);

        Assert.That(korean, Does.Contain("설정").And.Contain("한국어"));
        // One text shared by both languages, even a bare number on a label, would fail this.
        Assert.That(korean.Intersect(english), Is.Empty, "Nothing stays English.");
        Assert.That(texts(), Is.EqualTo(english), "The way back is the same.");

        string[] texts() => [.. host.World.FindComponents<Label>().Select(static label => label.Text!)];
    }
}
