using System.Numerics;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Races;

public partial class Stadium
{
    // The measures fit together: at the goal line a runner has covered exactly the length of the race.
    private const float CornerX = CourseShape.HalfStraight;
    private const float CornerRadius = 100f;
    /// <summary>Where the goal line crosses the home straight.</summary>
    public const float GoalX = 236f;
    private const float FirstStall = 101f;

    /// <summary>
    /// Metres before the camera at the line where its picture begins: between the rail and a runner who grazes it, so that no
    /// rail, post or board ever covers the winner.
    /// </summary>
    public const float EndViewBegins = 4.53f;

    /// <summary>Runners are never pushed over it.</summary>
    private const float InnerRail = 99f;
    private const float OuterRail = 128f;

    // x of the first stall for each length. The first three start on the back straight, 1400 m in a chute behind the turn.
    private static readonly float[] BackStarts = [-50f, 150f, 350f];
    private static readonly float[] HomeStarts = [64f, -136f];

    [Template("Model/Stadium")]
    internal static SceneObject build()
    {
        List<SceneObject> starts =
        [
            .. BackStarts.Select((x, i) => marker($"Start_{i + 1}", x, FirstStall, -90f)),
            .. HomeStarts.Select((x, i) => marker($"Start_{i + 4}", x, -FirstStall, 90f)),
        ];
        var goal = marker("GoalPosition", GoalX, -FirstStall);
        var end = across("SlowPosition", GoalX - 7f, eSlowPosition.End, 6.4f);
        var middle = across("SlowPosition2", GoalX - 60f, eSlowPosition.Middle, 1f);
        var stadium = new Stadium
        {
            m_goalPosition = goal,
            m_slowPosition = end,
            m_slowPosition2 = middle,
            m_starterPositions = starts,
            m_leftCenter = marker("LeftCenter", -CornerX, 0f),
            m_rightCenter = marker("RightCenter", CornerX, 0f),
            m_trackSectionC1 = marker("TrackSectionC1", CornerX, -CornerRadius + 2.5f),
            m_trackSectionC3 = marker("TrackSectionC3", -CornerX, CornerRadius - 2.5f),
            m_trackRadius = { inner = marker("TrackInner", 0f, CornerRadius), outer = marker("TrackOuter", 0f, CornerRadius) },
            m_railRadius = { inner = marker("RailInner", 0f, InnerRail), outer = marker("RailOuter", 0f, OuterRail) },
            m_cameraPositions = [endCamera()],
        };
        stadium.m_goalCameraRender = goalCamera();
        stadium.m_cutScene = cutScenes();
        stadium.m_castRailDummy = marker("CastRail", 0f, 0f);
        stadium.m_castRailDummy.Add(new CastRail { m_stadium = stadium });
        return new SceneObject("Stadium")
        {
            Components = [stadium],
            Children =
            [
                .. starts, goal, end, middle, stadium.m_leftCenter, stadium.m_rightCenter,
                stadium.m_trackSectionC1, stadium.m_trackSectionC3,
                stadium.m_trackRadius.inner, stadium.m_trackRadius.outer, stadium.m_railRadius.inner, stadium.m_railRadius.outer,
                .. stadium.m_cameraPositions, stadium.m_goalCameraRender, stadium.m_cutScene,
                stadium.m_castRailDummy,
            ],
        };
    }

    private static SceneObject marker(string name, float x, float z, float yaw = 0f, float height = 0f) =>
        new(name, new Transform { LocalPosition = new Vector3(x, height, z), LocalEuler = new Vector3(0f, yaw, 0f) });

    // 655 m and 420 m before the finish: between the rings that the player has to tap, at every length. Both look over a rail, so
    // that nothing stands before the runners.
    private static SceneObject cutScenes() => new("CutScenes")
    {
        Children =
        [
            cutScene("LastTurn", -CornerX - 112f, 14f, 7f, new Vector3(-CornerX - 128f, 3f, -8f), 22f),
            cutScene("HomeStraight", -CornerX + 66f, -113f, 90f, new Vector3(-CornerX + 113f, 3f, -97.4f), 16f),
        ],
    };

    private static SceneObject cutScene(string name, float x, float z, float yaw, Vector3 eye, float fieldOfView)
    {
        var trigger = marker("Trigger", x, z, yaw);
        trigger.Add(new BoxCollider { Size = new Vector3(OuterRail - InnerRail + 6f, 6f, 1f) });
        trigger.Add(new CamTrigger { m_CutScene = () => RaceCutScenes.buildTrackside(eye, fieldOfView) });
        return new SceneObject(name) { Children = [marker("Place", eye.X, eye.Z, height: eye.Y), trigger] };
    }

    /// <summary>
    /// From the infield, square to the track: the line stands upright in the picture. See <see cref="EndViewBegins"/> for what
    /// would stand before it.
    /// </summary>
    private static SceneObject endCamera()
    {
        var camera = marker("CameraEnd", GoalX - 2.5f, -94.4f, 0f, 2.6f);
        camera.Transform.LocalEuler = new Vector3(7f, 180f, 0f);
        return camera;
    }

    /// <summary>The small picture of the finish. It only has to show who comes, so it is cheap.</summary>
    private static SceneObject goalCamera()
    {
        var camera = marker("GoalCameraRender", GoalX + 12f, -103f, 0f, 4.4f);
        camera.Transform.LocalEuler = new Vector3(12f, -81f, 0f);
        camera.Add(new Camera { FieldOfView = 36f, Far = 90f, Order = -1, Target = new RenderTexture(320, 186), OnlyWhenShown = true, DrawsShadows = false });
        camera.SetActive(false);
        return camera;
    }

    private static SceneObject across(string name, float x, eSlowPosition position, float delay)
    {
        var trigger = marker(name, x, -(InnerRail + OuterRail) * 0.5f);
        trigger.Add(new BoxCollider { Size = new Vector3(1f, 6f, OuterRail - InnerRail) });
        trigger.Add(new SlowTrigger { m_SlowPosition = position, delay = delay });
        trigger.SetActive(false);
        return trigger;
    }
}
