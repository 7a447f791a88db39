/*
 * Exercises the local server through a sample with two databases, a purse that starts at 100 gold
 * and a stable that gains one horse with each accepted spend. Each test starts on an empty memory
 * store, and a kill is played by disposing of the host and starting again on the reopened store.
 * Gold and horse count are then compared as a pair, since a save that mixed the two databases from
 * different moments would show there. The tests cover answers and error boxes, the moments of
 * saving, the fallback to older copies, and the cloud copy.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Storage;
using Fernhoof.Client;
using MurvexHelper;

namespace Fernhoof.Tests;

public class LocalServerTests
{
    private static readonly Crypto m_crypto = new("AAECAwQFBgcICQoLDA0ODw==", "EBESExQVFhcYGRobHB0eHw==");

    private HeadlessHost m_host = null!;
    /// <summary>
    /// Kept by its own type, because the tests read its flush count and problems and make its
    /// writes fail.
    /// </summary>
    private MemoryPreferenceStore m_store = null!;
    private SampleServer m_server = null!;
    private SampleScreen m_screen = null!;

    /// <summary>
    /// Read through the server each time, so after a restart it shows what the new server loaded.
    /// </summary>
    private int gold => m_server.getDB<PurseDB>("Purse").m_gold;

    private List<string> horses => m_server.getDB<StableDB>("Stable").m_horses;

    [SetUp]
    public void start() => start(new MemoryPreferenceStore());

    /// <summary>
    /// The current store and the debug flag are static, so they are put back here or they would
    /// carry over into the next test.
    /// </summary>
    [TearDown]
    public void end()
    {
        m_host.Dispose();
        PreferenceStore.Current = new MemoryPreferenceStore();
        Debugx.isActive = false;
    }

    /// <summary>
    /// 30 of 100 gold leaves 70, so the request for 500 is refused with one box and takes nothing.
    /// </summary>
    [Test]
    public void answersAtOnceAndRefusalsOpenOneBox()
    {
        S2C_Spend answer = m_server.request<S2C_Spend>(new C2S_Spend(30));
        Assert.That(answer.isSuccess);
        Assert.That(answer.stable, Is.SameAs(m_server.getDB<StableDB>("Stable")), "answers carry the live records");

        answer = m_server.request<S2C_Spend>(new C2S_Spend(500));
        Assert.That(answer.error, Is.EqualTo(SampleServer.NotEnough));
        Assert.That(m_server.boxes, Is.EqualTo(new[] { "error 3" }));
        Assert.That(gold, Is.EqualTo(70));
    }

    [Test]
    public void laterAnswersCallBackOnlyOnSuccess()
    {
        // Waiting is switched on first, so that the frame below can be seen to end it.
        m_screen.setActiveWait(true, "");
        int calls = 0;
        m_server.requestCallback<S2C_Spend>(new C2S_Spend(30, SampleServer.SpendLater), _ => calls++);
        m_server.requestCallback<S2C_Spend>(new C2S_Spend(500, SampleServer.SpendLater), _ => calls++);
        Assert.That(calls, Is.Zero);

        // The delayed answers arrive with this frame. The spend of 30 calls back, while the
        // refusal of 500 opens a box instead.
        m_host.Frame();

        Assert.That((calls, m_screen.isWaiting, m_server.boxes.Count), Is.EqualTo((1, false, 1)));
    }

    [Test]
    public void unknownRequestsGiveNoAnswerAndNoBox()
    {
        Assert.That(m_server.request<S2C_Spend>(new C2S_Spend(1, 99)), Is.Null);
        m_server.requestCallback<S2C_Spend>(new C2S_Spend(1, 99), _ => Assert.Fail());
        Assert.That(m_server.boxes, Is.Empty);
    }

    /// <summary>
    /// Each round spends, triggers one kind of save and then kills the game. The first round has no
    /// trigger, so its spend is lost and 100 gold remain. The spend of 5 after the pause is lost
    /// too, which shows that the pause itself did the saving.
    /// </summary>
    [Test]
    public void savesEachMinuteAndWhenThePlayerTurnsAway()
    {
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        restartAfterKill();
        Assert.That((gold, horses.Count), Is.EqualTo((100, 0)));

        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_host.World.Pause(true);
        m_server.request<S2C_Spend>(new C2S_Spend(5));
        restartAfterKill();
        Assert.That((gold, horses.Count), Is.EqualTo((70, 1)));

        m_server.request<S2C_Spend>(new C2S_Spend(5));
        m_host.World.Leave();
        restartAfterKill();
        Assert.That((gold, horses.Count), Is.EqualTo((65, 2)));

        m_server.request<S2C_Spend>(new C2S_Spend(5));
        m_host.World.Quit();
        restartAfterKill();
        Assert.That((gold, horses.Count), Is.EqualTo((60, 3)));

        m_server.request<S2C_Spend>(new C2S_Spend(5));
        // One second more than a minute, so that the timed save falls due without a pause, leave
        // or quit.
        m_host.Run(61f);
        restartAfterKill();
        Assert.That((gold, horses.Count), Is.EqualTo((55, 4)));
    }

    /// <summary>During a race no database is in use, but options may change.</summary>
    [Test]
    public void quittingAlsoKeepsWhatElseHasChanged()
    {
        // Saving first leaves no database due, so the quit has only the changed option to write.
        m_server.saveUsedDBs();
        m_store.SetInt("Volume", 40);
        m_host.World.Quit();

        restartAfterKill();
        Assert.That(m_store.GetInt("Volume", 100), Is.EqualTo(40));
    }

    [Test]
    public void allDatabasesAreWrittenInOnePieceAndFailedOnesStayDue()
    {
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        // The count rises by one over both saves together: the failed attempt adds nothing, and
        // the second writes purse and stable with a single flush.
        int flushes = m_store.FlushCount;
        m_store.FailsToWrite = true;
        Assert.That(m_server.saveUsedDBs(), Is.False);

        m_store.FailsToWrite = false;
        Assert.That(m_server.saveUsedDBs());

        Assert.That(m_store.FlushCount, Is.EqualTo(flushes + 1));
        restartAfterKill();
        Assert.That((gold, horses.Count), Is.EqualTo((70, 1)));
    }

    [Test]
    public void storedTextIsEncryptedAndNeverMarkedUsed()
    {
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_server.saveUsedDBs();

        Assert.That(AES.Decode(m_store.GetString("Purse", ""), m_crypto),
            Is.EqualTo("""{"m_isUsed":false,"m_name":"Purse","m_gold":70}"""));
    }

    [Test]
    public void oneUnreadableDatabaseTakesAllBackToTheCopyBefore()
    {
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_server.saveUsedDBs();
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_server.saveUsedDBs();
        // The two saves held 70 gold with 1 horse, then 40 with 2. This flush makes the spoilt
        // state the newest copy and the second save the one before it, so 40 and 2 come back.
        m_store.SetString("Stable", "rubbish");
        m_store.Flush();

        restartAfterKill();

        Assert.That((gold, horses.Count), Is.EqualTo((40, 2)));
        Assert.That(m_store.Problems, Is.EqualTo(new[] { StorageProblem.PreviousCopyUsed }));
    }

    [Test]
    public void whenNothingReadsEverythingStartsNewAndSaysSo()
    {
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        m_server.saveUsedDBs();
        // Two flushes are needed, as one would leave a readable copy before the spoilt one.
        for (int i = 0; i < 2; i++)
        {
            m_store.SetString("Stable", "rubbish");
            m_store.Flush();
        }

        restartAfterKill();

        Assert.That((gold, horses.Count), Is.EqualTo((100, 0)), "never gold of one game with horses of another");
        Assert.That(m_store.Problems[^1], Is.EqualTo(StorageProblem.StartedNew));
        restartAfterKill();
        Assert.That(m_store.Problems, Is.Empty);
    }

    [Test]
    public void cloudCopyBringsTheOldStateBack()
    {
        m_server.request<S2C_Spend>(new C2S_Spend(30));
        // The copy holds 70 gold and 1 horse, and the next spend moves the game on to 40 and 2. No
        // save is asked for after the copy is taken back, so the restart shows that taking it back
        // also stores it.
        string copy = m_server.getCloudData(m_crypto);
        m_server.request<S2C_Spend>(new C2S_Spend(30));

        Assert.That(m_server.setCloudData(copy, m_crypto));

        Assert.That((gold, horses.Count), Is.EqualTo((70, 1)));
        restartAfterKill();
        Assert.That((gold, horses.Count), Is.EqualTo((70, 1)));
    }

    /// <summary>
    /// The cases are a value of the wrong type, an empty text, a record under another database's
    /// name, and a key that belongs to no database.
    /// </summary>
    [TestCase("Purse", """{"m_gold":"many"}""")]
    [TestCase("Stable", "")]
    [TestCase("Stable", """{"m_name":"Purse"}""")]
    [TestCase("ClockLatest", "{}")]
    public void unsoundCloudCopyChangesNothing(string key, string value)
    {
        var nodes = new PlayerPrefsNodes();
        // A sound purse goes in beside the bad entry. Were the copy taken over piece by piece,
        // 9999 gold would turn up.
        nodes.add("Purse", """{"m_name":"Purse","m_gold":9999}""");
        nodes.add(key, value);

        Assert.That(m_server.setCloudData(JsonHelper.toJson(nodes, m_crypto), m_crypto), Is.False);

        restartAfterKill();
        Assert.That(gold, Is.EqualTo(100));
    }

    /// <summary>
    /// Only what reached the store survives, since disposing of the host does not save a pending
    /// spend.
    /// </summary>
    private void restartAfterKill()
    {
        m_host.Dispose();
        start(m_store.Reopen());
    }

    /// <summary>
    /// The store must be current before the server is initialised, because the databases are read
    /// back from it.
    /// </summary>
    private void start(MemoryPreferenceStore store)
    {
        PreferenceStore.Current = m_store = store;
        m_host = new HeadlessHost();
        m_server = new SampleServer();
        var home = new SceneObject("Server");
        home.Add(m_server);
        home.AddComponent<GameMsgHelper>();
        m_screen = home.AddComponent<SampleScreen>();
        m_host.World.Add(home);
        m_server.initialize(m_crypto);
    }
}
