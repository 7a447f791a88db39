/*
 * Request to make a horse the selected one; the reply carries only a uuid, not the record.
 */
namespace Fernhoof;

public class C2S_SelectHorse : C2S
{
    public string horseUuid = "";

    public C2S_SelectHorse() => m_pid = (int)eProtocol.SelectHorse;
}

public class S2C_SelectHorse : S2C
{
    public string horseUuid = "";
}
