/*
 * Renames one of the player's horses, found by its uuid, and answers with that uuid.
 */
namespace Fernhoof.Horses;

public class C2S_HorseNaming : C2S
{
    public string horseName = "";
    public string horseUuid = "";

    public C2S_HorseNaming() => m_pid = (int)eProtocol.HorseNaming;
}

public class S2C_HorseNaming : S2C
{
    public string horseUuid = "";
}

public class ProtocolHorseNaming : GameProtocol<C2S_HorseNaming, S2C_HorseNaming>
{
    protected override S2C_HorseNaming answer(C2S_HorseNaming request)
    {
        // findHorse searches only the owned horses, so the uuid of a shop offer is refused like an
        // unknown one.
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);

        horse.name = request.horseName;
        return new S2C_HorseNaming { horseUuid = horse.uuid };
    }
}
