/*
 * Request for the collection stat of one category and grade; the reply's grade, stat and
 * receiveStat may each be null, so a reader must check them, and the next bonus row is a plain
 * number.
 */
namespace Fernhoof;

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
