/*
 * Request for a single inventory entry, named by store and item instance; the reply is still a
 * list, as in S2C_SetInventory.
 */
namespace Fernhoof;

public class C2S_SetInventoryIndi : C2S
{
    public string storeName = "";
    public string ItemInstanceId = "";

    public C2S_SetInventoryIndi() => m_pid = (int)eProtocol.SetInventoryIndi;
}

public class S2C_SetInventoryIndi : S2C
{
    public List<LocalBaseItem> items = [];
}
