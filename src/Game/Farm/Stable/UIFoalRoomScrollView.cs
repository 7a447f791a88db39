/*
 * Adds to the list of rooms the lookups and steps needed to walk from one foal to the next.
 * Callers name a foal by its uuid, which is turned into an index; a step then moves the index,
 * scrolls there and reports the new foal with its place at either end. Foals are expected to fill
 * the rooms from the front, as the end is found by the first room without one.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The rooms of the foals. While one of them is looked after, the list steps from foal to foal.</summary>
public class UIFoalRoomScrollView : UIHorseRoomScrollView
{
    public override void initialize(UIScrollView.BaseData? baseData)
    {
        base.initialize(baseData);
        firstItemToCenterFromPadding();
    }

    public int findItemIndex(string horseUuid) => findRoom(horseUuid) is { } room ? getItemIndex(room) : -1;

    public void findItem(string horseUuid, Action<UIHorseRoomScrollItem, int> callback)
    {
        if (findRoom(horseUuid) is { } room)
            callback(room, getItemIndex(room));
    }

    public void loadGrowthEffect(string horseUuid) => findRoom(horseUuid)?.loadGrowthEffect();

    public void selectNextFoal(string horseUuid, Action<string, bool, bool> callback) => select(horseUuid, 1, callback);

    public void selectPrevFoal(string horseUuid, Action<string, bool, bool> callback) => select(horseUuid, -1, callback);

    public bool isFirstItem(int index) => index <= 0;

    /// <summary>Behind the last foal there are only rooms without one.</summary>
    public bool isLastItem(int index) => index + 1 >= itemCount || !hasHorse(index + 1);

    public void getFirstAndLastItem(string horseUuid, out bool isFirst, out bool isLast)
    {
        // An unknown foal has index -1 and counts as the first; it also counts as the last when
        // room 0 has no foal.
        int index = findItemIndex(horseUuid);
        (isFirst, isLast) = (isFirstItem(index), isLastItem(index));
    }

    private bool hasHorse(int index) => ItemHelper.instance.isExist(getItem<UIHorseRoomScrollItem>(index)?.itemUuid);

    private void select(string horseUuid, int step, Action<string, bool, bool> callback)
    {
        int index = findItemIndex(horseUuid);
        if (index < 0)
            return;

        // At either end of the list the target stays the same foal, and the callback still runs.
        // With two foals in five rooms, a step on from index 1 gives 2, an empty room, and ends
        // below without a callback.
        int target = Math.Clamp(index + step, 0, itemCount - 1);
        if (!hasHorse(target))
            return;

        snapToHorizontal(target, isImmediately: false);
        callback(getItem(target)!.itemUuid, isFirstItem(target), isLastItem(target));
    }
}
