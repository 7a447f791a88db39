/*
 * Makes the given horse the current one; when setCurrentHorse returns false, the request is
 * refused instead.
 */
namespace Fernhoof;

public class ProtocolSelectHorse : GameProtocol<C2S_SelectHorse, S2C_SelectHorse>
{
    protected override S2C_SelectHorse answer(C2S_SelectHorse request) =>
        getDB<HorseDB>(eDB.Horse).setCurrentHorse(request.horseUuid)
            ? new S2C_SelectHorse { horseUuid = request.horseUuid }
            : refuse(eProtocolError.FailedFindHorse);
}
