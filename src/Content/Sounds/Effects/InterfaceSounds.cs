/*
 * Builds the short answers of the interface from layers of tone and filtered noise, laid over one
 * another with Add at a start time and a gain. Tuneful parts come from Chime and the hoof beats
 * from HorseSounds, so a change there is heard here too. Each public method ends with Level, which
 * sets the strength of the finished mix; the gains before it only weigh the layers against each
 * other.
 */
namespace Fernhoof.Content.Sounds.Effects;

/// <summary>Answers of buttons and windows: short, soft, and in one key, so that many in a row never annoy.</summary>
internal static class InterfaceSounds
{
    /// <summary>A finger on wood, each take on another spot.</summary>
    public static Signal Click(int take) => Signal.Tone(0.09f, t => 620f + (take * 34f) + (260f * MathF.Exp(-t * 90f))).Pluck(0.014f)
        .Add(Signal.Noise(0.02f, 1 + (take * 10)).BandPass(2600f - (take * 240f)).Pluck(0.003f), gain: 1.3f)
        .Add(Signal.Noise(0.03f, 5 + (take * 10)).BandPass(1250f + (take * 170f), 2.5f).Pluck(0.006f, 0.0005f), gain: 1.6f)
        .Level(0.6f);

    public static Signal ClickBack() => Signal.Tone(0.1f, static t => 430f + (120f * MathF.Exp(-t * 70f))).Pluck(0.016f)
        .Add(Signal.Noise(0.02f, 2).BandPass(1700f).Pluck(0.003f), gain: 0.5f)
        .Level(0.6f);

    public static Signal Tick() => Signal.Tone(0.05f, static _ => 1350f).Pluck(0.006f)
        .Add(Signal.Noise(0.01f, 3).BandPass(4200f).Pluck(0.002f), gain: 0.4f)
        .Level(0.45f);

    /// <summary>
    /// The centre of the noise band climbs from 500 to 500 + 5200 * 0.22 = 1644 Hz while the two
    /// chimes enter over it.
    /// </summary>
    public static Signal Popup() => Signal.Noise(0.22f, 4).BandPass(static t => 500f + (5200f * t), 1.2f).Fade(0.09f, 0.11f).Gain(0.7f)
        .Add(Chime.Note(7f, 0.3f), 0.06f, 0.5f)
        .Add(Chime.Note(14f, 0.35f), 0.12f, 0.5f)
        .Level(0.5f);

    public static Signal Agreed() => Chime.Run(0.08f, 0.5f, 0.5f, 7f, 14f, 19f).Room(0.12f, 0.4f).Level(0.65f);

    /// <summary>
    /// Soft gives its notes unlevelled, so the one Level here sets both. Each lasts 0.22 s and the
    /// second starts at 0.13 s, so they overlap by 0.09 s.
    /// </summary>
    public static Signal Refused() => Signal.Silence(0.1f)
        .Add(Soft(-5f), 0f).Add(Soft(-8f), 0.13f)
        .Level(0.6f);

    public static Signal NewMission() => Chime.Run(0.11f, 0.7f, 0.8f, 7f, 12f, 11f, 14f, 19f).Room(0.2f, 0.8f).Level(0.65f);

    public static Signal SelectHorse() => HorseSounds.Hoof(0.9f, 3)
        .Add(HorseSounds.Hoof(1.05f, 4), 0.13f)
        .Add(Chime.Run(0.07f, 0.5f, 0.4f, 12f, 19f), 0.2f, 0.6f)
        .Level(0.7f);

    public static Signal Card() => Signal.Noise(0.16f, 6).BandPass(static t => 1400f + (9000f * t), 0.9f).Fade(0.03f, 0.1f)
        .Add(Signal.Noise(0.03f, 7).LowPass(1500f).Pluck(0.006f), 0.1f, 0.8f)
        .Level(0.55f);

    /// <summary>
    /// Card is already levelled to 0.55, and the chimes are weighed against that; the second Level
    /// is needed because chimes and room change the strength again.
    /// </summary>
    public static Signal CardOpen() => Card().Add(Chime.Run(0.06f, 0.9f, 1f, 14f, 19f, 26f), 0.1f, 0.5f).Room(0.25f, 0.9f).Level(0.65f);

    // A buckle and leather.
    public static Signal Equip() => Signal.Noise(0.12f, 8).BandPass(900f, 1.5f).Pluck(0.03f)
        .Add(Signal.Tone(0.25f, static _ => 2480f).Add(Signal.Tone(0.25f, static _ => 3710f), gain: 0.6f).Pluck(0.03f), 0.09f, 0.35f)
        .Add(Signal.Noise(0.06f, 9).BandPass(500f, 1.5f).Pluck(0.012f), 0.11f)
        .Level(0.65f);

    private static Signal Soft(float note) =>
        Signal.Tone(0.22f, _ => Chime.Hertz(note), Waves.Hollow).LowPass(900f).Fade(0.01f, 0.14f);
}
