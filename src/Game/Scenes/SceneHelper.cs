using System.Collections;
using Engine.Audio;
using Engine.Scenes;

namespace MurvexHelper;

/// <summary>
/// Takes the player from one scene to the next: disposes the current pair, tidies up, loads, reports progress. Each load
/// reports 1 exactly once, as its last value.
/// </summary>
public class SceneHelper : MonoSingleton<SceneHelper>
{
    // The new scene's first frames are the slowest; they pass before the loading screen leaves. All waits here are unscaled:
    // what leaves may still stop game time, and would stop the load with it.
    private const float SettleTime = 0.3f;

    // A scene that never gets ready has failed: the player must not wait behind the loading screen for ever.
    private const int MostFrames = 120;

    private readonly SceneFSM m_sceneFSM = new();
    private SceneLoadData m_loadData = new();
    private string m_oldSceneName = "";
    private string m_curSceneName = "";
    private bool m_isLoaded;

    public eSceneStatus sceneStatus { get; set; }

    /// <summary>The status before the last load.</summary>
    public eSceneStatus beforeStatus => m_sceneFSM.GetPrevState();

    /// <summary>The request of the load that came last.</summary>
    public SceneLoadData loadData => m_loadData;

    public bool isLoaded => m_isLoaded;

    public virtual void initialize() =>
        SystemHelper.forEachEnum<eSceneStatus>(status => m_sceneFSM.AddTransition(status, static _ => { }));

    public virtual void Dispose() => Dispose(true);

    public virtual void Dispose(bool disposing)
    {
    }

    /// <summary>One scene, in one go.</summary>
    public void load(SceneLoadData loadData, Action<float>? progress = null)
    {
        if (Logx.isActive)
        {
            Logx.assert(loadData is not null, "_loadData is null");
            Logx.assert(!string.IsNullOrEmpty(loadData?.sceneName), "sceneName is null or empty");
        }

        run(loadData!, progress, coLoad);
    }

    /// <inheritdoc cref="load(SceneLoadData, Action{float})"/>
    public void load(string sceneName, Action<float>? progress = null) =>
        load(new SceneLoadData { sceneName = sceneName }, progress);

    /// <summary>One scene, over several frames.</summary>
    public void asyncLoad(SceneLoadData loadData, Action<float>? progress = null)
    {
        check(loadData);
        run(loadData, progress, coAsyncLoad);
    }

    /// <inheritdoc cref="asyncLoad(SceneLoadData, Action{float})"/>
    public void asyncLoad(string sceneName, Action<float>? progress = null) =>
        asyncLoad(new SceneLoadData { sceneName = sceneName }, progress);

    /// <summary>A scene and the one that joins it, in one go.</summary>
    public void loadAdditive(SceneLoadData loadData, Action<float>? progress = null)
    {
        check(loadData);
        run(loadData, progress, coLoadAdditive);
    }

    /// <summary>A scene and the one that joins it, over several frames.</summary>
    public void asyncLoadAdditive(SceneLoadData loadData, Action<float>? progress = null)
    {
        check(loadData);
        run(loadData, progress, coAsyncLoadAdditive);
    }

    private void run(SceneLoadData loadData, Action<float>? progress, Func<SceneLoadData, Action<float>?, IEnumerator> load)
    {
        // Before anything is taken down: a wrong name leaves the player where he is, without a loading screen.
        bool isKnown = World.Scenes.Exists(loadData.sceneName)
            && (loadData.sceneName_Add.Length == 0 || World.Scenes.Exists(loadData.sceneName_Add));
        if (!isKnown)
        {
            Log.Error($"There is no scene '{loadData.sceneName}' with '{loadData.sceneName_Add}'.");
            progress?.Invoke(1f);
            return;
        }

        StartRoutine(load(loadData, progress));
    }

    private IEnumerator coLoad(SceneLoadData loadData, Action<float>? progress)
    {
        disposeScene(loadData.config);
        m_loadData = loadData;
        yield return World.Scenes.Load(loadData.sceneName);
        setCurSceneName(loadData.sceneName);
        progress?.Invoke(1f);
    }

    private IEnumerator coAsyncLoad(SceneLoadData loadData, Action<float>? progress)
    {
        m_isLoaded = false;
        disposeScene(loadData.config);
        m_loadData = loadData;
        yield return coFollow(World.Scenes.LoadInBackground(loadData.sceneName), progress, 0f, 1f);
        setCurSceneName(loadData.sceneName);
        progress?.Invoke(1f);
        m_isLoaded = true;
    }

    private IEnumerator coLoadAdditive(SceneLoadData loadData, Action<float>? progress)
    {
        m_isLoaded = false;
        disposeScene(loadData.config);
        m_loadData = loadData;
        World.Scenes.Load(loadData.sceneName);
        yield return World.Scenes.Load(loadData.sceneName_Add, SceneMode.Additive);
        setCurSceneName(loadData.sceneName_Add);
        yield return coSettle();
        finish(loadData, progress);
    }

    private IEnumerator coAsyncLoadAdditive(SceneLoadData loadData, Action<float>? progress)
    {
        m_isLoaded = false;
        disposeScene(loadData.config);
        yield return Wait.RealSeconds(0.1f);
        m_loadData = loadData;
        yield return coFollow(World.Scenes.LoadInBackground(loadData.sceneName), progress, 0f, 0.5f);
        yield return null;
        yield return coFollow(World.Scenes.LoadInBackground(loadData.sceneName_Add, SceneMode.Additive), progress, 0.5f, 0.5f);
        setCurSceneName(loadData.sceneName_Add);
        yield return coSettle();
        finish(loadData, progress);
    }

    private static IEnumerator coFollow(SceneLoad load, Action<float>? progress, float start, float share)
    {
        while (!load.IsDone)
        {
            progress?.Invoke(start + share * Math.Min(load.Progress, 0.99f));
            yield return null;
        }
    }

    /// <summary>Counts frames too: on a slow computer the time may pass within one of them.</summary>
    private static IEnumerator coSettle()
    {
        yield return Wait.RealSeconds(SettleTime);
        for (int frame = 0; frame < MostFrames && UIScene.instance() is { isReady: false }; frame++)
            yield return null;
    }

    private void finish(SceneLoadData loadData, Action<float>? progress)
    {
        progress?.Invoke(1f);
        loadData.callback?.Invoke();
        m_isLoaded = true;
    }

    private void disposeScene(SceneLoadConfig config)
    {
        WorldScene.instance()?.Dispose();
        UIScene.instance()?.Dispose();

        // A lesson may have stopped it too, and would take that along into the next scene.
        TimeHelper.restoreTimeScale();

        // Sounds are what takes much memory and is used by one scene only; who still plays one keeps it.
        if (config.isUnloadUnUsedAssets)
            ResourceStore.ReleaseUnused(static asset => asset is AudioClip);
        if (config.isCollectGC)
            GC.Collect();
    }

    private void setCurSceneName(string name)
    {
        m_oldSceneName = m_curSceneName;
        m_curSceneName = name;
        if (Logx.isActive)
            Logx.trace("scene {0} -> {1}", m_oldSceneName, m_curSceneName);

        sceneStatus = Path.GetFileName(name) switch
        {
            "Farm_UI" => eSceneStatus.Lobby,
            "Race_UI" => eSceneStatus.Race,
            _ => sceneStatus,
        };
        m_sceneFSM.Advance(sceneStatus);
    }

    private static void check(SceneLoadData loadData)
    {
        if (!Logx.isActive)
            return;

        Logx.assert(loadData is not null, "Invalid SceneHelper.asyncLoad parameter, loadData is null");
        Logx.assert(!string.IsNullOrEmpty(loadData?.sceneName), "Invalid SceneHelper.asyncLoad parameter, loadData.sceneName is null");
    }
}
