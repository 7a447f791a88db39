namespace Fernhoof;

public class UIHorseCreateWindowData : UIGameWindowData
{
    public string horseUuid = "";
    public eProfileMode profileMode;
}
