namespace Fernhoof;

public class UIUpgradeBuildingWindowData : UIGameWindowData
{
    public eFarmHouse farmHouseType;
}
