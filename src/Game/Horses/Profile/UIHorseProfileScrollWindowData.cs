namespace Fernhoof;

public class UIHorseProfileScrollWindowData : UIGameWindowData
{
    public Action<eItemEvent, object?>? cbReturnHorseEvent;
    public eProfileMode eProfileMode;
    public string slotUuid = "";
}
