namespace Fernhoof;

public class UIOpenItemWindowData : UIGameWindowData
{
    public UICard.Data cardData = new();
}
