namespace Fernhoof;

public class UIHorseRoomWindowData : UIGameWindowData
{
    /// <summary>The tab to show first.</summary>
    public eHorseHouseTab eTab;
}
