/*
 * Request for a birth, naming mother and baby; the reply returns both, but calls the mother
 * mommyUuid instead of momUuid.
 */
namespace Fernhoof;

public class C2S_MatingBorn : C2S
{
    public string momUuid = "";
    public string babyUuid = "";

    public C2S_MatingBorn() => m_pid = (int)eProtocol.MatingBorn;
}

public class S2C_MatingBorn : S2C
{
    public string mommyUuid = "";
    public string babyUuid = "";
}
