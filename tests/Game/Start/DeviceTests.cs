/*
 * Checks what the helpers make of a device: the API level in the system's name, the pictures of
 * the gallery, the order of versions, the choice of language and the answer to a permission. Phone
 * and Locale answer with fixed values in place of a device. AndroidHelper.device,
 * LanguageHelper.language and the UI culture are shared by all tests, so a test that replaces one
 * keeps the old value and puts it back before it asserts; a failed assertion then leaves nothing
 * behind for the next test.
 */
using System.Globalization;
using Engine.Hosting;
using Engine.Storage;
using Fernhoof.Services;
using Fernhoof.Unused;
using MurvexHelper;

namespace Fernhoof.Tests;

public class DeviceTests
{
    /// <summary>
    /// The number after the hyphen counts: the first case gives 33 and not the 13 before it. No
    /// hyphen, or no number after it, gives 0.
    /// </summary>
    [TestCase("Android OS 13 / API-33 (TP1A)", 33)]
    [TestCase("A system-7", 7)]
    [TestCase("A system", 0)]
    [TestCase("A system-new", 0)]
    public void theApiLevelIsReadFromTheSystemsName(string system, int level)
    {
        var device = AndroidHelper.device;
        AndroidHelper.device = new Phone(system);
        int found = AndroidHelper.getApiLevel();
        AndroidHelper.device = device;
        Assert.That(found, Is.EqualTo(level));
    }

    [Test]
    public void aDesktopCountsAsARecentPhone() => Assert.That(AndroidHelper.getApiLevel(), Is.GreaterThanOrEqualTo(33));

    [Test]
    public void theGalleryHasOnlyPicturesAndStopsAtTheLimit()
    {
        var device = AndroidHelper.device;
        AndroidHelper.device = new Phone("", "/a.PNG", "/film.mp4", "/b.jpeg", "/c.jpg");
        // A limit of 0 means no limit, so this call reads on until the gallery throws and must
        // still return the three pictures found before.
        var all = AndroidHelper.getAllGalleryImagePaths(0);
        var two = AndroidHelper.getAllGalleryImagePaths(2);
        AndroidHelper.device = device;
        Assert.That(all, Is.EqualTo(new[] { "file:////a.PNG", "file:////b.jpeg", "file:////c.jpg" }), "also when the gallery breaks off");
        Assert.That(two, Is.EqualTo(all[..2]));
    }

    /// <summary>
    /// Parts are compared as numbers, so 1.10 comes after 1.9. A beta comes before its own release
    /// but after any lower version, and a part that is missing or no number counts as 0.
    /// </summary>
    [TestCase("1.2.0-beta2", "1.2.0", -1)]
    [TestCase("1.2.0", "1.2.0-beta2", 1)]
    [TestCase("1.2.0-beta3", "1.2.0-beta2", 1)]
    [TestCase("1.3.0-beta1", "1.2.0", 1)]
    [TestCase("1.10", "1.9", 1)]
    [TestCase("1.2", "1.2.0", 0)]
    [TestCase("1.x", "1.0", 0)]
    public void versionsHaveAnOrder(string a, string b, int order) => Assert.That(IosHelper.CompareVersions(a, b), Is.EqualTo(order));

    [TestCase("hi/IN/Hindi", "de", eLanguage.Hi)]
    [TestCase("ms/MY/Malay", "de", eLanguage.En, Description = "the game does not speak it")]
    [TestCase("hi/IN", "de", eLanguage.De)]
    [TestCase("fr/FR/French", "de", eLanguage.De)]
    [TestCase("", "ja", eLanguage.En)]
    public void theDeviceDecidesOnTheLanguage(string answer, string system, eLanguage expected)
    {
        var language = LanguageHelper.language;
        var culture = CultureInfo.CurrentUICulture;
        using var morning = new KnownMorning(store: new MemoryPreferenceStore());
        using var host = new HeadlessHost();
        CultureInfo.CurrentUICulture = new CultureInfo(system);
        var plugin = new LocalePlugin { m_validLanguages = [eLanguage.En, eLanguage.De, eLanguage.Hi], service = new Locale(answer) };
        int answers = 0;
        // Locale answers within the call, so no frame has to run before the language is read.
        plugin.initialize(() => answers++);
        var chosen = LanguageHelper.language;
        (LanguageHelper.language, CultureInfo.CurrentUICulture) = (language, culture);
        Assert.That((chosen, answers), Is.EqualTo((expected, 1)));
    }

    [Test]
    public void aPermissionIsAskedOnce()
    {
        using var host = new HeadlessHost();
        var answers = new List<bool>();
        AndroidPermissions.check(answers.Add);
        host.Run(1f);
        Assert.That(answers, Is.EqualTo(new[] { true }));
        // The object that waited for the answer must have removed itself from the world.
        Assert.That(host.World.Find(nameof(AndroidPermissions)), Is.Null);
    }

    private sealed class Locale(string text) : ILocaleService
    {
        public void getCountry(Action<string> answer) => answer(text);

        public void getLanguage(Action<string> answer) => answer(text);
    }

    private sealed class Phone(string system, params string[] gallery) : IDevice
    {
        public string operatingSystem => system;

        public IEnumerable<string> images
        {
            get
            {
                foreach (string path in gallery)
                    yield return path;
                // Comes only after the last path has been handed out, so whoever stops earlier
                // never meets it.
                throw new IOException("The card was taken out.");
            }
        }

        public bool canLaunch(string packageName) => false;

        public NativeGallery.Permission checkGallery(NativeGallery.PermissionType type) => NativeGallery.Permission.Granted;

        public void saveImage(byte[] png, string album, string filename) { }

        public void share(string fullPath, string title, string description) { }

        public void requestGallery(Action<bool> answer) { }
    }
}
