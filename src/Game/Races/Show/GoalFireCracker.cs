/*
 * Shows seven rockets over the goal that burst in turn, again and again. create() hangs the
 * cracker on the scene's dummy, OnStart() hides it and has the scene show it after m_showDelay,
 * and from there a Fuse on each rocket replays its stars. Nothing here ends the show: it lasts as
 * long as the object is there and active.
 */
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Fireworks over the goal, a moment after the replay.</summary>
public class GoalFireCracker : PoolObject
{
    private const int Rockets = 7;

    public float m_showDelay = 0.5f;

    public static GoalFireCracker? create()
    {
        // The place is checked first, so nothing is spawned when there is no race scene or no
        // dummy to hang it on.
        if (WorldScene.instance<RaceScene>()?.goalFireCrackerDummy is not { } place
            || GameResourceHelper.spawn<GoalFireCracker>(eResource.Goal_FireCracker) is not { } cracker)
        {
            return null;
        }

        cracker.Owner.SetParent(place, keepWorld: false);
        cracker.Transform.ResetLocal();
        return cracker;
    }

    public void setActive() => Owner.SetActive(true);

    // On the scene's routines: a hidden object has none.
    protected override void OnStart()
    {
        Owner.SetActive(false);
        // Without a world scene nothing is timed, and the fireworks stay hidden until someone
        // calls setActive().
        WorldScene.instance()?.After(m_showDelay, () =>
        {
            // The cracker may be destroyed during the delay, while the scene's timer lives on.
            if (this.IsAlive())
                setActive();
        });
    }

    [Template("Effect/Goal_FireCracker")]
    internal static SceneObject build() => new("Goal_FireCracker")
    {
        Components = [new GoalFireCracker()],
        Children = [.. Enumerable.Range(0, Rockets).Select(rocket)],
    };

    private static SceneObject rocket(int index)
    {
        Color[] colors = [Color.Hex(0xFFC21A), Color.Hex(0xFF4F7B), Color.Hex(0xFFFFFF), Color.Hex(0xFF8A1E)];
        Color color = colors[index % colors.Length];
        var stars = new ParticleSystem(new ParticleEffect
        {
            Picture = ParticlePicture.Spark,
            Burst = 70,
            Life = new Vector2(1.1f, 1.9f),
            Spread = 1f,
            Speed = new Vector2(5f, 9f),
            Gravity = 2.4f,
            Drag = 0.9f,
            Size = new Vector2(0.7f, 1.3f),
            Growth = 0.3f,
            Colors = [color, Color.Lerp(color, Color.White, 0.5f)],
            FadeIn = 0.02f,
            // Light adds up: by day the stars would all be white.
            Glows = WorldScene.instance<RaceScene>()?.m_data?.weatherStatus == eWeatherStatus.Night,
        })
        { PlayOnStart = false };
        // Rockets stand 5 apart: the first at -17.5, the last at 12.5.
        float across = (index - (Rockets / 2f)) * 5f;
        // The remainders scatter the rockets without chance, the same each time. Rocket 1 gets 2 %
        // 3 * 2 = 4 in depth and 2 + 3 * 1.5 = 6.5 in height.
        return new SceneObject($"Rocket_{index}", new Transform { LocalPosition = new Vector3(index * 2 % 3 * 2f, 2f + (index * 3 % 5 * 1.5f), across) })
        {
            // Rocket 0 bursts after 0.05 seconds and rocket 6 after 1.73. That is less than Pause,
            // so each has burst once before the first comes round again.
            Components = [stars, new Fuse(stars, 0.05f + (index * 0.28f))],
        };
    }

    /// <summary>Lights its rocket again and again.</summary>
    private sealed class Fuse(ParticleSystem stars, float delay) : Component
    {
        private const float Pause = 2.1f;

        private const int HeardBursts = 2;

        private float m_wait = delay;
        private int m_bursts;

        protected override void OnUpdate()
        {
            // Counts down to the next burst; the first wait is the rocket's own delay, later ones
            // are Pause.
            m_wait -= Time.Delta;
            if (m_wait > 0f)
                return;

            m_wait = Pause;
            stars.Play();
            // The eye bears them for longer than the ear.
            if (m_bursts++ < HeardBursts)
                RaceSounds.playAt(eSfxId.Race_Firework, Transform.Position);
        }
    }
}
