using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The result of a race or a league race. It collects what the player won, and hands it to the window that follows.</summary>
public partial class UIRaceNormalResultWindow : UIRaceResultWindow
{
    // The result is read first.
    private const float LevelUpDelay = 2f;

    // A league answers later than the game's own server; if it does not, the player goes on without it.
    private const float LeaguePatience = 8f;

    /// <summary>Seconds until a bad place is explained: a finished mission is told first.</summary>
    public float m_openTrackGuideWindowDelay = 3f;

    private Reward m_reward = null!;
    private UIInteractableButton m_btnReturn = null!;
    private int m_myReward;
    private LocalMyHorse? m_horse;
    private LocalBaseItem? m_gold;
    private LocalBaseItem? m_gem;
    private LevelExp? m_level;
    private int m_newOpenRaceId;
    private bool m_isMissionComplete;
    private int m_exhaustHorseShoeId;
    private int m_tournamentId;
    private bool m_isShowCrownReward;
    private UICountryWonWindowData? m_countryWon;

    /// <summary>A new level that is still to be celebrated.</summary>
    private S2C_SetUserLevel? m_newLevel;

    private static RaceHorse? myRaceHorse => RaceHorseHelper.instance.getMyHorse();

    public override void initialize(UIWidgetData data)
    {
        m_raceId = RaceCourse.data?.raceId ?? 0;
        base.initialize(data);
        bool isAnsweredLater = RaceCourse.isLeague && !RaceCourse.isLeagueCheer;
        m_btnReturn.setInteractable(!isAnsweredLater);
        if (isAnsweredLater)
            StartRoutine(coEnableReturn());
        if (myRaceHorse is { } horse)
        {
            m_myHorseLevel = horse.horseLevel;
            m_myHorseUuid = horse.horseUuid;
        }

        m_top.requestGetCurrency();
        if (GameTableHelper.instance.getRow<RaceRow>(eTable.Race, m_raceId) is { } row)
        {
            m_tournamentId = row.tournamentId;
            setTournamentInfo(row.nameId, row.trackLength, row.trackType, row.horseCount);
            setRanking(row);
            if (RaceCourse.isLeagueCheer)
            {
                settleLeagueCheer();
            }
            else
            {
                requestBox(row);
                progressMissions(row);
            }
        }

        playFanfare();
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        if (m_reward.goldObj.ActiveSelf && m_gold is not null)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.ResultGold, m_gold, m_reward.goldIcon, true));
        if (m_reward.cashObj.ActiveSelf && m_gem is not null)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.ResultGem, m_gem, m_reward.cashIcon, true));
        checkTrackGuide();
    }

    public override void onResult2()
    {
        // One after the other, and the result follows.
        if (celebrateLevel(onResult2IfAlive) || celebrateCountry())
            return;

        var next = GameUIHelper.getInstance().openGameWindow<UIRaceResult2Window>(new UIRaceResult2WindowData
        {
            resourceId = eResource.UIRaceResult2Window,
            myHorse = m_horse,
            gold = m_gold,
            gem = m_gem,
            level = m_level,
            newOpenRaceId = m_newOpenRaceId,
            isMissionComplete = m_isMissionComplete,
            exhaustHorseShoeId = m_exhaustHorseShoeId,
            isShowCrownReward = m_isShowCrownReward,
        });
        if (next is not null)
        {
            onClose();
            return;
        }

        stay();
        onNext();
    }

    private bool celebrateLevel(Action? closed = null)
    {
        if (m_newLevel is not { } news)
            return false;

        m_newLevel = null;
        return GameUIHelper.getInstance().openLevelUpWindow(news.gold, news.gem, news.nowUserLevel.level, news.farmHorse, closed);
    }

    private bool celebrateCountry()
    {
        if (m_countryWon is not { } won)
            return false;

        m_countryWon = null;
        won.photo = m_screenShot;
        won.destroyCallback = onResult2IfAlive;
        return GameUIHelper.getInstance().openGameWindow<UIWindow>(won) is not null;
    }

    private void onResult2IfAlive()
    {
        if (this.IsAlive())
            onResult2();
    }

    private void setRanking(RaceRow row)
    {
        foreach ((RaceRanking.FinalRanking entry, RaceHorse horse, int ranking) in getFinishers())
        {
            RaceRewardRow? share = row.findReward(ranking);
            if (share is null)
                Log.Warning($"horseCount: {row.horseCount} ranking: {ranking}");
            UIRaceResultHorse.Data data = createData(entry, horse, ranking);
            if (RaceCourse.data?.horseDatas.ElementAtOrDefault(entry.horseNumber - 1) is { } runner)
                (data.avatarUrl, data.country) = (runner.avatarUrl, runner.country);
            loadHorsePrefab(data, eResource.UIRaceResultHorse);
            if (!horse.isMyHorse)
                continue;

            setMyHorse(entry, ranking, horse.horseName);
            if (RaceCourse.isLeagueCheer)
            {
                m_reward.set(0, 0, 0);
                m_reward.setBox(null);
                continue;
            }

            m_myReward = UIRaceResultHorse.getGold(row, ranking);
            m_reward.set(m_myReward, share?.parseCash(row.rewardCash) ?? 0, GameServer.getInstance().canGainExp() ? share?.parseExp(row.rewardExp) ?? 0 : 0);
        }
    }

    /// <summary>It costs nothing and brings nothing: only its field is done with. The player and his horse are as before.</summary>
    private void settleLeagueCheer()
    {
        GameServer server = GameServer.getInstance();
        server.requestCallback<S2C_ReceiveRaceResultReward>(
            new C2S_ReceiveRaceResultReward { raceId = m_raceId, myHorseRanking = m_myHorseRanking, horseUuid = m_myHorseUuid, eMode = eRaceMode.LeagueCheer }, null);
        m_horse = server.request<S2C_GetAllHorse>(new C2S_GetAllHorse())?.horses.find(m_myHorseUuid);
        m_level = server.request<S2C_GetUserLevel>(new C2S_GetUserLevel())?.nowUserLevel;
        if (m_horse is not null)
            m_top.setCondition(m_horse.condition);
        if (m_level is not null)
            m_top.setLevel(m_level);
    }

    /// <summary>Box, reward, level: each is asked for when the one before was granted.</summary>
    private void requestBox(RaceRow row)
    {
        var ask = new C2S_ReceiveRaceResultBox { raceId = m_raceId, myHorseRanking = m_myHorseRanking, horseUuid = m_myHorseUuid };
        GameServer.getInstance().requestCallback<S2C_ReceiveRaceResultBox>(ask, s2c =>
        {
            m_reward.setBox(s2c.box);
            tellOfFullHouse(s2c);
            requestReward(row);
        });
    }

    /// <summary>Once, until there was room again. It stands where the chest would.</summary>
    private void tellOfFullHouse(S2C_ReceiveRaceResultBox answer)
    {
        PlayerPrefsHelper known = PlayerPrefsHelper.instance;
        if (answer.box is not null)
        {
            known.setBool(PlayerPrefsKey.ChestWaits, false);
        }
        else if (answer.isHouseFull && !known.getBool(PlayerPrefsKey.ChestWaits))
        {
            known.setBool(PlayerPrefsKey.ChestWaits, true);
            m_reward.chestWaits.SetActive(true);
        }
    }

    private void requestReward(RaceRow row)
    {
        var ask = new C2S_ReceiveRaceResultReward
        {
            raceId = m_raceId,
            myHorseRanking = m_myHorseRanking,
            horseUuid = m_myHorseUuid,
            eMode = RaceCourse.data?.raceMode ?? eRaceMode.Normal,
            eInjury = myRaceHorse?.horseRaceEvent ?? eItemEvent.None,
        };
        GameServer.getInstance().requestCallback<S2C_ReceiveRaceResultReward>(ask, s2c =>
        {
            m_gold = s2c.gold;
            m_gem = s2c.gem;
            m_newOpenRaceId = s2c.newOpenRaceId;
            m_exhaustHorseShoeId = s2c.exhaustHorseShoeId;
            m_horse = s2c.horse;
            if (s2c.wonTournamentId > 0)
            {
                m_countryWon = new UICountryWonWindowData
                {
                    resourceId = eResource.UICountryWonWindow,
                    isInactiveCurrent = false,
                    tournamentId = s2c.wonTournamentId,
                    isWorldWon = s2c.isWorldWon,
                    horseName = myRaceHorse?.horseName ?? "",
                };
            }

            if (this.IsAlive())
                m_top.setCondition(s2c.horse.condition);
            if (s2c.newOpenWorldId is 2 or 3)
                PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud, true);
            requestUserLevel(row);
            if (m_raceId != 0 && GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).findByRaceId(m_raceId) is { } offer)
                GameServer.getInstance().request<S2C_AddBundle>(new C2S_AddBundle { bundleId = offer.itemId });
            requestCrowns();
        });
    }

    private void requestUserLevel(RaceRow row)
    {
        var ask = new C2S_SetUserLevel { userLevel = new LevelExp(0, row.rewardExp) };
        GameServer.getInstance().requestCallback<S2C_SetUserLevel>(ask, s2c =>
        {
            m_level = s2c.nowUserLevel;
            if (!this.IsAlive())
                return;

            m_top.setLevel(s2c.nowUserLevel);
            m_btnReturn.setInteractable(true);
            if (s2c.prevUserLevel.level != s2c.nowUserLevel.level)
            {
                m_newLevel = s2c;
                StartRoutine(coTell(LevelUpDelay, () => celebrateLevel()));
            }

            if (PlayFabHelper.Instance.isPlayFab && GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, m_tournamentId) is { } tournament)
                PlayFabHelper.Instance.getWorldRankList((eContinental)tournament.worldId);
        });
    }

    private void requestCrowns() => GameServer.getInstance().requestCallback<S2C_GetCrownRewardStatus>(new C2S_GetCrownRewardStatus(), s2c =>
    {
        if (this.IsAlive())
            m_isShowCrownReward = !s2c.crownRewards.isAllReceived && loadRaceResultCrown(m_myHorseRanking);
    });

    /// <summary>Opens a window about the race once nothing else lies over the result.</summary>
    private IEnumerator coTell(float delay, Action open)
    {
        yield return Wait.Seconds(delay);
        while (UIHelper.instance.windowHelper.getCurrentWindow() != this)
            yield return null;
        open();
    }

    /// <summary>Whatever was refused or never answered: the player can go on.</summary>
    private IEnumerator coEnableReturn()
    {
        yield return Wait.RealSeconds(LeaguePatience);
        m_btnReturn.setInteractable(true);
    }

    private void progressMissions(RaceRow row)
    {
        (eMission, int, int)[] missions =
        [
            (eMission.AnyRace, 0, 0),
            (eMission.SingleRace, m_raceId, 0),
            (eMission.RaceLength, GameHelper.getRealTrackLength(row.trackLength), 0),
            (eMission.GetRaceReward, m_myReward, 0),
            (eMission.SingleRaceRank, m_raceId, m_myHorseRanking),
        ];
        foreach ((eMission mission, int value1, int value2) in missions)
        {
            var s2c = GameServer.getInstance().request<S2C_ProgressMission>(new C2S_ProgressMission { missionType = mission, value1 = value1, value2 = value2 });
            if (s2c is not { isSuccess: true, missionEvent: eMissionEvent.PossibleComplete })
                continue;

            m_isMissionComplete = true;
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_mission_end"), true));
        }
    }

    /// <summary>A horse that came in late on ground that it does not like: the first times the game says so.</summary>
    private void checkTrackGuide()
    {
        GameTableHelper tables = GameTableHelper.instance;
        if (myRaceHorse is not { } horse || tables.getRow<RaceRow>(eTable.Race, m_raceId) is not { } row
            || horse.preferenceTrack == row.trackType || m_myHorseRanking < horseCount / 2
            || tables.getRow<TournamentRow>(eTable.Tournament, m_tournamentId)?.worldId != 1)
        {
            return;
        }

        StartRoutine(coTell(m_openTrackGuideWindowDelay, () =>
        {
            if (!GamePlayerPrefsHelper.getInstance().incValue(PlayerPrefsKey.TrackGuideShowCount, tables.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.trackGuideShowCount ?? 0))
                return;

            GameUIHelper.getInstance().openGameWindow<UITrackGuideWindow>(new UITrackGuideWindowData
            {
                resourceId = eResource.UITrackGuideWindow,
                isInactiveCurrent = false,
                myHorseTrack = horse.preferenceTrack,
                stadiumTrack = row.trackType,
                myHorseIconId = horse.iconId,
            });
        }));
    }

    /// <summary>What the place earned. Only what is more than nothing is shown.</summary>
    private sealed class Reward
    {
        public SceneObject expObj = null!;
        public Label expValue = null!;
        public SceneObject goldObj = null!;
        public SceneObject goldIcon = null!;
        public Label goldValue = null!;
        public SceneObject cashObj = null!;
        public SceneObject cashIcon = null!;
        public Label cashValue = null!;
        public SceneObject boxObj = null!;
        public Image boxIcon = null!;
        public Label boxCount = null!;
        public SceneObject chestWaits = null!;

        public void set(int gold, int cash, int exp)
        {
            show(goldObj, goldValue, gold, 0.6f);
            show(cashObj, cashValue, cash, 0.8f);
            show(expObj, expValue, exp, 1f);
        }

        public void setBox(LocalBaseItem? box)
        {
            boxObj.SetActive(box is not null);
            if (box is null)
                return;

            boxIcon.Sprite = GameResourceHelper.getInstance().getItemSprite(box.id);
            boxCount.Text = StringHelper.toCount(1);
        }

        private static void show(SceneObject part, Label label, int value, float delay)
        {
            part.SetActive(value > 0);
            if (value > 0)
                countUp(label, value, writeCount, delay);
        }
    }
}
