using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIHorseProfileWindowData : UIGameWindowData
{
    public string horse_uuid = "";
    public bool isActiveHelpButton = true;
    public bool isActiveNamingButton = true;

    /// <summary>What the horse is shown for.</summary>
    public eProfileMode profileMode;

    public Action<eItemEvent, object?>? cbReturnHorseEvent;

    /// <summary>The page that is shown first.</summary>
    public eHorseProfileTab eProfileTab = eHorseProfileTab.Info;

    public eProfileMode checkMode;

    /// <summary>The training that has just ended.</summary>
    public LocalTraining? localTraining;
}
