/*
 * Adds loadStallScene to GameSceneHelper as an extension method, which packs the mare and the
 * first case into StallSceneLoadData for the scene's loader.
 */
using Fernhoof.Scenery;
using Fernhoof.Scenes;

namespace Fernhoof.Jobs;

/// <summary>The way to the stall.</summary>
public static class StallWay
{
    extension(GameSceneHelper scenes)
    {
        public void loadStallScene(string matingHorseUuid, eStallCase defaultCase) => scenes.runLoader(new StallSceneLoadData
        {
            sceneName = nameof(eScene.Stall),
            matingHorseUuid = matingHorseUuid,
            defaultCase = defaultCase,
        });
    }
}
