namespace Fernhoof.Races;

/// <summary>Loads a race behind a loading screen of its own.</summary>
public class RaceSceneLoader : SceneLoader
{
    protected override UISceneLoader? createUILoader() => UISceneLoader.create("UI/Prefab/UIRaceSceneLoader");
}
