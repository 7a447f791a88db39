/*
 * Pays out a collection step on request. It refuses unless the group exists, is unfinished and has
 * all its items at the needed level; then LocalItemCollection.receiveStat does the payout and its
 * callback fills the reply.
 */
namespace Fernhoof.Items;

public class C2S_ReceiveItemCollectionStat : C2S
{
    public eCollectionCategory collectionCategory;
    public eItemGrade itemGrade;

    public C2S_ReceiveItemCollectionStat() => m_pid = (int)eProtocol.ReceiveItemCollectionStat;
}

public class S2C_ReceiveItemCollectionStat : S2C
{
    public LocalItemCollectionGrade? grade;
    public LocalItemCollectionStat? stat;
    public LocalItemCollectionStat.Stat? receiveStat;
    public int nextItemCollectionBonusRowId;
}

public class ProtocolReceiveItemCollectionStat : GameProtocol<C2S_ReceiveItemCollectionStat, S2C_ReceiveItemCollectionStat>
{
    protected override S2C_ReceiveItemCollectionStat answer(C2S_ReceiveItemCollectionStat request)
    {
        var collection = getDB<ItemDB>(eDB.Item).itemCollection;
        if (!collection.isEnableReceive(request.collectionCategory, request.itemGrade))
            return refuse(eProtocolError.NotEnableReceiveCollectionStat);

        // stat refers to the live totals, so it also shows the payout made below. The callback
        // runs before receiveStat returns, so the reply is filled by then, with the group already
        // moved on.
        var s2c = new S2C_ReceiveItemCollectionStat { stat = collection.stat };
        collection.receiveStat(request.collectionCategory, request.itemGrade, (grade, nextRowId, received) =>
        {
            s2c.grade = grade;
            s2c.nextItemCollectionBonusRowId = nextRowId;
            s2c.receiveStat = received;
        });
        return s2c;
    }
}
