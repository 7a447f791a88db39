/*
 * Request for the items under one parent id; C2S_GetMultiItemList takes several at once.
 */
namespace Fernhoof;

public class C2S_GetItemList : C2S
{
    public int parentsId;

    public C2S_GetItemList() => m_pid = (int)eProtocol.GetItemList;
}

public class S2C_GetItemList : S2C
{
    public List<LocalBaseItem> items = [];
}
