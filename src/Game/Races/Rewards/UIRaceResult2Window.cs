/*
 * Runs the window that follows the race result. initialize takes the window data and the running
 * race, fills the ranking and comparison, the chips, the top bar and the horse card, and chooses
 * between the button for a newly opened race and the one for another try. The ways on meet in
 * setNext: a sponsor may hold the player back on his way home, then the window is left, and a
 * talent that is ready comes before the farm, league or map. Much of this depends on m_horse and
 * m_raceId, so they are set before anything else is filled.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>After the race: how the horse is, how it compares with the winner, what comes next, and the ways on.</summary>
public partial class UIRaceResult2Window : UIRaceResultBaseWindow
{
    // The way on stands where the result had its own button: the second half of a double click must not reach it.
    private const float DoubleClickTime = 0.4f;

    private readonly List<StatChangeArrow> m_statChangeArrows = [];
    private readonly List<SceneObject> m_mapButtons = [];
    private UIHorseProfileResult? m_profile;
    private UIBarCompare m_barStatMine = null!;
    private UIBarCompare m_barStatWinner = null!;
    private Label m_txtWinner = null!;
    private Label m_txtLesson = null!;
    private SceneObject? m_objPotential;
    private SceneObject? m_objPotentialMax;
    private SceneObject m_missionCompleteAlarm = null!;
    private UIExhaustHorseShoeAlarm m_exhaustHorseShoeAlarm = null!;
    private SceneObject m_crownRewardPanelParent = null!;
    private SceneObject? m_objMapButton;
    private FaceButton m_home = null!;
    private SceneObject m_objGoal = null!;
    private Label m_txtGoal = null!;
    /// <summary>
    /// May be null. Then the card stays unfilled, the lesson gives no advice on horses, and neither
    /// sponsor nor talent comes in between.
    /// </summary>
    private LocalMyHorse? m_horse;
    private UICrownRewardRacePanel? m_crownRewardPanel;
    /// <summary>
    /// Stays null unless the crown reward is to be shown, which also keeps the throw after the
    /// opening animation from running.
    /// </summary>
    private S2C_ReceiveRaceResultCrown? m_crowns;
    private int m_newOpenRaceId;
    /// <summary>
    /// Set before the chance is drawn, so a player who met nobody, or comes back from the sponsor,
    /// goes home at the next press without a second draw.
    /// </summary>
    private bool m_isSponsorMet;
    /// <summary>
    /// A moment on the unscaled clock. If the opening ends at 12.0, raceOn drops a press at 12.3
    /// and takes one at 12.4.
    /// </summary>
    private double m_clicksFrom;

    public enum eMapButton
    {
        NextRace,
        Retry,
    }

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var result = (UIRaceResult2WindowData)data;
        m_horse = result.myHorse;
        m_raceId = RaceCourse.data?.raceId ?? 0;
        // A league offers neither a next race nor another try, so the button home moves into the
        // free place. Its position can be copied because both are anchored at the bottom right: it
        // goes from -338 to -22.
        if (RaceCourse.isLeague && m_objMapButton is not null)
        {
            m_objMapButton.SetActive(false);
            m_home.Owner.Rect().AnchoredPosition = m_objMapButton.Rect().AnchoredPosition;
        }

        // The same test steers goHome, so the button's text and its target agree.
        if (isLeagueNext)
            (m_home.text.Text, m_home.icon.SpriteName) = (StringHelper.get("label_leagues"), "icon_league_1");
        setRanking();
        m_exhaustHorseShoeAlarm.initialize(result.exhaustHorseShoeId);
        m_missionCompleteAlarm.SetActive(result.isMissionComplete);
        setTop(result);
        m_newOpenRaceId = result.newOpenRaceId;
        // Needs m_newOpenRaceId and m_raceId. In a league it still switches the buttons, but their
        // group is already hidden.
        checkActiveButton();
        if (m_horse is not null)
        {
            m_profile?.initialize(m_horse, m_raceId);
            setPotentialMax(m_horse);
        }

        if (!result.isShowCrownReward)
            return;

        // Set before the panel is loaded, because loadCrownRewardButton reads the number of added
        // crowns from it.
        m_crowns = result.crowns;
        loadCrownRewardButton();
        loadRaceResultCrown(m_myHorseRanking);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        m_clicksFrom = Time.UnscaledElapsed + DoubleClickTime;
        // Waits for the end of the opening and for a visible panel as the target. After a spin
        // race no panel is loaded, so nothing is thrown.
        if (m_crowns is { addCrown: > 0 } crowns && m_crownRewardPanel is { Owner.ActiveSelf: true } panel)
            m_raceResultCrown?.throwEvent(panel, crowns.crownRewards, crowns.crownRewardCoolTime);
    }

    /// <summary>Who ran for a league sees its board next.</summary>
    private static bool isLeagueNext => RaceCourse.data is { raceMode: eRaceMode.League, leagueCheerMode: eRaceMode.League };

    public void onNextRace() => raceOn(m_newOpenRaceId, isRetry: false);

    public void onRetry() => raceOn(m_raceId, isRetry: true);

    public override void onNext() => setNext(isMoveFarm: true, m_raceId, isRetry: false);

    /// <summary>To the farm. The window stays until the scene changes, so that a way out is always seen.</summary>
    public override void back() => onNext();

    private void raceOn(int raceId, bool isRetry)
    {
        if (Time.UnscaledElapsed >= m_clicksFrom)
            setNext(isMoveFarm: false, raceId, isRetry);
    }

    /// <summary>
    /// Without a successful answer the count is 0, so the goal then reads as if no place had been
    /// reached yet.
    /// </summary>
    private static int requestGetRaceRankingRecord(RaceRow next)
    {
        if (GameServer.getInstance().request<S2C_GetRaceRankingRecord>(new C2S_GetRaceRankingRecord()) is not { isSuccess: true } s2c)
            return 0;

        return s2c.raceRankingRecord.curRaceRecord.countPlaces(next);
    }

    /// <summary>
    /// Walks the final ranking from first to last, collects the abilities of the player's horse and
    /// of the one to compare it with, and then fills the bars, the arrows and the lesson.
    /// </summary>
    private void setRanking()
    {
        RaceMyHorseStat mine = new(), winner = new();
        LostRace.Run? run = null;
        float winnerTime = 0f;
        int ranking = 0;
        foreach (RaceRanking.FinalRanking entry in RaceHorseHelper.instance.getFinalRanking().ToArray())
        {
            // Counted before the horse is looked up, so one that is not found still takes its
            // place: if the second is missing, the next is third.
            ranking++;
            if (RaceHorseHelper.instance.getHorseByHorseNumber(entry.horseNumber) is not { } horse)
                continue;

            if (ranking == 1)
                winnerTime = entry.raceTime;
            if (!horse.isMyHorse)
            {
                // Who won is compared with the second: against himself there is nothing to see.
                if (ranking == 1 || (ranking == 2 && m_myHorseRanking == 1))
                    winner = horse.getMyHorseStat();
                continue;
            }

            mine = horse.getMyHorseStat();
            // The gap to the winner is known here because the first place came earlier in the
            // loop: 61.2 against 62.0 gives 0.8. Without race data there is no run, and so no
            // lesson.
            if (RaceCourse.data is { } race)
                run = LostRace.look(horse, entry.raceTime - winnerTime, race);
            setMyHorse(entry, ranking, horse.horseName);
        }

        // A win gets the runner-up's caption and no lesson; any other place keeps the winner's
        // caption.
        if (m_myHorseRanking == 1)
            m_txtWinner.Text = StringHelper.get("race_runner_up");
        else if (run is not null)
            m_txtLesson.Text = explainLoss(run, winner);
        m_barStatWinner.SetValueAll(winner);
        m_barStatMine.SetValueAll(mine);
        setStatChangeArrow(mine, winner);
    }

    /// <summary>
    /// Adds to the run what the player could do about it, a stronger horse or training, and has
    /// LostRace put it into words. Without a horse or a race row it explains the run alone.
    /// </summary>
    private string explainLoss(LostRace.Run run, RaceHorseStat winner)
    {
        // A league may not have answered yet. Nobody buys a horse on a guess.
        if (m_horse is not { } horse || GameTableHelper.instance.getRow<RaceRow>(eTable.Race, m_raceId) is not { } race)
            return LostRace.explain(run with { isPlaceEnough = true }, winner, learner: null);

        // Without an answer from the server an average rider is assumed, so the search for a
        // stronger horse still has a value to work with.
        float riding = GameServer.getInstance().request<S2C_GetRaceRankingRecord>(new C2S_GetRaceRankingRecord())?.riding ?? WinChances.Average;
        // canCatchUp and explain below get this extended copy. Outside a league a place is enough
        // when it meets the next race's needRanking: with 3, a third place is enough and a fourth
        // is not.
        run = run with
        {
            betterHorse = StrongerHorse.find(horse, race, riding),
            horseToTrain = LostRace.findHorseToTrain(horse, race),
            hasWinner = LostRace.hasWinner(race),
            isPlaceEnough = RaceCourse.isLeague || (findNextRace() is { } next && m_myHorseRanking <= next.needRanking),
        };
        // The horse is passed as a learner only if it can catch up; null leaves it out.
        return LostRace.explain(run, winner, LostRace.canCatchUp(horse, run, winner) ? horse : null);
    }

    private void setStatChangeArrow(RaceMyHorseStat mine, RaceMyHorseStat winner)
    {
        for (int i = 0; i < m_statChangeArrows.Count; i++)
        {
            eTraining ability = RaceHorseStat.Abilities[i];
            // Strictly greater: an equal ability shows the grey arrow down.
            m_statChangeArrows[i].set(mine.getStat(ability) > winner.getStat(ability));
        }
    }

    /// <summary>
    /// The result's own values are set after setCurrencies, so they have the last word; a value
    /// that is null is skipped.
    /// </summary>
    private void setTop(UIRaceResult2WindowData result)
    {
        m_top.setCurrencies();
        if (m_horse is not null)
            m_top.setCondition(m_horse.condition);
        if (result.gold is not null)
            m_top.setGold(result.gold.count);
        if (result.gem is not null)
            m_top.setGem(result.gem.count);
        if (result.level is not null)
            m_top.setLevel(result.level);
    }

    private void setPotentialMax(LocalMyHorse horse)
    {
        // Without a row for this grade and quality the card stays as built, with the talent bar
        // seen and the label hidden.
        if (GameTableHelper.instance.findHorseGradeRow(horse.grade, horse.quality) is not { } row)
            return;

        // Relies on the numeric values of ePotential being comparable with the number of talents
        // that the grade allows.
        bool isMax = (int)horse.potential >= row.potentialCount;
        m_objPotential?.SetActive(!isMax);
        m_objPotentialMax?.SetActive(isMax);
        // The last talent may be reached but not yet woken; then the label says that it is ready
        // instead of that all are there.
        if (m_objPotentialMax?.GetComponent<Label>() is { } text)
            text.Text = StringHelper.get(horse.subEvent == eItemEvent.ReadyPotential ? "race_talent_ready" : "race_all_talents");
    }

    private void checkActiveButton()
    {
        // Hidden first, so that the early returns here and in setGoal leave no empty chip behind.
        // A newly opened race needs no goal.
        m_objGoal.SetActive(false);
        if (m_newOpenRaceId > 0)
        {
            setActiveMapButton(eMapButton.NextRace);
            return;
        }

        setGoal();
        setActiveMapButton(eMapButton.Retry);
    }

    private void setActiveMapButton(eMapButton button)
    {
        for (int i = 0; i < m_mapButtons.Count; i++)
            m_mapButtons[i].SetActive(i == (int)button);
    }

    /// <summary>What is still missing for the race after this one.</summary>
    private void setGoal()
    {
        if (findNextRace() is not { } next)
            return;

        // Asked only when there is a next race. With 3 places needed, a count of 1 shows the goal,
        // and 3 leaves it hidden.
        int count = requestGetRaceRankingRecord(next);
        if (count >= next.needRankingCount)
            return;

        m_objGoal.SetActive(true);
        setGoalText(next, count);
    }

    /// <summary>
    /// Null when the race has no row, when it names no next race, or when that next race has no
    /// row.
    /// </summary>
    private RaceRow? findNextRace()
    {
        GameTableHelper tables = GameTableHelper.instance;
        return tables.getRow<RaceRow>(eTable.Race, m_raceId) is { nextRaceId: > 0 } row ? tables.getRow<RaceRow>(eTable.Race, row.nextRaceId) : null;
    }

    /// <summary>Without the heading that the text has elsewhere: here the window tells what it is about.</summary>
    private void setGoalText(RaceRow next, int count) => m_txtGoal.Text = PlaceGoal.brief(next.needRanking, count, next.needRankingCount);

    private void loadCrownRewardButton()
    {
        // The second test keeps a repeated call from loading another panel.
        if (RaceCourse.isSpin || m_crownRewardPanel is not null)
            return;

        m_crownRewardPanel = GameResourceHelper.getInstance().instantateNotPool<UICrownRewardRacePanel>((int)eResource.UICrownRewardRacePanel);
        if (m_crownRewardPanel is null)
            return;

        UIHelper.setParent(m_crownRewardPanelParent, m_crownRewardPanel, SetParentOption.notFullAndReset());
        m_crownRewardPanel.initialize(m_myHorseRanking, m_crowns?.addCrown ?? 0);
    }

    private void setNext(bool isMoveFarm, int raceId, bool isRetry)
    {
        // Only the way home can meet the sponsor. His window opens over this one, which stays, and
        // the next press goes on.
        if (isMoveFarm && meetSponsor())
            return;

        GameResourceHelper.getInstance().ClearChildren();
        leave(() =>
        {
            // Tried before the chosen target, since it loads a scene of its own. False means there
            // is nothing to wake or the server refused, and the chosen way follows.
            if (goToPotential(isMoveFarm ? null : findMap(raceId)))
                return;

            if (isMoveFarm)
                goHome(raceId);
            else
                goToMap(raceId, isRetry);
        });
    }

    /// <summary>The map of the race's country, and whoever runs it again is led on to its entry.</summary>
    private static void goToMap(int raceId, bool isRetry)
    {
        // Null for a newly opened race: the map is shown, and the player enters by himself.
        Action? enter = isRetry ? () => UIScene.instance<IFarmScreen>()?.enterRace(raceId, eRaceMode.Normal, eLeague.League1) : null;
        // Without a map there is no country to show, so the general race menu opens and the entry
        // is dropped.
        GameMsgHelper.post(findMap(raceId) is { } map
            ? new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.RaceAuto, enter, map)
            : new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.Race));
    }

    private static GameCutSceneHelper.cutSceneData? findMap(int raceId)
    {
        var tables = GameTableHelper.instance;
        if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race || tables.getRow<TournamentRow>(eTable.Tournament, race.tournamentId) is not { } country)
            return null;

        return new() { m_prevScene = eScene.BeforeRacing, m_worldId = country.worldId, m_tourId = country.id, m_raceId = raceId };
    }

    /// <summary>Now and then somebody waits at the gate with a gift, and then lets the player go home.</summary>
    private bool meetSponsor()
    {
        // A ready talent shuts the sponsor out, because it already sends the player elsewhere. So
        // do a running tutorial and races that are not normal.
        if (m_isSponsorMet || m_horse is not { subEvent: not eItemEvent.ReadyPotential } horse
            || RaceCourse.data is not { raceMode: eRaceMode.Normal } || UITutorialManager.orNull?.isRunning() == true)
            return false;

        m_isSponsorMet = true;
        // The window is opened only if the draw for the horse's level succeeds. If it cannot be
        // opened, the result is false and the player goes home.
        return GameTableHelper.instance.getTable<RaceSponsorActiveProbabilityTable>(eTable.RaceSponsorActiveProbabilityTable).isActive(horse.levelExp.level)
            && GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
            {
                resourceId = eResource.UIRaceSponsorWindow,
                isInactiveCurrent = false,
            }) is not null;
    }

    /// <summary>A talent that is ready to wake comes first. Refused, it waits: the player goes where he wanted to.</summary>
    /// <param name="next">The map that he wanted to go to: the way back from the talents leads there.</param>
    private bool goToPotential(GameCutSceneHelper.cutSceneData? next)
    {
        if (m_horse is not { subEvent: eItemEvent.ReadyPotential } horse)
            return false;

        var ask = new C2S_SetReadyPotential { horseUuid = horse.uuid, eEvent = eItemEvent.ReadyPotential };
        // The server has to agree before the scene changes; otherwise false lets the caller go on
        // to the chosen target.
        if (GameServer.getInstance().request<S2C_SetReadyPotential>(ask) is not { isSuccess: true })
            return false;

        // On the way to the farm there is no map, so empty data is made just to carry the cut
        // scene and the horse.
        next ??= new();
        (next.m_curCutScene, next.m_curHorseUuid) = (eCutScene.Cut_Potential, horse.uuid);
        GameMsgHelper.post(new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse, null, next));
        return true;
    }

    private static void goHome(int raceId)
    {
        // isLeagueNext is true only when race data exists, so the data can be read here without a
        // test. The other branch calls the inherited setNext without arguments, not the one above.
        if (isLeagueNext)
            GameServer.getInstance().requestLoadLeague(raceId, RaceCourse.data!.leagueKind);
        else
            setNext();
    }

    /// <summary>Whether the player's horse is better than the winner in one of its abilities.</summary>
    private sealed record StatChangeArrow(SceneObject up, SceneObject down)
    {
        /// <summary>
        /// Exactly one of the two is seen after each call; before the first one both are.
        /// </summary>
        public void set(bool isUp)
        {
            up.SetActive(isUp);
            down.SetActive(!isUp);
        }
    }
}
