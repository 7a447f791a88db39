/*
 * Takes over the texture of a screenshot, fits it and its paper to the shape of the screen, and
 * offers to save it, share it or go home. The texture belongs to this window, which frees it on
 * Dispose or OnDestroyed, whichever comes first. Closing and going home both first ask whether a
 * horse had wished for the picture, and only going home waits for its thanks.
 */
using Engine.Hosting;
using Engine.Rendering;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Shows the picture that was taken, to be kept or passed on.</summary>
public partial class UITakePictureWindow : UIGameWindow
{
    private const float Margin = 10f;
    /// <summary>
    /// The paper adds 10 on either side, so at most 940 of the window's 980 are used.
    /// </summary>
    private const float WidestPicture = 920f;

    public RawImage m_screenShot = null!;

    /// <summary>The white paper that the picture lies on.</summary>
    private Box m_print = null!;

    private UIInteractableButton m_save = null!;
    private Texture? m_screenShotTexture;
    private Action? m_destroyFromTop;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var picture = (UITakePictureWindowData)data;
        m_screenShotTexture = picture.screenShotTexture;
        // Tells the camera window below that the farm is loaded anew and it has nothing to put
        // back.
        m_destroyFromTop = picture.destroyFromTop;
        m_screenShot.Texture = m_screenShotTexture;
        RectTransform frame = m_screenShot.Rect();
        UIHelper.fitAspectRatioWithScreen(frame);
        // The widest screens have more width than the window.
        frame.Size *= MathF.Min(1f, WidestPicture / frame.Width);
        // Comes after the scaling, so the rim stays 10 wide: a picture of 920 by 500 lies on paper
        // of 940 by 520.
        m_print.Rect().Size = frame.Size + new System.Numerics.Vector2(2f * Margin);
        // The capture may have failed and given no texture; then there is nothing to save.
        m_save.setInteractable(m_screenShotTexture is not null);
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        // Setting it to null keeps a later OnDestroyed from disposing of it again.
        m_screenShotTexture?.Dispose();
        m_screenShotTexture = null;
    }

    public override void onClose()
    {
        // A second call while the window is closing must not ask for the reward again. Nothing
        // waits for the thanks here, hence no callback.
        if (!isClosing)
            checkHorseTakePictureEvent(read: null);
        base.onClose();
    }

    public void onShare()
    {
        setActiveBlock(true);
        // Passes on the file that the capture wrote under this same name, so no new one is taken.
        // The block is lifted by the callback.
        GraphicHelper.shareScreenShot(this, "share", "description", GameSettings.instance.app.screenShotFileName, needCapture: false,
            () => setActiveBlock(false));
    }

    public void onSave()
    {
        switch (NativeGallery.CheckPermission(NativeGallery.PermissionType.Write))
        {
            // With the permission there, it saves at once; where the player may still be asked, a
            // message box explains first and requestPermission runs on OK.
            case NativeGallery.Permission.Granted:
                saveInGallery();
                break;
            case NativeGallery.Permission.ShouldAsk:
                GameUIHelper.getInstance().openOkCancelMsgBox(StringHelper.get("common_information"), StringHelper.get("photo_ask_permission"), requestPermission);
                break;
        }
    }

    /// <summary>A horse that wished for the picture thanks first: its wish stays behind with this farm.</summary>
    public void onHome()
    {
        // When there is a wish, goHome runs as the callback once the thanks are read; otherwise it
        // runs straight away, so never twice.
        if (!checkHorseTakePictureEvent(goHome))
            goHome();
    }

    /// <summary>Has a horse that asked for its picture thank the player, who reads that. False for any other horse.</summary>
    public bool checkHorseTakePictureEvent(Action? read) => World.FindComponent<IHorseEvents>()?.horseEvent == eItemEvent.TakePicture
        && GameServer.getInstance().requestReceiveItemEventReward(eItemEvent.TakePicture, _ => read?.Invoke());

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_screenShotTexture?.Dispose();
        m_screenShotTexture = null;
    }

    private void goHome()
    {
        // Must come before the farm is loaded, since the camera window reads the mark when it is
        // destroyed.
        m_destroyFromTop?.Invoke();
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
    }

    private void requestPermission() => NativeGallery.RequestPermission(permission =>
    {
        // The answer comes later, when the window may be gone already.
        if (this.IsAlive() && permission == NativeGallery.Permission.Granted)
            saveInGallery();
    });

    private void saveInGallery()
    {
        // Asked again here, as the texture may have been freed since the button was pressed.
        if (m_screenShotTexture is null)
            return;

        bool isSaved = NativeGallery.SaveImageToGallery(m_screenShotTexture, AppInfo.Name, GameSettings.instance.app.galleryFileName);
        GameUIHelper.getInstance().openCenterMsgBox(StringHelper.get("common_information"),
            isSaved ? StringHelper.get("photo_saved", AppInfo.Name) : StringHelper.get("label_need_gallery_permission"));
    }
}
