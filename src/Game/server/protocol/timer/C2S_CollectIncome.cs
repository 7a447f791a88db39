/*
 * Collects income; the reply returns gold, a cooldown, and a building that may be null.
 */
namespace Fernhoof;

public class C2S_CollectIncome : C2S
{
    public C2S_CollectIncome() => m_pid = (int)eProtocol.CollectIncome;
}

public class S2C_CollectIncome : S2C
{
    public LocalBaseItem gold = null!;
    public long coolTime;
    public LocalBuilding? building;
}
