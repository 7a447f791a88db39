using Engine.Timeline;

namespace Fernhoof;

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
    private const string TemplateFolder = "CutScene/Action/";

    private cutSceneData m_cutSceneParam = new();
    private TimelinePlayer? m_curCutScene;

    public eCameraType CameraType { get; private set; }

    public TimelinePlayer? curCutScene => m_curCutScene.OrNull();

    public cutSceneData cutSceneParam => m_cutSceneParam;

    public static GameCutSceneHelper getInstance() => getInstance<GameCutSceneHelper>();

    public bool isPlayingCutScene() => m_curCutScene.IsAlive();

    /// <summary>Ends the present scene as if it were over.</summary>
    public void setSkip() => curCutScene?.Stop();

    /// <summary>Ends it without what should follow: the caller goes elsewhere.</summary>
    public void setSkipRaceForced()
    {
        m_cutSceneParam.OnFinished = null;
        setSkip();
    }

    private static SceneObject? build(eCutScene cutScene)
    {
        SceneObject? built = Templates.Build(TemplateFolder + cutScene);
        if (built is null)
            Log.Error($"There is no cut-scene '{cutScene}'.");
        return built;
    }

    private TimelinePlayer show(SceneObject built)
    {
        m_curCutScene = built.GetComponent<TimelinePlayer>() ?? built.AddComponent<TimelinePlayer>();
        World.Add(built);
        return m_curCutScene;
    }

    private void remove()
    {
        m_curCutScene.OrNull()?.Owner.Destroy();
        m_curCutScene = null;
        CameraType = eCameraType.Normal;
    }

    /// <summary>Runs what follows, unless it has run already.</summary>
    private static void finish(cutSceneData request)
    {
        var finished = request.OnFinished;
        request.OnFinished = null;
        finished?.Invoke(request);
    }
}
