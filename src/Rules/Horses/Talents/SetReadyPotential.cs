/*
 * Writes the requested event into the sub event of a horse. ReadyPotential is the value that
 * ProtocolSetPotentialAwake asks for before it draws a bonus.
 */
namespace Fernhoof.Horses;

public class C2S_SetReadyPotential : C2S
{
    public string horseUuid = "";
    public eItemEvent eEvent;

    /// <summary>
    /// The protocol id has its words in another order than the class.
    /// </summary>
    public C2S_SetReadyPotential() => m_pid = (int)eProtocol.SetPotentialReady;
}

public class S2C_SetReadyPotential : S2C
{
    public string horseUuid = "";
}

public class ProtocolReadyPotential : GameProtocol<C2S_SetReadyPotential, S2C_SetReadyPotential>
{
    protected override S2C_SetReadyPotential answer(C2S_SetReadyPotential request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.NotEnoughItem);

        horse.subEvent = request.eEvent;
        return new S2C_SetReadyPotential { horseUuid = horse.uuid };
    }
}
