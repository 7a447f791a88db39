using Engine.Behaviour;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>
/// Lies over the pasture while the player is on the farm itself. Its parts are told what happens; here is what concerns
/// them all: photos, presents, reminders and the way out of the game.
/// </summary>
public partial class UIFarmMainMiddle : UIGameWindow, IFarmMiddle
{
    private const string Present = nameof(ePresent.PresentGem);

    private readonly List<IFarmOverlayPart> m_parts = [];
    private UIFarmCoolTimeAlarm m_coolTimeAlarm = null!;
    private UIToggleButton m_photo = null!;
    private SceneObject m_presentButton = null!;

    /// <summary>Rewards of an earlier season wait.</summary>
    private bool m_isSeasonOver;

    /// <summary>For trying things out; never shown.</summary>
    private SceneObject m_debug = null!;

    private int testSSS = 330;

    public bool isPhotoMode => m_photo.isOn;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_parts.AddRange(Owner.GetComponentsInChildren<IFarmOverlayPart>(includeInactive: true));
        foreach (IFarmOverlayPart part in m_parts)
            part.initializePart();
        m_photo.initialize(defaultOn: false);
        // Who closes the map of races, the leagues or the shop is on the farm as well.
        if (GameSceneHelper.getInstance().subScene is eScene.Farm or eScene.BeforeRacing or eScene.League or eScene.Store)
            checkPresent();
    }

    /// <summary>The player is on the farm itself, whatever it was entered for.</summary>
    public override void refresh()
    {
        base.refresh();
        GameSceneHelper.getInstance().stayOnFarm();
        if (GameSceneHelper.getInstance().subScene == eScene.Farm)
            SoundHelper.instance.playBgm(eBgmId.Farm_01);
    }

    public override void recvMessage(object message, object? data)
    {
        advanceMessage(message, data);
        foreach (IFarmOverlayPart part in m_parts.ToArray())
            part.recvMessage((eMessageUI)message, data);
    }

    /// <summary>Puts the camera away, folds in what is open, or else asks whether to end the game.</summary>
    public override void back()
    {
        if (!isPhotoMode && !isFilming())
        {
            if (!m_parts.Exists(static part => part.foldIn()))
                UIScene.instance()?.back();
            return;
        }

        m_photo.setToggleManually(false);
        onTakePicture(false);
    }

    public void refreshMission() => tellParts(eMessageUI.Refresh);

    public void refreshCrownRewardPanel() => tellParts(eMessageUI.Refresh);

    public void applyCoolTimeAlarm(string uuid, eFarmCoolTimeAlarm type) => m_coolTimeAlarm.applyType(uuid, type);

    public void checkCoolTimeAlarm() => m_coolTimeAlarm.checkType();

    public void setEnableHorseIcon(bool isEnabled) => tellParts(eMessageUI.EnableObject, isEnabled);

    public void setPictureModeManually(bool isEnabled)
    {
        m_photo.setToggleManually(isEnabled);
        onTakePicture(false);
    }

    /// <summary>The horses offer themselves for photos, or live on.</summary>
    public void onTakePicture(bool isOn)
    {
        tellParts(eMessageUI.ChangeProfileMode, isOn ? eProfileMode.Photo : eProfileMode.FarmHorse);
        if (isOn)
            return;

        // They have stepped aside if a horse was on its way to the camera.
        setEnableHorseIcon(true);
        if (isFilming())
            FarmHorse.cancelPhotoCamera();
    }

    public void clickMission() => GameUIHelper.getInstance().openMissionWindow(0);

    /// <summary>Takes what the farm has earned, or shows how it earns.</summary>
    public void clickIncomeButton() => m_parts.OfType<UIFarmMainIncomeButton>().FirstOrDefault()?.onClick();

    public void onDebugOpenChestWindow() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIOpenChestWindowData
    {
        resourceId = eResource.UIOpenChestWindow,
        posLayer = eUIPos.MiddleTop,
    });

    /// <summary>Shows what players see of an error that nobody expected.</summary>
    public void onDebugCrash() => throw new InvalidOperationException("Uncaught exception test");

    /// <summary>Stores a trial score, each time a better one.</summary>
    public void onFireStore()
    {
        PlayFabHelper online = PlayFabHelper.Instance;
        FirebaseStore.Instance.writeFireStore(
            online.PlayFabUserId, online.FacebookUserName, online.myLocation.ToLowerInvariant(), online.myAvatarUrl, 1, testSSS);
        testSSS++;
    }

    public void onPresent()
    {
        if (m_isSeasonOver)
            GameUIHelper.getInstance().openPresentWindow(isQueue: false, checkPresent);
        else
            GameUIHelper.getInstance().openGetMsgBox(checkPresent);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        GameMsgHelper.post(new setEnableBottomUI(true));
        // Windows may have brought presents, or taken them.
        if (m_parts.Count > 0)
            checkPresent();
        // Something may have got ready while another window covered the farm. The first time the parts tell by themselves.
        if (m_parts.Count > 0)
            m_coolTimeAlarm.checkType();
    }

    protected override void messageRefresh(object? data) => checkPresent();

    private static bool isFilming() =>
        Camera.Main?.GetComponent<BehaviourTree>()?.Variable<int>("CameraStatus").Value == (int)FarmHorse.HorseCameraStatus.Photo;

    private void tellParts(eMessageUI message, object? data = null)
    {
        foreach (IFarmOverlayPart part in m_parts.ToArray())
            part.recvMessage(message, data);
    }

    /// <summary>Shows that something waits: rewards of a season that ended, or a present in the player's online inventory.</summary>
    private void checkPresent() => GameServer.getInstance().requestCallback<S2C_GetSeasonPresents>(new C2S_GetSeasonPresents(), answer =>
    {
        if (!this.IsAlive())
            return;

        m_isSeasonOver = answer.presents.Count > 0;
        bool isOnline = SystemHelper.isInternetReachable() && SocialHelper.instance.isLoggedInGpgsGameCenter() && PlayFabHelper.Instance.isPlayFab;
        m_presentButton.SetActive(m_isSeasonOver || (isOnline && PlayFabHelper.Instance.FindRewardItemByName(Present) is not null));
    });
}
