using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Scenes;

/// <summary>Takes the player to the scenes of this game, and remembers what the present visit to the farm is for.</summary>
public class GameSceneHelper : SceneHelper
{
    internal const string Movie = "Movie";

    private const string FarmUI = "Farm_UI";

    /// <summary>Template of the loading screen that the game starts with.</summary>
    public string m_uiStartAppSceneLoader = "UI/Prefab/UIStartAppSceneLoader";

    /// <summary>Template of the loading screen between two places.</summary>
    public string m_uiFarmSceneLoader = "UI/Prefab/UIGameSceneLoader";

    private SceneLoadData? m_sceneData;

    /// <summary>What the loading screen says meanwhile.</summary>
    internal static string loadStep => StringHelper.get("common_load_data");

    /// <summary>The farm has been loaded before; everything below has meaning only then.</summary>
    public bool isSceneData => m_sceneData is not null;

    /// <summary>The view of the farm that the visit is for.</summary>
    public eScene subScene => m_sceneData?.subScene ?? eScene.Farm;

    public bool isCutScene => m_sceneData?.isCutScene ?? false;

    public GameCutSceneHelper.cutSceneData? cutSceneData => m_sceneData?.cutSceneData;

    public eCutScene cutScene => cutSceneData?.m_curCutScene ?? eCutScene.None;

    public string itemUuid => cutSceneData?.m_curHorseUuid ?? "";

    public static GameSceneHelper getInstance() => getInstance<GameSceneHelper>();

    public void loadStartScene(bool isStartApp) =>
        asyncLoad(new StartSceneLoadData { isStartApp = isStartApp, sceneName = nameof(eScene.Start) });

    public void loadNarrativeScene() => asyncLoad(nameof(eScene.Narrative));

    /// <summary>Tells what becomes of the player's data, then begins the day.</summary>
    public void loadAttScene() => asyncLoad(nameof(eScene.AppTrackingTransparency));

    /// <summary>The opening story once more, for a player who has a farm.</summary>
    public void loadMovieScene() => asyncLoad(new StartSceneLoadData { isStartApp = false, sceneName = Movie });

    /// <summary>The farm as its level has it: the scene that a row of the resource table names.</summary>
    public void loadFarmdScene(int farmResourceId, eResource openWindowId, bool isStartApp, eScene subScene,
        GameCutSceneHelper.cutSceneData? cutSceneData, Action? callback)
    {
        if (GameTableHelper.instance.getResourceName(farmResourceId) is not { } sceneName)
        {
            Log.Error($"The farm {farmResourceId} has no scene.");
            return;
        }

        loadFarm(sceneName, openWindowId, isStartApp, subScene, cutSceneData, callback);
    }

    /// <summary>A view of the farm, such as the stable.</summary>
    public void loadFarmdScene(eScene scene, GameCutSceneHelper.cutSceneData? cutSceneData, Action? callback) =>
        loadFarm(scene.ToString(), eResource.None, isStartApp: false, scene, cutSceneData, callback);

    public void runFarmLoader(SceneLoadData loadData, bool isStartApp) =>
        run(new GameSceneLoader(), new SceneLoaderAsyncLoadSceneItemAdditive(loadStep, loadData), createUILoader(isStartApp));

    public void runLoader(SceneLoadData loadData) =>
        run(new GameSceneLoader(), new SceneLoaderAsyncLoadSceneItem(loadStep, loadData), createUILoader(isStartApp: false));

    public void runLoader(eScene scene) => runLoader(new SceneLoadData { sceneName = scene.ToString() });

    public UISceneLoader? createUILoader(bool isStartApp) =>
        UISceneLoader.create(isStartApp ? m_uiStartAppSceneLoader : m_uiFarmSceneLoader);

    /// <summary>The cut-scene of this visit has been shown.</summary>
    public void ClearCutSceneData()
    {
        if (m_sceneData?.cutSceneData is null)
            return;

        m_sceneData.cutSceneData = null;
        m_sceneData.isCutScene = false;
    }

    /// <summary>The races, the leagues or the shop covered the farm, and were closed: now the visit is for the farm itself.</summary>
    public void stayOnFarm()
    {
        if (m_sceneData is { subScene: eScene.BeforeRacing or eScene.League or eScene.Store } visit)
            visit.subScene = eScene.Farm;
    }

    private void loadFarm(string sceneName, eResource openWindowId, bool isStartApp, eScene subScene,
        GameCutSceneHelper.cutSceneData? cutSceneData, Action? callback)
    {
        var loadData = new FarmSceneLoadData
        {
            sceneName = sceneName,
            sceneName_Add = FarmUI,
            openWindowId = openWindowId,
            subScene = subScene,
            cutSceneData = cutSceneData,
            isCutScene = cutSceneData is { m_curCutScene: not eCutScene.None },
            callback = callback,
        };
        m_sceneData = loadData;
        runFarmLoader(loadData, isStartApp);
    }

    internal static void run(SceneLoader loader, SceneLoaderItem step, UISceneLoader? screen = null)
    {
        loader.add(step);
        loader.run(screen);
    }
}
