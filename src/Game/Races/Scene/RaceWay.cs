using Fernhoof.Scenes;

namespace Fernhoof.Races;

/// <summary>The way to a race.</summary>
public static class RaceWay
{
    extension(GameSceneHelper scenes)
    {
        /// <summary>A race, with its interface.</summary>
        public void runRaceLoader(SceneLoadData raceSceneData) =>
            GameSceneHelper.run(new RaceSceneLoader(), new SceneLoaderAsyncLoadSceneItemAdditive(GameSceneHelper.loadStep, raceSceneData));
    }
}
