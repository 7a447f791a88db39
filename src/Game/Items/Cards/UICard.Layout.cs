/*
 * Builds the card with its back, its face and the glow, and the three motions that the rest of the
 * class plays by name. The turn is a flat trick: the art is squeezed to a sliver, back and face
 * are swapped, and it widens again. The clips call back into the card when the face is seen and
 * when a motion ends, and that is what runs the callbacks given to open and close.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Items;

public partial class UICard
{
    // The face comes into view halfway through the turn.
    private const float TurnStart = 0.08f;
    /// <summary>
    /// The turn runs from 0.08 to 0.56, so its middle is at 0.32. The callback and the glow start
    /// just after that, when the face has already replaced the back.
    /// </summary>
    private const float TurnTime = 0.34f;

    private Graphic m_glow = null!;

    [Template("UI/Prefab/UICard")]
    private static SceneObject build()
    {
        var card = new UICard { m_cardData = UICardData.build("Face") };
        SceneObject face = card.m_cardData.Owner;
        // Moved onto the face, so that the name is hidden, shown and squeezed along with it.
        card.m_name = Ui.bold("Name", RectTransform.BottomBar(40f, 12f, 12f, 58f), "", 22f);
        card.m_name.Owner.SetParent(face, keepWorld: false);
        SceneObject back = Ui.box("Back", new RectTransform { SizeDelta = new(UICardData.Wide, UICardData.High) }, Theme.cardFace(Color.Hex(0x262C96)),
            Ui.icon("Icon", new RectTransform { SizeDelta = new(112f, 112f) }, "horseshoe"));
        // The glow stays outside this group, so the squeezing does not distort it.
        SceneObject art = Ui.group("Art", new RectTransform { SizeDelta = new(UICardData.Wide, UICardData.High) }, back, face);
        SceneObject glow = new("Glow", new RectTransform { SizeDelta = new(760f, 760f) });
        card.m_glow = glow.Add(new LightRays { IsTarget = false });
        CanvasGroup group = art.Add(new CanvasGroup()), glowGroup = glow.Add(new CanvasGroup());

        // At share 0 the back has full width; at 0.5 the cosine reaches zero and the face takes
        // over; at 1 the face has full width. The width never falls below 0.02. The size grows
        // alongside: with an m_openScale of 1.3 it is 1.15 halfway.
        void turn(float share)
        {
            float side = MathF.Cos(share * MathF.PI);
            back.SetActive(side > 0f);
            face.SetActive(side <= 0f);
            art.Transform.LocalScale = new Vector3(MathF.Max(MathF.Abs(side), 0.02f), 1f, 1f) * (1f + ((card.m_openScale - 1f) * share));
        }

        // Reads both places as it plays, so they can be set after the card is built. Vector2.Lerp
        // does not clamp, so BackOut can carry the card a little past its open place before it
        // settles.
        void lift(float share) => glow.Rect().AnchoredPosition = art.Rect().AnchoredPosition = Vector2.Lerp(card.m_restPlace, card.m_openPlace, share);

        card.m_animator = new StateAnimator
        {
            States =
            {
                [nameof(eMotion.Idle)] = new Clip(0f).Track(_ => turn(0f)).Track(_ => lift(0f)).Fade(group, 1f, 1f).Fade(glowGroup, 0f, 0f),
                [nameof(eMotion.Open)] = new Clip(0.75f)
                    .Track(lift, 0f, 1f, Ease.BackOut, 0f, 0.5f).Track(turn, 0f, 1f, Ease.InOut, TurnStart, TurnStart + 0.48f)
                    .Fade(glowGroup, 0f, 1f, start: TurnTime, end: 0.7f).Scale(glow, 0.2f, 1f, Ease.BackOut, TurnTime)
                    .At(TurnTime, card.onTurnAnimationEvent).AtEnd(card.onOpenEndAnimationEvent),
                [nameof(eMotion.Close)] = new Clip(0.24f)
                    .Track(share => art.Rect().AnchoredPosition = card.m_openPlace + new Vector2(0f, 90f * share), 0f, 1f, Ease.In)
                    .Fade(group, 1f, 0f).Fade(glowGroup, 1f, 0f).AtEnd(card.onCloseEndAnimationEvent),
            },
        };
        return new SceneObject("UICard", RectTransform.Fill()) { Components = [card, card.m_animator], Children = [glow, art] };
    }
}
