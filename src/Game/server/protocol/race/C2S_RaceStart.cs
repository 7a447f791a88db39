/*
 * Starts a race with a horse and mode; the reply has a horseshoe id and a gold item that may be
 * null.
 */
namespace Fernhoof;

public class C2S_RaceStart : C2S
{
    public int raceId;
    public string myHorseUuid = "";
    public eRaceMode eMode;

    public C2S_RaceStart() => m_pid = (int)eProtocol.RaceStart;
}

public class S2C_RaceStart : S2C
{
    public string myHorseUuid = "";
    public LocalBaseItem? gold;
    public eRaceMode eMode;
    public int exhaustHorseShoeId;
}
