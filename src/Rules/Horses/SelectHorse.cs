/*
 * Makes a horse the current one: HorseDB does the switch, and the bool it returns decides between
 * an answer that repeats the uuid and the refusal FailedFindHorse.
 */
namespace Fernhoof.Horses;

public class C2S_SelectHorse : C2S
{
    public string horseUuid = "";

    public C2S_SelectHorse() => m_pid = (int)eProtocol.SelectHorse;
}

public class S2C_SelectHorse : S2C
{
    public string horseUuid = "";
}

public class ProtocolSelectHorse : GameProtocol<C2S_SelectHorse, S2C_SelectHorse>
{
    protected override S2C_SelectHorse answer(C2S_SelectHorse request) =>
        getDB<HorseDB>(eDB.Horse).setCurrentHorse(request.horseUuid)
            ? new S2C_SelectHorse { horseUuid = request.horseUuid }
            : refuse(eProtocolError.FailedFindHorse);
}
