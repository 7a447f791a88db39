namespace Fernhoof;

public class C2S_ReceivePartTimeJobReward : C2S
{
    public ePartTimeJobId partTimeJobId;

    public C2S_ReceivePartTimeJobReward() => m_pid = (int)eProtocol.ReceivePartTimeJobReward;
}

public class S2C_ReceivePartTimeJobReward : S2C
{
    // Null where the job pays nothing of it.
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public LevelExp? levelExp;
}
