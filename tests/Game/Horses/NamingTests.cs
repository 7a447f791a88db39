/*
 * Tests how a horse gets its name: what the naming window accepts, that the keyboard alone is
 * enough, and when the window opens by itself. It relies on HorseFixture for the farm and its
 * horses, and lets Host run after opening a window so that the window is ready for input.
 */
using Engine.Input;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class NamingTests : HorseFixture
{
    /// <summary>What is pasted may hold anything; what is kept fits on every card.</summary>
    [TestCase("Nutmeg", "Nutmeg")]
    [TestCase("Grandmother's Hat", "Grandmother's Hat")]
    [TestCase(" Moon Pie\t", " Moon Pie")]
    [TestCase("<size=99>", "‹size=99›")]
    [TestCase("\n", null)]
    [TestCase("", null)]
    [TestCase("  ", null)]
    public void aHorseGetsAnyNameThatCanBeRead(string typed, string? kept)
    {
        LocalMyHorse horse = Horses[0];
        string before = horse.name;
        // Stays null unless the window reports a name. A refused name thus leaves three traces:
        // the old name, no report, and a window that is still open.
        string? told = null;
        Ui.openHorseNamingWindow(horse.uuid, typed, name => told = name);
        Host.Run(0.6f);
        var window = Host.World.FindComponent<UIHorseNamingWindow>()!;
        window.onOk();
        Host.Run(0.6f);

        Assert.That(horse.name, Is.EqualTo(kept ?? before));
        Assert.That(told, Is.EqualTo(kept));
        Assert.That(Ui.isExistWindow(eResource.UIHorseNamingWindow), Is.EqualTo(kept is null));
    }

    [Test]
    public void aNameIsTypedWithoutTouchingTheField()
    {
        Ui.openHorseNamingWindow(Horses[0].uuid, "", null);
        Host.Run(0.6f);
        // Nothing is clicked first, so the field must take the keys as soon as the window is open,
        // and Enter must do what onOk does.
        Host.Type("Nutmeg");
        Host.Key(Key.Enter);

        Assert.That(Horses[0].name, Is.EqualTo("Nutmeg"));
    }

    [TestCase(true, false, Description = "a grown foal")]
    [TestCase(false, true, Description = "a horse that was bought or won")]
    public void aHorseIsNamedOnlyOnce(bool wasAsked, bool isAsked)
    {
        LocalMyHorse horse = Horses[0];
        Ui.openGameWindow<UIWindow>(new UIHorseCreateWindowData
        {
            resourceId = eResource.UIHorseCreateWindow,
            profileMode = eProfileMode.CreateHorse,
            horseUuid = horse.uuid,
            isNamed = wasAsked,
        });
        Host.Run(2f);

        // The naming window follows the introduction only if isNamed was false.
        Assert.That(Ui.isExistWindow(eResource.UIHorseNamingWindow), Is.EqualTo(isAsked));
    }
}
