/*
 * Builds the scene tree of the treat: a carrot, star particles, a dummy that carries the
 * countdown, and the box that a press is tested against. Show and Hide both move the carrot
 * through place, which leaves the particles alone.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Care;

public partial class HorseFollowEventTarget
{
    [Template("Model/HorseFollowEventTarget")]
    private static SceneObject build()
    {
        var target = new HorseFollowEventTarget();
        var treat = new SceneObject("Treat", new Transform { LocalPosition = new Vector3(0f, 0.5f, 0f) })
        {
            Components = [new ModelRenderer("models/carrot")],
        };
        var glitter = new SceneObject("Glitter")
        {
            Components =
            [
                new ParticleSystem(new ParticleEffect
                {
                    Picture = ParticlePicture.Star,
                    Rate = 9f,
                    Life = new Vector2(0.8f, 1.4f),
                    Spawn = new Vector3(0.6f, 0.1f, 0.6f),
                    Speed = new Vector2(0.5f, 0.9f),
                    Size = new Vector2(0.1f, 0.22f),
                    Growth = 0.3f,
                    Spin = 0.4f,
                    Colors = [Color.Hex(0xFFE27A), Color.White],
                    Glows = true,
                }),
            ],
        };
        // findPlace measures with the same HudHeight, so the spot it checks matches where the
        // countdown hangs.
        target.m_hudDummy = new SceneObject("Hud", new Transform { LocalPosition = new Vector3(0f, HudHeight, 0f) });
        target.m_collider = new BoxCollider { Center = new Vector3(0f, 0.6f, 0f), Size = new Vector3(1.6f, 1.4f, 1.6f) };
        // setAnimation plays a state by its enum name, so the keys must match eAnimation. Show
        // makes one turn (2.4 × 150 = 360 degrees) and two bobs of 1.2 seconds, and reaches full
        // size after 0.25 seconds. Hide ends in onEndAnimationEvent, which disposes of the target.
        target.m_animator = new StateAnimator
        {
            States =
            {
                [nameof(eAnimation.Show)] = new Clip(2.4f) { Loops = true }.Track(time => place(time, MathF.Min(time * 4f, 1f))),
                [nameof(eAnimation.Hide)] = new Clip(0.35f).Track(time => place(0f, 1f - (time / 0.35f))).At(0.35f, target.onEndAnimationEvent),
            },
        };
        return new SceneObject("HorseFollowEventTarget")
        {
            Components = [target, target.m_collider, target.m_animator],
            Children = [treat, glitter, target.m_hudDummy],
        };

        void place(float time, float size)
        {
            treat.Transform.LocalEuler = new Vector3(68f, time * 150f, 0f);
            treat.Transform.LocalPosition = new Vector3(0f, 0.95f + (0.08f * MathF.Sin(time * MathF.Tau / 1.2f)), 0f);
            // The floor keeps the scale above zero, at 5 × 0.001 = 0.005, because a zero scale
            // cannot be inverted.
            treat.Transform.LocalScale = new Vector3(5f * MathF.Max(size, 0.001f));
        }
    }
}
