using System.Numerics;
using Engine.Rendering;
using Engine.Timeline;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>What is seen before a race: over the stadium, along the stalls, and from the front at those who wait.</summary>
public static class RaceCutScenes
{
    private const float FieldOfView = 45f;

    /// <summary>From the stands down to the goal, then to the gate.</summary>
    [Template("CutScene/Action/Cut_Before")]
    internal static SceneObject buildBefore() => scene("Cut_Before",
        new PathClip
        {
            Keys =
            [
                key(0f, new Vector3(150f, 30f, -40f), new Vector3(262f, 3f, -150f)),
                key(3.2f, new Vector3(196f, 15f, -70f), new Vector3(250f, 4f, -146f)),
                key(5.4f, new Vector3(216f, 5f, -90f), new Vector3(240f, 5f, -135f)),
            ],
        });

    /// <summary>The same flight, longer: there are more names to read.</summary>
    [Template("CutScene/Action/Cut_BeforeLeague")]
    internal static SceneObject buildBeforeLeague() => scene("Cut_BeforeLeague",
        new PathClip
        {
            Keys =
            [
                key(0f, new Vector3(60f, 46f, 10f), new Vector3(236f, 0f, -130f)),
                key(4f, new Vector3(150f, 26f, -50f), new Vector3(250f, 4f, -146f)),
                key(8f, new Vector3(205f, 8f, -84f), new Vector3(246f, 5f, -146f)),
                key(11f, new Vector3(222f, 4f, -96f), new Vector3(240f, 5f, -140f)),
            ],
        });

    /// <summary>Hangs in front of the gate, wherever the race starts; see how the player turns it along the track.</summary>
    [Template("CutScene/Action/Cut_StartIdle")]
    internal static SceneObject buildStartIdle() => scene("Cut_StartIdle", new GlideClip(new Vector3(-0.35f, -0.08f, 0.5f)) { Length = 4.2f });

    /// <summary>A camera beside the track that turns with the player's horse. Who plays it puts the horse into its first clip.</summary>
    public static SceneObject buildTrackside(Vector3 position, float fieldOfView)
    {
        const float Seconds = 2.5f;
        var camera = new SceneObject("Eye", new Transform { LocalPosition = position })
        {
            Components = [new Camera { FieldOfView = fieldOfView, Far = 1400f }, new CutSceneCamera()],
        };
        return new SceneObject("Cut_Trackside")
        {
            Components =
            [
                new TimelinePlayer
                {
                    Groups =
                    [
                        new ActorGroup("Place", camera),
                        new ActorGroup("Eye", camera)
                        {
                            Tracks = [new TimelineTrack(new LookAtClip { Length = Seconds, Offset = new Vector3(0f, 1.3f, 0f) })],
                        },
                    ],
                },
            ],
            Children = [camera],
        };
    }

    private static SceneObject scene(string name, TimelineClip move)
    {
        // Towards the gate: turned back against the way of the race, and to its outer side.
        var camera = new SceneObject("CameraPath", new Transform { LocalEuler = new Vector3(7f, 150f, 0f) })
        {
            Components = [new Camera { FieldOfView = FieldOfView, Far = 1400f }, new CutSceneCamera()],
        };
        return new SceneObject(name)
        {
            Components = [new TimelinePlayer { Groups = [new ActorGroup(move is GlideClip ? "CameraPath" : "Camera", camera) { Tracks = [new TimelineTrack(move)] }] }],
            Children = [camera],
        };
    }

    private static PoseKey key(float time, Vector3 position, Vector3 lookAt) => new(time, position, Rotations.Look(lookAt - position));

    /// <summary>Moves on from wherever the camera was put, in metres a second in its own axes.</summary>
    private sealed class GlideClip(Vector3 speed) : TimelineClip
    {
        private Vector3 m_start;

        protected override void OnEnter(SceneObject actor) => m_start = actor.Transform.LocalPosition;

        protected override void OnUpdate(SceneObject actor, float time) =>
            actor.Transform.LocalPosition = m_start + Vector3.Transform(speed * time, actor.Transform.LocalRotation);
    }
}
