/*
 * Builds one stall with two sides in it, the foal's and the straw's, and hands StallScene the data
 * component of each. Both sides are made every time; StallScene.initialize then turns one of them
 * on. The camera gets no place here, because the objects made by eye are the views it can be set
 * to. Heaps differ between the sides: the foal's side gets finished ones, the straw side only the
 * places for them.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Farm;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

public partial class StallScene
{
    // The model's planks lie this much above its foot; everything here stands at height 0.
    private const float PlankTop = 0.06f;

    /// <summary>
    /// Heaps to rake must stay within the floor's collider, x -2.15 to 2.15 and z -2.4 to 1,
    /// because the rake follows the pointer only there.
    /// </summary>
    private static readonly Vector3[] s_heaps = [new(-1.35f, 0f, -1.25f), new(-0.25f, 0f, -1.5f), new(0.95f, 0f, -1.2f), new(-0.95f, 0f, -0.2f), new(0.2f, 0f, -0.45f), new(1.35f, 0f, -0.1f)];

    [SceneSource(nameof(eScene.Stall))]
    private static IEnumerable<SceneObject> build()
    {
        yield return new SceneObject("Music") { Components = [new SoundPlayer { m_bgmId = eBgmId.Farm_01 }] };
        foreach (SceneObject part in JobLight.build(0xFFF6E4, 50f, 28f, new Vector3(0f, 0.5f, 0f), 5.5f))
            yield return part;

        yield return new SceneObject("Eye")
        {
            Tag = Camera.MainTag,
            Components = [new Camera { FieldOfView = 38f }, new JobEye()],
        };

        // The neighbours fill a wide picture.
        yield return new SceneObject("Stalls", new Transform { LocalPosition = new Vector3(0f, -PlankTop, 0f) })
        {
            Children = [SceneryPiece.place("stall-swept", 0f, 0f, 180f), SceneryPiece.place("stall-swept", -4.6f, 0f, 180f), SceneryPiece.place("stall-swept", 4.6f, 0f, 180f)],
        };
        // Lies at -0.14, which is 0.08 below the foot of the stall's model, so the two surfaces do
        // not meet.
        yield return new SceneObject("Ground", new Transform { LocalPosition = new Vector3(0f, -0.08f - PlankTop, 0f) }) { Components = [new ModelRenderer(SimpleShapes.Ground(60f, Color.Hex(0xB79A74))) { CastsShadow = false }] };
        yield return UIPartTimeJobScene.build(new UIStallScene());

        SceneObject foal = buildFoalSide(out StallSceneFoalData foalData);
        SceneObject hay = buildHaySide(out StallSceneHayData hayData);
        yield return new SceneObject("StallScene") { Components = [new StallScene { m_foalData = foalData, m_hayData = hayData }], Children = [foal, hay] };
    }

    private static SceneObject buildHaySide(out StallSceneHayData data)
    {
        // Half the box's thickness of 0.1 below zero, which brings its top to height 0. The rake
        // is put where the pointer meets this box, so its height follows from here.
        var floor = new SceneObject("Floor", new Transform { LocalPosition = new Vector3(0f, -0.05f, -0.7f) });
        data = new StallSceneHayData
        {
            m_initCameraPosition = eye("Eye", new Vector3(0f, 3.5f, -6.2f), new Vector3(0f, 0.35f, -0.35f)),
            m_toolPosition = place("Rake", new Vector3(1.45f, 0f, -1.8f), 0f),
            m_hayPositions = [.. s_heaps.Select(static (heap, i) => place("Heap", heap, i * 70f))],
            m_stallFloorCollider = floor.Add(new BoxCollider { Size = new Vector3(4.3f, 0.1f, 3.4f) }),
            m_horsePosition = place("Horse", new Vector3(-0.2f, 0f, 1.35f), 96f),
        };
        return new SceneObject("Hay") { Components = [data], Children = [data.m_initCameraPosition, data.m_toolPosition, floor, data.m_horsePosition, .. data.m_hayPositions] };
    }

    private static SceneObject buildFoalSide(out StallSceneFoalData data)
    {
        SceneObject foal = Foal.build();
        // Collected into an array at once, because the heaps are used twice below, for m_hays and
        // for the children. A bare Select would run again for the second use and build other heaps
        // than those in m_hays.
        SceneObject[] heaps = [.. new Vector3[] { new(-1.5f, 0f, 0.9f), new(1.4f, 0f, 1.1f), new(-0.6f, 0f, 1.5f), new(0.4f, 0f, 0.2f) }.Select(static heap =>
        {
            SceneObject hay = Hay.build();
            hay.Transform.LocalPosition = heap;
            return hay;
        })];
        data = new StallSceneFoalData
        {
            m_initCameraPosition = eye("Eye", new Vector3(-1f, 1.7f, -5.2f), new Vector3(0f, 0.75f, 0f)),
            m_feedingCameraPosition = eye("FeedingEye", new Vector3(-0.5f, 1.35f, -3f), new Vector3(-0.4f, 0.97f, -0.4f)),
            m_strokeCameraPosition = eye("StrokeEye", new Vector3(0.3f, 1.8f, -3.3f), new Vector3(-0.15f, 0.1f, -0.7f)),
            m_foalPosition = place("HorsePlace", new Vector3(0.3f, 0f, 0.7f), 250f),
            m_feedingBottlePosition = new SceneObject("Bottle"),
            m_hays = [.. heaps.Select(static heap => heap.GetComponent<Hay>()!)],
            m_foal = foal.GetComponent<Foal>()!,
        };
        // Place and heading are the same as those of the straw bed below, so move both together.
        // m_foalPosition is another spot.
        foal.Transform.LocalPosition = new Vector3(-0.2f, 0f, -0.7f);
        foal.Transform.LocalEuler = new Vector3(0f, 235f, 0f);
        return new SceneObject("Foal")
        {
            Components = [data],
            Children = [foal, SceneryPiece.place("straw-bed", -0.2f, -0.7f, 235f), data.m_initCameraPosition, data.m_feedingCameraPosition, data.m_strokeCameraPosition, data.m_foalPosition, data.m_feedingBottlePosition, .. heaps],
        };
    }

    private static SceneObject place(string name, Vector3 at, float heading) => new(name, new Transform { LocalPosition = at, LocalEuler = new Vector3(0f, heading, 0f) });

    /// <summary>
    /// Takes a point to look at, not a direction: from (0, 3.5, -6.2) to (0, 0.35, -0.35) the view
    /// runs along (0, -3.15, 5.85). The two points must differ.
    /// </summary>
    private static SceneObject eye(string name, Vector3 at, Vector3 towards) =>
        new(name, new Transform { LocalPosition = at, LocalRotation = Rotations.Look(towards - at) });
}
