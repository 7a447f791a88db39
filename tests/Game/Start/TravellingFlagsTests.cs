/*
 * Checks that flags exported by getCloudData and read in by setCloudData replace those they name
 * and leave the others alone. The second device is played by putting an empty store into
 * PreferenceStore.Current between the two calls.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using MurvexHelper;

namespace Fernhoof.Tests;

public class TravellingFlagsTests
{
    private static readonly Crypto s_crypto = AESSettings.instance.db;

    [Test]
    public void aCopyOfTheGameBringsItsFlagsAndNothingElse()
    {
        using var morning = new KnownMorning();
        using var host = new HeadlessHost();
        var prefs = new GamePlayerPrefsHelper();
        host.World.Add(new SceneObject("Flags") { Components = [prefs] });
        prefs.setBool(PlayerPrefsKey.Sfx, false);
        prefs.setInt(PlayerPrefsKey.SpinCashBetCount, 4);
        string copy = prefs.getCloudData(s_crypto);

        PreferenceStore.Current = new MemoryPreferenceStore();
        // This flag was not set before the copy was made, so 3 must stay, while the 9 below must
        // give way to the copied 4.
        prefs.setInt(PlayerPrefsKey.GraphicQuality, 3);
        prefs.setInt(PlayerPrefsKey.SpinCashBetCount, 9);
        prefs.setCloudData(copy, s_crypto);

        Assert.That((prefs.getBool("sfx", true), prefs.getInt(PlayerPrefsKey.SpinCashBetCount), prefs.getInt(PlayerPrefsKey.GraphicQuality)), Is.EqualTo((false, 4, 3)));
        Assert.That(prefs.getBool(PlayerPrefsKey.ShowNarrativeScene, false), "never stored, but whoever has a farm has seen the story");
    }
}
