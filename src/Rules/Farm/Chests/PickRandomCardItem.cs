/*
 * Swaps a random card for an item from the card's pool. The handler finds the card, uses its table
 * row to draw an item id by group and grade, then deletes the card and grants the item in the
 * requested count. All refusals come before the deletion, so a failed draw does not cost the
 * player the card.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

public class C2S_PickRandomCardItem : C2S
{
    public string randomCardItemUuid = "";
    public int addItemCount;

    public C2S_PickRandomCardItem() => m_pid = (int)eProtocol.PickRandomCardItem;
}

public class S2C_PickRandomCardItem : S2C
{
    public string randomCardItemUuid = "";
    public LocalBaseItem addItem = null!;
    public int addItemCount;
    public bool isNew;
}

/// <summary>Turns a random card over.</summary>
public class ProtocolPickRandomCardItem : GameProtocol<C2S_PickRandomCardItem, S2C_PickRandomCardItem>
{
    protected override S2C_PickRandomCardItem answer(C2S_PickRandomCardItem request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (itemDB.findByUuid(request.randomCardItemUuid) is not { } card)
            return refuse(eProtocolError.FailedFindItem);
        if (request.addItemCount <= 0)
            return refuse(eProtocolError.InvalidRequest);

        // A card without a row and an empty pool both end as 0, which the next check refuses.
        int itemId = getRow<ItemRandomCardRow>(eTable.ItemRandomCard, card.id) is { } cardRow
            ? getTable<ItemRandTable>(eTable.ItemRand).pickItemId(cardRow.itemRandGroup, cardRow.itemGrade)
            : 0;
        if (itemId <= 0 || getRow<ItemRow>(eTable.Item, itemId) is not { } row)
            return refuse(eProtocolError.FailedRandomCardPickItem);

        // Read before the grant, since afterwards the player would hold the item in any case.
        bool isNew = itemDB.findById(itemId) is null;
        itemDB.delete(card.uuid);
        return new S2C_PickRandomCardItem
        {
            randomCardItemUuid = card.uuid,
            addItem = itemDB.grant(row, request.addItemCount),
            addItemCount = request.addItemCount,
            isNew = isNew,
        };
    }
}
