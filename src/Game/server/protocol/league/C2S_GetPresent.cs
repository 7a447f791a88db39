/*
 * Request without parameters for a present; the handler must set currencyItem in the reply.
 */
namespace Fernhoof;

public class C2S_GetPresent : C2S
{
    public C2S_GetPresent() => m_pid = (int)eProtocol.GetPresent;
}

public class S2C_GetPresent : S2C
{
    public LocalBaseItem currencyItem = null!;
}
