/*
 * Makes the sounds of gain: coins, chests, the wheel of prizes and the steps up in level. Most are
 * a mix of the private pieces below with runs of Chime, and a last Level sets the strength.
 * Glitter is shared with RaceSounds, so a change to it is heard in the race as well. The pieces
 * return signals that are not yet weighed against their surroundings, which is why callers give
 * them a gain.
 */
namespace Fernhoof.Content.Sounds.Effects;

/// <summary>What is won, paid, opened and raised.</summary>
internal static class RewardSounds
{
    public static Signal Item() => Chime.Run(0.06f, 0.45f, 0.7f, 12f, 16f, 19f).Level(0.65f);

    public static Signal Gold()
    {
        var coins = Signal.Silence(0.1f);
        // The coins climb in pitch from 1 to 1.225, and every second one is louder, 0.9 against
        // 0.6, so that six equal steps do not sound like a machine.
        for (int i = 0; i < 6; i++)
            coins.Add(Coin(1f + (i * 0.045f)), i * 0.055f, 0.6f + (i % 2 * 0.3f));
        return coins.LowPass(7000f).Level(0.6f);
    }

    public static Signal Pay() => Coin(0.9f).Add(Coin(0.78f), 0.08f).Add(Coin(0.7f), 0.15f, 0.7f).Level(0.6f);

    public static Signal Rewards() => Chime.Run(0.07f, 0.8f, 0.9f, 7f, 11f, 14f, 19f, 23f, 26f).Add(Glitter(0.9f, 1), 0.25f, 0.3f).Room(0.25f, 1f).Level(0.7f);

    /// <summary>
    /// Rise swells for 0.8 of its length, here up to 0.44 s, and fades out in its last 0.05 s, so
    /// the chime at 0.5 s takes over just as it ends.
    /// </summary>
    public static Signal Upgrade() => Rise(0.55f).Gain(0.4f).Add(Chime.Run(0.05f, 0.9f, 1f, 12f, 19f, 24f), 0.5f).Add(Glitter(0.7f, 2), 0.5f, 0.3f).Room(0.25f, 1f).Level(0.7f);

    public static Signal LevelUp()
    {
        var sound = Chime.Run(0.1f, 0.9f, 0.6f, 7f, 12f, 16f, 19f);
        foreach (float note in (ReadOnlySpan<float>)[0f, 7f, 12f, 16f, 19f, 24f])
            sound.Add(Brass.Note(note, 0.9f), 0.42f, 0.35f);
        return sound.Add(Glitter(1.2f, 3), 0.45f, 0.3f).Room(0.3f, 1.2f).Level(0.75f);
    }

    public static Signal Awakening() => Rise(1f).Gain(0.45f).Add(Glitter(1.6f, 4), 0.6f, 0.5f).Add(Chime.Run(0.12f, 1.4f, 1f, 14f, 21f, 26f), 0.9f).Room(0.35f, 1.6f).Level(0.7f);

    /// <summary>
    /// The two narrow bands let little of their noise through, hence the gains of 9 and 7.
    /// </summary>
    public static Signal ChestLands() => Signal.Tone(0.4f, static t => 60f + (80f * MathF.Exp(-t * 30f))).Pluck(0.06f)
        .Add(Signal.Noise(0.18f, 5).LowPass(900f).Pluck(0.025f), gain: 0.9f)
        .Add(Signal.Noise(0.12f, 11).BandPass(430f, 2.5f).Pluck(0.025f), gain: 9f)
        .Add(Signal.Noise(0.1f, 12).BandPass(820f, 3f).Pluck(0.016f), gain: 7f)
        .Add(Signal.Noise(0.08f, 6).BandPass(2300f).Pluck(0.01f), 0.05f, 0.4f)
        .Room(0.15f, 0.4f).Level(0.8f);

    // A lid that creaks, and light that comes out.
    public static Signal ChestOpens() => Creak(0.35f).Gain(0.5f)
        .Add(Signal.Noise(0.05f, 7).LowPass(1600f).Pluck(0.01f), 0.33f, 0.8f)
        .Add(Rise(0.5f), 0.3f, 0.3f).Add(Glitter(1f, 8), 0.45f, 0.5f)
        .Room(0.25f, 1f).Level(0.7f);

    public static Signal ChestResult() => Chime.Run(0.09f, 1.1f, 1f, 12f, 16f, 19f, 24f, 28f).Add(Glitter(1f, 9), 0.3f, 0.35f).Room(0.3f, 1.2f).Level(0.7f);

    public static Signal WheelStarts() => Signal.Noise(0.5f, 10).BandPass(static t => 400f + (3000f * t)).Fade(0.35f, 0.12f).Add(Chime.Note(12f, 0.3f), 0.05f, 0.6f).Level(0.65f);

    public static Signal WheelSpins()
    {
        // Count, gap and length hang together: 10 * 0.08 = 0.8 s, here and in the cut below. The
        // count must also be even, or two loud or two soft pegs would meet where the loop closes.
        var wheel = Signal.Silence(0.8f);
        for (int i = 0; i < 10; i++)
            wheel.Add(Peg(i), i * 0.08f, 0.8f + (i % 2 * 0.2f));
        // Exactly ten pegs: the loop goes on in step.
        return new Signal(wheel.Samples[..(int)(0.8f * Signal.Rate)]).Level(0.55f);
    }

    public static Signal WheelStops()
    {
        var wheel = Signal.Silence(0.1f);
        float at = 0f;
        for (int i = 0; i < 6; i++)
        {
            wheel.Add(Peg(i), at);
            // The gaps grow from 0.09 to 0.265 s, so the pegs fall at 0, 0.09, 0.215, 0.375, 0.57
            // and 0.8 s; the chimes follow at 1.065 s, where the next peg would be.
            at += 0.09f + (i * 0.035f);
        }
        return wheel.Add(Chime.Run(0.08f, 0.9f, 0.8f, 12f, 16f, 19f, 24f), at, 0.9f).Room(0.2f, 0.8f).Level(0.7f);
    }

    public static Signal Glitter(float seconds, int seed)
    {
        var dice = new Engine.Maths.RandomSource(seed);
        float[] scale = [24f, 26f, 28f, 31f, 33f, 36f, 38f];
        var sound = Signal.Silence(seconds);
        // A note lasts 0.3 s, so the last start still leaves room for it; 0.3 s or less gives
        // plain silence. Later notes are weaker: at 0.9 of 1.2 s the factor is 0.25.
        for (float at = 0f; at < seconds - 0.3f; at += dice.Range(0.03f, 0.09f))
            sound.Add(Chime.Note(scale[dice.Range(0, scale.Length)], 0.3f, 1f), at, dice.Range(0.2f, 0.6f) * (1f - (at / seconds)));
        return sound;
    }

    /// <summary>
    /// The three upper tones share one Pluck; the low knock is added after it, because it has its
    /// own, much shorter one.
    /// </summary>
    private static Signal Coin(float pitch) => Signal.Tone(0.35f, _ => 2350f * pitch)
        .Add(Signal.Tone(0.35f, _ => 3890f * pitch), gain: 0.7f)
        .Add(Signal.Tone(0.35f, _ => 6120f * pitch), gain: 0.4f)
        .Pluck(0.035f, 0.001f)
        .Add(Signal.Tone(0.08f, _ => 900f * pitch).Pluck(0.012f), gain: 0.7f);

    /// <summary>Wood on wood: it sticks, slips, and sticks again, ever sooner.</summary>
    private static Signal Creak(float seconds)
    {
        var dice = new Engine.Maths.RandomSource(13);
        var lid = Signal.Silence(seconds);
        // The gap is about one part of a rate that grows with time: near 90 slips a second at
        // first, about 330 at the end of a creak of 0.35 s.
        for (float at = 0.01f; at < seconds - 0.03f; at += dice.Range(0.6f, 1.4f) / (90f + (260f * at / seconds)))
            lid.Add(Signal.Noise(0.02f, dice.Range(1, 9999)).Pluck(0.002f, 0.0005f), at, dice.Range(0.4f, 1f));
        return lid.BandPass(t => 900f + (700f * t / seconds), 4f).Fade(0.05f, 0.1f).Level();
    }

    /// <summary>
    /// Both tones climb two octaves whatever the length, 260 to 1040 and 392 to 1568 Hz, and so
    /// keep the same distance all the way.
    /// </summary>
    private static Signal Rise(float seconds) =>
        Signal.Tone(seconds, t => 260f * MathF.Pow(2f, 2f * t / seconds), Waves.Triangle).Add(Signal.Tone(seconds, t => 392f * MathF.Pow(2f, 2f * t / seconds))).LowPass(2600f).Fade(seconds * 0.8f, 0.05f);

    private static Signal Peg(int seed) => Signal.Tone(0.05f, _ => 980f * (1f + (0.03f * MathF.Sin(seed * 2.4f)))).Pluck(0.005f).Add(Signal.Noise(0.02f, seed + 20).BandPass(2800f).Pluck(0.003f));
}
