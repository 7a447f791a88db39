/*
 * Builds the rake from a leaning model, a box to hold it by, a collider that rakes, and the straws
 * and sound of the work, which ToolTemplate puts together.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

public partial class Rake
{
    private static readonly ParticleEffect s_straws = new()
    {
        Picture = ParticlePicture.Straw,
        Life = new Vector2(0.5f, 1f),
        Spawn = new Vector3(0.3f, 0.05f, 0.2f),
        Direction = new Vector3(0f, 1f, -0.2f),
        Speed = new Vector2(0.8f, 2.3f),
        Spread = 0.45f,
        Gravity = 6f,
        Drag = 0.8f,
        Size = new Vector2(0.07f, 0.18f),
        Spin = 1.4f,
        Colors = [Color.Hex(0xF2D77C), Color.Hex(0xC99B3E), Color.Hex(0x94824E)],
        FadeIn = 0f,
    };

    [Template("Model/Rake")]
    internal static SceneObject build()
    {
        // The teeth are on the ground, the handle comes up towards the player.
        Quaternion lean = Rotations.Look(new Vector3(0.12f, -0.62f, 1f));
        const float Size = 1.4f;
        // The offset is scaled and turned like the model, so the model's point (0, -0.12, 0.22)
        // falls on the rake's origin, raised by 0.04. A change of Size or lean keeps that point in
        // place.
        var look = new SceneObject("Look", new Transform
        {
            LocalRotation = lean, LocalScale = new Vector3(Size), LocalPosition = Vector3.Transform(new Vector3(0f, 0.12f, -0.22f) * Size, lean) + (0.04f * Vector3.UnitY),
        })
        {
            Components = [new ModelRenderer("models/rake") { AlwaysFinest = true }],
        };
        // The tag has to match the one Hay.build gives a heap.
        return ToolTemplate.build(
            new Rake(), look, new BoxCollider { Size = new Vector3(0.5f, 0.2f, 1f) },
            new RakeScratchCollider(), Vector3.Zero, new Vector3(0.62f, 0.5f, 0.3f), WorkEffect.build(s_straws, eSfxId.Job_Rake, 14f), eTag.Hay);
    }
}
