/*
 * Request to run one play-with entry; a refusal is reported through isRefuse in the reply, next to
 * the horse and the entry.
 */
namespace Fernhoof;

public class C2S_RunPlayWith : C2S
{
    public ePlayWithId playWithId;

    public C2S_RunPlayWith() => m_pid = (int)eProtocol.RunPlayWith;
}

public class S2C_RunPlayWith : S2C
{
    public string horseUuid = "";
    public bool isRefuse;
    public string horseName = "";
    public LocalPlayWith playWith = null!;
}
