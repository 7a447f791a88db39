/*
 * Checks that a cloud copy, which holds the databases and the flags together, comes back whole or
 * not at all. Each test takes a copy at 100 gold, then spends 30 and sets a flag to 4, so the pair
 * of gold and flag tells which game is there. CloudDataParser is handed neither server nor flags,
 * so both components must be in the world before it is called.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Storage;
using Fernhoof.Base;
using MurvexHelper;

namespace Fernhoof.Tests;

public class CloudDataParserTests
{
    private HeadlessHost m_host = null!;
    private SampleServer m_server = null!;
    private SampleFlags m_flags = null!;

    /// <summary>
    /// Looks the database up at each call, so a restore that puts another object in its place is
    /// still seen.
    /// </summary>
    private int gold => m_server.getDB<PurseDB>("Purse").m_gold;

    [SetUp]
    public void start()
    {
        // Comes before the components are made, so that what they read and write stays in memory.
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
        // The copy dates from before the spending. If the sound half were restored despite the
        // damaged one, gold would be back at 100 or the flag would no longer be 4.
        var data = JsonHelper.fromJson<CloudDataParser.Data>(CloudDataParser.getData())!;
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_flags.setInt("seen", 4);
        if (part == "db")
            data.db = "damaged";
        else
            data.prefs = "damaged";

        Assert.That(CloudDataParser.setData(part == "all" ? "{" : JsonHelper.toJson(data)), Is.False);
        Assert.That((gold, m_flags.getInt("seen")), Is.EqualTo((70, 4)));
    }

    /// <summary>A process killed in between must not leave the databases of one game and the flags of another.</summary>
    [Test]
    public void isStoredInOnePieceOrNotAtAll()
    {
        var store = (MemoryPreferenceStore)PreferenceStore.Current;
        m_flags.setInt("seen", 3);
        string copy = CloudDataParser.getData();
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_flags.setInt("seen", 4);

        store.FailsToWrite = true;
        Assert.That(CloudDataParser.setData(copy), Is.False);
        // A failed write must also leave the running game alone, not just the store.
        Assert.That((gold, m_flags.getInt("seen")), Is.EqualTo((70, 4)));

        store.FailsToWrite = false;
        int writes = store.FlushCount;
        Assert.That(CloudDataParser.setData(copy));
        // Exactly one flush for databases and flags together: with two, a process could end
        // between them.
        Assert.That(store.FlushCount, Is.EqualTo(writes + 1));
        Assert.That(store.Reopen().GetInt("seen", 0), Is.EqualTo(3));
    }

    private sealed class SampleFlags : PlayerPrefsHelper
    {
        public override string getCloudData(Crypto crypto) => JsonHelper.toJson(new Flags { seen = getInt("seen") }, crypto);

        /// <summary>
        /// Sets the value without flushing, which leaves the single write to the caller. A flush
        /// here would break the count in the test above.
        /// </summary>
        public override void setCloudData(string data, Crypto crypto) =>
            PreferenceStore.Current.SetInt("seen", JsonHelper.fromJson<Flags>(data, crypto)!.seen);
    }

    private sealed class Flags
    {
        public int seen;
    }
}
