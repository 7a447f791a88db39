using System.Numerics;
using Engine.Rendering;
using Engine.Timeline;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Camera work for cut-scenes: places in the space of the camera's parent, in metres.</summary>
internal static class Shot
{
    public static SceneObject eye(float fieldOfView = 40f) =>
        new("Eye") { Components = [new Camera { FieldOfView = fieldOfView }, new CutSceneCamera()] };

    /// <summary>From one place to another, looking from one thing to another on the way. Two shots one after the other make a cut.</summary>
    public static PathClip move(float start, float length, Vector3 from, Vector3 to, Vector3 at, Vector3? thenAt = null) => new()
    {
        Start = start,
        Keys =
        [
            new PoseKey(0f, from, Rotations.Look(at - from)),
            new PoseKey(length, to, Rotations.Look((thenAt ?? at) - to)),
        ],
    };

    public static EventClip play(float start, string clip, float fade = 0.4f) =>
        new(actor => actor.GetComponentInChildren<ModelAnimator>()?.Play(clip, fade), lasts: true) { Start = start };

    public static EventClip sound(float start, eSfxId sound) => new(_ => GameSoundHelper.post(sound)) { Start = start };
}
