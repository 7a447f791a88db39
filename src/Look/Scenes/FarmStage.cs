using Fernhoof.Client;

namespace Fernhoof.Look.Scenes;

/// <summary>The <see cref="Stage"/> with somebody who looks after the horses, for windows about them.</summary>
public static class FarmStage
{
    public static IEnumerable<SceneObject> Show(Action open, params IEnumerable<SceneObject> children)
    {
        yield return new SceneObject("Farm") { Components = [new FarmHorseController()] };
        foreach (SceneObject part in Stage.Show(open, children))
            yield return part;
        if (GameCoolTimeHelper.isNullInstance())
            yield return new SceneObject("Timers") { Components = [new GameCoolTimeHelper(), new GamePlayerPrefsHelper()] };
    }
}
