using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// The interface of a race. The race tells it by <see cref="IRaceHud"/> what happens; the mediator has the pieces that the
/// player uses, and this the panels around them.
/// </summary>
public partial class UIRaceScene : UIGameScene, IRaceHud, IRaceCaption
{
    private readonly UIRaceMediator m_mediator = new();

    private SceneObject m_rankingPosition = null!;
    private SceneObject m_raceInfoPosition = null!;
    private SceneObject m_racePausePosition = null!;

    private RaceCaption m_caption = null!;

    private UIRaceRanking? m_ranking;
    private UIRaceInfo? m_raceInfo;
    private UITournamentInfo? m_tournamentInfo;
    private UIRacePause? m_racePause;

    /// <summary>The others still come in, and the player has seen enough.</summary>
    private bool m_isReplaySkipped;

    public UIRaceScene() => isTouchVisible = true;

    public UIRaceMediator mediator => m_mediator;

    /// <summary>Null when the race is not there yet, or no longer.</summary>
    private static eRaceCase? phase => (eRaceCase?)WorldScene.instance<RaceScene>()?.getCurState();

    /// <summary>Pieces without an anchor of their own lie here, over the others.</summary>
    internal SceneObject pieces { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        // Higher than elsewhere: the horses, and later the result, are in the middle.
        if (m_toastMsgParent is not null)
            m_toastMsgParent.Rect().AnchoredPosition = new(0f, 75f);
        m_ranking = m_mediator.loadRaceRanking(m_rankingPosition);
        m_raceInfo = m_mediator.loadRaceInfo(m_raceInfoPosition);
        loadRacePause();
        Owner.AddComponent<RiderAway>();
        m_mediator.initialize();
        setRenderSetting();
    }

    /// <summary>The back key, when no window takes it. It stops the race; before and after that there is something to skip, and nothing to give up.</summary>
    public override void back()
    {
        if (phase is eRaceCase.Ready or eRaceCase.CountDown or eRaceCase.Run)
            openOptions();
        else if (phase != eRaceCase.CutScene || !RaceCourse.isLeague)
            onSkip();
    }

    /// <summary>Stops the race for the options, or at least for the question whether to leave it.</summary>
    public static void openOptions()
    {
        GameUIHelper ui = GameUIHelper.getInstance();
        ui.openOptionWindow(isHighlightCloud: false);
        if (!ui.isExistWindow(eResource.UIOptionWindow))
            ui.openGiveUpRaceMsgBox();
    }

    /// <summary>
    /// Ends the opening, or the replay, also before it has begun. Once the race has gone on there is nothing to skip: a late call must not bring it back.
    /// </summary>
    public void onSkip()
    {
        m_isReplaySkipped = phase == eRaceCase.Finish;
        if (phase == eRaceCase.Replay)
            RaceHorseHelper.instance.skipReplay();
        if (phase != eRaceCase.CutScene)
            return;

        if (!GameCutSceneHelper.isNullInstance())
            GameCutSceneHelper.getInstance().setSkipRaceForced();
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Ready));
        GameSoundHelper.getInstance().OrNull()?.stopCombine(null);
    }

    public void beginCutSceneCase()
    {
        m_tournamentInfo = m_mediator.loadTournamentInfo(pieces);
        m_mediator.setEnableSkip(!RaceCourse.isLeague);
    }

    public void setEnableTournamentInfo(bool isEnabled) => m_tournamentInfo.OrNull()?.Owner.SetActive(isEnabled);

    public void setCreateHud() => m_mediator.setHorseHud();

    public void beginReadyCase()
    {
        setEnableTournamentInfo(false);
        m_mediator.setEnableSkip(false);
        m_mediator.setHorseHud();
        m_mediator.setEnableHud(false);
        checkTutorialFarm();
    }

    public void beginCountDownCase(int raceId) => m_mediator.beginCountDownCase(this);

    public void endCoundDownCase()
    {
        m_mediator.endCountDown();
        m_mediator.destroyCountDownObjects();
    }

    public void beginRunCase(int horseCount, int raceId, int realTrackLength)
    {
        m_raceInfo?.beginRunCase(realTrackLength);
        m_mediator.setDisbleGauge();
        m_racePause.OrNull()?.beginRaceCase();
    }

    public void setEnableRaceUIAfterStart()
    {
        m_ranking?.beginRunCase(RaceHorseHelper.instance.horseCount);
        m_mediator.setEnableGauge();
        m_mediator.setDefaultDashMotion();
    }

    public void setDisableRaceUIAfterEndline()
    {
        m_ranking?.endRunCase();
        m_mediator.endRaceCase();
    }

    public void endRunCase()
    {
        m_ranking?.endRunCase();
        m_raceInfo?.endRunCase();
        m_mediator.endRaceCase();
        m_racePause.OrNull()?.setInactive();
        m_mediator.setEnableSkip(false);
        setRaceCameraUIEnable(false);
    }

    public void beginReplayCase()
    {
        m_mediator.setEnableSkip(true);
        if (m_isReplaySkipped)
            onSkip();
    }

    public void setDisableRaceUIAfterEnd() => endRunCase();

    public void beginResultCase(Texture? screenShot)
    {
        // The announcer's last words are heard; their line would lie under the result.
        m_caption.Owner.SetActive(false);
        openRaceResultWindow(screenShot);
    }

    public void setSpeedText()
    {
        if (RaceHorseHelper.instance.raceControlMode == eGameWatchType.Auto)
            m_mediator.setAutoRackRank();
    }

    public void SortHudChildren() => m_mediator.SortChildren();

    public void SortHudChildrenZ() => m_mediator.SortChildrenZ();

    public void setGallopGauge(eGallopGauge gauge, float value) => m_mediator.setGallopGauge(gauge, value);

    public void setGallopDash(eHorseStatus status) => m_mediator.setGallopDash(status);

    public void takeGoalPhoto() => m_mediator.onPhotoFlash();

    public void takeGoalPhotoMine() => m_mediator.m_PhotoFlash.CameraFlash();

    public void setRaceTab(UIRaceTab.eStatus status) => m_mediator.clickTab(status);

    public void setActiveRunTab() => m_mediator.activeRunTab();

    public void setCountDown() => m_mediator.countDown();

    public void startRaceTab(bool isEnabled)
    {
        if (isEnabled)
            m_mediator.outStartTrackPositionEvent();
        else
            m_mediator.inLastTrackPositionEvent();
    }

    public void moveRaceTab() => m_mediator.moveRaceTab();

    public void setStartMyZone(int horseNumber, bool isEnabled)
    {
        if (isEnabled)
            m_ranking?.setMyZone(horseNumber);
        else
            m_ranking?.stopMyZone(horseNumber);
    }

    public void setDecision(int horseNumber, eRaceTabRegion region) => m_ranking?.setDecision(horseNumber, region);

    public void setDicisionBar(eRaceTabRegion region) => m_mediator.setDicisionBar(region);

    public void setInjury(int horseNumber) => m_ranking?.setInjury(horseNumber);

    public void setActiveInjury(bool isActive) => m_mediator.setActiveInjury(isActive);

    public void setStamina(int horseNumber) => m_ranking?.setStamina(horseNumber);

    public void setActiveStamina(bool isActive) => m_mediator.setActiveStamina(isActive);

    public void setCurStaminaValue(float stamina) => m_mediator.setCurStaminaValue(stamina);

    public void setEnableHud(bool isEnabled) => m_mediator.setEnableHud(isEnabled);

    public void setRaceCameraUIEnable(bool isEnabled) => m_mediator.setRaceCameraUIEnable(isEnabled);

    public void setGoalCamerEnable(bool isEnabled) => m_mediator.setGoalCamerEnable(isEnabled);

    public void setActiveRaceInfo(bool isActive) => m_raceInfo?.setActive(isActive);

    public void setActiveRaceTargetGuide(bool isActive, bool isToggleRaceInfo) =>
        m_mediator.setActiveRaceTargetGuide(isActive, isToggleRaceInfo);

    public void showCaption(string text) => m_caption.show(text, isBelowBanner: phase == eRaceCase.CutScene);

    public void hideCaption() => m_caption.hide();

    /// <summary>For a lesson: one voice at a time, and what is told of the race would lie behind the guide.</summary>
    public void hideNews()
    {
        hideCaption();
        m_mediator.m_news.hide();
    }

    /// <summary>The light of the weather that the race is run in.</summary>
    private static void setRenderSetting()
    {
        if (RaceCourse.weather != eWeatherStatus.None && !ProfileHelper.isNullInstance())
            ProfileHelper.instance.initialize((int)RaceCourse.weather - 1);
    }

    /// <summary>Whoever is being taught can't leave the lesson.</summary>
    private void loadRacePause()
    {
        if (UITutorialManager.orNull is { } tutorial && tutorial.isCurTutorialStatus(eTutorialType.Farm))
            return;

        m_racePause = GameResourceHelper.getInstance().instantateNotPool<UIRacePause>((int)eResource.UIRacePause);
        if (m_racePause is not null)
            UIHelper.setParent(m_racePausePosition, m_racePause, SetParentOption.notFullAndReset());
    }

    /// <summary>Explains the ring. Who only watches this race is taught in the next one that he rides.</summary>
    private void checkTutorialFarm()
    {
        if (!m_mediator.isTutorial)
            return;

        if (GameResourceHelper.getInstance().instantateNotPool<UITutorial>((int)eResource.UITutorial_111) is not { } step)
            return;

        UIHelper.setParent(pieces, step, SetParentOption.fullAndReset());
        // Whoever gave up a race in the middle of the lesson begins here again.
        step.startEnable(isCurrent: true);
    }

    private void openRaceResultWindow(Texture? screenShot) => GameUIHelper.getInstance().openGameWindow<UIRaceResultWindow>(new UIRaceResultWindowData
    {
        resourceId = RaceCourse.isSpin ? eResource.UIRaceSpinResultWindow : eResource.UIRaceNormalResultWindow,
        screenShot = screenShot,
    });
}
