/*
 * Grants the item bundle of a main mission that UserDB lists as completable, then marks the
 * mission complete there. Both refusals come before the first grant, so a refused request pays
 * nothing. The answer carries the granted items, their counts and the mission event that the
 * completion returns.
 */
using Fernhoof.Items;

namespace Fernhoof.Missions;

public class C2S_CompleteMainMission : C2S
{
    public int missionId;

    public C2S_CompleteMainMission() => m_pid = (int)eProtocol.CompleteMainMission;
}

public class S2C_CompleteMainMission : S2C
{
    public eMissionEvent missionEvent;
    public List<LocalBaseItem> rewardItems = [];
    /// <summary>
    /// Runs parallel to rewardItems: the count at an index is what was granted now of the item at
    /// that index.
    /// </summary>
    public List<int> rewardItemGetCounts = [];
}

/// <summary>Pays a finished main mission, once.</summary>
public class ProtocolCompleteMission : GameProtocol<C2S_CompleteMainMission, S2C_CompleteMainMission>
{
    protected override S2C_CompleteMainMission answer(C2S_CompleteMainMission request)
    {
        var userDB = getDB<UserDB>(eDB.User);
        if (!userDB.getPossibleCompleteMissions().Contains(request.missionId))
            return refuse(eProtocolError.InvalidRequest);
        if (getRow<MainMissionRow>(eTable.MainMission, request.missionId) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var s2c = new S2C_CompleteMainMission();
        var itemDB = getDB<ItemDB>(eDB.Item);
        foreach (var entry in getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(row.rewardBundleId))
        {
            // A bundle entry without an item row is left out of both lists, which keeps their
            // indexes matched; the rest is still paid.
            if (getRow<ItemRow>(eTable.Item, entry.itemId) is not { } itemRow)
                continue;

            s2c.rewardItems.Add(itemDB.grant(itemRow, entry.itemCount));
            s2c.rewardItemGetCounts.Add(entry.itemCount);
        }

        s2c.missionEvent = userDB.CompleteMainMission(request.missionId);
        return s2c;
    }
}
