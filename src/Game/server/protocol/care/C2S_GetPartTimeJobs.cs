/*
 * Request without parameters for the part-time jobs; the reply adds a horse level, and its list
 * starts empty.
 */
namespace Fernhoof;

public class C2S_GetPartTimeJobs : C2S
{
    public C2S_GetPartTimeJobs() => m_pid = (int)eProtocol.GetPartTimeJobs;
}

public class S2C_GetPartTimeJobs : S2C
{
    public int horseLevel;
    public List<LocalPartTimeJob> jobs = [];
}
