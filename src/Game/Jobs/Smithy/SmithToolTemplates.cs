/*
 * Builds the pliers, hoof picker, rasp and hammer. Pliers and hammer work by a clip: their
 * collider finds a nail, the tool starts the motion, and an event in the middle of the clip pulls
 * or drives that nail. Picker and rasp work by rubbing and share buildScraper, which passes their
 * scratch collider and effect to ToolTemplate. lay points each look along s_ahead, and the work
 * points are placed along the same direction, so look and contact agree.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>
/// The smith's tools. They lie in the picture with the handle at the lower right, where the player's hand is, and work with
/// their other end.
/// </summary>
internal static class SmithToolTemplates
{
    /// <summary>
    /// Up and to the left, with length one, so a distance along the tool can simply be multiplied
    /// by it.
    /// </summary>
    private static readonly Vector3 s_ahead = Vector3.Normalize(new Vector3(-0.8f, 0.6f, 0f));

    private static readonly ParticleEffect s_crumbs = new()
    {
        Picture = ParticlePicture.Dot,
        Life = new Vector2(0.5f, 0.9f),
        Spawn = new Vector3(0.2f, 0.2f, 0.1f),
        Direction = new Vector3(0f, 0.5f, -1f),
        Speed = new Vector2(1f, 3.4f),
        Spread = 0.6f,
        Gravity = 15f,
        Size = new Vector2(0.07f, 0.2f),
        Colors = [Color.Hex(0x5A4330), Color.Hex(0x7A5C40), Color.Hex(0xC99B3E)],
        FadeIn = 0f,
        FadeOut = 0.2f,
    };

    /// <summary>
    /// Takes life, direction, speed and spread from s_crumbs, so changes there show here too.
    /// Static fields are set in the order of the text, so s_crumbs must stay above.
    /// </summary>
    private static readonly ParticleEffect s_shavings = s_crumbs with
    {
        Picture = ParticlePicture.Confetti,
        Spawn = new Vector3(0.6f, 0.4f, 0.1f),
        Gravity = 8f,
        Spin = 2f,
        Size = new Vector2(0.1f, 0.24f),
        Colors = [Color.Hex(0xE8D4AC), Color.Hex(0xB9A06E), Color.Hex(0xF4EAD2)],
    };

    /// <summary>
    /// One burst, played by the hammer's clip at the moment of the blow.
    /// </summary>
    private static readonly ParticleEffect s_sparks = new()
    {
        Picture = ParticlePicture.Spark,
        Burst = 16,
        Life = new Vector2(0.2f, 0.5f),
        Direction = new Vector3(0f, 0.3f, -1f),
        Speed = new Vector2(4f, 10f),
        Spread = 0.8f,
        Gravity = 14f,
        Size = new Vector2(0.12f, 0.3f),
        Growth = 0.3f,
        Colors = [Color.Hex(0xFFE27A), Color.Hex(0xFFB04A), Color.White],
        FadeIn = 0f,
        Glows = true,
    };

    [Template("Model/Plier")]
    internal static SceneObject buildPliers()
    {
        const float Size = 12.5f;
        var file = ResourceStore.Load<ModelFile>("models/pliers")!;
        var jaws = new ModelAnimator(file);
        SceneObject look = lay("Look", Size, new ModelRenderer(file) { AlwaysFinest = true }, jaws);
        var model = new PlierModel();
        // The collider sits on the scaled look and is measured in the model's units: a length of
        // 0.46 becomes 5.75 at size 12.5.
        var plier = new Plier { m_model = model, m_pickCollider = look.Add(new BoxCollider { Center = new Vector3(0f, 0f, -0.1f), Size = new Vector3(0.2f, 0.08f, 0.46f) }) };
        model.m_plier = plier;
        // In the grip, hold brings the tool to the nail by 0.12 s, keeps it there until 0.24 s and
        // has it back at 0.4 s. reach is read anew on each frame, so Plier.grip sets it before
        // playing. onPullEvent frees the nail at 0.18 s, but isGripping keeps the pliers busy
        // until the state is left.
        model.m_animator = new StateAnimator
        {
            DefaultState = nameof(PlierModel.eMotion.idle),
            States =
            {
                [nameof(PlierModel.eMotion.idle)] = new Clip(0f).Track(_ => look.Transform.LocalPosition = Vector3.Zero).At(0f, () => jaws.Play("Idle")),

                // The jaws go to the nail and close, and the tool comes towards the eye with it.
                [nameof(PlierModel.eMotion.grip)] = new Clip(0.4f)
                    .At(0f, () => jaws.Play("Grip"))
                    .Track(time => look.Transform.LocalPosition = (model.reach * hold(time)) - (Vector3.UnitZ * pull(time)))
                    .At(0.18f, static () => GameSoundHelper.post(eSfxId.Job_Nail_pull))
                    .At(0.18f, model.onPullEvent),
            },
        };

        // The work point is outside the scaled look, so the distance is multiplied by Size: 0.085
        // * 12.5 = 1.06, which gives x = -0.85, y = 0.64. The box is deep along z, so depth hardly
        // matters for a touch.
        plier.m_workPoint = new SceneObject("Jaws", new Transform { LocalPosition = s_ahead * 0.085f * Size })
        {
            Components = [new BoxCollider { Size = new Vector3(0.34f, 0.34f, 3f) }, new PlierNailCollider { m_plier = plier }],
        };
        return new SceneObject("Plier")
        {
            Components = [plier],
            Children = [new SceneObject("Model") { Components = [model.m_animator, model, new PlierGripMotion()], Children = [look] }, plier.m_workPoint],
        };

        // To the nail, and back to the hand once it is out.
        static float hold(float time) => MathF.Min(Ease.Out.Apply(Math.Clamp(time / 0.12f, 0f, 1f)), Math.Clamp((0.4f - time) / 0.16f, 0f, 1f));
        // Zero until 0.17 s, 1.2 at 0.285 s and zero again at 0.4 s, so the tool ends where the
        // idle state holds it.
        static float pull(float time) => 1.2f * MathF.Sin(Math.Clamp((time - 0.17f) / 0.23f, 0f, 1f) * MathF.PI);
    }

    /// <summary>
    /// The scraping end lies 0.055 * 26 = 1.43 from the tool's origin.
    /// </summary>
    [Template("Model/HorseHoofPicker")]
    internal static SceneObject buildPicker() => buildScraper(new HorseHoofPicker(), new HorseHoofPickerScratchCollider(), "hoof-picker", 26f, eTag.HorseFootSoil,
        workAt: 0.055f, new Vector3(0.75f, 0.75f, 3f), new Vector3(0.07f, 0.08f, 0.26f), WorkEffect.build(s_crumbs, eSfxId.Job_Scrape, 9f));

    /// <summary>
    /// The edge is 2.6 by 1.9, far broader than the picker's 0.75, as the rasp covers the horn and
    /// the picker goes for single lumps.
    /// </summary>
    [Template("Model/TrimTool")]
    internal static SceneObject buildRasp() => buildScraper(new TrimTool(), new TrimToolScratchCollider(), "trim-tool", 13f, eTag.RoughHorseHoof,
        workAt: 0.12f, new Vector3(2.6f, 1.9f, 3f), new Vector3(0.12f, 0.1f, 0.52f), WorkEffect.build(s_shavings, eSfxId.Job_Rasp, 6f));

    [Template("Model/Hammer")]
    internal static SceneObject buildHammer()
    {
        const float Size = 17f;
        // Must not start by itself; the clip plays it.
        var sparks = new ParticleSystem(s_sparks) { PlayOnStart = false };
        var model = new HammerModel();
        SceneObject look = lay("Look", Size);
        var hammer = new Hammer { m_model = model, m_pickCollider = look.Add(new BoxCollider { Center = new Vector3(0f, 0f, -0.09f), Size = new Vector3(0.16f, 0.16f, 0.42f) }) };

        // It swings about the player's hand.
        var swing = new SceneObject("Swing", new Transform { LocalPosition = new Vector3(0f, 0f, -0.24f) })
        {
            // The 0.24 cancels the swing's -0.24, so at rest the model lies at the look's origin,
            // yet it turns about a point 0.24 * 17 = 4.08 behind it.
            Children = [new SceneObject("Head", new Transform { LocalPosition = new Vector3(0f, 0f, 0.24f) }) { Components = [new ModelRenderer("models/hammer") { AlwaysFinest = true }] }],
        };
        // Keeps the local values, so the swing takes on the look's size and direction.
        swing.SetParent(look, keepWorld: false);
        model.m_hammer = hammer;
        // strike times -48 degrees turns the hammer: -48 at 0.14 s, -36 at 0.18 s and 0 at 0.22 s,
        // where sparks, sound and the push on the nail belong. A rebound of up to 6.7 degrees
        // follows until 0.36 s, and the hammer counts as busy until then. Move the events together
        // with the times in strike.
        model.m_animator = new StateAnimator
        {
            DefaultState = nameof(HammerModel.eMotion.idle),
            States =
            {
                [nameof(HammerModel.eMotion.idle)] = new Clip(0f).Track(_ => swing.Transform.LocalEuler = Vector3.Zero),
                [nameof(HammerModel.eMotion.push)] = new Clip(0.36f)
                    .Track(time => swing.Transform.LocalEuler = new Vector3(-48f * strike(time), 0f, 0f))
                    .At(0.22f, sparks.Play)
                    .At(0.22f, static () => GameSoundHelper.post(eSfxId.Job_Hammer))
                    .At(0.22f, model.onPushEvent),
            },
        };

        // Shared by the work point and the sparks, so they fly from where the nail is touched.
        Vector3 head = s_ahead * 0.05f * Size;
        hammer.m_workPoint = new SceneObject("Head", new Transform { LocalPosition = head })
        {
            Components = [new BoxCollider { Size = new Vector3(0.44f, 0.44f, 3f) }, new HammerNailCollider { m_hammer = hammer }],
        };
        return new SceneObject("Hammer")
        {
            Components = [hammer],
            Children =
            [
                new SceneObject("Model") { Components = [model.m_animator, model], Children = [look] },
                hammer.m_workPoint,
                new SceneObject("Sparks", new Transform { LocalPosition = head }) { Components = [sparks] },
            ],
        };
    }

    /// <summary>How far the hammer is raised: up, and down with force at 0.22 s.</summary>
    private static float strike(float time) => time switch
    {
        < 0.14f => MathF.Sin(time / 0.14f * MathF.PI * 0.5f),
        < 0.22f => 1f - MathF.Pow((time - 0.14f) / 0.08f, 2f),
        _ => 0.14f * MathF.Sin((time - 0.22f) / 0.14f * MathF.PI),
    };

    /// <summary>
    /// workAt and hold are in the model's units, and only the edge's place is multiplied by size.
    /// The pick box is centred behind the working end by 0.35 of its length: for the picker 0.055 -
    /// 0.26 * 0.35 = -0.036, which leaves most of it over the handle.
    /// </summary>
    private static SceneObject buildScraper(
        PickingObject tool, ScratchCollider edge, string model, float size, eTag worksOn, float workAt, Vector3 edgeSize, Vector3 hold, WorkEffect effect) =>
        ToolTemplate.build(
            tool, lay("Look", size, new ModelRenderer("models/" + model) { AlwaysFinest = true }),
            new BoxCollider { Center = new Vector3(0f, 0f, workAt - (hold.Z * 0.35f)), Size = hold },
            edge, s_ahead * workAt * size, edgeSize, effect, worksOn);

    /// <summary>
    /// Turns the model's z axis along s_ahead and its upper side to -z, towards the viewer. The
    /// hammer passes no components, because its renderer hangs under the swing.
    /// </summary>
    private static SceneObject lay(string name, float size, params IEnumerable<Component> components) =>
        new(name, new Transform { LocalRotation = Rotations.Look(s_ahead, -Vector3.UnitZ), LocalScale = new Vector3(size) }) { Components = [.. components] };
}
