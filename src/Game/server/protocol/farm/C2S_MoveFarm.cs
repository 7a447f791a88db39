/*
 * Request to move to the farm with the given id; the reply adds no fields.
 */
namespace Fernhoof;

public class C2S_MoveFarm : C2S
{
    public int farmId;

    public C2S_MoveFarm() => m_pid = (int)eProtocol.MoveFarm;
}

public class S2C_MoveFarm : S2C;
