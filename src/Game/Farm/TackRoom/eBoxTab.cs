namespace Fernhoof.Farm;

/// <summary>The sides of the tack room.</summary>
public enum eBoxTab
{
    None,
    Box,
    Equip,
    Npc,
}
