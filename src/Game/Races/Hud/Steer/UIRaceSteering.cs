using Engine.Input;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// Two arrows, or keys, that lead the player's horse aside: out of a pocket, or to the rail. Nobody has to. The hand that
/// holds Gallop can steer too, by moving aside.
/// </summary>
public class UIRaceSteering : Component
{
    private readonly Arrow m_left = new();
    private readonly Arrow m_right = new();
    private float m_side;

    /// <summary>Set by the gallop button while its holder moves aside.</summary>
    public float gallopSide { get; set; }

    internal static UIRaceSteering build(RectTransform rect)
    {
        var steering = new UIRaceSteering();
        SceneObject group = Ui.group("Steering", rect,
            arrow("Left", Anchor.Left, steering.m_left, RaceKeys.Left, "mark_back"),
            arrow("Right", Anchor.Right, steering.m_right, RaceKeys.Right, "mark_next"));
        group.Add(steering);
        group.SetActive(false);
        return steering;
    }

    protected override void OnUpdate()
    {
        InputState input = InputState.Current;
        bool isLeft = m_left.isHeld || input.IsDown(RaceKeys.Left) || input.IsDown(Key.Left);
        bool isRight = m_right.isHeld || input.IsDown(RaceKeys.Right) || input.IsDown(Key.Right);
        steer(Time.Scale <= 0f ? 0f : isLeft == isRight ? gallopSide : isLeft ? -1f : 1f);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Nobody can let go of an arrow that is gone.
        m_left.isHeld = m_right.isHeld = false;
        gallopSide = 0f;
        steer(0f);
    }

    private void steer(float side)
    {
        if (side == m_side)
            return;

        m_side = side;
        GameMsgHelper.post(new setSteering(side));
    }

    private static SceneObject arrow(string name, Anchor anchor, Arrow arrow, Key key, string icon)
    {
        Box face = Ui.box(name, RectTransform.At(anchor, 0f, 0f, 66f, 66f), Theme.button(eButtonLook.Calm), Ui.icon("Icon", RectTransform.Fill(15f, 12f, 15f, 18f), icon));
        face.Owner.Add(new PressMotion());
        face.Owner.Add(arrow);
        RaceKeys.cap(key, RectTransform.At(Anchor.TopRight, 8f, 8f, 28f, 26f)).SetParent(face, keepWorld: false);
        return face;
    }

    private sealed class Arrow : UIHoldableButton
    {
        public bool isHeld { get; set; }

        public override void OnPointerDown(PointerEvent pointer) => isHeld = true;

        public override void OnPointerUp(PointerEvent pointer) => isHeld = false;
    }
}
