/*
 * Request to upgrade equipment by shop row; the reply gives the row, level and count, and costItem
 * may be null.
 */
namespace Fernhoof;

public class C2S_UpgradeEquipItem : C2S
{
    public int shopRowId;

    public C2S_UpgradeEquipItem() => m_pid = (int)eProtocol.UpgradeEquipItem;
}

public class S2C_UpgradeEquipItem : S2C
{
    public LocalBaseItem? costItem;
    public int rowId;
    public int level;
    public long count;
}
