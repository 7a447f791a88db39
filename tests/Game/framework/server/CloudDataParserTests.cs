/*
 * Checks that a cloud copy brings back both the server database and the preference flags, and that
 * a copy with an unreadable part is refused as a whole. start builds a new host with a
 * SampleServer and a SampleFlags, on which the static calls of CloudDataParser then work. Both
 * tests change gold and seen after the copy was taken, so a restored value differs from an
 * untouched one.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Storage;
using MurvexHelper;

namespace Fernhoof.Tests.Game.framework.server;

public class CloudDataParserTests
{
    private HeadlessHost m_host = null!;
    private SampleServer m_server = null!;
    private SampleFlags m_flags = null!;

    private int gold => m_server.getDB<PurseDB>("Purse").m_gold;

    [SetUp]
    public void start()
    {
        // Set before the services exist, so that what they keep stays in memory and no test sees
        // the preferences of another.
        PreferenceStore.Current = new MemoryPreferenceStore();
        m_host = new HeadlessHost();
        var home = new SceneObject("Services");
        m_server = home.AddComponent<SampleServer>();
        m_flags = home.AddComponent<SampleFlags>();
        m_host.World.Add(home);
        m_server.initialize(AESSettings.instance.db);
    }

    [TearDown]
    public void end() => m_host.Dispose();

    [Test]
    public void bringsDatabasesAndFlagsBack()
    {
        m_flags.setInt("seen", 3);
        byte[] copy = CloudDataParser.getCloudByteData();
        // Gold falls from 100 to 70 here, and the restore has to bring back 100.
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_flags.setInt("seen", 4);

        Assert.That(CloudDataParser.setCloudByteData(copy));

        Assert.That((gold, m_flags.getInt("seen")), Is.EqualTo((100, 3)));
    }

    [TestCase("db")]
    [TestCase("prefs")]
    [TestCase("all")]
    public void oneUnreadablePartChangesNothing(string part)
    {
        var data = JsonHelper.fromJson<CloudDataParser.Data>(CloudDataParser.getData())!;
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_flags.setInt("seen", 4);
        // Only one half is damaged, and the readable half must not be applied either. For "all"
        // the text itself is broken JSON, so the changed data goes unused.
        if (part == "db")
            data.db = "damaged";
        else
            data.prefs = "damaged";

        Assert.That(CloudDataParser.setData(part == "all" ? "{" : JsonHelper.toJson(data)), Is.False);
        Assert.That((gold, m_flags.getInt("seen")), Is.EqualTo((70, 4)));
    }

    /// <summary>
    /// Carries the single flag seen as JSON through the given crypto. Both methods must use the
    /// same shape, Flags, or the way back fails.
    /// </summary>
    private sealed class SampleFlags : PlayerPrefsHelper
    {
        public override string getCloudData(Crypto crypto) => JsonHelper.toJson(new Flags { seen = getInt("seen") }, crypto);

        public override void setCloudData(string data, Crypto crypto) =>
            setInt("seen", JsonHelper.fromJson<Flags>(data, crypto)!.seen);
    }

    private sealed class Flags
    {
        public int seen;
    }
}
