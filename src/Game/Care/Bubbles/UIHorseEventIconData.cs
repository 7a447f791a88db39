namespace Fernhoof;

public class UIHorseEventIconData : UIHudData
{
    public string horseUuid = "";
}
