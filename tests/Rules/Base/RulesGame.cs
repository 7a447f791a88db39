using System.Text.RegularExpressions;
using Engine.Hosting;
using Engine.Objects;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Player;
using Fernhoof.Unused;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A whole game without a window: the real tables, an empty save, and a clock and dice that the test sets.</summary>
public sealed partial class RulesGame : IDisposable
{
    private readonly HeadlessHost m_host = new();
    private readonly TestServer m_server;
    private readonly KnownMorning m_morning;

    public RulesGame(int seed = 1)
    {
        ShippedTables.load();
        m_morning = new KnownMorning(seed);
        m_server = add<TestServer>();
        m_server.initialize(Crypto.empty());
    }

    /// <summary>A new game whose first day has begun.</summary>
    public static RulesGame started(int seed = 1)
    {
        var game = new RulesGame(seed);
        game.ask<S2C_FirstBorn>(new C2S_FirstBorn());
        game.ask<S2C_Login>(new C2S_Login());
        return game;
    }

    public ManualClock clock => m_morning.clock;

    public WholeServer server => m_server;

    /// <summary>The reason of the last refusal.</summary>
    public eProtocolError lastError { get; private set; }

    /// <summary>Whose countdown has ended, and in what.</summary>
    public List<(string, eItemEvent)> timesUp => m_server.timesUp;

    public LocalMyHorse horse => db<HorseDB>(eDB.Horse).getCurHorse()!;

    public long gold => db<ItemDB>(eDB.Item).findCurrency(eCurrency.Gold)?.count ?? 0;

    public T db<T>(eDB key) where T : LocalDB => m_server.getDB<T>(key.ToString());

    /// <summary>Puts another service or listener into the world.</summary>
    public T add<T>() where T : Component, new()
    {
        var owner = new SceneObject(typeof(T).Name);
        var component = owner.AddComponent<T>();
        m_host.World.Add(owner);
        return component;
    }

    /// <summary>Makes a request in the form in which it may be answered later, and waits for the answer. None when refused.</summary>
    public T? ask<T>(C2S request) where T : S2C
    {
        T? answer = null;
        m_server.refused = null;
        m_server.requestCallback<T>(request, s2c => answer = s2c);
        Assert.That(m_host.RunUntil(() => answer is not null || m_server.refused is not null), Is.True, $"{request} is never answered");
        lastError = (eProtocolError)(m_server.refused ?? 0);
        return answer;
    }

    /// <summary>Quits and starts again with what was saved.</summary>
    public void restart()
    {
        m_server.saveUsedDBs();
        m_server.initialize(Crypto.empty());
    }

    /// <summary>Everything that would be saved now.</summary>
    public string snapshot() => UsedMark().Replace(m_server.getCloudData(Crypto.empty()), "");

    public void Dispose()
    {
        m_host.Dispose();
        m_morning.Dispose();
    }

    // Every look at a database marks it; that is no change of the game.
    [GeneratedRegex(@"\\""m_isUsed\\"":(true|false),")]
    private static partial Regex UsedMark();

    private sealed class TestServer : WholeServer
    {
        public int? refused { get; set; }

        public override void initProtocols()
        {
            base.initProtocols();
            UnusedRules.addTo(this);
        }

        public List<(string, eItemEvent)> timesUp { get; } = [];

        public override void timeIsUp(LocalBaseItem item) => timesUp.Add((item.uuid, item.itemEvent));

        public override void openErrorMsgBox(int error, string errorText) => refused = error;
    }
}
