/*
 * Builds a framed print around a race picture, with a button that shares it. The template's
 * build() makes the tree and adds the component to the print's own object; the result window then
 * parents it and calls setScreenShot, which also sets the final height.
 */
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The photo of the finish as a print, and a way to keep it.</summary>
public partial class UIRaceResultPhoto : Component
{
    private const float Width = 250f;
    private const float Margin = 9f;

    private RawImage m_screenShot = null!;

    /// <summary>
    /// The texture is only borrowed: the result window keeps it and disposes it. At 1920 by 1080
    /// the height becomes 18 + 232 * 1080 / 1920 = 148.5.
    /// </summary>
    public void setScreenShot(Texture texture)
    {
        m_screenShot.Texture = texture;
        // A print has the shape of the player's screen, within a white margin.
        this.Rect().Size = new(Width, (2f * Margin) + ((Width - (2f * Margin)) * texture.Height / texture.Width));
    }

    public void onShare()
    {
        // The block laid here is lifted by the callback below, so the scene stays blocked until
        // sharing calls it.
        GameMsgHelper.post(SetActiveSceneBlockMsg.lay(this));
        GraphicHelper.shareScreenShot(this, "share", "description", GameSettings.instance.app.screenShotFileName, needCapture: false,
            static () => GameMsgHelper.post(SetActiveSceneBlockMsg.lift()));
    }

    [Template("UI/Prefab/UIRaceResultPhoto")]
    private static SceneObject build()
    {
        var photo = new UIRaceResultPhoto { m_screenShot = new SceneObject("Picture", RectTransform.Fill(Margin, Margin, Margin, Margin)).Add(new RawImage { IsTarget = false }) };
        Box print = Ui.box("UIRaceResultPhoto", new RectTransform { SizeDelta = new(Width, 160f) },
            new BoxStyle { Radius = 8f, Top = Color.White, Shadow = Color.Hex(0x1A2350, 0.4f), ShadowSize = 14f, ShadowDrop = 6f }, photo.m_screenShot,
            Ui.iconButton("Share", RectTransform.At(Anchor.BottomRight, 14f, -14f, 50f, 50f), "mark_share", photo.onShare, eButtonLook.Calm, tip: "hint_share"));
        print.Owner.Add(photo);
        print.Owner.Add(new StateAnimator
        {
            DefaultState = "Drop",
            States = { ["Drop"] = new Clip(0.5f).Scale(print, 1.6f, 1f, Ease.BackOut).Turn(print, 14f, 5f) },
        });
        return print;
    }
}
