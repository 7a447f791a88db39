/*
 * Sends a race, a stat type and a horse; the reply adds no fields to S2C.
 */
namespace Fernhoof;

public class C2S_RaceSpinChangeStat : C2S
{
    public int raceId;
    public int statType;
    public string horseUuid = "";

    public C2S_RaceSpinChangeStat() => m_pid = (int)eProtocol.RaceSpinChangeStat;
}

public class S2C_RaceSpinChangeStat : S2C;
