/*
 * Builds the sponge, the water spray, a patch of foam and a patch of mud, each under its template
 * name. The tools get a scratch collider and the tags it works on; foam and mud carry those tags,
 * a sphere to be hit and the metres of rubbing they need. Their colliders sit on the outer object
 * and the model on a child, so the model can shrink without taking the collider along.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

/// <summary>Sponge, water, lather and mud.</summary>
internal static class BathToolTemplates
{
    /// <summary>
    /// Negative gravity lets the suds rise.
    /// </summary>
    private static readonly ParticleEffect s_suds = new()
    {
        Picture = ParticlePicture.Bubble,
        Life = new Vector2(0.7f, 1.5f),
        Spawn = new Vector3(0.14f, 0.1f, 0.05f),
        Direction = new Vector3(0f, 0.6f, -0.7f),
        Speed = new Vector2(0.15f, 0.6f),
        Spread = 0.8f,
        Gravity = -0.16f,
        Size = new Vector2(0.03f, 0.11f),
        Growth = 1.3f,
        FadeOut = 0.15f,
    };

    private static readonly ParticleEffect s_splash = new()
    {
        Picture = ParticlePicture.Drop,
        Life = new Vector2(0.3f, 0.6f),
        Spawn = new Vector3(0.1f, 0.1f, 0.02f),
        Direction = new Vector3(0f, 0.5f, -1f),
        Speed = new Vector2(0.7f, 1.9f),
        Spread = 0.7f,
        Gravity = 6f,
        Size = new Vector2(0.03f, 0.075f),
        Colors = [Color.Hex(0xCDEEFB), Color.Hex(0xA5DCF4), Color.White],
        FadeIn = 0f,
    };

    /// <summary>
    /// Copies the splash and changes what is listed, so picture, sizes and colours stay shared.
    /// Static fields are set in the order of the text, so s_splash must stand above this one. Drops
    /// fly about 0.5 to 0.8 metres: 3 × 0.16 up to 3.6 × 0.22.
    /// </summary>
    private static readonly ParticleEffect s_jet = s_splash with
    {
        Rate = 150f,
        Life = new Vector2(0.16f, 0.22f),
        Spawn = new Vector3(0.02f),
        Direction = Vector3.UnitZ,
        Speed = new Vector2(3f, 3.6f),
        Spread = 0.14f,
        Gravity = 1f,
        Growth = 1.8f,
        FadeOut = 0.2f,
    };

    /// <summary>
    /// The scratch box is 2 metres deep: around a tool at z = -0.8 it spans -1.8 to 0.2 and so
    /// meets foam and mud at -0.33 to -0.14.
    /// </summary>
    [Template("Model/Sponge")]
    internal static SceneObject buildSponge() => ToolTemplate.build(
        new Sponge(),
        new SceneObject("Look", new Transform { LocalRotation = Rotations.Look(new Vector3(-0.9f, 0.35f, 0f), -Vector3.UnitZ), LocalScale = new Vector3(1.75f) })
        {
            Components = [new ModelRenderer("models/sponge") { AlwaysFinest = true }],
        },
        new BoxCollider { Size = new Vector3(0.26f, 0.14f, 0.32f) },
        new SpongeScratchCollider(), Vector3.Zero, new Vector3(0.34f, 0.26f, 2f), WorkEffect.build(s_suds, eSfxId.Job_Scrub, 16f),
        eTag.WashingBubble, eTag.WashingDirtyDecal);

    /// <summary>
    /// Gets the bubble tag alone, so water leaves mud as it is.
    /// </summary>
    [Template("Model/WaterSpray")]
    internal static SceneObject buildSpray()
    {
        const float Size = 1.7f;
        // Points left, a little up and away from the camera. Times 0.82 it puts the scratch box
        // where the jet ends, about 0.64 to the left of the tool and 0.5 deeper.
        var ahead = Vector3.Normalize(new Vector3(-0.8f, 0.16f, 0.62f));
        var water = new ParticleSystem(s_jet) { PlayOnStart = false };
        var spray = new WaterSpray();
        SceneObject tool = ToolTemplate.build(
            spray,
            new SceneObject("Look", new Transform { LocalRotation = Rotations.Look(ahead), LocalScale = new Vector3(Size) })
            {
                // The nozzle undoes the scale of its parent, 1.7 × 1/1.7 = 1, so the jet keeps its
                // own measures.
                Components = [new ModelRenderer("models/water-spray") { AlwaysFinest = true }],
                Children = [new SceneObject("Nozzle", new Transform { LocalPosition = new Vector3(0f, 0.035f, 0.18f), LocalScale = new Vector3(1f / Size) }) { Components = [water] }],
            },
            new BoxCollider { Center = new Vector3(0f, -0.05f, 0.06f), Size = new Vector3(0.18f, 0.34f, 0.34f) },
            new WaterSprayScratchCollider(), ahead * 0.82f, new Vector3(0.42f, 0.42f, 2f), WorkEffect.build(s_splash, eSfxId.Job_Water, 30f),
            eTag.WashingBubble);
        tool.Add(new WaterJet(spray, water));
        return tool;
    }

    /// <summary>
    /// The two amounts must stand in the order of eScratch: 0.9 metres to rub, then 0.7 to rinse.
    /// WashingBubble shrinks the model to nothing at first, yet the sphere around it keeps its
    /// radius and can still be hit.
    /// </summary>
    [Template("Model/WashingBubble")]
    internal static SceneObject buildFoam()
    {
        SceneObject foam = look("foam", 1.25f);
        return new SceneObject("WashingBubble")
        {
            Tag = nameof(eTag.WashingBubble),
            Components =
            [
                new SphereCollider { Radius = 0.19f },
                new WashingBubble { m_model = foam, m_scratchDatas = [new() { totalScratchValue = 0.9f }, new() { totalScratchValue = 0.7f }] },
            ],
            Children = [foam],
        };
    }

    /// <summary>
    /// One amount is enough here, as mud is wiped by the sponge and not rinsed.
    /// </summary>
    [Template("Model/WashingDirtyDecal")]
    internal static SceneObject buildMud()
    {
        SceneObject mud = look("mud", 1f);
        return new SceneObject("WashingDirtyDecal")
        {
            Tag = nameof(eTag.WashingDirtyDecal),
            Components = [new SphereCollider { Radius = 0.17f }, new WashingDirtyDecal { m_model = mud, m_totalScratchValue = 0.8f }],
            Children = [mud],
        };
    }

    private static SceneObject look(string model, float size) => new(model, new Transform { LocalEuler = new Vector3(0f, 180f, 0f), LocalScale = new Vector3(size) })
    {
        Components = [new ModelRenderer("models/" + model) { AlwaysFinest = true }],
    };
}
