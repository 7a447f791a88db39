/*
 * Builds the bath as a tree of objects: music, light, camera, room, UI and the scene object with
 * horse, tools, bubbles and dirt. The empty objects made by place are mere marks, onto which the
 * visible things are put at run time. BathRoomScene gets its references here, so a new part must
 * be handed to its field and also listed as a child or component. The camera looks along positive
 * z at the horse near the origin.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

public partial class BathRoomScene
{
    // Whole metres from the camera, as the pointer counts them.
    private const float EyeZ = -5.8f;
    /// <summary>
    /// The marks for the tools lie 5 metres from the camera, from -5.8 to -0.8. That is in front of
    /// foam and mud, whose z runs from -0.33 to -0.14.
    /// </summary>
    private const float ToolZ = -0.8f;

    // On the side of the horse that the player sees; it looks to the left.
    private static readonly Vector3[] s_foam =
    [
        new(-0.92f, 1.6f, -0.14f), new(-0.62f, 1.22f, -0.26f), new(-0.4f, 1.52f, -0.2f), new(-0.2f, 1.1f, -0.33f), new(0.06f, 1.42f, -0.26f),
        new(0.28f, 1.06f, -0.33f), new(0.52f, 1.4f, -0.255f), new(0.76f, 1.14f, -0.262f),
    ];

    /// <summary>
    /// Mud does not count towards the progress or the end of a step; both ask the bubbles alone.
    /// </summary>
    private static readonly Vector3[] s_mud = [new(-0.42f, 1.28f, -0.25f), new(-0.02f, 1.18f, -0.3f), new(0.34f, 1.3f, -0.28f), new(0.7f, 0.92f, -0.235f)];

    [SceneSource(nameof(eScene.BathRoom))]
    private static IEnumerable<SceneObject> build()
    {
        yield return new SceneObject("Music") { Components = [new SoundPlayer { m_bgmId = eBgmId.Farm_01 }] };
        foreach (SceneObject part in JobLight.build(0xF4FBFF, 48f, -24f, new Vector3(0f, 0.8f, 0.5f), 4.2f))
            yield return part;

        yield return new SceneObject("Eye", new Transform { LocalPosition = new Vector3(0f, 1.04f, EyeZ) })
        {
            Tag = Camera.MainTag,
            Components = [new Camera { FieldOfView = 31.5f, Background = CameraBackground.Color, BackgroundColor = Color.Hex(0x8FB6C2) }, new JobEye()],
        };
        yield return new SceneObject("Room", new Transform { LocalPosition = new Vector3(0f, 0f, 1.5f), LocalEuler = new Vector3(0f, 180f, 0f) })
        {
            Components = [new ModelRenderer("models/wash-room") { AlwaysFinest = true }],
        };
        yield return UIPartTimeJobScene.build(new UIBathRoomScene());

        var tools = new BathRoomTools
        {
            m_hidePositionObject = place("Hidden", new Vector3(4f, 0.2f, ToolZ)),
            m_spongePosition = place("Sponge", new Vector3(1.5f, 0.62f, ToolZ)),
            m_waterSprayPosition = place("Spray", new Vector3(1.55f, 0.75f, ToolZ)),
        };
        // The spread runs Select once and keeps the objects, so the marks listed as children below
        // are the very ones in m_positions.
        var bubbles = new WashingBubbles { m_positions = [.. s_foam.Select(static spot => place("Foam", spot))] };
        var mud = new WashingDirtyDecals { m_positions = [.. s_mud.Select(static spot => place("Mud", spot))] };
        SceneObject horse = place("Horse", new Vector3(0.06f, 0f, 0f));
        // A quarter turn shows the camera its side, where the foam and mud spots are.
        horse.Transform.LocalEuler = new Vector3(0f, -90f, 0f);
        // Waits for endWashingCase, which plays it when the rinsing is over.
        var shine = new ParticleSystem(s_shine) { PlayOnStart = false };
        yield return new SceneObject("BathRoomScene")
        {
            Components = [new BathRoomScene { m_tools = tools, m_bubbles = bubbles, m_dirtyDecals = mud, m_horsePosition = horse, m_shine = shine }],
            Children =
            [
                horse,
                new SceneObject("Shine", new Transform { LocalPosition = new Vector3(-0.1f, 1.3f, -0.45f) }) { Components = [shine] },
                new SceneObject("Tools") { Components = [tools], Children = [tools.m_hidePositionObject, tools.m_spongePosition, tools.m_waterSprayPosition] },
                new SceneObject("Bubbles") { Components = [bubbles], Children = [.. bubbles.m_positions] },
                new SceneObject("Dirt") { Components = [mud], Children = [.. mud.m_positions] },
            ],
        };
    }

    private static SceneObject place(string name, Vector3 place) => new(name, new Transform { LocalPosition = place });

    /// <summary>
    /// A burst of 14 and then 16 a second for 2.5 seconds make about 54 stars.
    /// </summary>
    private static readonly ParticleEffect s_shine = new()
    {
        Picture = ParticlePicture.Star,
        Burst = 14,
        Rate = 16f,
        Duration = 2.5f,
        Life = new Vector2(0.6f, 1.2f),
        Spawn = new Vector3(1f, 0.45f, 0.05f),
        Speed = new Vector2(0.05f, 0.2f),
        Size = new Vector2(0.08f, 0.24f),
        Growth = 0.3f,
        Spin = 0.3f,
        Colors = [Color.White, Color.Hex(0xFFF3B0), Color.Hex(0xCDF2FF)],
        Glows = true,
    };
}
