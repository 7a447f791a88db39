/*
 * Starts the farm-work places through the game's own scene loading, and the job list as a window
 * on the farm stage. Show sets up the shared services and a Begin component, which loads the place
 * when it starts and then, if the state is a number, posts a message to jump to that step.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Jobs;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>The places of farm work. The state is the number of the step to begin with; without one it can be played from the start.</summary>
public static class Jobs
{
    [SceneSource("job/smithy")]
    public static IEnumerable<SceneObject> Smithy() => Show(static () => GameSceneHelper.getInstance().load(new SceneLoadData { sceneName = nameof(eScene.Smithy) }));

    [SceneSource("job/stall")]
    public static IEnumerable<SceneObject> Stall() => Show(static () => LoadStall(eStallCase.HayReady));

    [SceneSource("job/foal")]
    public static IEnumerable<SceneObject> Foal() => Show(static () => LoadStall(eStallCase.FoalNaming));

    [SceneSource("job/bath")]
    public static IEnumerable<SceneObject> Bath() => Show(static () => GameSceneHelper.getInstance().load(new SceneLoadData { sceneName = nameof(eScene.BathRoom) }));

    [SceneSource("job/list")]
    public static IEnumerable<SceneObject> List() => FarmStage.Show(static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIPartTimeJobWindow));

    /// <summary>
    /// The stall serves two jobs; the first case decides which of them begins.
    /// </summary>
    private static void LoadStall(eStallCase first) =>
        GameSceneHelper.getInstance().load(new StallSceneLoadData { sceneName = nameof(eScene.Stall), defaultCase = first });

    private static IEnumerable<SceneObject> Show(Action load) => [.. RaceScreens.services(), new("Begin") { Components = [new Begin(load)] }];

    private sealed class Begin(Action load) : Component
    {
        protected override void OnStart()
        {
            // Has to come before load: the scene change would otherwise take this object away, and
            // the delayed message with it.
            World.KeepOnSceneChange(Owner);
            load();
            // The short delay lets the loaded scene come up before it is told its step. A state
            // that is empty or no number leaves the scene at its own beginning.
            if (int.TryParse(LookOptions.Current.State, out int step))
                After(0.1f, () => GameMsgHelper.post(new SetWorldSceneCaseMsg(step)));
        }
    }
}
