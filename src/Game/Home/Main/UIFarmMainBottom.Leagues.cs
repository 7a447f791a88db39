/*
 * Takes the player to the league window through a chain of checks: network, social sign-in, login
 * to the league server, and an open season. setLeagueMode enters the chain at the first step still
 * to be done, and the callbacks carry on from there. The race asked for waits in m_leagueRaceId
 * meanwhile. A wait is laid over the scene before the season request, so a path that ends without
 * opening a new window has to lift it. Apart from this, checkLeague sends the leagues' news to the
 * ticker, one league a frame.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

// The way into a league: signed in, logged in, and the season open.
public partial class UIFarmMainBottom
{
    private UILeagueButton? m_leagueButton;
    /// <summary>
    /// Kept in a field because the login steps do not pass it on. Above 0 it decides the league in
    /// requestLeagueOpen; at 0 the league type given there counts.
    /// </summary>
    private int m_leagueRaceId;

    /// <summary>
    /// A league found by findPrize goes before the player's own one.
    /// </summary>
    public void onLeagueMode() => setLeagueMode(0, UILeagueNotification.findPrize() ?? LeagueRunner.findOwn());

    /// <param name="raceId">A race of the league that is asked for; 0 for none.</param>
    /// <param name="leagueType">The league, when there is no race.</param>
    public void setLeagueMode(int raceId, eLeague leagueType)
    {
        // Written on every call, also with 0, so that a race from an earlier request cannot steer
        // this one.
        m_leagueRaceId = raceId;
        // The order matters, as a later step needs the earlier ones. Someone signed in socially
        // but not yet on the league server, for example, goes straight to loginToPlayFab without
        // the message box.
        if (!SystemHelper.isInternetReachable())
            toast("system_internet_connect");
        else if (!SocialHelper.instance.isLoggedInGpgsGameCenter())
            openGpgGameCenterLoginMsgBox();
        else if (PlayFabHelper.Instance.isPlayFab)
            requestLeagueOpen(leagueType);
        else
            loginToPlayFab();
    }

    public void openGpgGameCenterLoginMsgBox() => windows.openOkCancelMsgBox(
        StringHelper.get("common_information"), StringHelper.get("common_sign_in_msg"), eResource.UIMsgBoxCommon,
        () =>
        {
            setActiveBlock(true);
            SocialHelper.instance.login(SocialHelper.getGoogleOrAppleMediaType(), isDownloadProfile: false, (_, _) =>
            {
                // The answer may come after the panel is gone, and then nothing of it may be
                // touched. The other server callbacks here begin with the same check.
                if (!this.IsAlive())
                    return;

                setActiveBlock(false);
                loginToPlayFab();
            });
        },
        null);

    /// <summary>
    /// After a login the league is the player's own one, unless m_leagueRaceId still names a race.
    /// </summary>
    public void loginToPlayFab() => GameServer.getInstance().requestLeagueLogin(answer =>
    {
        if (!this.IsAlive())
            return;

        if (answer.sucess)
            requestLeagueOpen(LeagueRunner.findOwn());
        else
            toast("system_login_fail");
    });

    /// <summary>Opens the league's window while its season runs. That window lifts the wait.</summary>
    public void requestLeagueOpen(eLeague leagueType)
    {
        // The way may begin in a window, while this bar is switched off: then it can neither wait nor run anything.
        FarmHorseController farm = FarmHorseController.getInstance();
        GameMsgHelper.post(SetActiveSceneWaitMsg.lay(farm));
        GameServer.getInstance().requestCallback<S2C_GetLeagueOpen>(new C2S_GetLeagueOpen(), answer =>
        {
            if (!this.IsAlive())
                return;

            // No window will open now, so the wait has to be lifted here.
            if (answer.open != 1)
            {
                GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
                m_leagueButton?.setItemEvent(eItemEvent.OpenDone, "");
                toast("system_league_ready");
                return;
            }

            m_leagueButton?.setItemEvent(eItemEvent.Opening, "");
            // With race 0 the given league type is used as it is. With a race id, findLeague may
            // find nothing, and then the wait is lifted instead of a window being opened.
            if ((m_leagueRaceId > 0 ? LeagueRunner.findLeague(m_leagueRaceId) : leagueType) is { } league)
                farm.StartRoutine(checkLeagueOpen(league, m_leagueRaceId));
            else
                GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
        });
    }

    /// <summary>Opens the window on a league, or turns the open one to it.</summary>
    public void openLeagueWindow(int raceId, eLeague leagueType)
    {
        // A window that is already open gets just a message to change its tab, so the wait is
        // lifted here and the race id goes unused.
        if (windows.isExistWindow(eResource.UILeagueWindow))
        {
            GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
            windows.sendMessageUI(eResource.UILeagueWindow, eMessageUI.ChangeTab, leagueType);
            return;
        }

        open(eResource.UILeagueWindow, new UILeagueWindowWindowData
        {
            raceId = raceId,
            leagueType = leagueType,
            posLayer = eUIPos.MiddleTop,
            isInactiveCurrent = false,
        });
    }

    /// <summary>Sends the news of all leagues through the ticker, once a visit.</summary>
    public void checkLeague()
    {
        if (PlayFabHelper.Instance.isPlayFab)
            StartRoutine(checkLeagueTime());
    }

    private static void toast(string textCode) => GameMsgHelper.post(new ToastMsg(StringHelper.get(textCode), false));

    /// <summary>
    /// Runs on the farm controller and lets a frame pass between the server's answer and the
    /// opening of the window.
    /// </summary>
    private IEnumerator checkLeagueOpen(eLeague league, int raceId)
    {
        yield return null;
        openLeagueWindow(raceId, league);
    }

    private static IEnumerator checkLeagueTime()
    {
        yield return null;
        var tables = GameTableHelper.instance;
        PlayFabHelper leagues = PlayFabHelper.Instance;
        // Loops over a copy, because the routine pauses between leagues and the list may change in
        // the meantime.
        foreach (LeagueData league in leagues.leagueList.ToArray())
        {
            if (tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind((eLeague)league.l) is not { } ticket
                || tables.getRow<ItemRow>(eTable.Item, ticket.id) is not { } item)
            {
                yield break;
            }

            // A moment already past counts as 0: a remainder of -30 seconds is announced as no
            // time left, not as a negative one.
            int seconds = (int)Math.Max(TimeHelper.getRemainSecond(leagues.convertTimeForMurvex(league.t).Ticks), 0);
            TimeHelper.secondToTime(seconds, out int h, out int m, out int s);
            // A nonzero o announces the time until the season ends, and 0 the time until it
            // starts.
            string news = StringHelper.get(
                league.o != 0 ? "broadcast_league_end" : "broadcast_league_start", StringHelper.get(item.nameId), StringHelper.toDuration(h, m, s));
            // With no listener set, the news is dropped, but the rank list is still asked for.
            leagues.m_cbNotice?.Invoke(news);
            leagues.cashRankListFirst((eLeague)league.l);
            yield return null;
        }
    }
}
