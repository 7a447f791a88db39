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
    // The new scene's first frames are the slowest; they pass before the loading screen leaves.
    private const float SettleTime = 0.3f;

    private readonly SceneFSM m_sceneFSM = new();
    private SceneLoadData m_loadData = new();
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
        check(loadData, "load");
        StartRoutine(coLoad(loadData, progress));
    }

    /// <inheritdoc cref="load(SceneLoadData, Action{float})"/>
    public void load(string sceneName, Action<float>? progress = null) =>
        load(new SceneLoadData { sceneName = sceneName }, progress);

    /// <summary>One scene, over several frames.</summary>
    public void asyncLoad(SceneLoadData loadData, Action<float>? progress = null)
    {
        check(loadData, "asyncLoad");
        StartRoutine(coAsyncLoad(loadData, progress));
    }

    /// <inheritdoc cref="asyncLoad(SceneLoadData, Action{float})"/>
    public void asyncLoad(string sceneName, Action<float>? progress = null) =>
        asyncLoad(new SceneLoadData { sceneName = sceneName }, progress);

    /// <summary>A scene and the one that joins it, in one go.</summary>
    public void loadAdditive(SceneLoadData loadData, Action<float>? progress = null)
    {
        check(loadData, "asyncLoad");
        StartRoutine(coLoadAdditive(loadData, progress));
    }

    /// <summary>A scene and the one that joins it, over several frames.</summary>
    public void asyncLoadAdditive(SceneLoadData loadData, Action<float>? progress = null)
    {
        check(loadData, "asyncLoad");
        StartRoutine(coAsyncLoadAdditive(loadData, progress));
    }

    private IEnumerator coLoad(SceneLoadData loadData, Action<float>? progress)
    {
        disposeScene(loadData);
        yield return World.Scenes.Load(loadData.sceneName);
        setSceneStatus(loadData.sceneName);
        progress?.Invoke(1f);
    }

    private IEnumerator coAsyncLoad(SceneLoadData loadData, Action<float>? progress)
    {
        m_isLoaded = false;
        disposeScene(loadData);
        yield return coFollow(World.Scenes.LoadInBackground(loadData.sceneName), progress, 0f, 1f);
        setSceneStatus(loadData.sceneName);
        progress?.Invoke(1f);
        m_isLoaded = true;
    }

    private IEnumerator coLoadAdditive(SceneLoadData loadData, Action<float>? progress)
    {
        m_isLoaded = false;
        disposeScene(loadData);
        World.Scenes.Load(loadData.sceneName);
        yield return World.Scenes.Load(loadData.sceneName_Add, SceneMode.Additive);
        setSceneStatus(loadData.sceneName_Add);
        yield return Wait.Seconds(SettleTime);
        finish(loadData, progress);
    }

    private IEnumerator coAsyncLoadAdditive(SceneLoadData loadData, Action<float>? progress)
    {
        m_isLoaded = false;
        disposeScene(loadData);
        yield return Wait.Seconds(0.1f);
        yield return coFollow(World.Scenes.LoadInBackground(loadData.sceneName), progress, 0f, 0.5f);
        yield return null;
        yield return coFollow(World.Scenes.LoadInBackground(loadData.sceneName_Add, SceneMode.Additive), progress, 0.5f, 0.5f);
        setSceneStatus(loadData.sceneName_Add);
        yield return Wait.Seconds(SettleTime);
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

    private void finish(SceneLoadData loadData, Action<float>? progress)
    {
        progress?.Invoke(1f);
        loadData.callback?.Invoke();
        m_isLoaded = true;
    }

    private void disposeScene(SceneLoadData loadData)
    {
        // Before anything is taken down: a wrong name must leave the player where he is.
        foreach (string name in (string[])[loadData.sceneName, loadData.sceneName_Add])
        {
            if (name.Length > 0 && !World.Scenes.Exists(name))
                throw new InvalidOperationException($"There is no scene '{name}'.");
        }

        WorldScene.instance()?.Dispose();
        UIScene.instance()?.Dispose();
        m_loadData = loadData;

        // Sounds are what takes much memory and is used by one scene only; who still plays one keeps it.
        if (loadData.config.isUnloadUnUsedAssets)
            ResourceStore.ReleaseUnused(static asset => asset is AudioClip);
        if (loadData.config.isCollectGC)
            GC.Collect();
    }

    private void setSceneStatus(string name)
    {
        sceneStatus = Path.GetFileName(name) switch
        {
            "Farm_UI" => eSceneStatus.Lobby,
            "Race_UI" => eSceneStatus.Race,
            _ => sceneStatus,
        };
        m_sceneFSM.Advance(sceneStatus);
    }

    private static void check(SceneLoadData loadData, string operation)
    {
        if (!Logx.isActive)
            return;

        Logx.assert(loadData is not null, "Invalid SceneHelper.{0} parameter, loadData is null", operation);
        Logx.assert(!string.IsNullOrEmpty(loadData?.sceneName), "Invalid SceneHelper.{0} parameter, loadData.sceneName is null", operation);
    }
}
