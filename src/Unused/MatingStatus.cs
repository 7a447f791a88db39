/*
 * Answers with the uuid, kind and grade of the current horse along with a mating, or refuses with
 * NotHaveHorse when there is no current horse.
 */
using Fernhoof.Breeding;
using Fernhoof.Horses;

namespace Fernhoof.Unused;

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

public class ProtocolMatingStatus : GameProtocol<C2S_MatingStatus, S2C_MatingStatus>
{
    /// <summary>
    /// The mating is made anew for each answer and takes nothing from the horse.
    /// </summary>
    protected override S2C_MatingStatus answer(C2S_MatingStatus request) => getDB<HorseDB>(eDB.Horse).getCurHorse() is { } horse
        ? new S2C_MatingStatus { myHorseUuid = horse.uuid, myHorseKindId = horse.kindId, myHorseGrade = horse.grade, mating = new LocalMating() }
        : refuse(eProtocolError.NotHaveHorse);
}
