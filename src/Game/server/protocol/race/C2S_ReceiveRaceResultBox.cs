/*
 * Claims a race's box by ranking and horse under the id GetRewardBox; the box in the reply may be
 * null.
 */
namespace Fernhoof;

public class C2S_ReceiveRaceResultBox : C2S
{
    public int raceId;
    public int myHorseRanking;
    public string horseUuid = "";

    public C2S_ReceiveRaceResultBox() => m_pid = (int)eProtocol.GetRewardBox;
}

public class S2C_ReceiveRaceResultBox : S2C
{
    public LocalBaseItem? box;
}
