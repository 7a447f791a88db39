using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>What the farm's own buttons open: options, missions, daily gifts, buildings.</summary>
public static class ProgressWindows
{
    private static GameUIHelper Windows => GameUIHelper.getInstance();

    [SceneSource("window/options")]
    public static IEnumerable<SceneObject> Options() => FarmStage.Show(static () => Windows.openOptionWindow(isHighlightCloud: false));
}
