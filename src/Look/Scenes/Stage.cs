using Engine.Canvas;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Start;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>The game on its first day, with a screen to open windows on. Nothing of it is saved.</summary>
public static class Stage
{
    /// <summary>Opens something when everything is there. What lies behind it is only to see how it stands out.</summary>
    public static IEnumerable<SceneObject> Show(Action open, params IEnumerable<SceneObject> children) =>
        Show(open, ground => Ui.scene(new UIGameScene(), [ground, .. children]));

    /// <summary>The same with a screen of its own, which gets the ground to lie on.</summary>
    public static IEnumerable<SceneObject> Show(Action open, Func<SceneObject, SceneObject> screen)
    {
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(UnusedRules).Assembly);
        ShownTables.Read();
        PreferenceStore.Current = new MemoryPreferenceStore();
        // Some screens ask for it before the server has begun.
        PlayFabHelper.createBackend = static () => new LocalLeagueBackend();
        // A script shows one after the other: the services of the first one are still there.
        if (UIHelper.isNullInstance())
        {
            yield return new SceneObject("Services")
            {
                Components = [new GameMsgHelper(), new GameUIHelper(), new ShopOpener(), new AndroidBackButton(), new WholeServer(), new CoroutineHelper(), new GameAdHelper(), new GameInAppHelper(), new CrossAppManager()],
            };
            yield return new SceneObject("Resources") { Components = [new GameResourceHelper()] };
        }

        yield return screen(Ui.box("Ground", RectTransform.Fill(), Theme.Sky));
        yield return new SceneObject("Opener") { Components = [new Opener(open)] };
    }

    public static bool Has(string state) => LookOptions.Current.State.Split(',').Contains(state);

    private sealed class Opener(Action open) : Component
    {
        protected override void OnStart()
        {
            UIHelper.instance.Dispose();
            UIHelper.instance.initCanvas();
            WholeServer server = WholeServer.getInstance();
            server.initialize(Crypto.empty());
            UnusedRules.addTo(server);
            server.request<S2C_FirstBorn>(new C2S_FirstBorn());
            server.request<S2C_Login>(new C2S_Login());
            ItemHelper.instance.Dispose();
            foreach (eItem kind in Enum.GetValues<eItem>().Where(static kind => kind != eItem.Horse))
                ItemHelper.instance.addRange(server.request<S2C_GetItemList>(new C2S_GetItemList { parentsId = (int)kind })?.items ?? []);
            ItemHelper.instance.addRange(server.request<S2C_GetFarmList>(new C2S_GetFarmList())?.items ?? []);
            if (server.request<S2C_GetHorseList>(new C2S_GetHorseList()) is { isSuccess: true } horses)
                ItemHelper.instance.addRange(horses.horses.getHorses().Concat(horses.offers.getHorses()));

            // Prices are there as soon as the store has answered.
            GameInAppHelper.getInstance().initialize();
            World.NextFrame(open);
        }
    }
}
