namespace Fernhoof.Scenery;

/// <summary>Tags by which colliders of the world know each other. The text of a tag is the name of its member.</summary>
public enum eTag
{
    HorseShoeNail = 0,
    HorseFootSoil = 1,
    RoughHorseHoof = 2,
    NewHorseShoeCollider = 3,
    Hay = 4,
    WashingBubble = 5,
    WashingDirtyDecal = 6,
    TrackSection = 7,
    Goal = 8,
}
