/*
 * Fills the card of the chosen race and handles its entry button. The window calls setCurrentRace,
 * which stores the id, writes the texts, works out the lock and picks the condition to show;
 * refresh renews only the two ticks when horses or gold may have changed. OnClickEntrance goes by
 * the stored lock but checks horse and gold anew, then enters the race, says what is missing or
 * offers gold. A locked race leads back through cbReturnCountry to the window, which calls
 * setCurrentRace again with an open one.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The race that is chosen on the map: what it offers, what it asks, and the way in.</summary>
public partial class UIRaceCountryProfile : UIItemStatus
{
    /// <summary>
    /// Key of the shop row that offerGold looks up.
    /// </summary>
    private const int GoldOffer = 60101;

    private readonly RaceInfo m_info = new();
    private Label[] m_txtRewards = [];
    private Label m_horseGrade = null!;
    private Label m_txtFee = null!;
    private Label m_txtCondition = null!;
    private Button m_btnEntrance = null!;
    private Label m_txtBtnEntrance = null!;
    private SceneObject m_objCheckGrade = null!;
    private SceneObject m_objCheckGold = null!;
    private SceneObject m_objConditionCheck = null!;
    private SceneObject m_objCheat = null!;

    private UIMissionGoal m_missionGoal = null!;
    private int m_raceId;
    /// <summary>
    /// Worked out in setCurrentRace only, not in refresh. After a change in the race record the
    /// race must be set again, as the window does in messageRefresh.
    /// </summary>
    private bool m_isLock;

    /// <summary>Leads to the furthest country of a continent.</summary>
    public Action<eContinental, int, int>? cbReturnCountry { get; set; }

    private static GameTableHelper tables => GameTableHelper.instance;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    private RaceRow? race => tables.getRow<RaceRow>(eTable.Race, m_raceId);

    public void setCurrentRace(int raceId)
    {
        // Stored first, because the race property looks up its row by this id. For an id without a
        // row the texts stay as they are, and refresh and OnClickEntrance do nothing.
        m_raceId = raceId;
        if (race is not { } row)
            return;

        m_info.set(row);
        setPrize(row);
        m_horseGrade.Text = StringHelper.toRange(row.needHorseGrades);
        m_txtFee.Text = StringHelper.getCommaInt(row.fee);
        refresh();
        m_isLock = isLock(row);
        m_txtBtnEntrance.Text = StringHelper.get(m_isLock ? "common_race_last" : "common_entrance");
        // Sets the colour back as well as taking it away, since the same button serves one race
        // after another.
        foreach (Graphic part in m_btnEntrance.Owner.GetComponentsInChildren<Graphic>())
            part.GrayScale = m_isLock ? 1f : 0f;
        // The marker of the open race comes before a closed door, which still knows the way there.
        m_missionGoal.m_step = m_isLock ? -2 : 0;
        // A closed race shows what opens it, an open one what it does for the next race. If the
        // next race asks for no places, a win here shows the text for what is still to come, and
        // without a win the player is asked for one by forLast.
        if (m_isLock)
            setCondition(PlaceGoal.forClosed, row);
        else if (tables.getRow<RaceRow>(eTable.Race, row.nextRaceId) is { needRankingCount: > 0 } next)
            setCondition(PlaceGoal.forNext, next);
        else if (farm.raceRecord?.getRankingCount(row.id, 1) > 0)
            showCondition(StringHelper.get("system_update_next"), isAchieved: true);
        else
            showCondition(PlaceGoal.forLast(), isAchieved: false);
    }

    /// <summary>Shows whether the player has a horse and the gold for it now.</summary>
    public void refresh()
    {
        if (race is not { } row)
            return;

        m_objCheckGrade.SetActive(ItemHelper.instance.checkRaceAvailableHorses(row.needHorseGrades));
        m_objCheckGold.SetActive(isEnoughGold(row));
    }

    public void OnClickEntrance()
    {
        if (race is not { } row)
            return;

        // The order decides which message is seen: the lock first, then the horse, then the gold.
        // A player who lacks both horse and gold hears only of the horse.
        if (m_isLock)
        {
            // The way there begins with the furthest open race.
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_cannot_entrance"), false));
            int world = farm.raceRecord?.worIdId ?? 0;
            // With 0 for country and race, the window looks for the furthest open country of the
            // continent and the furthest open race in it.
            cbReturnCountry?.Invoke(world == 0 ? eContinental.NorthAmerica : (eContinental)world, 0, 0);
        }
        else if (!ItemHelper.instance.checkRaceAvailableHorses(row.needHorseGrades))
        {
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_penalty_guide04"), false));
        }
        else if (isEnoughGold(row))
        {
            farm.requestRaceEnter(m_raceId, eRaceMode.Normal, eLeague.League1);
        }
        else
        {
            offerGold();
        }
    }

    /// <summary>Wins the race without running it, to try out what follows. The button is hidden.</summary>
    public void onCheat() => farm.requestRewardBoxAuto(m_raceId, 1, farm.curHorseUuid, null);

    protected override void eventNone(object? obj)
    {
        // Anything but a race id is ignored.
        if (obj is int raceId)
            setCurrentRace(raceId);
    }

    /// <summary>
    /// Gold equal to the fee is enough: 500 pays for a race that costs 500.
    /// </summary>
    private static bool isEnoughGold(RaceRow row) => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold) >= row.fee;

    /// <summary>
    /// A race without a next one is closed to everybody. Otherwise it takes a race record to close
    /// a race: it must be neither run before nor opened by the places reached. A race that was run
    /// once stays open, and without a record nothing else is closed.
    /// </summary>
    private static bool isLock(RaceRow row) =>
        row.nextRaceId == 0
        || (farm.raceRecord is { } career && !career.IsPlay(row.id) && !career.isOpen(row.needRankingRaceId, row.needRanking, row.needRankingCount));

    /// <summary>Gold for each place, from the winner on.</summary>
    private void setPrize(RaceRow row)
    {
        for (int i = 0; i < m_txtRewards.Length; i++)
        {
            // Places count from 1 and the labels from 0, so the first label asks for place 1. A
            // place without a prize gets a dash.
            int prize = row.findPrize(i + 1);
            m_txtRewards[i].Text = prize > 0 ? StringHelper.getCommaInt(prize) : "-";
        }
    }

    /// <summary>How often a place was reached that opens a race, of how often it takes.</summary>
    private void setCondition(Func<int, int, int, string> describe, RaceRow toOpen)
    {
        // Counts as 0 without a race record. If a race takes 3 such places, 2 leave the tick off
        // and the third sets it.
        int reached = farm.raceRecord?.countPlaces(toOpen) ?? 0;
        showCondition(describe(toOpen.needRanking, reached, toOpen.needRankingCount), reached >= toOpen.needRankingCount);
    }

    private void showCondition(string text, bool isAchieved)
    {
        m_txtCondition.Text = text;
        m_objConditionCheck.SetActive(isAchieved);
    }

    private void offerGold()
    {
        if (tables.getRow<ShopRow>(eTable.Shop, GoldOffer) is not { } shop)
            return;

        // The bundle is requested only if the player can pay for it, as the second test is skipped
        // otherwise. If either fails, the plain message about missing gold appears in place of the
        // offer.
        if (!PaidGoods.canPay(shop.id) || farm.requestBundle(shop.itemId) is not { isSuccess: true, bundleItem: { } bundle })
        {
            GameUIHelper.getInstance().openCurrencyMsgBox((int)eProtocolError.NotEnoughGold);
        }
        else if (ItemHelper.instance.isExist(bundle.uuid))
        {
            // Reached only when the item is found by its uuid; if it is not, nothing opens and no
            // message is posted.
            GameUIHelper.getInstance().openBundleItemWindow(bundle.uuid, isQueue: false, null, null);
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_gold_error"), false));
        }
    }
}
