/*
 * Acknowledges the start of a cure without changing any data.
 */
namespace Fernhoof;

public class ProtocolStartCure : GameProtocol<C2S_StartCure, S2C_StartCure>
{
    protected override S2C_StartCure answer(C2S_StartCure request) => new();
}
