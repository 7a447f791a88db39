/*
 * Decides whether the current horse may start a part-time job, from the job's table row, the
 * farm's record of that job and the horse's level. Success is an answer without data; the handler
 * itself writes nothing to the job.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Jobs;

public class C2S_StartPartTimeJob : C2S
{
    public ePartTimeJobId id;
    public bool isShowAd;

    public C2S_StartPartTimeJob() => m_pid = (int)eProtocol.StartPartTimeJob;
}

public class S2C_StartPartTimeJob : S2C;

public class ProtocolStartPartTimeJob : GameProtocol<C2S_StartPartTimeJob, S2C_StartPartTimeJob>
{
    protected override S2C_StartPartTimeJob answer(C2S_StartPartTimeJob request)
    {
        if (getRow<PartTimeJobRow>(eTable.PartTimeJob, (int)request.id) is not { } row)
            return refuse(eProtocolError.FailedFindRow);
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);

        LocalPartTimeJob job = getDB<FarmDB>(eDB.Farm).getPartTimeJob(request.id);
        // A request with an ad is measured by isAdLeft alone, so isLeft being false does not block
        // it.
        bool isAllowed = request.isShowAd ? PartTimeJobRules.isAdLeft(job, row) : PartTimeJobRules.isLeft(job, row);
        return isAllowed && horse.levelExp.level >= row.needLevel ? new() : refuse(eProtocolError.CantStartPartTimeJob);
    }
}
