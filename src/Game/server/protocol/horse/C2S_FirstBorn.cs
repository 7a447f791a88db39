/*
 * Request for the first foal, sent with its name; the handler must set the horse in the reply.
 */
namespace Fernhoof;

public class C2S_FirstBorn : C2S
{
    public string foalName = "";

    public C2S_FirstBorn() => m_pid = (int)eProtocol.FirstBorn;
}

public class S2C_FirstBorn : S2C
{
    public LocalMyHorse horse = null!;
}
