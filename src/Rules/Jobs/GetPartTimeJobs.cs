/*
 * Lists the player's record of each job in the PartTimeJob table, in the order of its rows, along
 * with the level of the current horse.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Jobs;

public class C2S_GetPartTimeJobs : C2S
{
    public C2S_GetPartTimeJobs() => m_pid = (int)eProtocol.GetPartTimeJobs;
}

public class S2C_GetPartTimeJobs : S2C
{
    /// <summary>
    /// 0 when the player has no current horse, so a missing horse is no refusal here.
    /// </summary>
    public int horseLevel;
    public List<LocalPartTimeJob> jobs = [];
}

public class ProtocolGetPartTimeJobs : GameProtocol<C2S_GetPartTimeJobs, S2C_GetPartTimeJobs>
{
    protected override S2C_GetPartTimeJobs answer(C2S_GetPartTimeJobs request)
    {
        var farmDB = getDB<FarmDB>(eDB.Farm);
        return new S2C_GetPartTimeJobs
        {
            horseLevel = getDB<HorseDB>(eDB.Horse).getCurHorse()?.levelExp.level ?? 0,
            jobs = [.. getTable<PartTimeJobTable>(eTable.PartTimeJob).rows.Select(row => farmDB.getPartTimeJob((ePartTimeJobId)row.id))],
        };
    }
}
