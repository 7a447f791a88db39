/*
 * Grants the same count of each listed item. Ids that are not positive or have no row are passed
 * over without an error, and an id listed twice is granted twice.
 */
namespace Fernhoof.Items;

public class C2S_DebugAddItems : C2S
{
    public List<int> itemIds = [];
    public int itemCount;

    public C2S_DebugAddItems() => m_pid = (int)eProtocol.DebugAddItems;
}

public class S2C_DebugAddItems : S2C;

public class ProtocolDebugAddItems : GameProtocol<C2S_DebugAddItems, S2C_DebugAddItems>
{
    protected override S2C_DebugAddItems answer(C2S_DebugAddItems request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        foreach (int id in request.itemIds.Where(id => id > 0))
        {
            // A requested count of -5 reaches grant as 0.
            if (getRow<ItemRow>(eTable.Item, id) is { } row)
                itemDB.grant(row, Math.Max(request.itemCount, 0));
        }

        return new S2C_DebugAddItems();
    }
}
