using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIMateChanceInitWindowData : UIGameWindowData
{
    public string horseUuid = "";

    /// <summary>The horse has new chances.</summary>
    public Action? useItemCallback;
}
