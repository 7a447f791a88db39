/*
 * Finds the first table row with the given id and fetches its icon's sprite; without such a row
 * the result is null.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public static class HorseIcons
{
    public static Sprite? getSprite(this HorseIconPoolTable table, int rowId) =>
        table.rows.FirstOrDefault(row => row.id == rowId) is { } row ? GameResourceHelper.getInstance().getSprite(row.iconId) : null;
}
