/*
 * Builds the world that interface tests run in: it loads the tables, registers the templates of
 * three assemblies, starts a headless host and fills it with a services object and an empty game
 * scene. Derived tests reach the host through Host and the window helper through Ui. Both are made
 * anew before each test, and the host is disposed after it.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Client;
using Fernhoof.Scenes;
using Fernhoof.Shop;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A scene with an empty interface, and the services that windows need.</summary>
public abstract class InterfaceFixture
{
    protected HeadlessHost Host = null!;
    protected GameUIHelper Ui = null!;

    [SetUp]
    public void open()
    {
        ShippedTables.load();
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(UnusedRules).Assembly);
        Templates.Register(typeof(InterfaceFixture).Assembly);
        Host = new HeadlessHost();
        var services = new SceneObject("Services");
        services.AddComponent<CoroutineHelper>();
        services.AddComponent<GameResourceHelper>();
        services.AddComponent<GameMsgHelper>();
        services.AddComponent<AndroidBackButton>();
        Ui = services.AddComponent<GameUIHelper>();
        services.AddComponent<ShopOpener>();
        Host.World.Add(services);
        Host.World.Add(Fernhoof.Widgets.Ui.scene(new UIGameScene()));
        // Gives the services and the scene time to start before the test body touches them.
        Host.Run(0.6f);
    }

    [TearDown]
    public void close() => Host.Dispose();
}
