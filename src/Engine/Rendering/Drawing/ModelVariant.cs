namespace Engine.Rendering.Drawing;

/// <summary>
/// What a model needs of its shader. Each combination is a program of its own: the software renderer works through both
/// sides of every <c>if</c>, so what is not needed must not be there at all.
/// </summary>
[Flags]
internal enum ModelVariant
{
    None = 0,
    Skinned = 1,
    Hair = 2,
    Sways = 4,

    /// <summary>The ones before decide the outline; those that follow only the colour.</summary>
    Outline = Skinned | Hair | Sways,

    Picture = 8,
    Grain = 16,
    Shine = 32,
    Shadows = 64,
    Mist = 128,

    /// <summary>Shadows with a soft edge.</summary>
    Soft = 256,
}
