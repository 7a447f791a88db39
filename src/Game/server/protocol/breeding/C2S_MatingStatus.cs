/*
 * Request without parameters for the mating state; the reply describes the player's horse and
 * needs its mating record set by the handler.
 */
namespace Fernhoof;

public class C2S_MatingStatus : C2S
{
    public C2S_MatingStatus() => m_pid = (int)eProtocol.MatingStatus;
}

public class S2C_MatingStatus : S2C
{
    public string myHorseUuid = "";
    public int myHorseKindId;
    public eHorseGrade myHorseGrade;
    public LocalMating mating = null!;
}
