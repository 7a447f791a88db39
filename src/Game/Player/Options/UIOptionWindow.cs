using Engine.Audio;
using Engine.Hosting;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>
/// Sound, pictures and the player's account. Each change counts at once. In a race it also stops the time, and is the way out.
/// </summary>
public partial class UIOptionWindow : UIGameWindow, IUserNameView
{
    private UIToggleButton m_bgm = null!;
    private UIToggleButton m_sfx = null!;
    private readonly UISlider[] m_volumes = new UISlider[3];
    private UIToggleButton m_raceCamera = null!;
    private UIToggleButton m_fullScreen = null!;
    private UITab m_graphicQualityTab = null!;
    private Label m_graphics = null!;
    private int m_relief = -1;
    private Label m_language = null!;
    private SceneObject m_languages = null!;
    private Label m_gpgGameCenterText = null!;
    private UIInteractableButton m_cloud = null!;
    private Label m_version = null!;

    // Seen only while they lead somewhere.
    private SceneObject m_moreGames = null!;
    private SceneObject m_edition = null!;

    /// <summary>Only where players have to be asked which breaks they get.</summary>
    private SceneObject m_umpPrivacyOptionsForm = null!;

    private SceneObject m_debug = null!;

    // What is shown outside and inside a race.
    private SceneObject m_farm = null!;
    private SceneObject m_race = null!;

    // Lie before the guide's veil while she speaks of saving.
    private SceneObject m_title = null!;
    private SceneObject m_social = null!;

    private UIOptionWindowNpc? m_npc;
    private bool m_isPausing;
    private bool m_isStoppedGallopSfx;

    private static bool isSignedIn => !SocialHelper.isNullInstance() && SocialHelper.instance.isLoggedInGpgsGameCenter();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        OptionHelper options = OptionHelper.instance;
        m_bgm.initialize(options.isBgmOn);
        m_sfx.initialize(options.isSfxOn);
        for (int i = 0; i < m_volumes.Length; i++)
            m_volumes[i].initialize(options.getVolume((AudioGroup)i));
        m_raceCamera.initialize(options.isRaceCameraOn);
        m_fullScreen.initialize(Screen.IsFull);
        m_graphicQualityTab.initialize();
        m_graphicQualityTab.setTab((int)options.graphicQuality);
        m_graphicQualityTab.m_setTabEvent = setGraphicQualityTabEvent;
        m_language.Text = GameLanguage.nameOf(LanguageHelper.language);
        m_languages.SetActive(false);
        m_version.Text = StringHelper.get("app_version", AppInfo.Version);
        checkGpgGameCenterStatus();
        showOtherGames();
        setFarmOrRace();
        m_umpPrivacyOptionsForm.SetActive(UmpUtility.IsPrivacyOption());
        m_debug.SetActive(Debugx.isActive);
        if (data is UIOptionWindowData { isHighlightCloud: true })
            loadNpc();
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        goOn();
    }

    /// <summary>The player may sign in and out in other windows too.</summary>
    public void setUserName() => checkGpgGameCenterStatus();

    public void onBgm(bool isOn) => OptionHelper.instance.setBgmOn(isOn);

    public void onSfx(bool isOn) => OptionHelper.instance.setSfxOn(isOn);

    public void onRaceCamera(bool isOn) => OptionHelper.instance.setRaceCameraOn(isOn);

    public void onFullScreen(bool isOn) => OptionHelper.instance.setFullScreen(isOn);

    /// <summary>For devices that can; a window on a desk shows no switch for it.</summary>
    public void onVibration(bool isOn) => OptionHelper.instance.setVibrationOn(isOn);

    public void setGraphicQualityTabEvent(int tabId) => OptionHelper.instance.setGraphicQuality((eGraphicQuality)tabId);

    public void openLanguages() => m_languages.SetActive(true);

    public void setLanguage(eLanguage language)
    {
        GameLanguage.change(language);
        m_language.Text = GameLanguage.nameOf(language);
        m_languages.SetActive(false);
    }

    public void onGpgGameCenter()
    {
        if (isSignedIn)
            openGpgGameCenterLogoutMsgBox();
        else
            openGpgGameCenterLoginMsgBox();
    }

    public void onCloud()
    {
        destroyNpc();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
        {
            resourceId = eResource.UICloudWindow,
            isInactiveCurrent = false,
        });
    }

    /// <summary>What the player has achieved, and the best players.</summary>
    public void openGpgGameCenterWindow() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UIPlatformWindow,
        isInactiveCurrent = false,
    });

    /// <summary>Tells of this game's edition for a store.</summary>
    public void onEdition()
    {
        FirebaseAnalytics.logEvent(eAnalystics.corvanta_cp_click_count);
        GameUIHelper.getInstance().openCorvantaSteamWindow();
    }

    public void onMoreGames() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UILandScapeControllerData
    {
        resourceId = this.Rect().Size is { } room && room.Y > room.X ? eResource.UICrossAppPortraitWindow : eResource.UICrossAppWindow,
        posLayer = eUIPos.Top,
        isInactiveCurrent = false,
    });

    public void onPrivacy() => SystemHelper.openUrl(GameSettings.instance.app.privacyUrl);

    public void onFacebook() => SystemHelper.openUrl(GameSettings.instance.app.facebookUrl);

    /// <summary>The player may change his mind about breaks that are chosen for him.</summary>
    public void onShowUmpPrivacyOptionsForm() => UmpUtility.ShowPrivacyOption(null);

    /// <summary>Shows where the farm is saved.</summary>
    public void onDebugSaveData() => Desktop.ShowFolder(AppInfo.DataFolder);

    /// <summary>Players are asked again, as on their first day.</summary>
    public void onDebugResetUmp()
    {
        Logx.trace("onDebugResetUmp ConsentInformation.PrivacyOptionsRequirementStatus {0}", UmpUtility.IsPrivacyOption());
        UmpUtility.platform.reset();
    }

    /// <summary>What the advertisers have ready.</summary>
    public void onDebugMax() => AdHelper.instance.appLovin.showMediationDebugger();

    public void onExit() => GameUIHelper.getInstance().openQuitMsgBox();

    public void onEndRace() => GameUIHelper.getInstance().openGiveUpRaceMsgBox();

    /// <summary>The computer may turn slow or fast again at any time, and a key fills the screen too.</summary>
    protected override void OnUpdate()
    {
        if (m_fullScreen.isOn != Screen.IsFull)
            m_fullScreen.setToggle(Screen.IsFull);
        if (m_relief == RenderSettings.Relief)
            return;

        m_relief = RenderSettings.Relief;
        m_graphics.Text = m_relief == 0
            ? StringHelper.get("option_quality")
            : StringHelper.get("option_quality_simpler", m_relief, RenderSettings.MostRelief);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        goOn();
    }

    private void loadNpc()
    {
        m_npc = GameResourceHelper.spawn<UIOptionWindowNpc>(eResource.UIOptionWindowNpc);
        if (m_npc is null)
            return;

        UIHelper.setParent(Owner, m_npc, SetParentOption.fullAndReset());
        m_npc.closed = destroyNpc;
        m_npc.addSocialObj(m_social);
        m_npc.addTitleObj(m_title);
    }

    private void destroyNpc()
    {
        m_npc.OrNull()?.Dispose();
        m_npc = null;
    }

    private void checkGpgGameCenterStatus() => setGpgGameCenterStatus(isSignedIn);

    private void setGpgGameCenterStatus(bool isLoggedIn)
    {
        m_gpgGameCenterText.Text = StringHelper.get(isLoggedIn ? "common_sign_out" : "common_sign_in");
        m_cloud.Owner.SetActive(UIWayToWindow.exists(eResource.UICloudWindow));
        m_cloud.setInteractable(isLoggedIn);
    }

    private void openGpgGameCenterLoginMsgBox() => ask("common_sign_in_msg", () =>
    {
        setActiveBlock(true);
        SocialHelper.instance.login(eSocialMedia.Google, false, (isSuccess, _) =>
        {
            if (this.IsAlive())
            {
                setActiveBlock(false);
                checkGpgGameCenterStatus();
            }

            if (isSuccess)
                GameServer.getInstance().requestLeagueLogin();
        });
    });

    private void openGpgGameCenterLogoutMsgBox() => ask("common_sign_out_msg", () =>
    {
        SocialHelper.instance.logout(eSocialMedia.Google);
        setGpgGameCenterStatus(false);
    });

    private void showOtherGames()
    {
        m_edition.SetActive(GameUIHelper.isOtherEdition);
        m_moreGames.SetActive(false);
        if (CrossAppManager.isNullInstance())
            return;

        CrossAppManager.instance.RequestAppData(_ =>
        {
            if (this.IsAlive())
                m_moreGames.SetActive(CrossAppManager.instance.isAnyOther);
        });
    }

    private static void ask(string bodyCode, Action okCallback) => GameUIHelper.getInstance().openOkCancelMsgBox(
        StringHelper.get("common_information"), StringHelper.get(bodyCode), eResource.UIMsgBoxCommon, okCallback, null);

    private void setFarmOrRace()
    {
        var race = WorldScene.instance<IRaceWorld>();
        m_race.SetActive(race is not null);
        m_farm.SetActive(race is null);
        if (race is null)
            return;

        // The others of a league race do not wait.
        m_isPausing = !race.isLeague;
        if (m_isPausing)
            TimeHelper.pause();
        // In the stalls, and while the finish is shown slowly, nobody gallops. Muted hooves wait: here they may be switched on.
        GameSoundHelper? sounds = GameSoundHelper.getInstance().OrNull();
        m_isStoppedGallopSfx = sounds?.getPlayingSfxCount(eSfxId.Horse_Galloping_01) > 0;
        sounds?.stopGallopSfx();
    }

    /// <summary>However the window went, the race goes on, unless it is being left.</summary>
    private void goOn()
    {
        if (m_isPausing)
            TimeHelper.resume();
        if (m_isStoppedGallopSfx && !UISceneLoader.IsLoading)
            GameSoundHelper.getInstance().OrNull()?.playGallopSfx();
        m_isPausing = false;
        m_isStoppedGallopSfx = false;
    }
}
