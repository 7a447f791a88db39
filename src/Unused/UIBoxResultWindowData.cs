using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UIBoxResultWindowData : UIGameWindowData
{
    /// <summary>The chest.</summary>
    public string itemUuid = "";

    /// <summary>Its row in the item table.</summary>
    public int itemId;

    public eBoxOpenType eOpenType;

    /// <summary>Told when the server has opened it.</summary>
    public Action<eItemEvent, object?>? cbReturnItemEvent;
}
