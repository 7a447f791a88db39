using Fernhoof.Scenery;

namespace MurvexHelper;

/// <summary>What is tidied up before a scene is loaded.</summary>
public struct SceneLoadConfig
{
    public bool isCollectGC;
    public bool isUnloadUnUsedAssets;

    public static SceneLoadConfig Default() => new() { isCollectGC = true, isUnloadUnUsedAssets = true };
}

/// <summary>A request to load a scene. The new scene finds it in <see cref="SceneHelper.loadData"/> and reads why it was loaded.</summary>
public class SceneLoadData
{
    public SceneLoadConfig config = SceneLoadConfig.Default();

    /// <summary>Takes the place of all loaded scenes.</summary>
    public string sceneName = "";

    /// <summary>Joins it, in the additive loads.</summary>
    public string sceneName_Add = "";

    /// <summary>Runs when an additive load is complete; single loads don't call it.</summary>
    public Action? callback;

    public eScene subScene;
    public bool isCutScene;

    /// <summary>The game's own request for a cut-scene.</summary>
    public GameCutSceneHelper.cutSceneData? cutSceneData;
}
