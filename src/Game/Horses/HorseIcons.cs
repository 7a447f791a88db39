/*
 * Looks up the kind in the HorseKind table and returns its icon's sprite, or null without a row.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The pictures of breeds.</summary>
public static class HorseIcons
{
    extension(GameResourceHelper resources)
    {
        public Sprite? getMyHorseIcon(int kindId) =>
            GameTableHelper.instance.getRow<HorseKindRow>(eTable.HorseKind, kindId) is { } row ? resources.getSprite(row.iconId) : null;
    }
}
