namespace Fernhoof;

/// <summary>How a box comes to be opened.</summary>
public enum eBoxOpenType
{
    None = 0,

    /// <summary>Opened at once for gems, without waiting for its timer.</summary>
    CashUse = 1,

    /// <summary>Bought and opened in the shop.</summary>
    ShopOpen = 2,
}

public class C2S_GetBoxItem : C2S
{
    public eBoxOpenType eOpenType;
    public string itemUuid = "";

    public C2S_GetBoxItem() => m_pid = (int)eProtocol.GetBoxItem;
}

public class S2C_GetBoxItem : S2C
{
    public string boxUuid = "";
    public LocalBaseItem? gold;
    public List<LocalBaseItem> addItems = [];
    public List<ProtocolGetBoxItem.Data> boxItems = [];
}
