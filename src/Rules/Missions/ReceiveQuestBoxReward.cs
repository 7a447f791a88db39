/*
 * Exchanges collected experience for the current quest box and then chooses the next one. Row,
 * experience and item are checked first, so a refusal changes nothing. One request gives one box,
 * even if the experience would do for more.
 */
using Fernhoof.Items;

namespace Fernhoof.Missions;

public class C2S_ReceiveQuestBoxReward : C2S
{
    public C2S_ReceiveQuestBoxReward() => m_pid = (int)eProtocol.ReceiveQuestBoxReward;
}

public class S2C_ReceiveQuestBoxReward : S2C
{
    public LocalQuestRewardBox questRewardBox = null!;
    public LocalBaseItem box = null!;
}

public class ProtocolReceiveQuestBoxReward : GameProtocol<C2S_ReceiveQuestBoxReward, S2C_ReceiveQuestBoxReward>
{
    protected override S2C_ReceiveQuestBoxReward answer(C2S_ReceiveQuestBoxReward request)
    {
        var rewardBox = getDB<QuestDB>(eDB.Quest).rewardBox;
        if (getRow<MissionBoxRow>(eTable.MissionBoxTable, rewardBox.rowId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);
        if (rewardBox.curExp < row.needBoxExp)
            return refuse(eProtocolError.NotEnoughBoxExp);
        if (getRow<ItemRow>(eTable.Item, row.rewardBoxId) is not { } boxRow)
            return refuse(eProtocolError.FailedFindRow);

        // Only the price is taken, and create leaves curExp alone: 130 collected with 100 needed
        // carries 30 over to the next box.
        rewardBox.curExp -= row.needBoxExp;
        // The next box follows the chapter reached by now, which may differ from the chapter of
        // the box just opened.
        rewardBox.create(getDB<UserDB>(eDB.User).missions.curMainChapter);
        return new S2C_ReceiveQuestBoxReward
        {
            questRewardBox = rewardBox,
            box = getDB<ItemDB>(eDB.Item).grant(boxRow, 1),
        };
    }
}
