/*
 * Stores the uuid of the horse born from mating, overwriting the last one, for
 * ProtocolGetMatingBornHorse to read.
 */
namespace Fernhoof;

public class ProtocolSetMatingBornHorse : GameProtocol<C2S_SetMatingBornHorse, S2C_SetMatingBornHorse>
{
    protected override S2C_SetMatingBornHorse answer(C2S_SetMatingBornHorse request)
    {
        getDB<HorseDB>(eDB.Horse).matingBornHorseUuid = request.horseUuid;
        return new S2C_SetMatingBornHorse();
    }
}
