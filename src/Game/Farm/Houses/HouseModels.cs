/*
 * Puts building models under the farm's anchor objects, either at once or as a short staged scene.
 * createFarmBuilding takes the model from the building table and swaps it in directly, while
 * createBuilding starts a routine that hides the interface, clears the place and sets the new
 * model. Both find their place through toAnchor and end in createBuildingCommon.
 */
using System.Collections;
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Puts buildings on the farm.</summary>
public static class HouseModels
{
    extension(FarmHorseController farm)
    {
        public Props? createBuildingCommon(SceneObject parent, int resourceId)
        {
            var building = GameResourceHelper.getInstance().instantate<Props>(resourceId);
            if (building is null)
                return null;

            building.Owner.SetParent(parent, keepWorld: false);
            building.Transform.LocalPosition = Vector3.Zero;
            return building;
        }

        /// <summary>In the place of what stood there.</summary>
        public Props? createBuildingFirst(SceneObject parent, int resourceId)
        {
            clear(parent);
            return farm.createBuildingCommon(parent, resourceId);
        }

        /// <summary>Puts up the new house while the interface is away, for the player to see.</summary>
        public void createBuilding(eFarmHouse buildType, int resourceId)
        {
            // Other kinds, or a place that is not there, start no routine and leave the interface
            // alone.
            if (buildType is eFarmHouse.HorseHouse or eFarmHouse.Trainning && FarmHelper.instance.getBuildingPos(toAnchor(buildType)) is { } place)
                farm.StartRoutine(farm.coCreateBuilding(place, resourceId));
        }

        /// <summary>False when the building table does not know the building as it stands.</summary>
        public bool createFarmBuilding(eFarmHouse kind)
        {
            // A building the player does not have counts as success; only a missing table row
            // gives false.
            if (ItemHelper.instance.findBuildingByType(kind) is not { } building)
                return true;

            if (GameTableHelper.instance.getItemBuildingTable().findItemRow(building.childType, building.level) is not { } row)
                return false;

            if (FarmHelper.instance.getBuildingPos(toAnchor(kind)) is { } place)
                farm.createBuildingFirst(place, row.resourceId);
            return true;
        }

        // From the start the old house goes after 0.5 seconds, the new one comes after 1 second
        // and the stable's volume returns after 2. The finally block gives the interface back even
        // when a step throws.
        private IEnumerator coCreateBuilding(SceneObject place, int resourceId)
        {
            yield return Wait.Seconds(0.1f);
            try
            {
                GameMsgHelper.post(new setEnableUI(false));
                GameMsgHelper.post(new ChangeGlovalVolume(VolumePosition.Farm));
                yield return Wait.Seconds(0.4f);
                clear(place);
                yield return Wait.Seconds(0.5f);
                farm.createBuildingCommon(place, resourceId);
                yield return Wait.Seconds(1f);
                GameMsgHelper.post(new ChangeGlovalVolume(VolumePosition.HorseHouse));
            }
            finally
            {
                GameMsgHelper.post(new setEnableUI(true));
            }
        }
    }

    /// <summary>
    /// Only the training building has anchor 1; every other kind falls to anchor 0.
    /// </summary>
    private static int toAnchor(eFarmHouse kind) => kind == eFarmHouse.Trainning ? 1 : 0;

    public static void clear(SceneObject parent)
    {
        // The loop runs over a copy, so destroying a child cannot disturb it.
        foreach (SceneObject child in parent.Children.ToArray())
            child.Destroy();
    }
}
