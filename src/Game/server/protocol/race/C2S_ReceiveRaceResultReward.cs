/*
 * Settles a race: the request gives the ranking, horse, mode, gold bet and injury event, and the
 * reply returns the horse, nullable gold and gem, and the newly opened race and world ids.
 */
namespace Fernhoof;

public class C2S_ReceiveRaceResultReward : C2S
{
    public int raceId;
    public int myHorseRanking;
    public string horseUuid = "";
    public eRaceMode eMode;
    public int betGold;
    public eItemEvent eInjury;

    public C2S_ReceiveRaceResultReward() => m_pid = (int)eProtocol.ReceiveRaceResultReward;
}

public class S2C_ReceiveRaceResultReward : S2C
{
    public LocalMyHorse horse = null!;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public int newOpenRaceId;
    public int newOpenWorldId;
    public int exhaustHorseShoeId;
    public eRaceMode eMode;
}
