/*
 * Checks that options outlive a restart, that the graphic quality acts on a running farm, and that
 * the language follows the culture of the desktop. A restart is played by reopening the preference
 * store and resetting the singletons, so that the new OptionHelper knows only what was stored.
 */
using System.Globalization;
using Engine.Hosting;
using Engine.Objects;
using Engine.Rendering;
using Engine.Storage;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SettingsTests
{
    [Test]
    public void optionsHoldAfterARestart()
    {
        var store = new MemoryPreferenceStore();
        PreferenceStore.Current = store;
        NonMonoSingletons.resetAll();
        OptionHelper.instance.initialize();
        Assert.That((OptionHelper.instance.isBgmOn, OptionHelper.instance.graphicQuality), Is.EqualTo((true, eGraphicQuality.Medium)));
        OptionHelper.instance.setBgmOn(false);
        OptionHelper.instance.setGraphicQuality(eGraphicQuality.Low);

        PreferenceStore.Current = store.Reopen();
        NonMonoSingletons.resetAll();
        using var host = new HeadlessHost();
        var home = new SceneObject("Sound");
        SampleSounds sounds = SampleSounds.addTo(home);
        // The sounds join the world before the options are initialized, so the check below shows
        // that loading alone pauses the music, without a call to setBgmOn.
        host.World.Add(home);
        OptionHelper.instance.initialize();

        Assert.That((sounds.isPauseBgm, sounds.isPauseSfx), Is.EqualTo((true, false)));
        Assert.That(OptionHelper.instance.graphicQuality, Is.EqualTo(eGraphicQuality.Low));
        OptionHelper.instance.setGraphicQuality(eGraphicQuality.Medium);
    }

    [Test]
    public void qualityChangesTheFarmAtOnce()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        // The owner is kept, so both checks look at the same object, active or not.
        SceneObject effects = visit.host.World.FindComponent<PostVolume>(includeInactive: true)!.Owner;
        OptionHelper.instance.setGraphicQuality(eGraphicQuality.Low);
        Assert.That(effects.ActiveSelf, Is.False);
        OptionHelper.instance.setGraphicQuality(eGraphicQuality.Medium);
        Assert.That(effects.ActiveSelf);
    }

    [TestCase("ko-KR", eLanguage.Kr)]
    [TestCase("zh-TW", eLanguage.Tw)]
    [TestCase("zh-CN", eLanguage.Cn)]
    [TestCase("zh", eLanguage.En)]
    [TestCase("hi-IN", eLanguage.En)]
    [TestCase("pt-BR", eLanguage.Pt)]
    public void textsFollowTheDesktop(string culture, eLanguage language) =>
        Assert.That(LanguageHelper.getLanguage(CultureInfo.GetCultureInfo(culture)), Is.EqualTo(language));
}
