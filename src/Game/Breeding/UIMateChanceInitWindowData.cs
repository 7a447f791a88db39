using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public class UIMateChanceInitWindowData : UIGameWindowData
{
    public string horseUuid = "";

    /// <summary>The horse has new chances.</summary>
    public Action? useItemCallback;
}
