/*
 * Shows the race that belongs to a league, marks which entry conditions are met, and leads the
 * player into it. The league window calls initialize with the league's item and race;
 * setCurrentRace then sets the entrance, fills the texts and ends in refresh. Later changes of
 * gold or tickets redo just their own condition. Everything hangs on two values, itemUuid and
 * m_raceId, from which the league and the race row are looked up anew at each use. A tap on the
 * entrance tests the conditions for itself, and then either says what is lacking, offers a ticket,
 * or asks for rivals and loads the farm scene.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The race of a league: what it is like, what it takes to start, and the way in.</summary>
public partial class UIRaceLeagueProfile : UIItemStatus
{
    /// <summary>
    /// How many rivals are asked for when the race is entered.
    /// </summary>
    private const int Rivals = 5;
    private const float EntranceDelay = 0.01f;

    /// <summary>
    /// Its icons and labels are assigned while the card is built, which must come before the first
    /// set.
    /// </summary>
    private readonly RaceInfo m_raceInfo = new();

    /// <summary>What the first places win.</summary>
    private readonly List<Label> m_txtRewards = [];

    private Label m_txtHorseGrade = null!;
    private Label m_txtFee = null!;
    private Label m_txtTicket = null!;

    /// <summary>Shown between two seasons.</summary>
    private Label m_txtNext = null!;

    private Image m_imgTicket = null!;
    private UIInteractableButton m_btnEntrance = null!;

    /// <summary>In the order of <see cref="eCondition"/>.</summary>
    private SceneObject[] m_objCheckCondition = [];

    /// <summary>
    /// 0 until a race is set; raceRow is then null, and the methods that need a race return without
    /// doing anything.
    /// </summary>
    private int m_raceId;

    /// <summary>
    /// The values are indexes into m_objCheckCondition, so they must run from 0 without gaps.
    /// </summary>
    private enum eCondition
    {
        HorseGrade,
        Gold,
        Ticket,
    }

    /// <summary>Told when a ticket was bought here.</summary>
    public Action<eItemEvent, object?>? cbTicketMaker { get; set; }

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>None until the league service has told how the season stands; tickets may come before.</summary>
    private RaceRow? raceRow => m_raceId == 0 ? null : tables.getRow<RaceRow>(eTable.Race, m_raceId);

    /// <summary>
    /// Null when the item is not found or is not a league, so callers test it first.
    /// </summary>
    private LocalLeague? league => ItemHelper.instance.findItemByUuid(itemUuid) as LocalLeague;

    /// <summary>
    /// The uuid must be stored first, because setCurrentRace finds the league through it.
    /// </summary>
    public void initialize(string uuid, int raceId)
    {
        itemUuid = uuid;
        setCurrentRace(raceId);
    }

    /// <summary>
    /// Without a league nothing changes, not even m_raceId.
    /// </summary>
    public void setCurrentRace(int raceId)
    {
        if (league is not { } current)
            return;

        // The season text and the entrance are set before the race is looked up, so they follow
        // the league even when there is no race to show. A value of open other than 0 or 1 gives
        // neither the text nor an entrance.
        m_txtNext.Owner.SetActive(current.open == 0);
        setEntranceEnable(current.open == 1);
        // Must come before the test below, since raceRow reads this field. With a raceId of 0, or
        // a missing row or ticket item, the method ends there and the earlier texts stay.
        m_raceId = raceId;
        if (raceRow is not { } race || tables.getRow<ItemRow>(eTable.Item, race.ticketId) is not { } ticket)
            return;

        m_imgTicket.Sprite = GameResourceHelper.getInstance().getItemSprite(ticket.id);
        m_raceInfo.set(race);
        setPrize(race);
        m_txtHorseGrade.Text = StringHelper.toRange(race.needHorseGrades);
        m_txtFee.Text = StringHelper.getCommaInt(race.fee);
        // One ticket is the price of entry, whatever the race.
        m_txtTicket.Text = "1";
        // Comes last, to mark and colour the values just written.
        refresh();
    }

    /// <summary>Shows which of the conditions are met now.</summary>
    public void refresh()
    {
        if (raceRow is not { } race)
            return;

        setCondition(eCondition.HorseGrade, ItemHelper.instance.checkRaceAvailableHorses(race.needHorseGrades));
        checkEnoughGold(race);
        checkEnoughTicket(race);
    }

    /// <summary>
    /// The league window also calls this after initialize, to shut the entrance while a prize waits
    /// or the season is closed. Calling initialize again lets the league's open value decide once
    /// more.
    /// </summary>
    public void setEntranceEnable(bool isEnabled) => m_btnEntrance.setInteractable(isEnabled);

    /// <summary>The player has more or less gold.</summary>
    public void refreshCurrency()
    {
        if (raceRow is { } race)
            checkEnoughGold(race);
    }

    /// <summary>The player has more or fewer tickets.</summary>
    public void refreshTicket()
    {
        if (raceRow is { } race)
            checkEnoughTicket(race);
    }

    /// <summary>The button into the race.</summary>
    public void OnClickEntrance()
    {
        if (raceRow is not { } race)
            return;

        // The tests run in order and the first that fails is the one the player hears of: grade,
        // gold, ticket. A fee of 100 with 99 gold opens the gold message, while exactly 100
        // passes. A ticket item that is missing or has a count of 0 leads to the offer to buy one;
        // if the ticket's row or its maker is not found, the tap does nothing.
        if (!ItemHelper.instance.checkRaceAvailableHorses(race.needHorseGrades))
            toast("system_penalty_guide04");
        else if (ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold) < race.fee)
            GameUIHelper.getInstance().openCurrencyMsgBox((int)eProtocolError.NotEnoughGold);
        else if (ItemHelper.instance.getItem(race.ticketId) is { count: > 0 })
            StartRoutine(coGotoRace());
        else if (tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByTicket(race.ticketId) is { } ticket
            && ItemHelper.instance.getItem(ticket.makerItem_Id) is { } maker)
        {
            // The maker is what is bought from, hence its uuid, and cbBuyItem is told of the
            // outcome.
            GameUIHelper.getInstance().openItemBuyWindow(StringHelper.get(eItem.LeagueTicket, race.ticketId), maker.uuid, cbBuyItem);
        }
    }

    /// <summary>The same button while nobody may enter.</summary>
    public void OnClickDisable() => toast("system_cannot_entrance");

    /// <summary>What a season brings.</summary>
    public void OnClickReward()
    {
        if (league is not { } current)
            return;

        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UILeagueRewardWindowData
        {
            resourceId = eResource.UILeagueRewardWindow,
            isInactiveCurrent = false,
            leagueType = (eLeague)current.leagueType,
        });
    }

    protected override void eventNone(object? obj)
    {
        // The payload is a race id; anything else is ignored.
        if (obj is int raceId)
            setCurrentRace(raceId);
    }

    private static void toast(string textCode) => GameMsgHelper.post(new ToastMsg(StringHelper.get(textCode), false));

    private void setPrize(RaceRow race)
    {
        // Index 0 is the first place, so label i shows the prize of place i + 1.
        for (int i = 0; i < m_txtRewards.Count; i++)
            m_txtRewards[i].Text = StringHelper.getCommaInt(race.findPrize(i + 1));
    }

    private void checkEnoughGold(RaceRow race) =>
        setCondition(eCondition.Gold, ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold) >= race.fee);

    private void checkEnoughTicket(RaceRow race) =>
        setCondition(eCondition.Ticket, ItemHelper.instance.getItem(race.ticketId) is not { count: <= 0 });

    /// <summary>
    /// Shows the mark and colours the value together, so that the two agree.
    /// </summary>
    private void setCondition(eCondition condition, bool isMet)
    {
        m_objCheckCondition[(int)condition].SetActive(isMet);
        // The last arm stands for the ticket; a new condition needs its own arm, or it would
        // colour the ticket's value.
        Label value = condition switch
        {
            eCondition.HorseGrade => m_txtHorseGrade,
            eCondition.Gold => m_txtFee,
            _ => m_txtTicket,
        };
        value.Color = isMet ? Theme.Ink : Theme.Bad;
    }

    private void cbBuyItem(eItemEvent itemEvent, object? uuid)
    {
        // The purchase may be answered when this card is gone, and its widgets must not be touched
        // then.
        if (!this.IsAlive() || ItemHelper.instance.findItemByUuid(uuid as string) is not { } maker)
            return;

        refreshTicket();
        // Passes on the maker's present state, not the event received. The league window links
        // this to its ticket maker display, which thereby follows a purchase made here.
        cbTicketMaker?.Invoke(maker.itemEvent, maker.uuid);
    }

    private IEnumerator coGotoRace()
    {
        yield return Wait.RealSeconds(EntranceDelay);
        gotoRace();
    }

    /// <summary>Looks for rivals, and then goes by way of the farm to the start.</summary>
    private void gotoRace()
    {
        if (league is not { } current)
            return;

        // Both are copied before the request, because the answer comes through a callback: if the
        // player turns to another league meanwhile, m_raceId changes, but the rivals asked for
        // belong to this race.
        int raceId = m_raceId;
        int leagueType = current.leagueType;
        FarmHorseController.getInstance().requestGetLeaguePlayers(raceId, Rivals, (int)eLeaderBoardMode.RaceField, () => GameMsgHelper.post(
            new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.League, null, new GameCutSceneHelper.cutSceneData { m_raceId = raceId, m_tourId = leagueType })));
    }
}
