/*
 * Builds the farm's scenes in code: its three stages, the background of the race map, and the
 * views of stable, training and tack room. Each source method picks a stage, a camera and music,
 * and build turns them into objects. FarmScenery supplies the look, the corners of the pasture and
 * the obstacles, from which buildGrid works out where horses can walk. FarmHelper gets its fields
 * filled while the same objects are put into the tree. FarmScene later finds the places by name,
 * so the names here must match the ones it looks for.
 */
using System.Numerics;
using Engine.Behaviour;
using Engine.Navigation;
using Engine.Physics;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Scenery;

namespace Fernhoof.Home;

public partial class FarmScene
{
    /// <summary>
    /// With the present corners and stage the grid measures 32 by 57, so cells of 0.5 make it 64 by
    /// 114.
    /// </summary>
    private const float CellSize = 0.5f;
    /// <summary>
    /// Columns and Rows give both the number of patches built and the counts told to
    /// HorseMoveRegion, so the two agree.
    /// </summary>
    private const int Columns = 6;
    private const int Rows = 4;
    private const float PatchRadius = 2.3f;

    // A horse is more than a point: its head must not reach through the fence.
    private const float BodyMargin = 1.4f;
    /// <summary>
    /// Half the thickness of the blocked walls, and also what they reach past each corner.
    /// </summary>
    private const float Beyond = 12f;
    /// <summary>
    /// Free ground kept in front of the stage: the grid begins at -34 - 14 = -48.
    /// </summary>
    private const float StageRoom = 14f;

    // Cut-scenes are told apart by numbers from 0 on.
    private const int CutScenes = 10;

    // Before the pasture, with the whole farm as the background.
    private static readonly Vector3 s_stage = new(0f, 0f, -34f);

    /// <summary>
    /// Horses pose here; the spots of the camera mode are turned towards it, so they follow when it
    /// moves.
    /// </summary>
    private static readonly Vector3 s_photoPlace = new(0f, 0f, -2f);

    [SceneSource("Farm_01")]
    private static IEnumerable<SceneObject> build() => buildFarm(1);

    [SceneSource("Farm_02")]
    private static IEnumerable<SceneObject> buildSecond() => buildFarm(2);

    [SceneSource("Farm_03")]
    private static IEnumerable<SceneObject> buildThird() => buildFarm(3);

    // The map of races covers it; who closes the map is on the farm.
    [SceneSource(nameof(eScene.BeforeRacing))]
    private static IEnumerable<SceneObject> buildBeforeRacing() => buildFarm(findStage(), eBgmId.RaceSelect);

    /// <summary>
    /// The camera looks at the stable, whose place is FarmScenery.s_stablePlace. The numbers are
    /// written out here, so a house that moves needs its view moved too.
    /// </summary>
    [SceneSource(nameof(eScene.HorseHouse))]
    private static IEnumerable<SceneObject> buildHorseHouse() => build(findStage(), new Vector3(-9.2f, 2.7f, 1.2f), new Vector3(-7.4f, 2f, 14f), 44f);

    [SceneSource(nameof(eScene.Training))]
    private static IEnumerable<SceneObject> buildTraining() => build(findStage(), new Vector3(6f, 3f, 3f), new Vector3(8f, 2.2f, 18.5f), 46f);

    /// <summary>
    /// Looks at the spot where FarmScenery puts the chest-house (17.4, 13.2); change both together.
    /// </summary>
    [SceneSource(nameof(eScene.CustomRoom))]
    private static IEnumerable<SceneObject> buildTackRoom() => build(findStage(), new Vector3(9f, 3f, 4f), new Vector3(17.4f, 1.8f, 13.2f), 46f);

    /// <summary>
    /// One camera serves all stages, since a stage changes only the scenery and not the pasture.
    /// </summary>
    private static IEnumerable<SceneObject> buildFarm(int stage, eBgmId music = eBgmId.Farm_01) =>
        build(stage, new Vector3(0f, 4.9f, -17.6f), new Vector3(0f, 1.15f, 2f), 38f, music);

    /// <summary>The views of the farm look as the farm does, whose scenes are numbered.</summary>
    private static int findStage()
    {
        // Without the item helper or a ground building the farm counts as stage 1.
        if (ItemHelper.isNullInstance() || ItemHelper.instance.findBuildingByType(eFarmHouse.Ground) is not { } ground)
            return 1;

        GameTableHelper tables = GameTableHelper.instance;
        string? scene = tables.getItemBuildingTable().findItemRow(ground.childType, ground.level) is { } row ? tables.getResourceName(row.resourceId) : null;
        // Only the last character is read: a name ending in "_02" gives 2, and one that ends in a
        // letter gives 1. A stage must therefore be a single digit.
        return scene is not null && int.TryParse(scene.AsSpan(scene.Length - 1), out int stage) ? stage : 1;
    }

    /// <summary>
    /// An iterator, so nothing here is made until the caller walks through it, and each walk makes
    /// new objects.
    /// </summary>
    private static IEnumerable<SceneObject> build(int stage, Vector3 eye, Vector3 towards, float fieldOfView, eBgmId music = eBgmId.Farm_01)
    {
        yield return new SceneObject("Music") { Components = [new SoundPlayer { m_bgmId = music, m_sfxId = eSfxId.SF_Farm }] };
        foreach (SceneObject part in light())
            yield return part;

        yield return FarmScenery.build(stage);
        yield return HoofDust.build();
        yield return new SceneObject("Pasture") { Components = [new NavigationGround(buildGrid())] };

        // The out argument is set within this statement, so play is ready to become a child in the
        // next one.
        var farm = new FarmHelper { m_horseAnimationController = buildPlay(out SceneObject play) };
        // The assignments inside the list of children put one and the same object into the tree
        // and into the helper's field. Cut-scene points get the numbers 0 to 9, each cast to
        // eCutScene to find its place.
        yield return new SceneObject("FarmHelper")
        {
            Components = [farm, new FarmEntityHelper(), new FarmHorseController()],
            Children =
            [
                play,
                farm.m_uiDummy = new SceneObject("Horses"),
                farm.m_uiCutSceneDummy = new SceneObject("CutScenes")
                {
                    Children = [.. Enumerable.Range(0, CutScenes).Select(i => point($"CutScene{i}", findStage((eCutScene)i), 180f))],
                },
                new SceneObject("Stages") { Children = [.. buildStages(farm)] },
            ],
        };

        // FarmScene searches below this root by name, but takes the children of StartPosition by
        // their order: horse, foal, photo. New points belong after these three.
        yield return new SceneObject(Root)
        {
            Children = [buildRegion(), buildCamera(eye, towards, fieldOfView), buildCameraMode(), new SceneObject("StartPosition")
            {
                Children =
                [
                    // The first horse stands to the left of it, and stays there when it is hurt: clear of the buttons.
                    point("Horse", new Vector3(-0.4f, 0f, -4f), 100f), point("Foal", new Vector3(-5f, 0f, -6.5f), 120f),
                    point("Photo", s_photoPlace, 180f),
                ],
            }],
        };
        // Stands outside the root, and FarmScene looks it up by its own name, then both points
        // below it.
        yield return new SceneObject("BuildingPoint")
        {
            Children =
            [
                house("StablePoint", FarmScenery.s_stablePlace, eFarmHouse.HorseHouse, new Vector3(10f, 6f, 6f)),
                house("TrainingCenterPoint", FarmScenery.s_trainingPlace, eFarmHouse.Trainning, new Vector3(10f, 6.5f, 6f)),
            ],
        };
        yield return new SceneObject("FarmScene") { Components = [new FarmScene()] };
    }

    /// <summary>Houses are built where they stand, all else is played before the pasture.</summary>
    private static Vector3 findStage(eCutScene scene) => scene switch
    {
        eCutScene.Cut_UpgradeBuilding => FarmScenery.s_stablePlace,
        eCutScene.Cut_UpgradeBuildingTrain => FarmScenery.s_trainingPlace,
        _ => s_stage,
    };

    /// <summary>The place of a house that the player enters by touching it.</summary>
    private static SceneObject house(string name, Vector3 place, eFarmHouse kind, Vector3 size)
    {
        SceneObject house = point(name, place, 180f);
        // The centre is raised by half the height so that the box stands on the ground: a height
        // of 6 reaches from 0 to 6. The inner Add runs first, so the collider is on the object
        // before the trigger that refers to it.
        house.Add(new UITrigger { m_eFarmHouse = kind, m_collider = house.Add(new BoxCollider { Center = new Vector3(0f, size.Y * 0.5f, 0f), Size = size }) });
        return house;
    }

    private static IEnumerable<SceneObject> light()
    {
        var sun = new SceneObject("Sun") { Components = [new Light()] };
        sun.Transform.LocalEuler = new Vector3(46f, -38f, 0f);
        yield return sun;
        yield return new SceneObject("Grading") { Components = [new PostVolume()] };

        var ground = new ModelRenderer(SimpleShapes.Ground(900f, Color.Hex(0x86AD5E))) { CastsShadow = false };
        ground.Materials[0].Grain = 0.6f;
        yield return new SceneObject("Ground") { Components = [ground] };
        yield return new SceneObject("Look") { Components = [new ProfileHelper { profiles = FarmLooks.all() }, new FarmLooks()] };
    }

    /// <summary>The ground that horses can walk on: the pasture without what stands on it and, cut off from it, the stage.</summary>
    private static NavigationGrid buildGrid()
    {
        // One grid covers pasture and stage. Its width comes from the corners alone, so the stage
        // gets the same strip from -16 to 16.
        Vector3[] corners = FarmScenery.s_pasture;
        float left = corners.Min(corner => corner.X), near = s_stage.Z - StageRoom;
        float width = corners.Max(corner => corner.X) - left, depth = corners.Max(corner => corner.Z) - near;
        // The casts drop a part of a cell that is left over. Obstacles then grow by the body
        // margin on each side: the pond's half size of 2.7 by 1.8 blocks 4.1 by 3.2.
        var grid = new NavigationGrid(new Vector3(left, 0f, near), (int)(width / CellSize), (int)(depth / CellSize), CellSize);
        foreach (var (place, half) in FarmScenery.s_obstacles)
            grid.SetBlocked(place, 0f, half + new Vector2(BodyMargin), true);

        for (int i = 0; i < corners.Length; i++)
        {
            // A wall of ground beyond each side.
            Vector3 from = corners[i], way = corners[(i + 1) % corners.Length] - from;
            // Points away from the pasture only while the corners run clockwise: the far side runs
            // along +X and gives +Z. In the other order the walls would cover the pasture itself.
            var outward = Vector3.Normalize(new Vector3(-way.Z, 0f, way.X));
            // The box lies with its length along X, so a side that runs along +X needs a heading
            // of 0.
            float heading = float.RadiansToDegrees(MathF.Atan2(-way.Z, way.X));
            // The middle lies 10.6 outside and the box is 12 deep to each side, so it reaches 1.4
            // into the pasture. Before the pasture it blocks from -7.1 down to -31.1, which cuts
            // the stage at -34 off but leaves it walkable. A larger Beyond could swallow the
            // stage.
            grid.SetBlocked(from + (way / 2f) + (outward * (Beyond - BodyMargin)), heading, new Vector2((way.Length() / 2f) + Beyond, Beyond), true);
        }

        return grid;
    }

    private static SceneObject buildRegion()
    {
        var region = new HorseMoveRegion
        {
            m_nodeWidthCount = Columns,
            m_nodeHeightCount = Rows,
            m_nodeRadius = PatchRadius,
        };
        // Patches are centred on the origin and lie 4.6 apart, so neighbours just touch: columns
        // run from -11.5 to 11.5, rows from -6.9 to 6.9. The children come column by column, four
        // rows in each.
        return new SceneObject("HorseMoveRegion")
        {
            Components = [region],
            Children =
            [
                .. from column in Enumerable.Range(0, Columns)
                   from row in Enumerable.Range(0, Rows)
                   select new SceneObject($"Patch{column}{row}", new Transform
                   {
                       LocalPosition = new Vector3((column - ((Columns - 1) / 2f)) * 2f * PatchRadius, 0f, (row - ((Rows - 1) / 2f)) * 2f * PatchRadius),
                   })
                   {
                       Components = [new SphereCollider { Radius = PatchRadius }, new HorseMoveRegionNode()],
                   },
            ],
        };
    }

    private static SceneObject buildCamera(Vector3 eye, Vector3 towards, float fieldOfView)
    {
        var tree = new BehaviourTree();
        FarmCameraLife.plan(tree);
        // The mask has each bit set but that of the HorseTexture layer, which this camera
        // therefore leaves out. The feeding place is a child, so it moves and turns with the
        // camera.
        var camera = new SceneObject("Main Camera", new Transform { LocalPosition = eye })
        {
            Tag = Camera.MainTag,
            Components = [new Camera { FieldOfView = fieldOfView, CalmRate = 30f, CullingMask = ~(1u << (int)eLayer.HorseTexture) }, new TrackingTarget(), tree, new ClearSight()],
            Children = [new SceneObject("FeedHorsePosition", new Transform { LocalPosition = new Vector3(0f, 0f, 12f) })],
        };
        camera.Transform.LookAt(towards);
        return camera;
    }

    /// <summary>Spots round the place where horses pose.</summary>
    private static SceneObject buildCameraMode()
    {
        // The spots are shared: the view keeps them as its list, and they become the children of
        // the object below.
        var spots = new CameraModeView
        {
            m_views = [spot(new(0f, 3f, -10f)), spot(new(5.2f, 1.5f, -5.4f)), spot(new(-4.6f, 2.4f, -6.2f)), spot(new(1.2f, 0.7f, -6.6f))],
        };
        var mouse = new CameraModeMouse();
        return new SceneObject("CameraMode") { Components = [new CameraMode { m_view = spots, m_mouse = mouse }, spots, mouse], Children = [.. spots.m_views] };

        static SceneObject spot(Vector3 place)
        {
            SceneObject spot = point("Spot", place, 0f);
            // Replaces the heading of 0 by a look at a point 1.2 above the photo place: from (0,
            // 3, -10) the direction is (0, -1.8, 8).
            spot.Transform.LocalRotation = Rotations.Look(s_photoPlace + (1.2f * Vector3.UnitY) - place);
            return spot;
        }
    }

    private static FarmHorseAnimationController buildPlay(out SceneObject owner)
    {
        // Horse and foal each have a HorseSelfPlay on the same object, so only these fields tell
        // the two apart. Each part must also be listed as a component below.
        var play = new FarmHorseAnimationController
        {
            m_horseSelfPlay = new HorseSelfPlay(),
            m_horseWaitPlay = new HorseWaitPlay(),
            m_foalSelfPlay = new HorseSelfPlay(),
        };
        owner = new SceneObject("Play") { Components = [play, play.m_horseSelfPlay, play.m_horseWaitPlay, play.m_foalSelfPlay] };
        return play;
    }

    private static IEnumerable<SceneObject> buildStages(FarmHelper farm)
    {
        // Spread into a finished collection before it is used, so that the helper and the tree
        // hold the same dummies and not two sets.
        farm.m_uiDummyPos = [.. Enum.GetValues<eProfileMode>().Select(_ => new UIDummy
        {
            horse = point("Horse", new Vector3(-1.1f, 0f, 0f), 150f),
            horseMate = point("HorseMate", new Vector3(1.2f, 0f, 0.4f), 215f),
            house = point("House", new Vector3(0f, 0f, 6.5f), 180f),
        })];
        // The index is cast back to eProfileMode for the name, which fits as long as its values
        // run from 0 without gaps. Each stage lies at s_stage, so the points in it are offsets:
        // the horse ends up at (-1.1, 0, -34).
        return farm.m_uiDummyPos.Select((stage, mode) => new SceneObject(((eProfileMode)mode).ToString(), new Transform { LocalPosition = s_stage })
        {
            Components = [stage],
            Children = [stage.horse, stage.horseMate, stage.house],
        });
    }

    /// <summary>
    /// The place is relative to the parent, and the heading is in degrees round the upright axis.
    /// </summary>
    private static SceneObject point(string name, Vector3 place, float heading) =>
        new(name, new Transform { LocalPosition = place, LocalEuler = new Vector3(0f, heading, 0f) });
}
