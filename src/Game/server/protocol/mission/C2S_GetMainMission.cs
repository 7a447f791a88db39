/*
 * Request without parameters for the main missions; the reply also gives the next locked level and
 * whether all are cleared.
 */
namespace Fernhoof;

public class C2S_GetMainMission : C2S
{
    public C2S_GetMainMission() => m_pid = (int)eProtocol.GetMainMission;
}

public class S2C_GetMainMission : S2C
{
    public List<LocalMainMission> mainMissions = [];
    public int lockNextLevel;
    public bool isAllClear;
}
