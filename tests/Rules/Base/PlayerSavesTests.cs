/*
 * Checks that values of several types come back from the encrypted saves, and that a missing or
 * damaged entry gives the caller's default.
 */
using Engine.Storage;
using Fernhoof.Base;

namespace Fernhoof.Tests;

public class PlayerSavesTests
{
    [SetUp]
    public void start() => PreferenceStore.Current = new MemoryPreferenceStore();

    [Test]
    public void valuesComeBackAndSpoiltOnesCountAsNeverWritten()
    {
        var date = new DateTime(2024, 5, 6, 7, 8, 9);
        PlayerSaves.EncryptInt(7, "betGold");
        PlayerSaves.EncryptDateTime(date, "date");
        PlayerSaves.EncryptString("Ångström", "name");
        PlayerSaves.EncryptChar('ß', "letter");
        // With the old key kept, both keys must read 7 afterwards.
        Assert.That(PlayerSaves.MigratePrefKey("betGold", "copy", deleteOldKey: false));

        Assert.That((PlayerSaves.DecryptInt("betGold", 1), PlayerSaves.DecryptInt("copy", 1), PlayerSaves.DecryptInt("isPlay", 1)),
            Is.EqualTo((7, 7, 1)));
        Assert.That((PlayerSaves.DecryptDateTime("date", default), PlayerSaves.DecryptString("name", ""), PlayerSaves.DecryptChar("letter", 'x')),
            Is.EqualTo((date, "Ångström", 'ß')));
        // The stored text must not show the plain value.
        Assert.That(PreferenceStore.Current.GetString("betGold", ""), Does.Not.Contain("7}"));

        // Plain JSON put in place of the encrypted text is not accepted, so the default of 1 comes
        // back instead of 9000.
        PreferenceStore.Current.SetString("betGold", "{\"x\":9000}");
        Assert.That(PlayerSaves.DecryptInt("betGold", 1), Is.EqualTo(1));
    }
}
