using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>What the places in a race earn, from the winner down to the last that earns anything.</summary>
public class ULeaguePrizeList : Component
{
    /// <summary>The rows come under it.</summary>
    public SceneObject m_listParent = null!;

    private readonly List<UILeaguePrize> m_prizes = [];

    public void loadPrizePrefabs(eRaceMode raceMode, RaceRow row)
    {
        var rewards = GameTableHelper.instance.getTable<RaceRewardTable>(eTable.RaceRewardTable);
        for (int place = 1; place <= row.horseCount; place++)
        {
            if (rewards.findByRaceType((int)raceMode, row.horseCount, place) is not { } reward
                || GameResourceHelper.spawn<UILeaguePrize>(eResource.UILeaguePrize) is not { } prize)
            {
                return;
            }

            UIHelper.setParent(m_listParent, prize, SetParentOption.notFullAndReset());
            prize.SetPrize(place, reward.parseGold(row.rewardGold));
            m_prizes.Add(prize);
        }
    }
}
