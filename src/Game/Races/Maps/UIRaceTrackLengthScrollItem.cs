/*
 * Fills one row of the race list and answers a press on it. initialize looks up the race, writes
 * length, prize and fee, and lets setLock compare the player's record with what the race demands.
 * The lock object then holds the open or closed state that onClick reads, so setLock must have run
 * before a press means anything.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A race of a country: how long it is, what it pays and costs, and what opens it.</summary>
public partial class UIRaceTrackLengthScrollItem : UIScrollItem
{
    private Label m_length = null!;
    private Label m_rewardGold = null!;
    private Label m_needGold = null!;

    /// <summary>Shown on a closed race, with what opens it.</summary>
    private SceneObject m_lock = null!;

    private Label m_condition = null!;
    private int m_raceId;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // With other data or an unknown race id the row keeps its built state and m_raceId stays
        // 0.
        if (baseData is not Data race || GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.raceId) is not { } row)
            return;

        m_raceId = race.raceId;
        m_length.Text = StringHelper.get(row.trackLength);
        m_rewardGold.Text = StringHelper.getCommaInt(row.rewardGold);
        setNeedFee(row.fee);
        setLock(race.localRaceRankingRecord, row.needRankingRaceId, row.needRanking, row.needRankingCount);
    }

    public void setNeedFee(int gold) => m_needGold.Text = StringHelper.getCommaInt(gold);

    public void setLock(RaceRecord? record, int needRankingRaceId, int needRanking, int needRankingCount)
    {
        // Without a record a race is open only if it names no race to be ranked in first, that is
        // if needRankingRaceId is 0.
        bool isOpen = record?.isOpen(needRankingRaceId, needRanking, needRankingCount) ?? needRankingRaceId == 0;
        m_lock.SetActive(!isOpen);
        if (isOpen)
            return;

        // Caps the progress at the goal: with 3 needed, 5 reached would be passed on as 3. No
        // record counts as 0.
        int reached = record?.getRankingCount(needRankingRaceId, needRanking) ?? 0;
        m_condition.Text = PlaceGoal.forClosed(needRanking, Math.Min(reached, needRankingCount), needRankingCount);
    }

    /// <summary>A closed race only tells what opens it.</summary>
    public override void onClick()
    {
        if (m_lock.ActiveSelf)
            GameMsgHelper.post(new ToastMsg(m_condition.Text ?? "", false));
        else
            requestRaceEnter();
    }

    public void requestRaceEnter() => FarmHorseController.getInstance().requestRaceEnter(m_raceId, eRaceMode.Normal, eLeague.League1);

    public sealed class Data : BaseData
    {
        public int raceId;

        /// <summary>What the player has won so far.</summary>
        public RaceRecord? localRaceRankingRecord;
    }
}
