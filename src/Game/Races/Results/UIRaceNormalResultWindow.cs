/*
 * Shows the result of a race and settles it with the server. initialize first fills the ranking,
 * which finds the player's place, and then starts the settlement, whose answers come back through
 * the show methods. Meanwhile m_result collects what the next window needs. On the way out,
 * onResult2 opens the windows for a new level and a won country one at a time, and each leads back
 * to it when closed, until UIRaceResult2Window can follow.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The result of a race or a league race. What the player won is handed to the window that follows.</summary>
public partial class UIRaceNormalResultWindow : UIRaceResultWindow
{
    // The result is read first.
    private const float LevelUpDelay = 2f;

    // A league answers later than the game's own server; if it does not, the player goes on without it.
    private const float LeaguePatience = 8f;

    /// <summary>For the window that follows. It fills as the answers come.</summary>
    private readonly UIRaceResult2WindowData m_result = new() { resourceId = eResource.UIRaceResult2Window };

    /// <summary>Seconds until a bad place is explained: a finished mission is told first.</summary>
    public float m_openTrackGuideWindowDelay = 3f;

    private Reward m_reward = null!;
    private UIInteractableButton m_btnReturn = null!;
    /// <summary>
    /// Gold of the player's place by the table, set in setRanking and handed to the settlement. It
    /// stays 0 when his horse is not among the finishers.
    /// </summary>
    private int m_myReward;
    private int m_tournamentId;
    /// <summary>
    /// Prepared by showReward when an answer names a won country. celebrateCountry clears it, so
    /// that it is told once.
    /// </summary>
    private UICountryWonWindowData? m_countryWon;

    /// <summary>A new level that is still to be celebrated.</summary>
    private S2C_SetUserLevel? m_newLevel;

    private static RaceHorse? myRaceHorse => RaceHorseHelper.instance.getMyHorse();

    public override void initialize(UIWidgetData data)
    {
        m_raceId = RaceCourse.data?.raceId ?? 0;
        base.initialize(data);
        // Only a league race that the player rides for himself locks the button. It opens with the
        // answer in showLevel or after LeaguePatience seconds, whichever comes first. A league
        // cheer never reaches showLevel, so it must not be locked here.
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
            // Must come before both ways of settling: it sets m_myHorseRanking, which they pass
            // on, and m_myReward.
            setRanking(row);
            if (RaceCourse.isLeagueCheer)
                settleLeagueCheer();
            else
                settle(row);
        }

        // The sound depends on m_myHorseRanking and so has to wait for setRanking. A place that is
        // still 0 gets the kind sound.
        playFanfare();
    }

    /// <summary>
    /// Announces the won gold and gems from their chips once the window has opened. A hidden chip
    /// is skipped, and so is an amount that is still null because its answer has not come.
    /// </summary>
    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        if (m_reward.goldObj.ActiveSelf && m_result.gold is { } gold)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.ResultGold, gold, m_reward.goldIcon, true));
        if (m_reward.cashObj.ActiveSelf && m_result.gem is { } gem)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.ResultGem, gem, m_reward.cashIcon, true));
        checkTrackGuide();
    }

    /// <summary>
    /// Runs again after each celebration. With a new level and a won country the order is: level
    /// window, back here, country window, back here, result window. Each celebration clears its
    /// field before it opens, so a later run passes it by; one that fails to open returns false and
    /// the next step is tried at once.
    /// </summary>
    public override void onResult2()
    {
        // One after the other, and the result follows.
        if (celebrateLevel(onResult2IfAlive) || celebrateCountry())
            return;

        if (GameUIHelper.getInstance().openGameWindow<UIRaceResult2Window>(m_result) is not null)
        {
            onClose();
            return;
        }

        // The next window did not open, so the player goes on without it instead of being held
        // here.
        stay();
        onNext();
    }

    /// <summary>
    /// Called by onResult2 and, without a callback, by the timer that showLevel starts. Whichever
    /// comes first takes m_newLevel; the other finds null and does nothing.
    /// </summary>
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
        // showReward gave this win to MissedRace as well; it is dropped there because it is told
        // now.
        MissedRace.forget();
        // The photo is put in only here, when the window opens, and not when the answer came.
        won.photo = m_screenShot;
        won.destroyCallback = onResult2IfAlive;
        return GameUIHelper.getInstance().openGameWindow<UIWindow>(won) is not null;
    }

    /// <summary>
    /// For the moment when a celebration closes: this window may be gone by then.
    /// </summary>
    private void onResult2IfAlive()
    {
        if (this.IsAlive())
            onResult2();
    }

    /// <summary>
    /// Loads a row for each finisher and, at the player's own horse, sets his place and the reward
    /// chips. A place without a reward row is logged but still shown: cash and experience count as
    /// 0, and the gold is whatever getGold falls back to.
    /// </summary>
    private void setRanking(RaceRow row)
    {
        foreach ((RaceRanking.FinalRanking entry, RaceHorse horse, int ranking) in getFinishers())
        {
            RaceRewardRow? share = row.findReward(ranking);
            if (share is null)
                Log.Warning($"horseCount: {row.horseCount} ranking: {ranking}");
            UIRaceResultHorse.Data data = createData(entry, horse, ranking);
            // Horse numbers count from 1 and the list from 0, so horse 3 stands at index 2.
            // ElementAtOrDefault keeps a number outside the list from throwing.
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
            // Experience is shown only while canGainExp allows it. The zeros also hide the chips,
            // since Reward shows no amount of 0.
            m_reward.set(m_myReward, share?.parseCash(row.rewardCash) ?? 0, GameServer.getInstance().canGainExp() ? share?.parseExp(row.rewardExp) ?? 0 : 0);
        }
    }

    /// <summary>It costs nothing and brings nothing: only its field is done with. The player and his horse are as before.</summary>
    private void settleLeagueCheer()
    {
        GameServer server = GameServer.getInstance();
        // No callback is given, so this answer is not looked at. The horse and the level for the
        // next window are asked for separately below; where an answer is missing, the field stays
        // null and the top bar is left alone.
        server.requestCallback<S2C_ReceiveRaceResultReward>(
            new C2S_ReceiveRaceResultReward { raceId = m_raceId, myHorseRanking = m_myHorseRanking, horseUuid = m_myHorseUuid, eMode = eRaceMode.LeagueCheer }, null);
        m_result.myHorse = server.request<S2C_GetAllHorse>(new C2S_GetAllHorse())?.horses.find(m_myHorseUuid);
        m_result.level = server.request<S2C_GetUserLevel>(new C2S_GetUserLevel())?.nowUserLevel;
        if (m_result.myHorse is { } horse)
            m_top.setCondition(horse.condition);
        if (m_result.level is { } level)
            m_top.setLevel(level);
    }

    /// <summary>
    /// Hands the settlement the place, the horse, m_result and the methods to call as answers come.
    /// The riding goes along only for a race that the player controlled by hand, otherwise it is
    /// null. setRanking must have run, or place and gold are still 0.
    /// </summary>
    private void settle(RaceRow row) => new RaceSettlement(row, m_myHorseRanking, m_myHorseUuid, m_result)
    {
        injury = myRaceHorse?.horseRaceEvent ?? eItemEvent.None,
        riding = RaceCourse.data is { controlMode: eGameWatchType.Manual } ? myRaceHorse?.findRiding() : null,
        boxCame = showBox,
        rewardCame = showReward,
        levelCame = showLevel,
        crownsCame = showCrowns,
    }.begin(m_myReward);

    private void showBox(S2C_ReceiveRaceResultBox answer)
    {
        m_reward.setBox(answer.box);
        tellOfFullHouse(answer);
    }

    /// <summary>
    /// Keeps the country before looking whether the window is alive, so a win is recorded even if
    /// the answer comes after closing. An id of 0 means that no country was won. The window is only
    /// prepared here; celebrateCountry opens it on the way out.
    /// </summary>
    private void showReward(S2C_ReceiveRaceResultReward answer)
    {
        MissedRace.keepCountry(answer);
        if (answer.wonTournamentId > 0)
        {
            m_countryWon = new UICountryWonWindowData
            {
                resourceId = eResource.UICountryWonWindow,
                isInactiveCurrent = false,
                tournamentId = answer.wonTournamentId,
                isWorldWon = answer.isWorldWon,
                horseName = myRaceHorse?.horseName ?? "",
            };
        }

        if (this.IsAlive())
            m_top.setCondition(answer.horse.condition);
    }

    private void showLevel(S2C_SetUserLevel answer)
    {
        if (!this.IsAlive())
            return;

        m_top.setLevel(answer.nowUserLevel);
        // The answer that a league race waits for is here; in other races the button was never
        // locked.
        m_btnReturn.setInteractable(true);
        if (answer.prevUserLevel.level != answer.nowUserLevel.level)
        {
            m_newLevel = answer;
            StartRoutine(coTell(LevelUpDelay, () => celebrateLevel()));
        }

        if (PlayFabHelper.Instance.isPlayFab && GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, m_tournamentId) is { } tournament)
            PlayFabHelper.Instance.getWorldRankList((eContinental)tournament.worldId);
    }

    private void showCrowns(S2C_GetCrownRewardStatus answer)
    {
        // loadRaceResultCrown also puts the crowns on the screen, so the order of the two
        // conditions matters: once all rewards are received it is not called. The flag becomes
        // true only if crowns were really shown.
        if (this.IsAlive())
            m_result.isShowCrownReward = !answer.crownRewards.isAllReceived && loadRaceResultCrown(m_myHorseRanking);
    }

    /// <summary>Once, until there was room again. It stands where the chest would.</summary>
    private void tellOfFullHouse(S2C_ReceiveRaceResultBox answer)
    {
        // ChestWaits is set with the notice and cleared by the next box that comes. With three
        // full houses in a row only the first is told; after a box has come, the next one is told
        // again.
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

    /// <summary>A horse that came in late on ground that it does not like: the first times the game says so.</summary>
    private void checkTrackGuide()
    {
        // Goes on only for a horse on ground other than its preferred one, in a tournament of
        // world 1, and not in the front of the field: with 8 horses, places 4 to 8 qualify and 1
        // to 3 do not.
        GameTableHelper tables = GameTableHelper.instance;
        if (myRaceHorse is not { } horse || tables.getRow<RaceRow>(eTable.Race, m_raceId) is not { } row
            || horse.preferenceTrack == row.trackType || m_myHorseRanking < horseCount / 2
            || tables.getRow<TournamentRow>(eTable.Tournament, m_tournamentId)?.worldId != 1)
        {
            return;
        }

        StartRoutine(coTell(m_openTrackGuideWindowDelay, () =>
        {
            // Counted only after the wait, so a player who leaves before the guide can open uses
            // up none of its showings. Without a settings row the limit is 0.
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

        /// <summary>
        /// The numbers start one after another, at 0.6, 0.8 and 1 second, and each hides its chip
        /// when it is not above 0.
        /// </summary>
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
            // An answer holds a single box, so the count is fixed.
            boxCount.Text = StringHelper.toCount(1);
        }

        private static void show(SceneObject part, Label label, int value, float delay)
        {
            // onAnimationOpenEndEvent reads this state to decide which currency to announce.
            part.SetActive(value > 0);
            if (value > 0)
                countUp(label, value, writeCount, delay);
        }
    }
}
