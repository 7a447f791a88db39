/*
 * Checks the shipped text table against the labels in code, and the helpers that turn numbers into
 * words. Tables and language are shared by the whole process, so the tables are loaded before each
 * test and English is restored after it.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class StringHelperTests
{
    [SetUp]
    public void load() => ShippedTables.load();

    [TearDown]
    public void speakEnglish()
    {
        GameLanguage.use(eLanguage.En);
        GameTableHelper.instance.reloadTexts();
    }

    /// <summary>Two labels with one number would show the same text.</summary>
    [Test]
    public void everyLabelHasATextOfItsOwn()
    {
        eString[] labels = [.. Enum.GetValues<eString>().Where(static label => label != eString.None)];
        Assert.That(labels.Select(label => (int)label), Is.Unique);
        Assert.That(labels.Where(label => GameTableHelper.instance.getRow<StringRow>(eTable.String, (int)label) is null), Is.Empty);
    }

    /// <summary>A text names a button by its code, such as {label_gallop}; the build puts the button's words there.</summary>
    [Test]
    public void noBuiltTextHoldsTheCodeOfAnother([Values] eLanguage language)
    {
        GameLanguage.use(language);
        GameTableHelper.instance.reloadTexts();
        // An empty table would pass the search for codes, so it is ruled out first.
        Assert.That(GameTableHelper.instance.getRowList<StringRow>(eTable.String).Select(static row => row.text), Is.Not.Empty.And.None.Matches(@"\{[a-z]"));
    }

    /// <summary>
    /// 75.678 s is one minute and 15.678 s. The hundredths are cut off, not rounded, which gives
    /// .67 and not .68.
    /// </summary>
    [TestCase(75.678f, "01:15.67")]
    [TestCase(0f, "00:00.00")]
    [TestCase(3599.5f, "59:59.50")]
    public void raceTimes(float seconds, string text) => Assert.That(StringHelper.getRaceTime(seconds), Is.EqualTo(text));

    [Test]
    public void countsAndEffects()
    {
        Assert.That(StringHelper.toCount(3, 3), Is.EqualTo("×3"));
        Assert.That(StringHelper.toCount(2, 5), Is.EqualTo("×2–5"));
        // 0.29f lies slightly below 0.29, so a percentage that is carelessly cut off could come
        // out as 28.
        Assert.That(StringHelper.getBuildingEffect(eFarmHouse.FoalHouse, 0.29f), Does.Contain("29"));
        Assert.That(StringHelper.get(eItem.Currency, 123456789), Is.Empty);
    }
}
