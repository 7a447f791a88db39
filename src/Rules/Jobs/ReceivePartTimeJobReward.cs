/*
 * Pays out a finished part-time job and counts it as done. The protocol first checks the row, the
 * horse and the remaining turns through PartTimeJobRules, then counts the turn, stores the job and
 * adds the rewards. Every refusal comes before the first change.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Jobs;

public class C2S_ReceivePartTimeJobReward : C2S
{
    public ePartTimeJobId partTimeJobId;

    public C2S_ReceivePartTimeJobReward() => m_pid = (int)eProtocol.ReceivePartTimeJobReward;
}

public class S2C_ReceivePartTimeJobReward : S2C
{
    // Null where the job pays nothing of it.
    public LocalBaseItem? gold;
    /// <summary>
    /// The stack after the reward was added, not the amount gained.
    /// </summary>
    public LocalBaseItem? gem;
    public LevelExp? levelExp;
}

public class ProtocolReceivePartTimeJobReward : GameProtocol<C2S_ReceivePartTimeJobReward, S2C_ReceivePartTimeJobReward>
{
    protected override S2C_ReceivePartTimeJobReward answer(C2S_ReceivePartTimeJobReward request)
    {
        if (getRow<PartTimeJobRow>(eTable.PartTimeJob, (int)request.partTimeJobId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var horse = getDB<HorseDB>(eDB.Horse).getCurHorse();
        // Only a job that pays experience needs a horse. This check is also what allows horse!
        // further down.
        if (row.rewardExp > 0 && horse is null)
            return refuse(eProtocolError.NotHaveHorse);

        var farmDB = getDB<FarmDB>(eDB.Farm);
        LocalPartTimeJob job = farmDB.getPartTimeJob(request.partTimeJobId);
        // With dailyTimes 3, the job is refused once playCount is 3 and showAdCount is 1.
        if (!PartTimeJobRules.isLeft(job, row) && !PartTimeJobRules.isAdLeft(job, row))
            return refuse(eProtocolError.CantStartPartTimeJob);

        // count picks the counter by isLeft, so it must run once per reward and after the check
        // above.
        PartTimeJobRules.count(job, row);
        farmDB.keepPartTimeJob(job);
        var itemDB = getDB<ItemDB>(eDB.Item);
        var s2c = new S2C_ReceivePartTimeJobReward();
        if (row.rewardGem > 0)
            s2c.gem = itemDB.addCurrency(eCurrency.Gem, row.rewardGem);
        if (row.rewardGold > 0)
            s2c.gold = itemDB.addCurrency(eCurrency.Gold, row.rewardGold);
        if (row.rewardExp > 0)
        {
            horse!.addExp(row.rewardExp);
            s2c.levelExp = horse.levelExp;
        }

        return s2c;
    }
}
