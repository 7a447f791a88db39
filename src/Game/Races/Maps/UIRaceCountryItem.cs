/*
 * Shows one race on the map: its state, its selection and its gift. initRace has to come first, as
 * it sets the id and the callback that the presses use, and fills the rest from the race table and
 * the player's record. A press on the face is reported through the callback; a gift that can be
 * taken is requested from FarmHorseController, whose answer ends in setReceived. The active flags
 * of the objects also serve as state: m_lock decides the look of the face, and m_objOn whether the
 * gift can be taken.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A race on the map, with the gift that waits for whoever gets beyond it.</summary>
public partial class UIRaceCountryItem : Component
{
    private Box m_bg = null!;
    private Label m_name = null!;

    // The states of a race; one of them is shown.
    private SceneObject m_mission = null!;
    private SceneObject m_past = null!;
    private SceneObject m_lock = null!;
    private SceneObject m_last = null!;

    private SceneObject m_objSelect = null!;

    // The gift, and whether it can be taken.
    private SceneObject m_objReward = null!;
    private SceneObject m_objOn = null!;
    private SceneObject m_objOff = null!;
    private SceneObject m_objCheck = null!;
    private Image m_imgIcon = null!;
    private Label m_txtCount = null!;
    private UIHorseGrade m_grade = null!;
    private Image m_imgQuality = null!;

    private UILineControl? m_fromLine;
    private int m_raceId;

    /// <summary>The last race of the road, and the player has won it.</summary>
    private bool m_isRoadWon;

    private UIClickHand? m_hand;
    private Action<eItemEvent, object?>? cbReturnItemEvent;

    public int raceId => m_raceId;

    /// <summary>
    /// Both flags are needed: for a race without a gift setReward hides only the bubble and leaves
    /// m_objOn as it was.
    /// </summary>
    public bool isRewardWaiting => m_objReward.ActiveSelf && m_objOn.ActiveSelf;

    public bool givesHorse => findReward() is { } reward && reward.row.parentsType == (int)eItem.Horse;

    private static GameTableHelper tables => GameTableHelper.instance;

    private static RaceRecord? career => FarmHorseController.getInstance().raceRecord;

    public void initRace(UIRaceCountryItemData data)
    {
        m_raceId = data.raceId;
        cbReturnItemEvent = data.cbReturnItemEvent;
        // Without a row the marker keeps its former look, but a press already reports the new id.
        if (tables.getRow<RaceRow>(eTable.Race, m_raceId) is not { } row)
            return;

        m_name.Text = row.tourNameNum.ToString(CultureInfo.InvariantCulture);
        bool isOpen = isOpenFor(row);
        // Won means at least one first place here, in the race just before the end of the road.
        // Without a record the comparison with null is false.
        m_isRoadWon = tables.getRow<RaceRow>(eTable.Race, row.nextRaceId) is { isEndOfRoad: true } && career?.getRankingCount(m_raceId, 1) > 0;
        bool isNext = m_raceId == data.hightestOpenRaceId && !m_isRoadWon;
        // The first match counts. A closed race is locked whatever else holds. The race of the
        // record gets m_last unless it is also the next one: if race 7 is both the record's and
        // the highest open, it shows m_mission, and once it is won as the last of the road,
        // m_last. The end of the road looks locked even when it is open.
        SceneObject state = !isOpen ? m_lock
            : m_raceId == career?.raceId && !isNext ? m_last
            : row.isEndOfRoad ? m_lock
            : isNext ? m_mission
            : m_past;
        foreach (SceneObject each in (SceneObject[])[m_mission, m_past, m_lock, m_last])
            each.SetActive(each == state);
        m_fromLine?.setLineEnble(state != m_lock);
        // Must follow the loop above, since the style depends on whether m_lock is active by now.
        setSelectEnable(false);
        setReward(row);
    }

    public void setSelectEnable(bool isSelected)
    {
        m_objSelect.SetActive(isSelected);
        // The selection goes before the lock, so a closed race that is chosen looks chosen.
        m_bg.Style = isSelected ? s_chosen : m_lock.ActiveSelf ? s_locked : s_open;
    }

    public void onClickRace() => cbReturnItemEvent?.Invoke(eItemEvent.SelectRace, m_raceId);

    public void onClickReward()
    {
        if (!m_objOn.ActiveSelf)
        {
            // What has to be done for it stands on the race's own panel.
            onClickRace();
            return;
        }

        // Other gifts are taken at once. For a horse checkRoom is asked first, and gets takeReward
        // along with the question.
        if (findReward() is not null && (!givesHorse || HorseSkips.checkRoom("prize_horse_waits", takeReward)))
            takeReward();
    }

    /// <summary>
    /// Without a record only a race that asks for no earlier one counts as open.
    /// </summary>
    private static bool isOpenFor(RaceRow row) => career?.isOpen(row.needRankingRaceId, row.needRanking, row.needRankingCount) ?? row.needRankingRaceId == 0;

    private void takeReward() => FarmHorseController.getInstance().requestGetRaceRewardItem(m_raceId, m_imgIcon.Owner, (_, _) => setReceived());

    private void setReceived()
    {
        // The answer comes later, and the marker may be gone by then.
        if (!this.IsAlive())
            return;

        // Sets the same flags that setReward gives a received gift, without filling the marker
        // again. The window is told last, when isRewardWaiting is already false.
        m_objOn.SetActive(false);
        m_objOff.SetActive(true);
        m_objCheck.SetActive(true);
        pointAtReward(isWaiting: false);
        Owner.GetComponentInParent<UIRaceCountryMapWindow>()?.markGifts();
    }

    /// <summary>Nothing else says what comes after the end of the road.</summary>
    private void pointAtReward(bool isWaiting)
    {
        // The hand is made when it is first needed and afterwards only switched on and off; a
        // marker whose gift never calls for it gets none.
        if (isWaiting && !m_hand.IsAlive())
            m_hand = UIClickHand.create(m_objReward, m_objReward.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle);
        m_hand.OrNull()?.setActive(isWaiting);
    }

    /// <summary>
    /// Only the first item of the bundle counts. The result is null when the race has no bundle,
    /// the bundle is empty or the item has no row.
    /// </summary>
    private (ItemRow row, int count)? findReward() =>
        tables.getRow<RaceRow>(eTable.Race, m_raceId) is { clearRewardBundleId: > 0 } race
        && tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(race.clearRewardBundleId) is [var first, ..]
        && tables.getRow<ItemRow>(eTable.Item, first.itemId) is { } item
            ? (item, first.itemCount)
            : null;

    private void setReward(RaceRow race)
    {
        RaceRow? next = tables.getRow<RaceRow>(eTable.Race, race.nextRaceId);
        // A gift is for getting beyond the race, so without a next race there is none, even if a
        // bundle is set.
        if (next is null || findReward() is not { } reward)
        {
            m_objReward.SetActive(false);
            return;
        }

        m_objReward.SetActive(true);
        m_imgIcon.Sprite = GameResourceHelper.getInstance().getSprite(reward.row.iconSpriteId);
        bool isHorse = reward.row.parentsType == (int)eItem.Horse;
        m_grade.Owner.SetActive(isHorse);
        m_imgQuality.Owner.SetActive(isHorse);
        if (isHorse)
            m_grade.initialize((eHorseGrade)reward.row.grade);
        m_txtCount.Text = isHorse || reward.row.parentsType == (int)eItem.Box ? "" : StringHelper.toCount(reward.count, isDigit: true);

        // Nothing is asked for what comes after the last race: there the win itself counts.
        bool isWon = career is { } record && record.IsPlay(m_raceId) && isOpenFor(next)
            && (!next.isEndOfRoad || record.getRankingCount(m_raceId, 1) > 0);
        // Three cases follow: not won shows Off without the check, won but not received shows On,
        // and received shows Off with the check.
        bool isReceived = isWon && career!.isReceive(m_raceId);
        m_objOn.SetActive(isWon && !isReceived);
        m_objOff.SetActive(!isWon || isReceived);
        m_objCheck.SetActive(isReceived);
        // Only the won last race gets the hand; other waiting gifts have just their glow.
        pointAtReward(m_isRoadWon && !isReceived);
    }
}
