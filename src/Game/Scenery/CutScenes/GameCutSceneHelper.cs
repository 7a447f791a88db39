using System.Collections;
using Engine.Timeline;

namespace Fernhoof.Scenery;

public enum eCameraType
{
    Normal = 0,
    CutScene = 1,
}

/// <summary>
/// Plays acted scenes, one at a time. However a scene ends, at its end, skipped or because it can't be played, what
/// follows it happens exactly once.
/// </summary>
public partial class GameCutSceneHelper : CutSceneHelper
{
    internal const string TemplateFolder = "CutScene/Action/";

    private TimelinePlayer? m_curCutScene;

    public eCameraType CameraType => isPlayingCutScene() ? eCameraType.CutScene : eCameraType.Normal;

    public eGameWatchType WatchType { get; set; } = eGameWatchType.Auto;

    public TimelinePlayer? curCutScene => m_curCutScene.OrNull();

    /// <summary>The request of the scene that was asked for last.</summary>
    public cutSceneData cutSceneParam { get; internal set; } = new();

    public static GameCutSceneHelper getInstance() => getInstance<GameCutSceneHelper>();

    public bool isPlayingCutScene() => m_curCutScene.IsAlive();

    /// <summary>Takes over a scene that is in the world already.</summary>
    public void SetCurrentCutScene(TimelinePlayer? cutScene) => m_curCutScene = cutScene;

    /// <summary>Ends the present scene as if it were over.</summary>
    public void setSkip() => curCutScene?.Stop();

    /// <inheritdoc cref="setSkip"/>
    public void setSkipRace() => setSkip();

    /// <summary>Ends it without what should follow: the caller goes elsewhere.</summary>
    public void setSkipRaceForced()
    {
        cutSceneParam.OnFinished = null;
        setSkip();
    }

    /// <summary>Gives a scene that has just come a moment before anything else happens.</summary>
    public static IEnumerator coOptimize()
    {
        yield return Wait.Seconds(0.1f);
    }

    /// <summary>Brings the template at this path into the world as the present scene; null when there is none.</summary>
    internal SceneObject? load(string path)
    {
        if (Templates.Build(path) is { } built)
            return show(built);

        Log.Error($"There is no cut-scene '{path}'.");
        return null;
    }

    /// <summary>Brings a scene into the world as the present one.</summary>
    internal SceneObject show(SceneObject built)
    {
        m_curCutScene = built.GetComponent<TimelinePlayer>() ?? built.AddComponent<TimelinePlayer>();
        return World.Add(built);
    }

    internal static void traceLoaded(cutSceneData request)
    {
        if (Logx.isActive)
            Logx.trace("ok {0}", request.m_curCutScene);
    }

    /// <summary>The present scene goes, and nothing follows it.</summary>
    internal void remove()
    {
        m_curCutScene.OrNull()?.Owner.Destroy();
        m_curCutScene = null;
    }

    /// <summary>Runs what follows, unless it has run already.</summary>
    internal static void finish(cutSceneData request)
    {
        var finished = request.OnFinished;
        request.OnFinished = null;
        finished?.Invoke(request);
    }
}
