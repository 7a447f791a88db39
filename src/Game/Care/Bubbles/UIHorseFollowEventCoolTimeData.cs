namespace Fernhoof;

public class UIHorseFollowEventCoolTimeData : UIHudData
{
    /// <summary>Seconds.</summary>
    public int coolTime;

    /// <summary>Time is up.</summary>
    public Action? callback;
}
