namespace Fernhoof;

public class UIFarmMainMiddleData : UIGameWindowData
{
    public string horseUuid = "";
}
