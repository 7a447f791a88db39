/*
 * Checks that a horse named from the pool changes its name with the language while one named by
 * the player keeps his, and that labels, saved data and a running race agree. GameLanguage.change
 * is what is tested; where a test only needs a language, it calls GameLanguage.use and then
 * reloads the texts. The language is shared by all tests, so English is put back after each one.
 */
using Engine.Canvas.Graphics;
using Engine.Hosting;
using Engine.Resources;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Look;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class HorseNameLanguageTests
{
    [TearDown]
    public void speakEnglish()
    {
        GameLanguage.use(eLanguage.En);
        GameTableHelper.instance.reloadTexts();
    }

    [Test]
    public void horsesFollowTheLanguageUntilThePlayerNamesThem()
    {
        // The templates of both assemblies are registered before the scene is loaded, so that it
        // can be built from them.
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(LookOptions).Assembly);
        using var host = new HeadlessHost();
        host.World.Scenes.Load("window/horse");
        host.Run(1.5f);
        var names = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        var horses = LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses();
        // Builds a new string from the letters of pool name 7, so the name has to be recognised by
        // its text and not by being the same object.
        string given = new([.. names.getName(7)!]);
        (horses[0].name, horses[1].name) = (given, "Old Tom");
        Label label = host.World.FindComponents<Label>().First();
        // Any label will do: it shows the name as plain text and has to follow the horse.
        label.Text = given;

        GameLanguage.change(eLanguage.De);
        string german = horses[0].name;
        Assert.That(german, Is.EqualTo(names.getName(7)).And.Not.EqualTo(given));
        Assert.That(label.Text, Is.EqualTo(german));
        Assert.That(horses[1].name, Is.EqualTo("Old Tom"));

        GameLanguage.change(eLanguage.En);
        Assert.That((horses[0].name, label.Text), Is.EqualTo((given, given)));
    }

    [Test]
    public void aPowerCutLeavesNoNamesOfTheOldLanguage()
    {
        using var visit = new FarmVisit();
        // Writes the English names first, so there is a saved state to compare with.
        visit.server.saveUsedDBs();
        var store = (MemoryPreferenceStore)PreferenceStore.Current;
        string before = store.Reopen().GetString(nameof(eDB.Horse), "");

        GameLanguage.change(eLanguage.De);

        // Opens what was stored without saving again, so changing the language must itself have
        // written both the language and the horses.
        MemoryPreferenceStore left = store.Reopen();
        Assert.That((eLanguage)left.GetInt(PlayerPrefsKey.Language, -1), Is.EqualTo(eLanguage.De));
        Assert.That(left.GetString(nameof(eDB.Horse), ""), Is.Not.EqualTo(before));
    }

    /// <summary>Else the board and the result of one race would call a horse by two names.</summary>
    [Test]
    public void runnersFollowItInTheMiddleOfARace()
    {
        LocalMyHorse horse = null!;
        // The callback runs while the race is being set up and gives one runner the name of the
        // player's horse, so both start out the same.
        using var race = new RiddenRace(change: data =>
        {
            horse = LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
            data.horseDatas[2].horseName = horse.name;
        });
        // Kept as text before the change, because the horse itself is renamed by it.
        string english = horse.name;

        GameLanguage.change(eLanguage.De);

        Assert.That(RaceHorseHelper.instance.getMyHorse()!.horseName, Is.EqualTo(horse.name).And.Not.EqualTo(english));
    }

    /// <summary>
    /// Runs once for each language that the enum knows.
    /// </summary>
    [Test]
    public void namesAreShortAndNoneComesTwice([Values] eLanguage language)
    {
        ShippedTables.load();
        GameLanguage.use(language);
        GameTableHelper.instance.reloadTexts();

        string[] names = [.. GameTableHelper.instance.getRowList<HorseNamePoolRow>(eTable.HorseNamePoolTable).Select(static row => row.name)];

        // Upper and lower case count as the same name. The doubled names themselves are collected,
        // so a failure lists them.
        Assert.That(names.GroupBy(static name => name, StringComparer.OrdinalIgnoreCase).Where(static same => same.Count() > 1).Select(static same => same.Key), Is.Empty);
        // A name of 20 letters still passes, one of 21 fails.
        Assert.That(names.Where(static name => name.Length > 20), Is.Empty, "The window for names holds 20 letters.");
    }
}
