/*
 * Request without parameters for the number of horses alone, without their records.
 */
namespace Fernhoof;

public class C2S_GetHorseCount : C2S
{
    public C2S_GetHorseCount() => m_pid = (int)eProtocol.GetHorseCount;
}

public class S2C_GetHorseCount : S2C
{
    public int horseCount;
}
