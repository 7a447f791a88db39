/*
 * Sets up a complete farm for a test, from the tables and services through first start and login
 * to a loaded scene with horses in it. The constructor prepares the player's records first and
 * calls enter() last, so that the scene starts from the wanted horses, level and gifts. Afterwards
 * tests let the scene live through host and move the game's time through clock. The server is
 * reached through a static accessor, so two visits should not be open at once; dispose of one
 * before making the next.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A player who has just come to the farm, with as many horses as the test wants.</summary>
public sealed class FarmVisit : IDisposable
{
    /// <summary>
    /// Kinds for the added horses, taken in turn and starting again after the last.
    /// </summary>
    private static readonly int[] s_kinds = [4011, 4012, 4013, 4014, 4021, 4022];

    /// <summary>
    /// Declared ahead of host because initialisers run in this order: the clock and seed are in
    /// place before the host is built, and Dispose goes the opposite way.
    /// </summary>
    private readonly KnownMorning m_morning = new(seed: 7);

    public FarmVisit(int horseCount = 2, int level = 40, bool isNewcomer = false)
    {
        ShippedTables.load();
        Templates.Register(typeof(GameUIHelper).Assembly);
        foreach (SceneObject service in GameServices.build())
            host.World.Add(service);

        server.initialize(Crypto.empty());
        server.request<S2C_FirstBorn>(new C2S_FirstBorn());
        server.request<S2C_Login>(new C2S_Login());
        // The login may already have brought horses, so only the missing ones are added, as copies
        // of the current one with another kind. With one present and three wanted, i is 1 and 2,
        // giving 4012 and 4013. A horseCount below the present number removes none.
        var horses = server.getDB<HorseDB>(nameof(eDB.Horse));
        for (int i = horses.horses.count; i < horseCount; i++)
            horses.createHorse(new LocalMyHorse(horses.getCurHorse()!) { id = s_kinds[i % s_kinds.Length] }, false);
        UserDB player = server.getDB<UserDB>(nameof(eDB.User));
        (player.userLevel.level, player.isNewcomer) = (level, isNewcomer);
        putGiftsAway();
        enter();
    }

    public HeadlessHost host { get; } = new();

    public GameServer server => GameServer.getInstance();

    public ManualClock clock => m_morning.clock;

    public List<FarmHorse> horses => FarmEntityHelper.instance.horses;

    public void enter()
    {
        // Remembered so that a second call does not take the farm that is being left for the new
        // one. On the first call there is none to compare with.
        FarmEntityHelper? before = FarmEntityHelper.isNullInstance() ? null : FarmEntityHelper.instance;
        server.requestGetPlayFarmAndLoadFarmScene();
        Assert.That(host.RunUntil(() => !FarmEntityHelper.isNullInstance() && FarmEntityHelper.instance != before && horses.Count > 0), Is.True, "no horse ever comes to the farm");
    }

    /// <summary>Touches a button and waits for what it opens.</summary>
    public void click(string name, float seconds = 0.6f)
    {
        host.Click(name);
        host.Run(seconds);
    }

    /// <summary>Minimises the game for that long.</summary>
    public void beAway(TimeSpan time)
    {
        // The clock moves while the world is paused. The second after resuming gives the scene
        // time to catch up with what ended meanwhile.
        host.World.Pause(true);
        clock.Advance(time);
        host.Run(1f);
        host.World.Pause(false);
        host.Run(1f);
    }

    /// <summary>As if they had been taken today: else their windows lie over the farm.</summary>
    private void putGiftsAway()
    {
        server.request<S2C_GetQuestStatus>(new C2S_GetQuestStatus()).dailyRewards.setNextIndex();
        // Expects a reward that can be taken, and breaks off if there is none.
        server.requestGetLoginRewardStatus(static s2c => s2c.loginRewards.findRewardByStatus(eReceiveStatus.Possible)!.receiveStatus = eReceiveStatus.Complete);
    }

    public void Dispose()
    {
        host.Dispose();
        m_morning.Dispose();
    }
}
