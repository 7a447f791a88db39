/*
 * Finds a chest's sprite by adding its box type to 30100, and answers null outside Chest01 to
 * Chest05.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The pictures of chests.</summary>
public static class ChestIcons
{
    private const int BoxIcons = 30100;

    extension(GameResourceHelper resources)
    {
        public Sprite? getSprite(eBoxType boxType) =>
            boxType is >= eBoxType.Chest01 and <= eBoxType.Chest05 ? resources.getSprite(BoxIcons + (int)boxType) : null;
    }
}
