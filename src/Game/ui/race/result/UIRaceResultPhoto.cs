/*
 * Shows the finish picture on a small print that drops in, and shares it on request. build makes
 * the print and its picture, setScreenShot crops a texture to the print's shape, and onShare
 * blocks the scene while sharing runs.
 */
using Engine.Rendering;

namespace Fernhoof;

/// <summary>The photo of the finish as a print, and a way to keep it.</summary>
public partial class UIRaceResultPhoto : Component
{
    private RawImage m_screenShot = null!;

    public void setScreenShot(Texture texture)
    {
        m_screenShot.Texture = texture;
        // The print has a shape of its own: the middle of a wide picture, as broad as fits.
        float shown = this.Rect().Size.X / this.Rect().Size.Y * texture.Height / texture.Width;
        // The print is 244 by 160, so a 1920 by 1080 picture shows about 0.86 of its width. Of the
        // 0.14 cut off, 30% goes on the left and the rest on the right. A picture no wider in
        // shape than the print is used whole.
        m_screenShot.Part = shown < 1f ? new((1f - shown) * 0.3f, 0f, shown, 1f) : new(0f, 0f, 1f, 1f);
    }

    public void onShare()
    {
        GameMsgHelper.post(new SetActiveSceneBlockMsg(true));
        // The block ends in this callback, so it lasts until sharing reports back.
        GraphicHelper.shareScreenShot(this, "share", "description", GameSettings.instance.app.screenShotFileName, needCapture: false,
            static () => GameMsgHelper.post(new SetActiveSceneBlockMsg(false)));
    }

    [Template("UI/Prefab/UIRaceResultPhoto")]
    private static SceneObject build()
    {
        var photo = new UIRaceResultPhoto { m_screenShot = new SceneObject("Picture", RectTransform.Fill(9f, 9f, 9f, 9f)).Add(new RawImage { IsTarget = false }) };
        Box print = Ui.box("UIRaceResultPhoto", new RectTransform { SizeDelta = new(244f, 160f) },
            new BoxStyle { Radius = 8f, Top = Color.White, Shadow = Color.Hex(0x1A2350, 0.4f), ShadowSize = 14f, ShadowDrop = 6f }, photo.m_screenShot,
            Ui.iconButton("Share", RectTransform.At(Anchor.BottomRight, 14f, -14f, 50f, 50f), "mark_share", photo.onShare, eButtonLook.Calm));
        // Sits on the print's own object, so that Rect() in setScreenShot measures the print.
        print.Owner.Add(photo);
        print.Owner.Add(new StateAnimator
        {
            DefaultState = "Drop",
            States = { ["Drop"] = new Clip(0.5f).Scale(print, 1.6f, 1f, Ease.BackOut).Turn(print, 14f, 5f) },
        });
        return print;
    }
}
