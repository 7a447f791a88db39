/*
 * Runs the photo mode from the choice of a view to the finished picture. initialize fills the card
 * of the horse and starts a routine that waits for the camera to arrive before the player may look
 * round. Views are changed by messages, poses by direct calls to the horse. The shutter goes from
 * onTakePicture through the flash to screenCapture and on to openPicture, which hands the texture
 * to the next window. The farm's bars are off from OnEnabled until OnDestroyed, which also gives
 * the horse its own life back.
 */
using System.Collections;
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>
/// Takes a picture of a horse that poses on the farm. The farm's own screen steps aside meanwhile.
/// </summary>
public partial class UICameraModeWindow : UIGameWindow
{
    /// <summary>Alpha a second.</summary>
    private const float FlashSpeed = 6f;

    // The camera needs no longer to come to the horse.
    private const float LongestRide = 3f;

    public Image m_flash = null!;
    public Label? m_txtName;
    public UIHorseGrade? m_grade;
    public UIHorseQuality? m_quality;
    public Image? m_imgHorse;
    public Image? m_gender;
    public UIPotential? m_potential;

    /// <summary>Seen in the picture only.</summary>
    public SceneObject m_objLogo = null!;

    public SceneObject m_objBottom = null!;
    public SceneObject m_objClose = null!;

    private UIInteractableButton m_otherView = null!;
    private UIToggleButton m_frontView = null!;
    /// <summary>
    /// Null when no farm is loaded or the horse is not on it. The card is filled in all the same,
    /// but poses do nothing and the camera is not awaited.
    /// </summary>
    private FarmHorse? m_horse;
    private Routine? m_coLookRound;
    private bool m_isFrontHorseView;

    /// <summary>The farm is entered anew: there is nothing to put back.</summary>
    private bool m_isDestroyFromTop;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        itemUuid = ((UICameraModeWindowData)data).horseUuid;
        m_flash.Owner.SetActive(false);
        m_objLogo.SetActive(false);
        // Set without a click, so the front view starts off, in step with m_isFrontHorseView.
        m_frontView.initialize(defaultOn: false);
        if (ItemHelper.instance.findSelectHorseByUuid(itemUuid) is not { } horse)
            return;

        m_horse = FarmEntityHelper.isNullInstance() ? null : FarmEntityHelper.instance.getFarmHorse(itemUuid);
        if (m_txtName is not null)
            m_txtName.Text = horse.name;
        if (m_gender is not null)
            m_gender.Sprite = GameResourceHelper.getInstance().getSprite(horse.gender);
        if (m_imgHorse is not null)
            m_imgHorse.Sprite = GameResourceHelper.getInstance().getItemSprite(horse.id);
        m_grade?.initialize(horse.grade);
        m_quality?.setQuality(horse.quality);
        m_potential?.setPotential(horse);
        if (m_horse is not null)
            m_coLookRound = StartRoutine(coLookRound());
    }

    /// <summary>The next spot to take the picture from. The front view has only one.</summary>
    public void onChangeView()
    {
        if (m_isFrontHorseView)
            return;

        // The routine must not call beginCameraMode any more once the player has picked a view.
        m_coLookRound?.Stop();
        GameMsgHelper.post(new ChangeCameraViewMsg());
    }

    public void onFrontHorseView(bool isOn)
    {
        m_coLookRound?.Stop();
        m_isFrontHorseView = isOn;
        // The front view has no other spots, so the button for them rests until it is switched
        // off.
        m_otherView.setInteractable(!isOn);
        GameMsgHelper.post(isOn ? new AttachFrontHorseCameraMsg() : new DetachFrontHorseCameraMsg());
    }

    public void onIdle1() => pose(eHorseAnimation.Idle);

    public void onIdle2() => pose(eHorseAnimation.TailShake);

    public void onHappy() => pose(eHorseAnimation.LiftNeck);

    public void onTakePicture()
    {
        // Blocks input until openPicture, so that no second picture is begun while this one is
        // under way.
        setActiveBlock(true);
        m_flash.Owner.SetActive(true);
        // From 0 to 1 at 6 a second takes about 0.17 seconds, in real time even when the game's
        // clock is slowed or halted.
        CoroutineHelper.changeValue(0f, 1f, FlashSpeed, (alpha, isEnd) =>
        {
            // The change of value runs outside this window and may outlive it.
            if (!this.IsAlive())
                return;

            m_flash.Color = Color.White.WithAlpha(alpha);
            if (isEnd)
                screenCapture();
        }, isScaledTime: false);
    }

    /// <summary>
    /// Handed to the picture window, which calls it before it loads the farm afresh.
    /// </summary>
    public void setDestroyFromTop() => m_isDestroyFromTop = true;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        setEnableFarm(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // With a new farm on its way, or the message helper gone, neither the horse nor the bars
        // are put back.
        if (m_isDestroyFromTop || GameMsgHelper.isNullInstance())
            return;

        if (m_horse.IsAlive())
        {
            m_horse.resumeLife();
            m_horse.cancelPhotoMode();
        }

        setEnableFarm(true);
    }

    private static void setEnableFarm(bool isEnabled)
    {
        GameMsgHelper.post(new setEnableTopUI(isEnabled));
        GameMsgHelper.post(new setEnableBottomUI(isEnabled));
        // Only the way back mentions the photo buttons; nothing is posted for them when the bars
        // go off.
        if (isEnabled)
            GameMsgHelper.post(new setEnableHorsePhotoButtonAll(true));
        GameMsgHelper.post(new setEnableTouchEffect(isEnabled));
    }

    /// <summary>The player looks round once the camera has come to rest; the horse may have been nearer than the camera.</summary>
    private static IEnumerator coLookRound()
    {
        double latest = World.Current.Time.Elapsed + LongestRide;
        Vector3? before = null;
        // Compares positions 0.1 seconds apart and stops when two are equal. before is null at
        // first, so there is at least one wait. A missing camera or the end of the 3 seconds stops
        // it too.
        while (Camera.Main is { } camera && before != camera.Transform.Position && World.Current.Time.Elapsed < latest)
        {
            before = camera.Transform.Position;
            yield return Wait.Seconds(0.1f);
        }

        WorldScene.instance<IFarmWorld>()?.beginCameraMode();
    }

    /// <summary>Its own plans would soon make it do something else.</summary>
    private void pose(eHorseAnimation animation)
    {
        if (!m_horse.IsAlive())
            return;

        // Has to come before the clip; resumeLife in OnDestroyed is its counterpart.
        m_horse.suspendLife();
        m_horse.setAnimation(HorseAnimation.findClipName(animation), isImmediately: false);
    }

    private void screenCapture()
    {
        // The flash is at full white by now and would cover the picture, so it goes before the
        // capture, as do the controls.
        m_flash.Owner.SetActive(false);
        setEnableControls(false);
        string path = GraphicHelper.getScreenShotFullPath(GameSettings.instance.app.screenShotFileName);
        // Started on the helper and not on this window, so that openPicture is called and can free
        // the texture even if the window closes meanwhile.
        CoroutineHelper.instance.StartRoutine(GraphicHelper.coCaptureScreenShot(path, openPicture));
    }

    private void openPicture(Texture? picture)
    {
        // The texture belongs to this method until a window takes it over, so each way out without
        // one disposes of it.
        if (!this.IsAlive())
        {
            picture?.Dispose();
            return;
        }

        setActiveBlock(false);
        setEnableControls(true);
        var window = GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITakePictureWindowData
        {
            resourceId = eResource.UITakePiictureWindow,
            screenShotTexture = picture,
            destroyFromTop = setDestroyFromTop,
        });
        if (window is null)
            picture?.Dispose();
    }

    /// <summary>
    /// The logo is the reverse of the controls: it is seen only while they are hidden.
    /// </summary>
    private void setEnableControls(bool isEnabled)
    {
        m_objLogo.SetActive(!isEnabled);
        m_objBottom.SetActive(isEnabled);
        m_objClose.SetActive(isEnabled);
        GameMsgHelper.post(new setIOSBlackEnable(isEnabled));
    }
}
