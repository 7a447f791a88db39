namespace Fernhoof.Scenery;

/// <summary>Layers of the world, from which cameras choose what they draw.</summary>
public enum eLayer
{
    Default = 0,
    UI = 5,
    Terrain = 8,

    /// <summary>Copies that are drawn into pictures.</summary>
    HorseTexture = 9,

    /// <summary>Models that stand between the parts of a screen.</summary>
    UI3D = 10,
}
