using System.Collections;
using Fernhoof.Client;
using Fernhoof.Online;
using Fernhoof.Services;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Leagues;

/// <summary>
/// The leagues: how each season stands, the player's place in it, and the way into its race. When a season is over, its
/// prize waits here.
/// </summary>
public partial class UILeagueWindow : UIGameWindow
{
    private const int Shown = 20;
    private const float WaitTime = 0.1f;

    private readonly List<UIItemLeagueProfile> m_tabLeagueProfile = [];

    /// <summary>In the order of <see cref="eLeagueStatus"/>; one of them is shown.</summary>
    private readonly List<SceneObject> m_objStatus = [];

    private Label m_txtRank = null!;
    private Label m_txtPrize = null!;
    private Label m_txtReward = null!;
    private UILeagueTab m_tab = null!;
    private UIInteractableButton m_btnReward = null!;

    /// <summary>The gems of a prize fly from here.</summary>
    private SceneObject m_objGem = null!;

    private UIRaceLeagueProfile m_raceleagueProfile = null!;
    private UIItemLeagueProfile m_leagueProfile = null!;
    private UIItemTicketMakerProfile m_ticketMakerProfile = null!;
    private UILeagueScrollView m_leagueScrollView = null!;

    /// <summary>The player's own row, wherever he stands.</summary>
    private UILeaderboardScrollItem m_myRankItem = null!;

    private eLeague m_leagueType = eLeague.League1;
    private List<LocalLeague> leagueList = [];

    public enum eLeagueStatus
    {
        Open,
        Prepare,
        Reward,
    }

    private static GameTableHelper tables => GameTableHelper.instance;

    private static GameServer server => GameServer.getInstance();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_messageUI.AddTransition(eMessageUI.RefreshCurrency, _ => messageRefreshCurrency());
        if (data is not UILeagueWindowWindowData entry || (entry.raceId == 0 ? entry.leagueType : LeagueRunner.findLeague(entry.raceId)) is not { } league)
        {
            endWait();
            return;
        }

        m_leagueType = league;
        m_raceleagueProfile.cbTicketMaker = m_ticketMakerProfile.cbBuyItem;
        m_tab.initialize();
        m_tab.cbTab = setTab;
        setLeagueInitTab();
    }

    public override void refresh()
    {
        base.refresh();
        m_ticketMakerProfile.setCurrentItem(m_ticketMakerProfile.itemUuid);
        m_raceleagueProfile.refresh();
    }

    /// <summary>The player turned to another league.</summary>
    public void setTab(int leagueType)
    {
        m_leagueType = (eLeague)leagueType;
        setLeagueInit(m_leagueType);
        requestLeagueTime(m_leagueType);
    }

    /// <summary>The claim button.</summary>
    public void onReward() => StartRoutine(getLeagueReward());

    public void onPrevRank() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UILeaguePrevRankWindowData
    {
        resourceId = eResource.UILeaguePrevRankWindow,
        isInactiveCurrent = false,
        leagueType = m_leagueType,
    });

    /// <summary>All leagues beside each other, and the race against the best.</summary>
    public void onSelectLeague() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UILeagueSelectWindowData
    {
        resourceId = eResource.UILeagueSelectWindow,
        isInactiveCurrent = false,
    });

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    protected override void messageChangeTab(object? data)
    {
        if (data is eLeague league)
            m_tab.setTab((int)league);
    }

    /// <summary>A ticket is being made, or a season began or ended.</summary>
    protected override void messageHorseStatus(object? data)
    {
        if (ItemHelper.instance.findItemByUuid(data as string) is not { } item)
            return;

        if (item.uuid == m_ticketMakerProfile.itemUuid)
        {
            m_ticketMakerProfile.setCurrentItem(item.uuid);
            m_raceleagueProfile.refreshTicket();
        }

        if (findTicketRow(m_leagueType) is not { } ticket || ItemHelper.instance.getItem(ticket.makerItem_Id) is not { } maker || maker.uuid == item.uuid)
            return;

        m_leagueProfile.setItemEvent(item.itemEvent, item.uuid);
        foreach (UIItemLeagueProfile profile in m_tabLeagueProfile)
            profile.setItemEvent(item.itemEvent, item.uuid);
        if (item is LocalLeague other && other.leagueType != (int)m_leagueType)
            requestTabTime((eLeague)other.leagueType);
        else
            requestLeagueTime(m_leagueType);
    }

    private static void endWait() => GameMsgHelper.post(SetActiveSceneWaitMsg.lift());

    private static LeagueTicketRow? findTicketRow(eLeague league) => tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(league);

    /// <summary>Shows all leagues on the tabs, and then the one that the player came for.</summary>
    private void setLeagueInitTab() => ask<S2C_GetLeagueList>(new C2S_GetLeagueList(), answer =>
    {
        leagueList = answer.leagueList;
        foreach (LocalLeague league in leagueList)
        {
            setLeagueInitTab((eLeague)league.leagueType);
            // Its season ended while nobody looked: the next one may run already. The league that is shown asks for itself.
            if (league.itemEvent == eItemEvent.OpenDone && league.leagueType != (int)m_leagueType)
                requestTabTime((eLeague)league.leagueType);
        }

        StartRoutine(coNextFrame(() => m_tab.setTab((int)m_leagueType)));
    });

    private void setLeagueInitTab(eLeague leagueType)
    {
        if (findTicketRow(leagueType) is { } ticket && ItemHelper.instance.getItem(ticket.id) is { } league)
            m_tabLeagueProfile.ElementAtOrDefault((int)leagueType - 1)?.initialize(league.uuid, 0);
    }

    private void setLeagueInit(eLeague leagueType)
    {
        if (findTicketRow(leagueType) is not { } ticket || ItemHelper.instance.getItem(ticket.makerItem_Id) is not { } maker
            || ItemHelper.instance.getItem(ticket.id) is not { } league)
        {
            return;
        }

        m_ticketMakerProfile.initialize(maker.uuid);
        m_leagueProfile.initialize(league.uuid, 0);
        m_leagueScrollView.clear();
        setEnableLeagueStatus(eLeagueStatus.Open);
    }

    /// <summary>Asks the league service how the season stands. The wait ends with what is shown then.</summary>
    private void requestLeagueTime(eLeague leagueType) => FarmHorseController.getInstance().requestLeagueTime(this, leagueType, WaitTime, (_, uuid) =>
    {
        if (!this.IsAlive() || ItemHelper.instance.findItemByUuid(uuid as string) is not LocalLeague league)
        {
            endWait();
            return;
        }

        // The player may have turned to another league meanwhile; that one asks for itself.
        if (league.leagueType != (int)m_leagueType)
            return;

        showOnTab(league);
        m_leagueProfile.setCurrentItem(league.uuid);
        m_raceleagueProfile.initialize(league.uuid, league.raceId);
        if (league.receive == (int)LocalLeague.eReceiveReward.Reward)
            setRewardPop(league);
        else
            StartRoutine(coNextFrame(getMyLeaderBoardStatus));
    });

    /// <summary>The season of a league that is not shown has changed: its tab tells of the next one.</summary>
    private void requestTabTime(eLeague leagueType) => FarmHorseController.getInstance().requestLeagueTime(this, leagueType, WaitTime, (_, uuid) =>
    {
        endWait();
        if (this.IsAlive() && ItemHelper.instance.findItemByUuid(uuid as string) is LocalLeague league)
            showOnTab(league);
    });

    private void showOnTab(LocalLeague league) =>
        m_tabLeagueProfile.Find(profile => profile.itemUuid == league.uuid)?.setCurrentItem(league.uuid);

    /// <summary>Reads how the last season ended for the player, and then goes on to the running one.</summary>
    private void getMyLeaderBoardStatus() => ask<S2C_GetLeaderBoard>(createRequest(eLeaderBoardMode.LastResult, 1), answer =>
    {
        refreshBadges(eNotification.League);
        if (answer.league is not { } league)
        {
            endWait();
            return;
        }

        switch ((LocalLeague.eReceiveReward)league.receive)
        {
            case LocalLeague.eReceiveReward.Reward:
                setRewardPop(league);
                break;
            case LocalLeague.eReceiveReward.Get when league.open == 0:
                setRewardPop(league);
                m_btnReward.setInteractable(false);
                break;
            default:
                if (league.open == 0)
                    setPrepare();
                else
                    StartRoutine(coNextFrame(requestGetLeaderboardList));
                break;
        }
    });

    private void requestGetLeaderboardList() => ask<S2C_GetLeaderBoard>(createRequest(eLeaderBoardMode.Current, Shown), answer =>
    {
        if (answer.league is not { open: not 0 })
        {
            setPrepare();
            return;
        }

        List<PlayerLeaderboardEntry> entries = answer.leaderboardResult?.Leaderboard ?? [];
        setEnableLeagueStatusCheck(eLeagueStatus.Open);
        m_leagueScrollView.initialize(new UILeagueScrollView.Data { leaderboardResult = entries, isTop20 = answer.isTop20 });
        if (entries.Find(static entry => entry.PlayFabId == PlayFabHelper.Instance.PlayFabUserId) is { } mine)
            m_myRankItem.initManual(new UILeaderboardScrollItem.Data(mine));
    });

    private void setPrepare()
    {
        setEnableLeagueStatusCheck(eLeagueStatus.Prepare);
        m_raceleagueProfile.setEntranceEnable(false);
    }

    /// <summary>Shows the player's place in the last season, and its prize.</summary>
    private void setRewardPop(LocalLeague league)
    {
        int rank = league.ranking + 1;
        m_txtRank.Text = StringHelper.getCommaInt(rank);
        if (findTicketRow(m_leagueType) is { } ticket
            && tables.getTable<LeagueRewardTable>(eTable.LeagueRewardTable).findPrizeRow(ticket.id, rank) is { } prize)
        {
            m_txtReward.Text = m_txtPrize.Text = StringHelper.getCommaInt(prize.rewardCount);
        }

        m_btnReward.setInteractable(true);
        setEnableLeagueStatusCheck(eLeagueStatus.Reward);
        m_raceleagueProfile.setEntranceEnable(false);
    }

    private void setEnableLeagueStatus(eLeagueStatus status)
    {
        for (int i = 0; i < m_objStatus.Count; i++)
            m_objStatus[i].SetActive(i == (int)status);
    }

    /// <summary>All is known now: the wait is over.</summary>
    private void setEnableLeagueStatusCheck(eLeagueStatus status)
    {
        endWait();
        setEnableLeagueStatus(status);
    }

    private IEnumerator getLeagueReward()
    {
        yield return null;
        ask<S2C_GetLeagueReward>(new C2S_GetLeagueReward { leagueType = m_leagueType, currency = eCurrency.Gem }, answer =>
        {
            if (answer.currencyItem is not { } gems)
                return;

            PlayMoney.addForLeague(answer.rewardCount);
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)gems.id), gems, m_objGem, true));
            requestLeagueTime(m_leagueType);
        });
    }

    private void messageRefreshCurrency() => m_raceleagueProfile.refreshCurrency();

    private C2S_GetLeaderBoard createRequest(eLeaderBoardMode mode, int count) =>
        new() { eLeagueType = m_leagueType, currency = eCurrency.Gem, maxResultsCount = count, version = (int)mode };

    /// <summary>The answer may come when the window is gone. A refused request shows its reason, and ends the wait, by itself.</summary>
    private void ask<T>(C2S request, Action<T> answered)
        where T : S2C => server.requestCallback<T>(request, answer =>
    {
        if (this.IsAlive())
            answered(answer);
        else
            endWait();
    });

    private static IEnumerator coNextFrame(Action action)
    {
        yield return null;
        action();
    }
}
