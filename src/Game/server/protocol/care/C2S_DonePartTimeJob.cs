/*
 * Request to finish one part-time job; levelExp must be set in the reply, while gold and gem may
 * be null.
 */
namespace Fernhoof;

public class C2S_DonePartTimeJob : C2S
{
    public ePartTimeJobId id;

    public C2S_DonePartTimeJob() => m_pid = (int)eProtocol.DonePartTimeJob;
}

public class S2C_DonePartTimeJob : S2C
{
    public LevelExp levelExp = null!;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
}
