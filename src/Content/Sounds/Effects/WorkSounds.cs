/*
 * Makes the sounds of the smith and the groom from four private pieces: Stroke for what is rubbed,
 * Ring for iron, Thud for weight and Pop for bubbles. The public methods choose pitch, seed and
 * length, lay the pieces over one another and finish with Level. Where many small sounds are
 * scattered, a dice with a fixed seed draws their pitch and strength.
 */
using Engine.Maths;

namespace Fernhoof.Content.Sounds.Effects;

/// <summary>Tools at work. Those that are rubbed to and fro are one stroke long.</summary>
internal static class WorkSounds
{
    /// <summary>A nail squeaks in the horn and comes free.</summary>
    public static Signal NailPulled() => Signal.Tone(0.16f, static t => 620f + (2600f * t) + (90f * MathF.Sin(t * 420f)), Waves.Saw).BandPass(1900f, 2f).Fade(0.02f, 0.03f).Gain(0.6f)
        .Add(Ring(2900f, 0.3f), 0.13f, 0.7f).Add(Thud(210f), 0.13f, 0.5f).Room(0.12f, 0.4f).Level(0.6f);

    public static Signal Scrape() => Stroke(0.24f, 61, 1300f, 2300f, 55f).Level(0.5f);

    public static Signal SoilFalls()
    {
        var crumbs = Thud(120f);
        var dice = new RandomSource(62);
        // Crumbs fall evenly from 0.05 to 0.05 + 11 * 0.026 = 0.336 s; only their pitch and
        // strength are drawn.
        for (int i = 0; i < 12; i++)
            crumbs.Add(Signal.Noise(0.04f, 63 + i).BandPass(dice.Range(500f, 1500f)).Pluck(0.008f), 0.05f + (i * 0.026f), dice.Range(2f, 6f));
        return crumbs.Level(0.65f);
    }

    /// <summary>
    /// What tells the strokes apart is mostly the ridges: 0.3 * 130 = 39 in this one, but only
    /// about 8 in Rake, where the single teeth can be heard.
    /// </summary>
    public static Signal Rasp() => Stroke(0.3f, 64, 2100f, 3400f, 130f).Level(0.45f);

    public static Signal ShoeSet() => Ring(1480f, 0.5f).Add(Thud(170f)).Add(Chime.Run(0.06f, 0.5f, 0.7f, 12f, 19f), 0.1f, 0.5f).Room(0.18f, 0.6f).Level(0.65f);

    /// <summary>
    /// The shoe bounces: each further ring is shorter and weaker, and comes after a smaller gap,
    /// 0.17 s and then 0.1 s.
    /// </summary>
    public static Signal ShoeFalls() => Ring(1250f, 0.6f).Add(Thud(150f)).Add(Ring(1330f, 0.4f), 0.17f, 0.5f).Add(Ring(1290f, 0.3f), 0.27f, 0.3f).Room(0.22f, 0.8f).Level(0.65f);

    /// <summary>A hammer on iron, never quite on the same spot: each take rings a little otherwise.</summary>
    public static Signal Strike(int take) => Ring(2150f - (take * 95f), 0.55f - (take * 0.06f)).Add(Thud(240f + (take * 22f)), gain: 0.9f + (take * 0.15f))
        .Add(Signal.Noise(0.02f, 65 + (take * 100)).HighPass(3000f).Pluck(0.004f), gain: 0.6f).Room(0.2f, 0.7f).Level(0.7f);

    public static Signal Rake() => Stroke(0.34f, 66, 2600f, 5200f, 24f).Level(0.45f);

    public static Signal StrawDone() => Stroke(0.3f, 67, 2400f, 5600f, 18f).Gain(0.5f).Add(Chime.Run(0.06f, 0.5f, 0.5f, 12f, 16f, 19f), 0.08f, 0.8f).Level(0.6f);

    public static Signal Scrub()
    {
        // Stroke fades in and out by itself; the gain only makes room for the bubbles that are
        // laid over it.
        var suds = Stroke(0.28f, 68, 700f, 1500f, 38f).Gain(0.6f);
        var dice = new RandomSource(69);
        for (int i = 0; i < 9; i++)
            suds.Add(Pop(dice.Range(900f, 2200f)), i * 0.03f, dice.Range(0.1f, 0.4f));
        return suds.Level(0.45f);
    }

    public static Signal FoamDone() => Pop(640f).Add(Pop(960f), 0.05f).Add(Chime.Note(19f, 0.4f, 0.8f), 0.06f, 0.7f).Level(0.6f);

    public static Signal Splash()
    {
        var water = Signal.Noise(0.4f, 70).BandPass(static t => 3800f - (3600f * t), 0.7f).Fade(0.04f, 0.22f).Gain(0.7f);
        var dice = new RandomSource(71);
        // Unlike in Scrub, the start is drawn too. The latest drop starts at 0.3 s and lasts 0.06
        // s, so it ends within the 0.4 s of water.
        for (int i = 0; i < 14; i++)
            water.Add(Pop(dice.Range(700f, 1900f)), dice.Range(0f, 0.3f), dice.Range(0.1f, 0.3f));
        return water.Level(0.45f);
    }

    /// <summary>Noise that swells and fades, rough by so many ridges a second.</summary>
    private static Signal Stroke(float seconds, int seed, float from, float to, float ridges) =>
        Signal.Noise(seconds, seed).BandPass(t => from + ((to - from) * t / seconds), 1.1f)
            .Shape(t => 0.55f + (0.45f * MathF.Sin(t * ridges * MathF.Tau)))
            .Fade(seconds * 0.25f, seconds * 0.5f);

    /// <summary>Iron that was struck.</summary>
    private static Signal Ring(float hertz, float seconds) => Signal.Tone(seconds, _ => hertz)
        .Add(Signal.Tone(seconds, _ => hertz * 1.58f), gain: 0.6f).Add(Signal.Tone(seconds, _ => hertz * 2.72f), gain: 0.4f).Pluck(seconds * 0.14f, 0.001f);

    /// <summary>
    /// The tone drops from 1.5 to 0.7 times the given pitch: 210 starts at 315 and settles near 147
    /// Hz.
    /// </summary>
    private static Signal Thud(float hertz) => Signal.Tone(0.18f, t => hertz * (0.7f + (0.8f * MathF.Exp(-t * 70f)))).Pluck(0.025f);

    /// <summary>
    /// The pitch rises as in a bursting bubble, by 1 + 9 * 0.06 = 1.54 in all: 640 ends near 986
    /// Hz.
    /// </summary>
    private static Signal Pop(float hertz) => Signal.Tone(0.06f, t => hertz * (1f + (9f * t))).Pluck(0.012f);
}
