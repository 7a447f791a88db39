/*
 * Puts together, from scenery pieces, the models of a room for horses and for foals, the pieces
 * that stand left and right of them, and the sparks of growth. Each method is bound to a resource
 * name by its Template attribute and returns a new object on every call, so nothing is shared
 * between two rooms. The five or so scenery models differ only in their pieces and go through the
 * same helper, while the sparks are a particle system of their own. That system has PlayOnStart
 * off, so it stays still until something starts it.
 */
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Scenery;
using static Fernhoof.Scenery.SceneryPiece;

namespace Fernhoof.Farm;

/// <summary>The rooms of the stable and what stands beside the first and the last of them.</summary>
internal static class StallTemplates
{
    [Template("Model/HorseStallMain")]
    internal static SceneObject buildHorseRoom() => build("HorseStallMain", place("stall", 0f, 0f, 180f));

    [Template("Model/HorseStallLeft")]
    internal static SceneObject buildHorseLeft() => build("HorseStallLeft",
        place("hay-bale", 1.3f, 0.2f, 70f), place("hay-bale", 1.4f, 1.5f, 100f), place("bush", -0.9f, 1.8f, 20f), place("lamp", 1.9f, -1.9f));

    /// <summary>
    /// The lamp's first number is -1.9 here and 1.9 in the left piece, so the two lamps mirror each
    /// other. Keep them opposite when one is moved.
    /// </summary>
    [Template("Model/HorseStallRight")]
    internal static SceneObject buildHorseRight() => build("HorseStallRight",
        place("trough", -1.1f, 0.2f, 90f), place("bush", 0.9f, 1.8f, 140f), place("lamp", -1.9f, -1.9f));

    [Template("Model/FoalStallMain")]
    internal static SceneObject buildFoalRoom() => build("FoalStallMain", place("stall", 0f, 0f, 180f));

    [Template("Model/FoalStallLeft")]
    internal static SceneObject buildFoalLeft() => build("FoalStallLeft",
        place("tree-blossom", 0.4f, 2.6f, 40f, 0.9f), place("flowers-pink", 1.3f, -0.8f), place("hay-roll", -1.6f, 0.6f, 70f));

    [Template("Model/FoalStallRight")]
    internal static SceneObject buildFoalRight() => build("FoalStallRight",
        place("bush", -0.9f, 1.4f, 80f), place("flowers-pink", -1.2f, -0.9f, 60f), place("tree-blossom", 1.4f, 2.9f, 150f));

    /// <summary>Sparks around a foal that was given something to grow.</summary>
    [Template("Effect/Eff_Growth")]
    internal static SceneObject buildGrowth() => new("Eff_Growth")
    {
        Components =
        [
            new ParticleSystem(new ParticleEffect
            {
                Picture = ParticlePicture.Star,
                Burst = 10,
                Rate = 26f,
                Duration = 1.4f,
                Life = new Vector2(0.7f, 1.1f),
                Spawn = new Vector3(0.7f, 0.3f, 0.7f),
                Speed = new Vector2(0.8f, 1.5f),
                Size = new Vector2(0.12f, 0.26f),
                Growth = 0.4f,
                Spin = 0.5f,
                Colors = [Color.Hex(0xFFE27A), Color.Hex(0xA6F07A), Color.White],
                Glows = true,
            }) { PlayOnStart = false },
        ],
    };

    /// <summary>
    /// The name given here repeats the last part of the template's path. The pieces are copied into
    /// the object's own child list.
    /// </summary>
    private static SceneObject build(string name, params IEnumerable<SceneObject> parts) => new(name) { Components = [new Props()], Children = [.. parts] };
}
