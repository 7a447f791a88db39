/*
 * Builds a complete race for other tests to ride. The constructor loads the tables, starts the
 * services, logs in to the local server, composes the field, loads the scene and skips the
 * opening. Tests then move on with reach and must dispose of the object at the end.
 */
using Engine.Hosting;
using Engine.Maths;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Simulation;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A race with its whole interface, from the opening to the first ring; or to the first words of whoever teaches it.</summary>
public sealed class RiddenRace : IDisposable
{
    private const int RaceId = 101;

    /// <summary>
    /// Initialisers run in textual order, so this stands before the host is made and before the
    /// constructor's body. Dispose takes them down the other way round.
    /// </summary>
    private readonly KnownMorning m_morning = new(seed: 7);

    public RiddenRace(eGameWatchType control = eGameWatchType.Manual, Action<RaceSceneData>? change = null)
    {
        ShippedTables.load();
        Templates.Register(typeof(GameUIHelper).Assembly);
        foreach (SceneObject service in GameServices.build())
            World.KeepOnSceneChange(host.World.Add(service));
        LocalServer.instance.initialize(Crypto.empty());
        LocalServer.instance.request<S2C_FirstBorn>(new C2S_FirstBorn());
        LocalServer.instance.request<S2C_Login>(new C2S_Login());

        RaceRow row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, RaceId)!;
        data = EvenField.create(row.trackLength, row.horseCount, 8f, new RandomSource(2), static (number, horse) =>
        {
            horse.isMyHorse = number == 3;
            horse.horseName = $"Runner {number}";
            horse.preferenceTrack = ePreferenceTrack.Grass;
        });
        (data.raceId, data.myHorseNumber, data.controlMode) = (RaceId, 3, control);
        (data.sceneName, data.sceneName_Add) = ("Race_01", "Race_UI");
        // Number 3 is at index 2. It gets the uuid of the horse that the server knows as current,
        // which exists only after the first birth and the login.
        data.horseDatas[2].horseUuid = LocalServer.instance.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()).horse.uuid;
        // Comes after all defaults and before loading, so a test can override whatever is set
        // above.
        change?.Invoke(data);
        SceneHelper.instance.loadAdditive(data);
        reach(eRaceCase.CutScene, 5f);
        hud.onSkip();
        // With a tutorial present the race is left where it is, and no countdown is awaited.
        if (UITutorialManager.isNullInstance())
            reach(eRaceCase.CountDown, 5f);
    }

    public HeadlessHost host { get; } = new();

    public RaceSceneData data { get; }

    public UIRaceScene hud => UIScene.instance<UIRaceScene>()!;

    /// <summary>
    /// Gives -1 while no race scene exists, so reach can poll before loading is done.
    /// </summary>
    public eRaceCase phase => (eRaceCase)(WorldScene.instance<RaceScene>()?.getCurState() ?? -1);

    public float gallopGauge => RaceHorseHelper.instance.getMyHorse()!.getMyHorseStat().gallopGauge;

    public long gold => GameServer.getInstance().request<S2C_GetCurrency>(new C2S_GetCurrency()).gold;

    public T? find<T>()
        where T : class => host.World.FindComponent<T>(includeInactive: true);

    public void reach(eRaceCase wanted, float seconds) =>
        Assert.That(host.RunUntil(() => phase == wanted, seconds), Is.True, $"the race never comes to {wanted}, but stays in {phase}");

    public void Dispose()
    {
        host.Dispose();
        m_morning.Dispose();
    }
}
