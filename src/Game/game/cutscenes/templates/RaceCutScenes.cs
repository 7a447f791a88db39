using System.Numerics;
using Engine.Timeline;

namespace Fernhoof;

/// <summary>
/// Scenes at the start of a race. They stand 12 metres before the first stall, wherever the race begins, with the runners
/// behind them: a stall is 0.9 metres wide, and the outer ones stand further ahead.
/// </summary>
internal static class RaceCutScenes
{
    private static readonly Vector3 s_runners = new(0f, -0.4f, -6f);

    [Template("CutScene/Action/Cut_Before")]
    private static SceneObject before() => build("Cut_Before",
        Shot.move(0f, 3.2f, new(-9f, -0.4f, -4f), new(6f, 0f, 4f), new(-4f, -0.4f, -11f), new(4f, -0.3f, 0f)),
        Shot.move(3.2f, 3f, new(9f, 7f, 16f), new(2f, 4f, 11f), s_runners));

    [Template("CutScene/Action/Cut_StartIdle")]
    private static SceneObject startIdle() => build("Cut_StartIdle",
        Shot.move(0f, 2.4f, new(1f, 0.1f, 1.5f), new(0f, 0f, -0.5f), s_runners));

    [Template("CutScene/Action/Cut_BeforeLeague")]
    private static SceneObject beforeLeague() => build("Cut_BeforeLeague",
        Shot.move(0f, 3.4f, new(-26f, 13f, 30f), new(-10f, 8f, 22f), s_runners),
        Shot.move(3.4f, 3.4f, new(-9f, -0.4f, -4f), new(6f, 0f, 4f), new(-4f, -0.4f, -11f), new(4f, -0.3f, 0f)),
        Shot.move(6.8f, 2.6f, new(1f, 0.4f, 3f), new(0f, 0f, -0.5f), s_runners));

    private static SceneObject build(string name, params TimelineClip[] shots)
    {
        var eye = Shot.eye(44f);
        var place = new SceneObject("CameraPath") { Children = [eye] };
        var scene = new CutScene
        {
            Groups = [new ActorGroup("CameraPath", place), new ActorGroup("Eye", eye) { Tracks = [new TimelineTrack(shots)] }],
        };
        return new SceneObject(name) { Components = [scene], Children = [place] };
    }
}
