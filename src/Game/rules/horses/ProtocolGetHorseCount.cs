/*
 * Reports the number of horses; InitScene begins a new game on zero.
 */
namespace Fernhoof;

public class ProtocolGetHorseCount : GameProtocol<C2S_GetHorseCount, S2C_GetHorseCount>
{
    protected override S2C_GetHorseCount answer(C2S_GetHorseCount request) =>
        new() { horseCount = getDB<HorseDB>(eDB.Horse).horseCount };
}
