/*
 * Checks the preferences component and the bundle of named records on a memory store, with the
 * component placed in a scene so that static calls such as loading a bundle can reach it.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Storage;
using MurvexHelper;

namespace Fernhoof.Tests;

public class PreferenceTests
{
    private static readonly Crypto m_crypto = new("AAECAwQFBgcICQoLDA0ODw==", "EBESExQVFhcYGRobHB0eHw==");

    private HeadlessHost m_host = null!;
    private PlayerPrefsHelper m_prefs = null!;

    [SetUp]
    public void start()
    {
        PreferenceStore.Current = new MemoryPreferenceStore();
        m_host = new HeadlessHost();
        var home = new SceneObject("Preferences");
        m_prefs = home.AddComponent<PlayerPrefsHelper>();
        m_host.World.Add(home);
    }

    [TearDown]
    public void end() => m_host.Dispose();

    [Test]
    public void everySetSurvivesAKill()
    {
        Assert.That(m_prefs.getVector3("gate"), Is.EqualTo(Vector3.Zero), "nothing stored yet");
        m_prefs.setVector3("gate", new Vector3(1.5f, 0f, -2f));
        m_prefs.setBool(7, true);
        m_prefs.setInt("odd", 2);

        // No save is asked for before reopening, so each set must have written itself. The
        // component reads the new store through the static current one.
        PreferenceStore.Current = ((MemoryPreferenceStore)PreferenceStore.Current).Reopen();

        Assert.That(m_prefs.getVector3("gate"), Is.EqualTo(new Vector3(1.5f, 0f, -2f)));
        // A number key and its text are the same key. A stored 2 reads as false even though the
        // default is true.
        Assert.That((m_prefs.getBool("7"), m_prefs.getBool("odd", true)), Is.EqualTo((true, false)));
    }

    [Test]
    public void recordsComeBackUnderTheirNames()
    {
        var datas = new LocalDatas();
        datas.add("progress", new MissionProgress(4, 2));
        string text = LocalDatas.toJson(datas, m_crypto);

        // Damaged text is refused with false. Sound text is unpacked into the preferences, each
        // record under the name it was added with.
        Assert.That(LocalDatas.fromJson("damaged", m_crypto), Is.False);
        Assert.That(LocalDatas.fromJson(text, m_crypto));

        MissionProgress read = JsonHelper.fromJson<MissionProgress>(m_prefs.getString("progress"))!;
        // The second argument of 2 gives a list of two steps, both at 0.
        Assert.That((read.missionId, read.progressList), Is.EqualTo((4, new List<int> { 0, 0 })));
    }
}
