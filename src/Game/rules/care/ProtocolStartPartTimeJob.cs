/*
 * Acknowledges the start of a job without changing any data.
 */
namespace Fernhoof;

public class ProtocolStartPartTimeJob : GameProtocol<C2S_StartPartTimeJob, S2C_StartPartTimeJob>
{
    protected override S2C_StartPartTimeJob answer(C2S_StartPartTimeJob request) => new();
}
