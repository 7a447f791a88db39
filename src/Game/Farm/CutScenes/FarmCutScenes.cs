/*
 * Builds the templates that FarmCutScenePlayer loads and plays. The horse scenes hand an actor,
 * its acts and the camera shots to build, which adds the idle camera and the two sections; both
 * building scenes come from buildHouse. The player finds groups by the names Horse, Foal,
 * OldBuilding and NewBuilding and sections by Start and Idle, so a name has to change in both
 * places. Times are seconds from the start of the scene.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Timeline;
using Fernhoof.Scenery;

namespace Fernhoof.Farm;

/// <summary>
/// Scenes on the meadow. The horse, foal or building is the player's: it is dressed before the scene begins. Horse scenes
/// end in an idle stretch, behind the window that follows.
/// </summary>
internal static class FarmCutScenes
{
    /// <summary>
    /// Started at 0.9 s for 1.6 s, so it lasts until 2.5 s and covers both the end of the old house
    /// at 1.6 s and the rise of the new one from 1.7 s.
    /// </summary>
    private static readonly ParticleEffect s_dust = new ParticleEffect
    {
        Picture = ParticlePicture.Puff,
        Rate = 60f,
        Duration = 1.6f,
        Life = new Vector2(0.7f, 1.3f),
        Spawn = new Vector3(5.2f, 0.4f, 0.8f),
        Direction = Vector3.UnitY,
        Speed = new Vector2(0.4f, 1.4f),
        Spread = 0.7f,
        Size = new Vector2(0.9f, 1.8f),
        Growth = 1.7f,
        Colors = [Color.Hex(0xE9DCC2), Color.Hex(0xD8C7A6)],
    };

    /// <summary>
    /// Set off in one burst at 2.3 s, shortly before the new house has finished growing at 2.6 s.
    /// </summary>
    private static readonly ParticleEffect s_stars = new ParticleEffect
    {
        Picture = ParticlePicture.Star,
        Burst = 40,
        Life = new Vector2(0.9f, 1.6f),
        Spawn = new Vector3(4.8f, 1.4f, 0.6f),
        Speed = new Vector2(2.5f, 5.5f),
        Spread = 0.6f,
        Gravity = 3f,
        Size = new Vector2(0.18f, 0.4f),
        Growth = 0.4f,
        Spin = 0.5f,
        Colors = [Color.Hex(0xFFE27A), Color.White, Color.Hex(0xFFC14D)],
        Glows = true,
    };

    /// <summary>
    /// Aim points for the camera, measured on a horse that stands at the origin of the scene, where
    /// the walks end.
    /// </summary>
    private static readonly Vector3 s_head = new(0f, 1.5f, 0.6f);
    private static readonly Vector3 s_body = new(0f, 1.1f, 0f);

    /// <summary>From here neither ears nor hooves are cut off.</summary>
    private static readonly Vector3 s_whole = new(0f, 1.12f, 0.3f);

    [Template("CutScene/Action/Cut_CreateHorse")]
    private static SceneObject createHorse()
    {
        // Has to start where the walk below starts. From (-5, -4) to the origin it is about 6.4 m,
        // which takes 4 s at 1.6 m/s, just when Pose1 begins. The turn of 50 degrees roughly faces
        // the origin.
        var horse = OpenCountry.horse("bay", -5f, -4f, 50f, "SlowWalk");
        return build("Cut_CreateHorse", "Horse", horse, startEnd: 6.2f,
        [
            walk(new Vector3(-5f, 0f, -4f), 1.6f),
            Shot.play(4f, "Pose1"), Shot.sound(4.2f, eSfxId.Horse_Howling_01), Shot.play(6f, "Idle"),
        ],
        [
            Shot.move(0f, 3.2f, new(3f, 1.2f, 5f), new(1.6f, 1.5f, 4.6f), new(-4f, 1.2f, -3f), s_body),
            Shot.move(3.2f, 3f, new(-2.8f, 1.1f, 3.5f), new(-1.5f, 1.5f, 4.2f), s_whole),
        ]);
    }

    [Template("CutScene/Action/Cut_CreateFoal")]
    private static SceneObject createFoal()
    {
        var foal = OpenCountry.horse("chestnut", 0f, 0f, 20f, "FoalSleep", isFoal: true);
        SceneObject scene = build("Cut_CreateFoal", "Foal", foal, startEnd: 7.4f,
        [
            Shot.play(1.8f, "FoalStand"), Shot.play(4f, "FoalIdle3"), Shot.sound(4.4f, eSfxId.Horse_Howling_02), Shot.play(6.4f, "FoalIdle2"),
        ],
        [
            Shot.move(0f, 3.8f, new(1.6f, 0.5f, 2.4f), new(0.8f, 0.9f, 2.8f), new(0f, 0.4f, 0f), new(0f, 0.8f, 0f)),
            Shot.move(3.8f, 3.6f, new(-1.5f, 1.2f, 2.2f), new(-0.6f, 1.1f, 2.9f), new(0f, 0.9f, 0.2f)),
        ]);
        // Belongs to no group, so no clip moves it and dressing leaves it alone. It is turned by
        // 20 degrees like the foal.
        SceneryPiece.place("straw-bed", 0f, 0f, 20f).SetParent(scene, keepWorld: false);
        return scene;
    }

    [Template("CutScene/Action/Cut_Potential")]
    private static SceneObject potential()
    {
        // Already stands at the origin, so no walk is needed. Sound, pose and camera cut all fall
        // on 2.4 s, and the pose fades in faster than the usual 0.4 s.
        var horse = OpenCountry.horse("bay", 0f, 0f, 30f, "Idle");
        return build("Cut_Potential", "Horse", horse, startEnd: 5.2f,
        [
            Shot.play(0.8f, "ScrapingFrontLeg"), Shot.sound(2.4f, eSfxId.SF_Potential_awake), Shot.play(2.4f, "Pose2", 0.2f), Shot.play(5f, "Idle"),
        ],
        [
            Shot.move(0f, 2.4f, new(3.4f, 0.7f, 3.4f), new(2.4f, 1.1f, 3f), new(0f, 0.8f, 0.4f), s_head),
            Shot.move(2.4f, 2.8f, new(-3.4f, 0.6f, 4.6f), new(-2.4f, 1.1f, 5.2f), new(0f, 1.7f, 0f)),
        ]);
    }

    [Template("CutScene/Action/Cut_TrainDone")]
    private static SceneObject trainDone()
    {
        // The way is about 17.1 m and takes 3.3 s at 5.2 m/s. HeadShake begins at 3.1 s, so its
        // fade covers the last steps, and the sound comes on arrival.
        var horse = OpenCountry.horse("bay", -16f, -6f, 70f, "Run");
        return build("Cut_TrainDone", "Horse", horse, startEnd: 6.8f,
        [
            walk(new Vector3(-16f, 0f, -6f), 5.2f),
            Shot.play(3.1f, "HeadShake"), Shot.sound(3.3f, eSfxId.SF_LevelUp), Shot.play(4.6f, "Pose1"), Shot.play(6.6f, "Idle"),
        ],
        [
            Shot.move(0f, 3f, new(1.5f, 0.8f, 4f), new(2.6f, 1.3f, 4.2f), new(-15f, 1.2f, -5f), s_body),
            Shot.move(3f, 3.8f, new(-2.3f, 1.2f, 3.3f), new(-1.1f, 1.5f, 4.1f), s_whole),
        ]);
    }

    /// <summary>
    /// Differs from the training scene only in its name and in the side of the camera, whose x goes
    /// from -8 to -4 here and from 8 to 4 there.
    /// </summary>
    [Template("CutScene/Action/Cut_UpgradeBuilding")]
    private static SceneObject upgradeBuilding() => buildHouse("Cut_UpgradeBuilding", side: -1f);

    [Template("CutScene/Action/Cut_UpgradeBuildingTrain")]
    private static SceneObject upgradeTraining() => buildHouse("Cut_UpgradeBuildingTrain", side: 1f);

    /// <summary>
    /// startEnd has to be the moment at which the last shot ends, because the idle camera takes
    /// over there: 3.2 + 3 = 6.2 in Cut_CreateHorse.
    /// </summary>
    private static SceneObject build(string name, string role, SceneObject horse, float startEnd, TimelineClip[] acts, TimelineClip[] shots)
    {
        var eye = Shot.eye();
        // The idle camera goes on from this pose, so the last shot must be a PathClip with at
        // least one key; another kind of clip fails the cast.
        PoseKey last = ((PathClip)shots[^1]).Keys[^1];

        // The window lies over the middle; the camera only breathes.
        Vector3 aside = Vector3.Transform(Vector3.UnitX, last.Rotation) * 0.25f;
        // Drifts a quarter of a metre to the side and back within 8 s. The first and last keys are
        // equal, so the loop shows no jump.
        var rest = new PathClip
        {
            Start = startEnd,
            Keys = [new PoseKey(0f, last.Position, last.Rotation), new PoseKey(4f, last.Position + aside, last.Rotation), new PoseKey(8f, last.Position, last.Rotation)],
        };
        var scene = new TimelinePlayer
        {
            Groups =
            [
                new ActorGroup("Eye", eye) { Tracks = [new TimelineTrack([.. shots, rest])] },
                new ActorGroup(role, horse) { Tracks = [new TimelineTrack(acts)] },
            ],
        };
        // Idle is as long as the rest clip above, and the two 8s have to change together. With a
        // startEnd of 6.2 it runs from 6.2 to 14.2.
        scene.AddSection("Start", 0f, startEnd).AddSection("Idle", startEnd, startEnd + 8f);
        return new SceneObject(name) { Components = [scene], Children = [eye, horse] };
    }

    /// <summary>
    /// The clip lasts as long as the way takes at this speed, so a new start or speed shifts the
    /// arrival, and the times of the acts after it must follow. No blend is needed, since the
    /// horses are placed facing their way.
    /// </summary>
    private static PathfindFromTo walk(Vector3 from, float speed) => new()
    {
        sourcePosition = PlaceReference.At(from, PlaceSpace.Parent),
        targetPosition = PlaceReference.At(Vector3.Zero, PlaceSpace.Parent),
        speed = speed,
        blendIn = 0f,
    };

    /// <summary>The old house sinks into its dust, and the new one jumps up.</summary>
    private static SceneObject buildHouse(string name, float side)
    {
        var eye = Shot.eye(46f);
        // Empty objects that only hold the places; replaceBuilding puts the models there before
        // the scene plays.
        SceneObject before = new("OldBuilding"), after = new("NewBuilding");
        // Neither effect starts by itself, as the event clips below decide the moment.
        var dust = new ParticleSystem(s_dust) { PlayOnStart = false };
        var stars = new ParticleSystem(s_stars) { PlayOnStart = false };
        var effects = new SceneObject("Effects")
        {
            Children =
            [
                new SceneObject("Dust", new Transform { LocalPosition = new Vector3(0f, 0.3f, 3.6f) }) { Components = [dust] },
                new SceneObject("Stars", new Transform { LocalPosition = new Vector3(0f, 2.6f, 3.4f) }) { Components = [stars] },
            ],
        };
        // The old house shrinks from 0.6 to 1.6 s and the new one grows from 1.7 to 2.6 s, while
        // the camera moves on until 4.6 s. The first clip of the new house goes from 0 to 0 to
        // keep it out of sight until its turn; without it the house would stand there at full size
        // from the start.
        var scene = new TimelinePlayer
        {
            Groups =
            [
                new ActorGroup("Eye", eye)
                {
                    Tracks =
                    [
                        new TimelineTrack(Shot.move(0f, 4.6f, new(8f * side, 3.2f, 13f), new(4f * side, 4f, 15.5f), new(0f, 2.4f, 0f))),
                        new TimelineTrack(Shot.sound(0.3f, eSfxId.SF_Build_change), Shot.sound(1.9f, eSfxId.SF_Build_expansion)),
                        new TimelineTrack(
                            new EventClip(_ => dust.Play()) { Start = 0.9f }, new EventClip(_ => stars.Play()) { Start = 2.3f }),
                    ],
                },
                new ActorGroup("OldBuilding", before) { Tracks = [new TimelineTrack(grow(0.6f, 1f, 1f, 0f, Ease.In))] },
                new ActorGroup("NewBuilding", after) { Tracks = [new TimelineTrack(grow(0f, 0.1f, 0f, 0f, Ease.Linear), grow(1.7f, 0.9f, 0f, 1f, Ease.BackOut))] },
            ],
        };
        return new SceneObject(name) { Components = [scene], Children = [eye, before, after, effects] };
    }

    /// <summary>
    /// Changes the height alone, so a house keeps its width while it sinks or rises. An eased share
    /// of 0.5 between 0 and 1 gives half the height; below 0.01 all three axes shrink to 0.001.
    /// </summary>
    private static ValueClip grow(float start, float length, float from, float to, Ease ease) => new((actor, share) =>
    {
        float size = from + ((to - from) * ease.Apply(share));
        // Flat on the ground its roof would still be seen.
        actor.Transform.LocalScale = size < 0.01f ? new Vector3(0.001f) : new Vector3(1f, size, 1f);
    })
    {
        Start = start,
        Length = length,
    };
}
