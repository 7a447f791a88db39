using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Shows one of the player's houses, as it is now. It stands behind a horse, and grows smaller with it.</summary>
public class UIHousePicture : UIModelPicture
{
    public void show(eFarmHouse kind)
    {
        clear();
        if (isSeen && ItemHelper.instance.findBuildingByType(kind) is { } house
            && GameTableHelper.instance.getItemBuildingTable().findItemRow(house.childType, house.level) is { } row
            && GameResourceHelper.spawn<Props>((eResource)row.resourceId) is { } props)
            photograph(props.Owner, eye: new(0f, 4.2f, -16f), height: 2.2f, fieldOfView: 30f, sharpness: 1f, UIHorsePortrait.FullAspect);
    }
}
