/*
 * Request for the items of several parent ids; the reply is one flat list, not grouped by parent.
 */
namespace Fernhoof;

public class C2S_GetMultiItemList : C2S
{
    public List<int> parentsIds = [];

    public C2S_GetMultiItemList() => m_pid = (int)eProtocol.GetMultiItemList;
}

public class S2C_GetMultiItemList : S2C
{
    public List<LocalBaseItem> items = [];
}
