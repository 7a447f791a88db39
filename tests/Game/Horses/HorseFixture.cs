/*
 * Builds the farm of a new game for the test classes that derive from it. Set-up makes the clock,
 * then the scene with its components, then initializes the server, which has to know the player
 * through C2S_FirstBorn and C2S_Login before refreshPossessions asks it for items.
 */
using Engine.Objects;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Player;
using Fernhoof.Scenes;
using Fernhoof.Unused;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>An interface for a player on the first day, with the horses and possessions of a new game.</summary>
public abstract class HorseFixture : InterfaceFixture
{
    private KnownMorning m_morning = null!;

    protected ManualClock Time => m_morning.clock;

    /// <summary>
    /// Asks ItemHelper at each access, so the list is up to date after a sale; an index may then
    /// mean another horse.
    /// </summary>
    protected static List<LocalMyHorse> Horses => ItemHelper.instance.getMyHorseAll();

    [SetUp]
    public void enterFarm()
    {
        m_morning = new KnownMorning();
        Host.World.Add(new SceneObject("Farm") { Components = [new GameSceneHelper(), new WholeServer(), new GameCoolTimeHelper(), new GamePlayerPrefsHelper(), new FarmHorseController()] });
        WholeServer server = WholeServer.getInstance();
        server.initialize(Crypto.empty());
        UnusedRules.addTo(server);
        server.request<S2C_FirstBorn>(new C2S_FirstBorn());
        server.request<S2C_Login>(new C2S_Login());
        GameCoolTimeHelper.getInstance().initialize();
        refreshPossessions();
    }

    [TearDown]
    public void leaveFarm() => m_morning.Dispose();

    protected static void refreshPossessions()
    {
        GameServer server = GameServer.getInstance();
        ItemHelper.instance.Dispose();
        // Horses are left out here because the last call of this method requests them. A kind
        // without an answer adds nothing.
        foreach (eItem kind in Enum.GetValues<eItem>().Where(static kind => kind != eItem.Horse))
            ItemHelper.instance.addRange(server.request<S2C_GetItemList>(new C2S_GetItemList { parentsId = (int)kind })?.items ?? []);
        ItemHelper.instance.addRange(server.request<S2C_GetFarmList>(new C2S_GetFarmList())?.items ?? []);
        FarmHorseController.getInstance().requestGetHorsesAllRefresh(null);
    }
}
