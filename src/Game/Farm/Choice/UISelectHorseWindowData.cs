using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UISelectHorseWindowData : UIGameWindowData
{
    /// <summary>Why the window opened.</summary>
    public UISelectHorseWindow.eAlaram alarmType;

    /// <summary>The horse that it is about.</summary>
    public string alaramHorseUuid = "";
}
