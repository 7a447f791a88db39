/*
 * Acknowledges the call with an empty answer and changes no data.
 */
namespace Fernhoof;

public class ProtocolCall : GameProtocol<C2S_Call, S2C_Call>
{
    protected override S2C_Call answer(C2S_Call request) => new();
}
