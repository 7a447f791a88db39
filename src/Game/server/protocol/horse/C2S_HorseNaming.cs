/*
 * Request to name the horse given by uuid; the reply returns a uuid but not the name.
 */
namespace Fernhoof;

public class C2S_HorseNaming : C2S
{
    public string horseName = "";
    public string horseUuid = "";

    public C2S_HorseNaming() => m_pid = (int)eProtocol.HorseNaming;
}

public class S2C_HorseNaming : S2C
{
    public string horseUuid = "";
}
