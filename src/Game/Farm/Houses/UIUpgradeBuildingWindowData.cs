/*
 * Tells the upgrade window which kind of house to show.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UIUpgradeBuildingWindowData : UIGameWindowData
{
    public eFarmHouse farmHouseType;
}
