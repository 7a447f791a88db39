/*
 * Lists the items of one parent through the multi-parent search, and refuses when that yields
 * null.
 */
namespace Fernhoof;

public class ProtocolGetItemList : GameProtocol<C2S_GetItemList, S2C_GetItemList>
{
    protected override S2C_GetItemList answer(C2S_GetItemList request) => ProtocolGetMultiItemList.find([request.parentsId]) is { } items
        ? new S2C_GetItemList { items = items }
        : refuse(eProtocolError.FailedFindRow);
}
