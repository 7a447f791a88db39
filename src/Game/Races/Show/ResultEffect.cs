/*
 * Builds one effect tree with two particle systems: dust on the root and confetti on a child 5
 * above it. build() adds both every time and does not look at the result of the race. Whoever
 * spawns the tree decides about the confetti.
 */
using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Races;

/// <summary>Gold dust around the player's horse when the race is over, and confetti for one that came in among the first.</summary>
public static class ResultEffect
{
    /// <summary>
    /// The child's name, public so that the confetti can be found in the tree and switched apart
    /// from the dust.
    /// </summary>
    public const string Confetti = "Confetti";

    [Template("Effect/Eff3D_RouletteRace")]
    internal static SceneObject build() => new("Eff3D_RouletteRace")
    {
        Components = [new ParticleSystem(s_dust)],
        Children = [new SceneObject(Confetti, new Transform { LocalPosition = new Vector3(0f, 5f, 0f) }) { Components = [new ParticleSystem(s_confetti)] }],
    };

    /// <summary>
    /// Falls from above the horse: a burst of 60, then 24 a second for 7 seconds, about 228 pieces
    /// in all.
    /// </summary>
    private static readonly ParticleEffect s_confetti = new()
    {
        Picture = ParticlePicture.Confetti,
        Burst = 60,
        Rate = 24f,
        Duration = 7f,
        Life = new Vector2(3f, 4.5f),
        Spawn = new Vector3(4.5f, 1.2f, 3f),
        Direction = -Vector3.UnitY,
        Speed = new Vector2(0.6f, 1.4f),
        Spread = 0.4f,
        Gravity = 0.25f,
        Drag = 0.3f,
        Size = new Vector2(0.09f, 0.16f),
        Spin = 1.4f,
        Colors = [Color.Hex(0xFFD24A), Color.Hex(0xFF6F91), Color.Hex(0x5AB8FF), Color.Hex(0x8FE26A), Color.White],
        FadeOut = 0.15f,
    };

    /// <summary>
    /// A thin, steady stream without a burst: 14 a second that live 1.2 to 2 seconds leave some 17
    /// to 28 sparks in the air.
    /// </summary>
    private static readonly ParticleEffect s_dust = new()
    {
        Picture = ParticlePicture.Spark,
        Rate = 14f,
        Life = new Vector2(1.2f, 2f),
        Spawn = new Vector3(1.3f, 0.2f, 1.7f),
        Speed = new Vector2(0.5f, 1.1f),
        Spread = 0.15f,
        Size = new Vector2(0.1f, 0.2f),
        Growth = 0.4f,
        Colors = [Color.Hex(0xFFE08A)],
        Glows = true,
    };
}
