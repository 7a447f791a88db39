/*
 * Renames the horse with the given uuid, storing the name as the request gives it, or refuses if
 * none is found.
 */
namespace Fernhoof;

public class ProtocolHorseNaming : GameProtocol<C2S_HorseNaming, S2C_HorseNaming>
{
    protected override S2C_HorseNaming answer(C2S_HorseNaming request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);

        horse.name = request.horseName;
        return new S2C_HorseNaming { horseUuid = horse.uuid };
    }
}
