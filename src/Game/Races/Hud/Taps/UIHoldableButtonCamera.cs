/*
 * Turns the race camera backwards while the button or the LookBack key is held, and forwards again
 * on release. Pointer, key and disabling all go through look, which posts a message only when the
 * state changes. Button and key share that state, so letting go of either ends the look back.
 */
using Engine.Input;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Looks back at the field while it is held.</summary>
public class UIHoldableButtonCamera : UIHoldableButton
{
    private bool m_isHeld;

    public override void OnPointerDown(PointerEvent pointer) => look(isBack: true);

    public override void OnPointerUp(PointerEvent pointer) => look(isBack: false);

    /// <summary>
    /// Reacts to the press and the release, not to the key being up, which would end a hold by
    /// pointer in the next frame.
    /// </summary>
    protected override void OnUpdate()
    {
        if (InputState.Current.WasPressed(RaceKeys.LookBack))
            look(isBack: true);
        else if (InputState.Current.WasReleased(RaceKeys.LookBack))
            look(isBack: false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // A release may not arrive once the button is disabled, so the camera is turned forwards
        // here.
        look(isBack: false);
    }

    internal static SceneObject build(RectTransform rect)
    {
        Box face = Ui.box("CameraButton", rect, Theme.button(eButtonLook.Calm), Ui.icon("Icon", RectTransform.Fill(15f, 12f, 15f, 18f), "mark_camera"));
        face.Owner.Add(new PressMotion());
        face.Owner.Add(new UIHoldableButtonCamera());
        RaceKeys.cap(RaceKeys.LookBack, RectTransform.At(Anchor.TopRight, 8f, 8f, 28f, 26f)).SetParent(face, keepWorld: false);
        face.Owner.SetActive(false);
        return face;
    }

    private void look(bool isBack)
    {
        if (m_isHeld == isBack)
            return;

        m_isHeld = isBack;
        GameMsgHelper.post(new setRaceCameraChange(isBack ? eMode.Backward : eMode.FollowHorse, null));
    }
}
