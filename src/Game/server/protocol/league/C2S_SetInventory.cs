/*
 * Request without parameters; despite the Set in its name, the reply brings back an item list.
 */
namespace Fernhoof;

public class C2S_SetInventory : C2S
{
    public C2S_SetInventory() => m_pid = (int)eProtocol.SetInventory;
}

public class S2C_SetInventory : S2C
{
    public List<LocalBaseItem> items = [];
}
