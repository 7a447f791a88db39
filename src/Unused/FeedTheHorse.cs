/*
 * Feeds one piece of feed to the current horse. The horse, the stock and the horse's fullness are
 * checked first, then the table row that says how much condition the feed gives. Only after that
 * is the feed used and the condition raised.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Unused;

public class C2S_FeedTheHorse : C2S
{
    public int feedId;

    public C2S_FeedTheHorse() => m_pid = (int)eProtocol.FeedTheHorse;
}

public class S2C_FeedTheHorse : S2C
{
    public string horseName = "";
    public string horseUuid = "";
    public LocalBaseItem? item;
    public float condition;
    public int addCondition;
    public bool isFull;
}

public class ProtocolFeedTheHorse : GameProtocol<C2S_FeedTheHorse, S2C_FeedTheHorse>
{
    protected override S2C_FeedTheHorse answer(C2S_FeedTheHorse request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);
        if (!itemDB.enough((int)eItem.Feed, request.feedId, 1))
            return refuse(eProtocolError.NotEnoughItem);

        // isFull tells the state before feeding. A full horse gets a normal answer, not a refusal:
        // no feed is used, item is null and condition stays 0.
        var s2c = new S2C_FeedTheHorse { horseName = horse.name, horseUuid = horse.uuid, isFull = horse.isFullCondition };
        if (s2c.isFull)
            return s2c;
        if (getRow<ItemConditionRow>(eTable.ItemCondition, request.feedId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        s2c.item = itemDB.use((int)eItem.Feed, request.feedId, 1);
        horse.condition += row.value;
        // Read back from the horse after the addition, while addCondition below is the plain table
        // value.
        s2c.condition = horse.condition;
        s2c.addCondition = row.value;
        return s2c;
    }
}
