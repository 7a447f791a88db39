using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceTabCircle
{
    /// <summary>Shows when to tap: the ring shrinks, and a finger comes down as it meets the band.</summary>
    internal static SceneObject buildExample(RectTransform rect)
    {
        rect.SizeDelta = new(Size);
        RingArt ring = movingRing();
        Image hand = Ui.icon("Hand", RectTransform.At(Anchor.Center, 74f, -64f, 110f, 110f), "icon_hand");
        const float Hit = (PerfectInner + PerfectOuter) * 0.5f;
        return new("Example", rect)
        {
            Components = [new StateAnimator
            {
                IsUnscaled = true,
                DefaultState = "Show",
                States =
                {
                    ["Show"] = new Clip(2.6f) { Loops = true }.Track(time =>
                    {
                        // It rests where it was tapped, so that the eye can follow.
                        ring.Transform.LocalScale = new(MathF.Max(1f - (time / 2f), Hit));
                        hand.Transform.LocalScale = new(time / 2f > 1f - Hit ? 0.82f : 1f);
                    }),
                },
            }],
            Children =
            [
                disc("Ground", GoodOuter + 0.06f, Color.Hex(0x141A44, 0.6f)), band("GoodOuter", PerfectOuter, GoodOuter, s_good), band("Perfect", PerfectInner, PerfectOuter, s_perfect),
                band("GoodInner", GoodInner, PerfectInner, s_good), ring, hand,
            ],
        };
    }
}
