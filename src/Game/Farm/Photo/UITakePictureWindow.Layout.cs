/*
 * Builds the window for a finished picture: the white paper, the picture on it and a row of three
 * buttons. Sizes given here are for a 16:9 screen and only hold until initialize fits both to the
 * real one.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UITakePictureWindow
{
    private const float PictureHeight = 384f;

    [Template("UI/Prefab/UITakePiictureWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        // Paper and picture share a centre, so the larger paper shows as a rim.
        var window = new UITakePictureWindow
        {
            m_screenShot = new SceneObject("Picture", place(PictureHeight)).Add(new RawImage { IsTarget = false }),
            m_print = Ui.box("Print", place(PictureHeight + (2f * Margin)),
                new BoxStyle { Radius = 8f, Top = Color.White, Shadow = Color.Hex(0x1A2350, 0.4f), ShadowSize = 14f, ShadowDrop = 6f }),
        };
        Button save = Ui.button("Save", RectTransform.At(Anchor.Bottom, 0f, 24f, 250f, 66f), StringHelper.get("photo_save"), window.onSave, icon: "mark_check");
        window.m_save = Ui.interactable(save);
        // The paper is listed before the picture that lies on it. Buttons of 250 stand 272 apart,
        // which leaves 22 between them.
        return Ui.asWindow(window, Ui.window("UITakePictureWindow", 980f, 588f, StringHelper.get("photo_title"), window.onClose,
            window.m_print, window.m_screenShot, save,
            Ui.button("Home", RectTransform.At(Anchor.Bottom, -272f, 24f, 250f, 66f), StringHelper.get("race_to_farm"), window.onHome, eButtonLook.Quiet, "mark_home"),
            Ui.button("Share", RectTransform.At(Anchor.Bottom, 272f, 24f, 250f, 66f), StringHelper.get("photo_share"), window.onShare, eButtonLook.Calm, "mark_share")));
    }

    /// <summary>
    /// The width follows from the height: 384 gives about 683. The place is 24 above the middle, to
    /// leave room for the buttons.
    /// </summary>
    private static RectTransform place(float height) => new() { SizeDelta = new(height * 16f / 9f, height), AnchoredPosition = new(0f, 24f) };
}
