/*
 * Carries a profile's mode, slot and event callback, without logic.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIHorseProfileScrollWindowData : UIGameWindowData
{
    public Action<eItemEvent, object?>? cbReturnHorseEvent;
    public eProfileMode eProfileMode;
    public string slotUuid = "";
}
