namespace Fernhoof;

public class C2S_ReceivePartTimeJobReward : C2S
{
    public ePartTimeJobId partTimeJobId;

    public C2S_ReceivePartTimeJobReward() => m_pid = (int)eProtocol.ReceivePartTimeJobReward;
}

public class S2C_ReceivePartTimeJobReward : S2C
{
    public LocalBaseItem gold = null!;
    public LocalBaseItem gem = null!;
    public LevelExp levelExp = null!;
}
