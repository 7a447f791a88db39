/*
 * Request without parameters for all items; the reply's list is empty, not null, by default.
 */
namespace Fernhoof;

public class C2S_GetAllItemList : C2S
{
    public C2S_GetAllItemList() => m_pid = (int)eProtocol.GetAllItemList;
}

public class S2C_GetAllItemList : S2C
{
    public List<LocalBaseItem> items = [];
}
