/*
 * Lets the player pick a horse for a race against a league's best, checks it, and sends it off.
 * The horse profile reports each choice through setStatus, and the state machine stores it in
 * m_myHorseUuid. From the start button the path runs through the grade and idle checks, the race
 * select window and onStartRace to the server request. News of the runner that arrives during that
 * request moves the machine to Start, and race then hands everything to RaceDeparture.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The last screen before a race against the best of a league. It costs no fee and no ticket, and brings no prize.</summary>
public partial class UIRaceLeagueStartWindow : UIGameWindow
{
    private readonly RaceInfo m_raceInfo = new();
    private readonly RaceStartFSM m_RaceEvent = new();
    private UIRaceStartHorseList m_horseList = null!;
    private UIHorseProfile m_horseProfile = null!;

    private int m_raceId;
    private eLeague m_leagueKind = eLeague.League1;
    /// <summary>
    /// Chosen in the race select window, and read when the race departs.
    /// </summary>
    private eGameWatchType m_controlMode = eGameWatchType.Auto;
    private LocalAiHorses m_aiHorses = new();
    private string m_myHorseUuid = "";

    /// <summary>The start was asked for; other news of the runner must not start the race.</summary>
    private bool m_isStarting;

    private static GameTableHelper tables => GameTableHelper.instance;

    private RaceRow? raceRow => tables.getRow<RaceRow>(eTable.Race, m_raceId);

    /// <summary>
    /// Looked up at each use, so its grade and idle state are those of the moment; null when the
    /// horse is not found.
    /// </summary>
    private LocalMyHorse? myHorse => ItemHelper.instance.findSelectHorseByUuid(m_myHorseUuid);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        GameMsgHelper.post(new setEnableBottomUI(false));
        // The transitions are set up before any data is read, because the horse profile may report
        // a horse as soon as it is filled.
        m_RaceEvent.AddTransition(eRaceStartStatus.None, eventNone);
        m_RaceEvent.AddTransition(eRaceStartStatus.ChangeHorse, eventChangeHorse);
        m_RaceEvent.AddTransition(eRaceStartStatus.Start, _ => race());
        if (data is not UIRaceLeagueStartWindowData start)
            return;

        m_raceId = start.raceId;
        m_leagueKind = start.leagueKind;
        // Without rivals in the data the empty set stays, so m_aiHorses is not null later on.
        m_aiHorses = start.aiHorses ?? m_aiHorses;
        if (raceRow is not { } row)
            return;

        m_raceInfo.set(row);
        m_horseList.initializeLeagueCheer(0, m_aiHorses);
        // Set before initializeAll, so that a horse chosen while the profile fills is not missed.
        // If no horse suits the grades, the profile is given null.
        m_horseProfile.cbReturnHorseEvent = (_, uuid) => setStatus(eRaceStartStatus.ChangeHorse, uuid);
        m_horseProfile.initializeAll(eStatViewType.NoItem, ItemHelper.instance.findRaceHorseByGrade(row.needHorseGrades)?.uuid, null);
    }

    public override void refresh()
    {
        base.refresh();
        m_horseProfile.getHorseList(eGender.Both, null);
    }

    public void setStatus(eRaceStartStatus status, object? payload) => m_RaceEvent.Advance(status, payload);

    /// <summary>The start button.</summary>
    public void onSelectHorse()
    {
        if (raceRow is not { } row || myHorse is not { } horse)
            return;

        // Asked first: nobody pays for the time of a horse that may not run.
        if (!row.isSatisfiedNeedHorseGrade(horse.grade))
        {
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_penalty_guide04"), false));
            return;
        }

        // A busy horse opens the window for shortening its time, and this tap ends there.
        if (!horse.isIdle)
        {
            GameUIHelper.getInstance().openTimeReduceStartFromOtherPosition(horse.uuid, m_horseProfile);
            return;
        }

        // The field is the rivals and the player's own horse: 5 rivals make 6. The horse is passed
        // as a function, so that it is looked up when needed and not fixed now.
        GameUIHelper.getInstance().openRaceSelectWindow(m_raceId, -1, m_aiHorses.horseCount + 1, () => myHorse, mode =>
        {
            // Must be stored before onStartRace, since the race may depart within that call and
            // reads it.
            m_controlMode = mode;
            onStartRace();
        });
    }

    /// <summary>
    /// The flag is up just for the length of the request, so messageHorseStatus acts on news that
    /// comes before the call returns and ignores what comes later.
    /// </summary>
    public void onStartRace()
    {
        m_isStarting = true;
        FarmHorseController.getInstance().requestRaceStart(m_myHorseUuid, m_raceId, eRaceMode.LeagueCheer);
        m_isStarting = false;
    }

    /// <summary>Back to the farm: the way here led through it.</summary>
    public override void onClose() => GameServer.getInstance().requestLoadLeague(0, m_leagueKind);

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    protected override void messageHorseStatus(object? data)
    {
        // Data that is not a string becomes null here and matches no horse.
        if (m_isStarting && myHorse is { } horse && horse.uuid == data as string)
            setStatus(eRaceStartStatus.Start, horse.uuid);
    }

    /// <summary>
    /// Sends the present choice once more, so the chosen horse stays as it is.
    /// </summary>
    protected override void messageRefresh(object? data) => setStatus(eRaceStartStatus.ChangeHorse, m_myHorseUuid);

    /// <summary>
    /// A payload that is not a string keeps the horse chosen before.
    /// </summary>
    private void eventChangeHorse(object? horseUuid) => m_myHorseUuid = horseUuid as string ?? m_myHorseUuid;

    private void race()
    {
        // Row and horse are looked up again, and nothing departs if either is gone. No answer
        // about equipment counts as none worn.
        if (raceRow is { } row && myHorse is { } horse)
            RaceDeparture.race(row, horse, GameServer.getInstance().requestGetEquip(eRaceMode.Normal)?.itemList ?? [], m_aiHorses, m_controlMode, eRaceMode.LeagueCheer, m_leagueKind);
    }
}
