/*
 * Builds the race's interface and switches its pieces from phase to phase. The layout sets the
 * anchors first; initialize then loads the rider's pieces and disables what must wait,
 * beginCountDownCase adds the ring or the watcher's count-down, setEnableGauge shows what the run
 * needs and endRaceCase hides it again. Most loading goes through loadObject, which hangs a new
 * piece on its anchor and initializes it with this mediator. A piece that was not loaded leaves
 * its field null, so many methods serve both modes through null tests alone.
 */
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// Makes, keeps and drives what the player sees and touches in a race. Who rides himself has rings to tap, a gallop button
/// and gauges; who watches has the marks of the track and his place. Pieces that this race does not have are skipped.
/// </summary>
public partial class UIRaceMediator
{
    // Anchors of the pieces; the scene's tree sets them.
    internal SceneObject m_tabPosition = null!;
    internal SceneObject m_gallopPosition = null!;
    internal SceneObject m_decisionPosition = null!;

    /// <summary>Over the gauge, which lies over the gallop button.</summary>
    internal SceneObject m_gallopHandPosition = null!;
    internal SceneObject m_normalGallopGaugePosition = null!;
    internal SceneObject m_lastGallopGaugePosition = null!;
    internal SceneObject m_startTabBarPosition = null!;
    internal SceneObject m_runTabBarPosition = null!;
    internal SceneObject m_raceTargetGuidePosition = null!;
    internal SceneObject m_raceSpinRankPosition = null!;
    /// <summary>
    /// Holds the name plates of a league race; sortPlates sets their order among its children.
    /// </summary>
    internal SceneObject m_horseRankParent = null!;

    internal SceneObject m_tmpSpeed = null!;
    internal SceneObject m_Debug = null!;
    internal SceneObject m_Camera = null!;
    internal UIRaceSteering m_steering = null!;
    internal RaceNews m_news = null!;
    internal SceneObject m_skipButton = null!;
    internal SceneObject m_goalCamera = null!;
    internal RawImage m_imgCamera = null!;
    internal Graphic m_imgCameraFrame = null!;
    internal Flash m_PhotoFlash = null!;
    internal Flash m_PhotoFlashMini = null!;
    internal Flash m_DamageFlash = null!;

    /// <summary>
    /// An id enters this set when its lesson is asked for, and that is what stops a second loading.
    /// </summary>
    private readonly HashSet<int> m_loadedTutorialIds = [];
    /// <summary>
    /// Filled by setHorseHud with the plates of the other horses. The list keeps its order; sorting
    /// changes the sibling indexes alone.
    /// </summary>
    private readonly List<UILeagueProfileHorse> m_leagueRankList = [];
    private UIRaceRunTabBar? m_runTabBar;
    /// <summary>
    /// Lives for the count-down: loadCountDownObjects makes it and destroyCountDownObjects clears
    /// it. The ring of the run is a separate field.
    /// </summary>
    private UIRaceTabCircle? m_startTabBar;
    private UIRaceTab? m_tab;
    private UIRaceGallop? m_gallop;
    /// <summary>
    /// Made in loadManualObjects, so for a watcher it stays null and the gauge calls pass without
    /// effect.
    /// </summary>
    private UIRaceGallopGaugeGroup? m_gallopGaugeGroup;
    private UIRaceCountDown? m_countDown;
    private UIHorseHud? m_horseHud;
    private UIRaceTargetGuide? m_raceTargetGuide;
    private UIDicisionBar? m_dicisionBar;
    private UIRaceAutoRanking? m_raceAutoRank;
    private UIRaceStaminaGauge? m_staminaGauge;
    /// <summary>
    /// The answer of the last checkTutorial, not a live one: a lesson completed later changes
    /// nothing until that method runs again.
    /// </summary>
    private bool m_isTutorial;

    // The guide hangs where the news of the race are told otherwise.
    private const float RoomForGuide = 96f;

    // In a league the names of the leaders stand in the middle, and the news above.
    private static readonly System.Numerics.Vector2 s_guideBesideNames = new(390f, -274f);

    /// <summary>
    /// Asked anew at each use, whereas the pieces of a mode are loaded in initialize and at the
    /// count-down.
    /// </summary>
    private static bool isManual => RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual;

    public void initialize()
    {
        setGoalCamerEnable(false);
        if (RaceCourse.isLeague)
        {
            m_news.leaveTheMiddle();
            // Replaces the place that the layout gave the guide's anchor, (0, -112), with (390,
            // -274). It must come before the guide is loaded onto that anchor.
            m_raceTargetGuidePosition.Rect().AnchoredPosition = s_guideBesideNames;
        }

        // Loading comes before the disabling calls below, which would otherwise find null fields
        // and leave the new tab, button and gauges as they were made.
        if (isManual)
            loadManualObjects();
        setRaceCameraUIEnable(false);
        m_tab?.setEnable(false);
        m_gallop?.setEnable(false);
        setDisbleGauge();
        checkTutorial();
    }

    /// <summary>The player rides a race and has not been taught yet.</summary>
    public bool isTutorial => m_isTutorial;

    /// <summary>
    /// A missing tutorial manager counts as no lesson, and so do a spin race and a watched race.
    /// Otherwise the lesson is on until the Farm tutorial is complete.
    /// </summary>
    public void checkTutorial() => m_isTutorial = isManual && !RaceCourse.isSpin && UITutorialManager.orNull is { } guide && !guide.isComplete(eTutorialType.Farm);

    public UIRaceRanking? loadRaceRanking(SceneObject parent) => loadObject<UIRaceRanking>(parent, eResource.UIRaceRanking);

    public UIRaceInfo? loadRaceInfo(SceneObject parent) => loadObject<UIRaceInfo>(parent, eResource.UIRaceInfo);

    public UITournamentInfo? loadTournamentInfo(SceneObject parent) =>
        loadObject<UITournamentInfo>(parent, RaceCourse.isLeague ? eResource.UITournamentInfoLeague : eResource.UITournamentInfo);

    public T? loadObject<T>(SceneObject parent, eResource resource)
        where T : UIRaceObject => loadObject<T>(parent, resource, SetParentOption.notFullAndReset());

    public T? loadObject<T>(SceneObject parent, eResource resource, SetParentOption option)
        where T : UIRaceObject
    {
        // The piece hangs on its parent before initialize runs, so that initialize can rely on its
        // place in the tree. If nothing could be made, initialize is skipped and the caller gets
        // null.
        T? piece = instantate<T>(parent, resource, option);
        piece?.initialize(this);
        return piece;
    }

    /// <summary>The count-down of the race begins.</summary>
    public void beginCountDownCase(UIRaceScene scene)
    {
        if (isManual)
            beginManualCountDown();
        else
            beginAutoCountDown(scene);
    }

    /// <summary>From now on taps are for the rings of the run.</summary>
    public void endCountDown()
    {
        if (m_tab is not null)
            m_tab.status = UIRaceTab.eStatus.Run;
    }

    /// <summary>
    /// The fields are cleared after the objects are destroyed, because loadCountDownObjects asserts
    /// that they are null and makes a new ring just when the field is empty. The guide goes too,
    /// without touching the race info.
    /// </summary>
    public void destroyCountDownObjects()
    {
        UIRaceObject.destroy(m_startTabBar);
        UIRaceObject.destroy(m_countDown);
        m_startTabBar = null;
        m_countDown = null;
        setActiveRaceTargetGuide(isActive: false, isToggleRaceInfo: false);
    }

    /// <summary>The start was seen: now the player can do something.</summary>
    public void setEnableGauge()
    {
        // The decision bar and the ranking are loaded for a watcher, the gallop button and gauges
        // for a rider. Null tests therefore choose the right set here without asking for the mode.
        m_dicisionBar?.Owner.SetActive(true);
        m_raceAutoRank?.Owner.SetActive(true);
        m_gallop?.setEnable(true);
        // The layout builds the steering for both modes, so null cannot tell them apart and the
        // mode must be asked.
        m_steering.Owner.SetActive(isManual);
        m_news.Owner.SetActive(true);
        m_Debug.SetActive(DebugSettings.instance.isDebug);
        m_gallopGaugeGroup?.setEnable(true);
        m_staminaGauge?.setEnable(true);
    }

    public void setDisbleGauge()
    {
        m_gallopGaugeGroup?.setEnable(false);
        m_staminaGauge?.setEnable(false);
    }

    /// <summary>Takes away everything that belongs to the run. A second call changes nothing.</summary>
    public void endRaceCase()
    {
        m_dicisionBar?.Owner.SetActive(false);
        m_raceAutoRank?.Owner.SetActive(false);
        if (m_tab is not null)
        {
            // clickTab has no case for None, so a tap that carries this status does nothing.
            m_tab.status = UIRaceTab.eStatus.None;
            m_tab.setEnable(false);
        }

        m_runTabBar?.Owner.SetActive(false);
        m_gallop?.setEnable(false);
        m_steering.Owner.SetActive(false);
        m_news.Owner.SetActive(false);
        setActiveRaceTargetGuide(isActive: false, isToggleRaceInfo: false);
        setDisbleGauge();
        m_Debug.SetActive(false);
        m_tmpSpeed.SetActive(false);
    }

    public void setCurStaminaValue(float value) => m_staminaGauge?.setCurValue(value);

    public void setGallopGauge(eGallopGauge gauge, float value) => m_gallopGaugeGroup?.setGallopGauge(gauge, value);

    public void setDefaultDashMotion() => m_gallopGaugeGroup?.setDefaultDashMotion();

    /// <summary>
    /// Whatever status is not Normal counts as a dash.
    /// </summary>
    public void setGallopDash(eHorseStatus status) => m_gallopGaugeGroup?.setDash(eGallopGauge.Normal, status != eHorseStatus.Normal);

    public void setDicisionBar(eRaceTabRegion region) => m_dicisionBar?.setDecision(region);

    public void setAutoRackRank()
    {
        RaceHorseHelper race = RaceHorseHelper.instance;
        // One is added for display: a ranking of 0 among 8 horses is shown as place 1 of 8.
        m_raceAutoRank?.setRanking(race.getHorseRanking(race.myHorseNumber) + 1, race.horseCount);
    }

    /// <summary>The arrow over the player's horse, and in a league race the names of the others.</summary>
    public void setHorseHud()
    {
        // Once the arrow exists, further calls do nothing. While the player's horse is not there
        // yet, the call ends without a trace and can be repeated later.
        if (m_horseHud is not null || RaceHorseHelper.instance.getMyHorse() is not { } myHorse)
            return;

        m_horseHud = GameResourceHelper.getInstance().instantateNotPool<UIHorseHud>((int)eResource.UIHorseHud);
        if (m_horseHud is not null)
            GraphicHelper.setParent(myHorse.indicator, m_horseHud, resetLocalScale: false);
        if (!RaceCourse.isLeague || RaceCourse.data is not { } data)
            return;

        // The player's own horse has the arrow instead of a plate, and a horse that is in the data
        // but not in the race gets none.
        foreach (RaceSceneData.HorseData horse in data.horseDatas.Where(horse =>
            horse.horseNumber != data.myHorseNumber && RaceHorseHelper.instance.getHorse(horse.horseNumber) is not null))
        {
            if (instantate<UILeagueProfileHorse>(m_horseRankParent, eResource.UILeagueProfileHorse, SetParentOption.notFullAndReset()) is not { } plate)
                continue;

            plate.setUserInit(horse);
            plate.setEnableProfile(false);
            m_leagueRankList.Add(plate);
        }
    }

    public void setEnableHud(bool isEnabled) => m_horseHud.OrNull()?.Owner.SetActive(isEnabled);

    public void setRaceCameraUIEnable(bool isEnabled)
    {
        if (isManual)
            m_Camera.SetActive(isEnabled);
    }

    /// <summary>The small picture of the finish, in races whose stadium has a camera there.</summary>
    public void setGoalCamerEnable(bool isEnabled)
    {
        m_imgCamera.Texture = isEnabled ? findGoalPicture() : null;
        // What is shown follows from the picture found, not from the argument: with isEnabled true
        // but no goal camera in the stadium, the texture is null and the frame and view stay
        // hidden.
        bool isShown = m_imgCamera.Texture is not null;
        m_imgCamera.Enabled = isShown;
        m_imgCameraFrame.Enabled = isShown;
        m_goalCamera.SetActive(isShown);
    }

    /// <summary>Who watches sees the flash over the whole screen; who rides must go on seeing the track.</summary>
    public void onPhotoFlash() => (isManual ? m_PhotoFlashMini : m_PhotoFlash).CameraFlash();

    public void setEnableSkip(bool isEnabled) => m_skipButton.SetActive(isEnabled);

    /// <summary>
    /// Each call flips the meter. A meter under a hidden parent counts as off, so the call then
    /// switches it on.
    /// </summary>
    public void setEnableSpeedMeter() => m_tmpSpeed.SetActive(!m_tmpSpeed.ActiveInHierarchy);

    public void setActiveInjury(bool isActive)
    {
        m_gallopGaugeGroup?.get<UIRaceNormalGallopGauge>(eGallopGauge.Normal)?.setActiveInjury(isActive);
        m_dicisionBar?.setActiveInjury(isActive);
        InjuryFlash();
    }

    public void InjuryFlash() => m_DamageFlash.InjuryFlash();

    public void setActiveStamina(bool isActive)
    {
        m_gallopGaugeGroup?.get<UIRaceNormalGallopGauge>(eGallopGauge.Normal)?.setActiveStamina(isActive);
        m_dicisionBar?.setActiveStamina(isActive);
    }

    /// <summary>Players see how to tap in their first races.</summary>
    public void loadRaceTargetGuide()
    {
        // Three reasons to leave: a spin race, a guide that is already loaded, or a Farm tutorial
        // in progress, which teaches by itself.
        if (RaceCourse.isSpin || m_raceTargetGuide is not null || UITutorialManager.orNull is { } guide && guide.isCurTutorialStatus(eTutorialType.Farm))
            return;

        // The answer comes through a callback, so m_raceTargetGuide can still be null after this
        // method returns; setActiveRaceTargetGuide tests for that.
        GameServer.getInstance().requestGetGameSettingValue(GameSettingDB.eGameSetting.RaceTargetGuideShowCount, s2c =>
        {
            // Without a settings row the limit is 0, and the guide does not come.
            int most = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.raceTargetGuideShowCount ?? 0;
            // With a limit of 3, a count of 2 still shows the guide and a count of 3 does not. A
            // value that is no number also ends here, before the server's count is raised.
            if (!int.TryParse(s2c.value, out int count) || count >= most)
                return;

            GameServer.getInstance().requestIncGameSettingValue(GameSettingDB.eGameSetting.RaceTargetGuideShowCount);
            // Made with instantate and not loadObject, so the guide is hung on its anchor without
            // a call to initialize.
            m_raceTargetGuide = instantate<UIRaceTargetGuide>(m_raceTargetGuidePosition, eResource.UIRaceTargetGuide, SetParentOption.notFullAndReset());
            m_raceTargetGuide?.setActive(true);
            if (!RaceCourse.isLeague)
                m_news.Rect().AnchoredPosition -= new System.Numerics.Vector2(0f, RoomForGuide);
        });
    }

    /// <summary>The race info makes room for the guide if asked to.</summary>
    public void setActiveRaceTargetGuide(bool isActive, bool isToggleRaceInfo)
    {
        if (RaceCourse.isSpin || !m_raceTargetGuide.IsAlive())
            return;

        // The race info gets the opposite state: hiding the guide with isToggleRaceInfo posts true
        // and brings the info back, showing it posts false.
        m_raceTargetGuide.setActive(isActive);
        if (isToggleRaceInfo)
            GameMsgHelper.post(new SetActiveRaceInfoMsg(!isActive));
    }

    /// <summary>A step of the first race's lesson; each is seen once a race.</summary>
    public void loadTutorialObject(int tutorialId, eResource resource)
    {
        // Add returns false for an id that is already in the set, so repeated calls from the track
        // events load nothing more.
        if (m_loadedTutorialIds.Add(tutorialId))
            GameResourceHelper.getInstance().instantateNotPool<UIRaceRunTutorial>((int)resource);
    }

    public void SortChildren() => sortPlates(Compare);

    public void SortChildrenZ() => sortPlates(CompareZ);

    /// <summary>The better place first.</summary>
    private static int Compare(UILeagueProfileHorse a, UILeagueProfileHorse b) => a.rank.CompareTo(b.rank);

    /// <summary>Who runs further along the stadium first.</summary>
    private static int CompareZ(UILeagueProfileHorse a, UILeagueProfileHorse b) => getDepth(b).CompareTo(getDepth(a));

    /// <summary>
    /// A plate without an active horse gets the lowest depth and so goes last in CompareZ, which
    /// puts the larger Z first: of 40, 25 and a missing horse, the order is 40, 25, missing.
    /// </summary>
    private static float getDepth(UILeagueProfileHorse plate) =>
        plate.horse is { Owner.ActiveInHierarchy: true } horse ? horse.Transform.LocalPosition.Z : float.MinValue;

    /// <summary>
    /// Null at any step, be it no goal camera object, no Camera under it or no target, means no
    /// picture. Inactive children are searched too, so a camera that is switched off is still
    /// found.
    /// </summary>
    private static RenderTexture? findGoalPicture() =>
        RaceHorseHelper.instance.stadium.m_goalCameraRender?.GetComponentInChildren<Camera>(includeInactive: true)?.Target;

    /// <summary>
    /// Makes and hangs a piece but does not initialize it, which also lets it serve components that
    /// are not UIRaceObject. Null comes back if the resource gave nothing.
    /// </summary>
    private static T? instantate<T>(SceneObject parent, eResource resource, SetParentOption option)
        where T : Component
    {
        T? piece = GameResourceHelper.getInstance().instantateNotPool<T>((int)resource);
        if (piece is not null)
            UIHelper.setParent(parent, piece, option);
        return piece;
    }

    private void loadManualObjects()
    {
        m_gallop = loadObject<UIRaceGallop>(m_gallopPosition, eResource.UIRaceGallop);
        m_tab = loadObject<UIRaceTab>(m_tabPosition, eResource.UIRaceTab);
        if (m_tab is not null)
            UIHelper.setFullScreen(m_tab);
        // The group exists even if its gauge cannot be loaded, so code that uses the gauge must
        // still test what get returns.
        m_gallopGaugeGroup = new UIRaceGallopGaugeGroup();
        if (loadObject<UIRaceNormalGallopGauge>(m_normalGallopGaugePosition, eResource.UIRaceNormalGallopGauge) is { } gauge)
            m_gallopGaugeGroup.add(eGallopGauge.Normal, gauge);
        // Kept outside the gauge group, which is why setEnableGauge and setDisbleGauge switch the
        // two separately.
        m_staminaGauge = loadObject<UIRaceStaminaGauge>(m_lastGallopGaugePosition, eResource.UIRaceStaminaGauge);
    }

    private void beginManualCountDown()
    {
        // initialize switched the gauges off, but hits in the count-down already charge them and
        // throw particles at them, so they come on before the first ring.
        m_gallopGaugeGroup?.setEnable(true);
        m_staminaGauge?.setEnable(true);
        m_tab?.beginCountDownCase();
        loadCountDownObjects();
        m_gallop?.beginCountDownCase();
        loadRaceTargetGuide();
        // Loaded ahead of the run and hidden at once; activeRunTab later starts its ring.
        m_runTabBar ??= loadObject<UIRaceRunTabBar>(m_runTabBarPosition, eResource.UIRaceTargetRun);
        m_runTabBar?.Owner.SetActive(false);
        // Comes last because it moves the ring that loadCountDownObjects has just made.
        countDown();
    }

    private void loadCountDownObjects()
    {
        if (Logx.isActive)
        {
            Logx.assert(m_countDown is null, "m_countDown must be null");
            Logx.assert(m_startTabBar is null, "m_startTabBar must be null");
        }

        // An existing ring is kept and not replaced, even when logging is off and the asserts
        // above are skipped.
        m_startTabBar ??= loadObject<UIRaceTabCircle>(m_startTabBarPosition, eResource.UIRaceTargetStart);
    }

    private void beginAutoCountDown(UIRaceScene scene)
    {
        m_countDown = loadObject<UIRaceCountDown>(scene.pieces, eResource.UIRaceCountDown);
        m_countDown?.beginCountDownCase();
        m_dicisionBar = loadObject<UIDicisionBar>(m_decisionPosition, eResource.UIDicisionBar, SetParentOption.fullAndReset());
        m_dicisionBar?.initDecision();
        // Loaded now but hidden until setEnableGauge, as there is nothing to decide or rank before
        // the start.
        m_dicisionBar?.Owner.SetActive(false);
        m_raceAutoRank = loadObject<UIRaceAutoRanking>(m_raceSpinRankPosition, eResource.UIRaceSpinRanking);
        m_raceAutoRank?.Owner.SetActive(false);
    }

    private void sortPlates(Comparison<UILeagueProfileHorse> compare)
    {
        // A stable order: plates that are equal must not change places from step to step.
        int index = 1;
        // LINQ's Order is stable, whereas List.Sort is not. Plates of rank 2, 1 and 2 get the
        // indexes 2, 1 and 3: the two equal ones stay in list order. Numbering starts at 1, so no
        // plate is given index 0.
        foreach (UILeagueProfileHorse plate in m_leagueRankList.Order(Comparer<UILeagueProfileHorse>.Create(compare)))
            plate.Owner.SiblingIndex = index++;
    }
}
