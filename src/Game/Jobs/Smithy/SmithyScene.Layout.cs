/*
 * Builds the objects of the smithy: music, light, camera, room, user interface, and the scene
 * object with the hoof's place and the tools. Places are made first and then used twice, once in
 * the fields of SmithyScene or SmithyTools and once as children in the tree. Both uses must name
 * the same object, or the code would load a tool at a place that is not in the scene. The hoof
 * itself is not made here; SmithyScene hangs it under the foot's place later.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

// The hoof is four metres wide: tools move ten metres a second, and a hoof needs some metres of work.
public partial class SmithyScene
{
    // Whole metres from the camera, as the pointer counts them.
    private const float EyeZ = -13f;
    /// <summary>
    /// The eye is at -13 and the foot at 0, so a tool lies 12 metres from the eye and one metre in
    /// front of the foot.
    /// </summary>
    private const float ToolZ = -1f;

    [SceneSource(nameof(eScene.Smithy))]
    private static IEnumerable<SceneObject> build()
    {
        yield return new SceneObject("Music") { Components = [new SoundPlayer { m_bgmId = eBgmId.Farm_01 }] };
        foreach (SceneObject part in JobLight.build(0xFFEFDC, 42f, -32f, new Vector3(0f, 0f, 3f), 19f))
            yield return part;

        yield return new SceneObject("Eye", new Transform { LocalPosition = new Vector3(0f, 0f, EyeZ) })
        {
            Tag = Camera.MainTag,
            Components = [new Camera { FieldOfView = 40f, Background = CameraBackground.Color, BackgroundColor = Color.Hex(0x4A3F3A) }, new JobEye()],
        };
        yield return new SceneObject("Room", new Transform { LocalPosition = new Vector3(0f, 0f, 17f), LocalEuler = new Vector3(0f, 180f, 0f) })
        {
            Components = [new ModelRenderer("models/smithy-room") { AlwaysFinest = true }],
            Children = [embers()],
        };
        yield return UIPartTimeJobScene.build(new UISmithyScene());

        // Made ahead of the tree because SmithyScene, the Tools object and its list of children
        // all refer to it.
        var tools = new SmithyTools
        {
            m_hidePositionObject = place("Hidden", 12f, -3f),
            m_plierPosition = place("Pliers", 3f, 0.7f),
            m_pickerPosition = place("Picker", 2.6f, 0.4f),
            m_trimToolPosition = place("Rasp", 4f, 0.2f),
            m_newHorseShoePosition = place("Shoe", 3.9f, -0.2f),
            m_hammerPosition = place("Hammer", 3f, 0.4f),
        };
        var foot = new SceneObject("Foot", new Transform { LocalPosition = new Vector3(-1.7f, 0f, 0f) });
        yield return new SceneObject("SmithyScene")
        {
            Components = [new SmithyScene { m_horseFootPosition = foot, m_tools = tools }],
            Children =
            [
                foot,
                new SceneObject("Tools")
                {
                    Components = [tools],
                    Children =
                    [
                        tools.m_hidePositionObject, tools.m_plierPosition, tools.m_pickerPosition, tools.m_trimToolPosition, tools.m_newHorseShoePosition,
                        tools.m_hammerPosition,
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// Neither Tools nor SmithyScene is moved from the origin, so these local values are also the
    /// places in the world.
    /// </summary>
    private static SceneObject place(string name, float x, float y) => new(name, new Transform { LocalPosition = new Vector3(x, y, ToolZ) });

    /// <summary>
    /// The room is turned by 180 degrees, which reverses x and z for its children. Local (11.5, -4,
    /// 3.4) in a room at z 17 therefore ends up at (-11.5, -4, 13.6), on the left and nearer to the
    /// eye than the room's origin.
    /// </summary>
    private static SceneObject embers() => new("Embers", new Transform { LocalPosition = new Vector3(11.5f, -4f, 3.4f) })
    {
        Components =
        [
            new ParticleSystem(new ParticleEffect
            {
                Picture = ParticlePicture.Spark,
                Rate = 7f,
                Life = new Vector2(1f, 2.2f),
                Spawn = new Vector3(2.4f, 0.2f, 1.2f),
                Speed = new Vector2(1.5f, 3.4f),
                Spread = 0.25f,
                Gravity = -0.6f,
                Size = new Vector2(0.14f, 0.34f),
                Growth = 0.2f,
                Colors = [Color.Hex(0xFFC04A), Color.Hex(0xFF7A2A)],
                Glows = true,
            }),
        ],
    };
}
