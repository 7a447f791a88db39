namespace Fernhoof.Scenes;

/// <summary>Loads any scene but races. Unless it is given a loading screen it brings the usual one.</summary>
public class GameSceneLoader : SceneLoader
{
    protected override UISceneLoader? createUILoader() => UISceneLoader.create("UI/Prefab/UIGameSceneLoader");
}
