/*
 * Records a prize on the horse with the given uuid and answers with that horse. An unknown uuid is
 * refused before anything is recorded.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

public class C2S_SetHorsePrize : C2S
{
    public ePrize ePrize;
    public int wins;
    public int reward;
    public string horseUuid = "";

    public C2S_SetHorsePrize() => m_pid = (int)eProtocol.SetHorsePrize;
}

public class S2C_SetHorsePrize : S2C
{
    public LocalMyHorse localHorse = null!;
}

public class ProtocolSetHorsePrize : GameProtocol<C2S_SetHorsePrize, S2C_SetHorsePrize>
{
    protected override S2C_SetHorsePrize answer(C2S_SetHorsePrize request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.NotEnoughItem);

        horse.setPrize(request.ePrize, request.wins);
        // The reward is added, not set: a total of 500 and a reward of 200 give 700, and the same
        // request again gives 900.
        horse.totalReward += request.reward;
        return new S2C_SetHorsePrize { localHorse = horse };
    }
}
