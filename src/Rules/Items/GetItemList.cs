/*
 * Lists the possessions of a single kind by handing a list of one to
 * ProtocolGetMultiItemList.find, so missing things are restored here too; a null result becomes a
 * refusal.
 */
namespace Fernhoof.Items;

public class C2S_GetItemList : C2S
{
    public int parentsId;

    public C2S_GetItemList() => m_pid = (int)eProtocol.GetItemList;
}

public class S2C_GetItemList : S2C
{
    public List<LocalBaseItem> items = [];
}

public class ProtocolGetItemList : GameProtocol<C2S_GetItemList, S2C_GetItemList>
{
    protected override S2C_GetItemList answer(C2S_GetItemList request) => ProtocolGetMultiItemList.find([request.parentsId]) is { } items
        ? new S2C_GetItemList { items = items }
        : refuse(eProtocolError.FailedFindRow);
}
