/*
 * Prepares a new player's first day before each test: a local GameServer answers the requests, and
 * ItemHelper is filled from its answers. The fixed clock and random seed give each test the same
 * start. Derived tests can call refreshPossessions again to load what the server holds by then.
 */
using Engine.Maths;
using Engine.Objects;
using Engine.Storage;
using Engine.Timing;
using MurvexHelper;

namespace Fernhoof.Tests.Game.ui.horse;

/// <summary>An interface for a player on the first day, with the horses and possessions of a new game.</summary>
public abstract class HorseFixture : InterfaceFixture
{
    protected ManualClock Time = null!;

    protected static List<LocalMyHorse> Horses => ItemHelper.instance.getMyHorseAll();

    [SetUp]
    public void enterFarm()
    {
        // Store, clock and random source are replaced before the components are created, so that
        // these cannot pick up those of an earlier test.
        PreferenceStore.Current = new MemoryPreferenceStore();
        Clock.Current = Time = new ManualClock(new DateTime(2026, 5, 4, 9, 0, 0, DateTimeKind.Local));
        RandomSource.Current = new RandomSource(1);
        Host.World.Add(new SceneObject("Farm") { Components = [new GameServer(), new GameCoolTimeHelper(), new GamePlayerPrefsHelper(), new FarmHorseController()] });
        GameServer server = GameServer.getInstance();
        server.initialize(Crypto.empty());
        server.request<S2C_FirstBorn>(new C2S_FirstBorn());
        server.request<S2C_Login>(new C2S_Login());
        GameCoolTimeHelper.getInstance().initialize();
        refreshPossessions();
    }

    protected static void refreshPossessions()
    {
        GameServer server = GameServer.getInstance();
        ItemHelper.instance.Dispose();
        // Horses are left out here, as they come from a request of their own below. A missing
        // answer adds nothing.
        foreach (eItem kind in Enum.GetValues<eItem>().Where(static kind => kind != eItem.Horse))
            ItemHelper.instance.addRange(server.request<S2C_GetItemList>(new C2S_GetItemList { parentsId = (int)kind })?.items ?? []);
        ItemHelper.instance.addRange(server.request<S2C_GetFarmList>(new C2S_GetFarmList())?.items ?? []);
        ItemHelper.instance.addRange(server.request<S2C_GetHorseList>(new C2S_GetHorseList())?.horses.getHorses() ?? []);
    }
}
