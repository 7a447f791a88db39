namespace Fernhoof.Scenes;

/// <summary>Why the start scene is loaded.</summary>
public class StartSceneLoadData : SceneLoadData
{
    /// <summary>The game has just been started; false when it only begins again.</summary>
    public bool isStartApp;
}

public class FarmSceneLoadData : SceneLoadData
{
    /// <summary>A window to open as soon as the farm is there.</summary>
    public eResource openWindowId;
}
