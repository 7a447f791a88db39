/*
 * Checks the formatter that picks a word's form by number and language, with the forms listed
 * between bars in the text.
 */
using System.Globalization;
using MurvexHelper;

namespace Fernhoof.Tests;

public class PluralFormsTests
{
    /// <summary>
    /// Russian shows the rule best: 1 and 21 take the first form, 2 the second, and 0, 5 and 11 the
    /// third. French counts 0 as singular.
    /// </summary>
    [TestCase(eLanguage.En, "{0} {0:horse|horses}", "0 horses, 1 horse, 2 horses, 5 horses, 11 horses, 21 horses")]
    [TestCase(eLanguage.Ru, "{0} {0:лошадь|лошади|лошадей}", "0 лошадей, 1 лошадь, 2 лошади, 5 лошадей, 11 лошадей, 21 лошадь")]
    [TestCase(eLanguage.Fr, "{0} {0:cheval|chevaux}", "0 cheval, 1 cheval, 2 chevaux, 5 chevaux, 11 chevaux, 21 chevaux")]
    [TestCase(eLanguage.Jp, "{0}頭", "0頭, 1頭, 2頭, 5頭, 11頭, 21頭")]
    public void WordsAgreeWithTheirNumber(eLanguage language, string text, string expected)
    {
        var forms = new PluralForms(language);
        Assert.That(string.Join(", ", new[] { 0, 1, 2, 5, 11, 21 }.Select(number => string.Format(forms, text, number))), Is.EqualTo(expected));
    }

    [Test]
    public void NumbersMayBeWrittenAlready()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("ru-RU");
        // The number arrives as text with a group separator, and must still be read as 1021, which
        // ends in 21 and takes the first form.
        string written = 1021.ToString("N0", CultureInfo.CurrentCulture);
        Assert.That(string.Format(new PluralForms(eLanguage.Ru), "{0:день|дня|дней}", written), Is.EqualTo("день"));
    }
}
