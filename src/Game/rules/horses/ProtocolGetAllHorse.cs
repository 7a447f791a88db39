/*
 * Returns the horses held in HorseDB together with the uuid of the current one.
 */
namespace Fernhoof;

public class ProtocolGetAllHorse : GameProtocol<C2S_GetAllHorse, S2C_GetAllHorse>
{
    protected override S2C_GetAllHorse answer(C2S_GetAllHorse request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        return new S2C_GetAllHorse { horses = horseDB.horses, curHorseUuid = horseDB.curHorseUuid };
    }
}
