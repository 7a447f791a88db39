/*
 * Asks ItemDB.enough whether the count is held. itemId goes in as the child type and is compared
 * with a record's childType; without a matching record the answer is false.
 */
namespace Fernhoof.Items;

public class C2S_IsEnoughItem : C2S
{
    public eItem itemType;
    public int itemId;
    public int itemCount;

    public C2S_IsEnoughItem() => m_pid = (int)eProtocol.IsEnoughItem;
}

public class S2C_IsEnoughItem : S2C
{
    public bool isEnough;
}

public class ProtocolIsEnoughItem : GameProtocol<C2S_IsEnoughItem, S2C_IsEnoughItem>
{
    protected override S2C_IsEnoughItem answer(C2S_IsEnoughItem request) =>
        new() { isEnough = getDB<ItemDB>(eDB.Item).enough((int)request.itemType, request.itemId, request.itemCount) };
}
