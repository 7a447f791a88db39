namespace Fernhoof.Scenery;

/// <summary>Scenes; a member is named as its scene. Load data keeps the values.</summary>
public enum eScene
{
    Intro = 0,
    Narrative = 1,
    Stall = 2,
    Farm = 3,
    Start = 4,
    Restart = 5,
    Smithy = 6,
    BathRoom = 7,
    Race = 8,
    CustomRoom = 9,
    Farm_01 = 10,
    Training = 11,
    HorseHouse = 12,
    BeforeRacing = 13,
    Store = 14,
    AppTrackingTransparency = 15,
    League = 16,
}
