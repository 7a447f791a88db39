/*
 * Reads the stored uuid of the horse born from mating, which ProtocolSetMatingBornHorse writes.
 */
namespace Fernhoof;

public class ProtocolGetMatingBornHorse : GameProtocol<C2S_GetMatingBornHorse, S2C_GetMatingBornHorse>
{
    protected override S2C_GetMatingBornHorse answer(C2S_GetMatingBornHorse request) =>
        new() { horseUuid = getDB<HorseDB>(eDB.Horse).matingBornHorseUuid };
}
