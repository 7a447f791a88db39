using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>What the farm's own buttons open: options, missions, daily gifts, buildings.</summary>
public static class ProgressWindows
{
    private static GameUIHelper Windows => GameUIHelper.getInstance();

    [SceneSource("window/options")]
    public static IEnumerable<SceneObject> Options() => FarmStage.Show(static () => Windows.openOptionWindow(isHighlightCloud: false));

    /// <summary>State "done" has one that can be claimed.</summary>
    [SceneSource("window/missions")]
    public static IEnumerable<SceneObject> Missions() => FarmStage.Show(static () =>
    {
        FarmHorseController.getInstance().requestRefreshMission();
        if (Stage.Has("done"))
            GameServer.getInstance().requestProgressMission(eMission.AnyRace, 1, 1, false);
        Windows.openMissionWindow(0);
    });
}
