/*
 * Request to upgrade a building, named by uuid with a value; the reply has both fields too and
 * needs currencyItem set.
 */
namespace Fernhoof;

public class C2S_UpgradeItem : C2S
{
    public string buildingUuid = "";
    public int value;

    public C2S_UpgradeItem() => m_pid = (int)eProtocol.UpgradeItem;
}

public class S2C_UpgradeItem : S2C
{
    public string buildingUuid = "";
    public int value;
    public LocalBaseItem currencyItem = null!;
}
