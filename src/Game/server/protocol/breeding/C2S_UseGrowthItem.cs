/*
 * Request to use a growth item on one horse; the reply must carry the used item, while the
 * probability item may be null.
 */
namespace Fernhoof;

public class C2S_UseGrowthItem : C2S
{
    public string horseUuid = "";
    public int itemId;

    public C2S_UseGrowthItem() => m_pid = (int)eProtocol.UseGrowthItem;
}

public class S2C_UseGrowthItem : S2C
{
    public LocalBaseItem useItem = null!;
    public LocalGrowthProbabilityItem? growthProbabilityItem;
    public int growItemUseCount;
}
