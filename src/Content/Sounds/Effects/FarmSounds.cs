/*
 * Builds each sound by layering tones and filtered noise, then setting its level. Meadow and Rain
 * are loops: they close a bed of noise with Loop first, then lay single sounds over it with
 * HorseSounds.AddRound, which carries a tail past the end back to the beginning. The others play
 * once and collect their parts with Add, which changes the signal it is called on, so its result
 * may be dropped. Random choices come from sources with fixed seeds, and one more or one fewer
 * draw shifts all that follow.
 */
using Engine.Maths;

namespace Fernhoof.Content.Sounds.Effects;

/// <summary>The farm, its buildings and the weather.</summary>
internal static class FarmSounds
{
    /// <summary>A breeze, and birds that answer one another.</summary>
    public static Signal Meadow()
    {
        var dice = new RandomSource(21);
        const float length = 24f;
        // The noise is longer than length by the 2 seconds handed to Loop; change both together,
        // or the birds are no longer spread over the whole loop.
        var air = Signal.Noise(length + 2f, 21).BandPass(static t => 420f + (150f * MathF.Sin(t * 0.7f)) + (90f * MathF.Sin(t * 1.9f)), 0.6f)
            .Shape(static t => 0.5f + (0.25f * MathF.Sin(t * 0.52f)) + (0.2f * MathF.Sin(t * 1.31f)))
            .Loop(2f).Gain(0.5f);
        for (float at = 0.4f; at < length; at += dice.Range(0.9f, 2.6f))
        {
            // Used as loudness: a larger value is a louder bird, with a gain from 0.075 to 0.35.
            float distance = dice.Range(0.15f, 0.7f);
            HorseSounds.AddRound(air, Bird(dice).Room(0.5f, 1.2f), at, distance * 0.5f);
        }
        return air.Level(0.55f);
    }

    public static Signal Hammering()
    {
        var work = Signal.Silence(0.1f);
        // The time of a knock also sets its pitch: 1, 1.04 and 1.08. The last one ends at 0.54
        // seconds, before the chime at 0.62.
        foreach (var (at, strength) in (ReadOnlySpan<(float, float)>)[(0f, 0.8f), (0.2f, 1f), (0.4f, 0.9f)])
            work.Add(Knock(1f + (at * 0.2f)), at, strength);
        return work.Add(Chime.Run(0.07f, 0.7f, 0.6f, 12f, 19f), 0.62f, 0.7f).Room(0.15f, 0.5f).Level(0.7f);
    }

    public static Signal BuildingGrows()
    {
        var work = Signal.Silence(0.1f);
        // Pitch climbs from 0.85 to 1.2 and strength from 0.6 to 0.95; the sixth knock ends at
        // 0.79 seconds, just before the chime.
        for (int i = 0; i < 6; i++)
            work.Add(Knock(0.85f + (i * 0.07f)), i * 0.13f, 0.6f + (i * 0.07f));
        return work.Add(Chime.Run(0.08f, 1f, 0.7f, 7f, 12f, 16f, 19f, 24f), 0.8f).Room(0.22f, 0.9f).Level(0.72f);
    }

    /// <summary>The trainer's pea whistle.</summary>
    public static Signal Whistle() => Signal.Silence(0.1f).Add(Blow(0.16f)).Add(Blow(0.42f), 0.22f).Room(0.2f, 0.8f).Level(0.5f);

    public static Signal Bus()
    {
        // The engine climbs from 34 to 66 Hz in two seconds and then holds. The second tone stays
        // 0.7 Hz above its double, so the two drift against each other. The gear noise, from 700
        // to 1700 Hz, is added after the low pass at 480, which would swallow it.
        var engine = Signal.Tone(3.6f, static t => 34f + (16f * MathF.Min(t, 2f)), Waves.Saw)
            .Add(Signal.Tone(3.6f, static t => 68.7f + (32f * MathF.Min(t, 2f)), Waves.Saw), gain: 0.6f)
            .Add(Signal.Noise(3.6f, 31).LowPass(500f), gain: 0.35f)
            .LowPass(480f).Gain(0.6f)
            // Gears and tyres.
            .Add(Signal.Noise(3.6f, 35).BandPass(static t => 700f + (500f * MathF.Min(t, 2f)), 0.7f), gain: 1.7f)
            .Fade(0.5f, 1.4f);
        var horn = Signal.Tone(0.22f, static _ => 392f, Waves.Saw).Add(Signal.Tone(0.22f, static _ => 494f, Waves.Saw)).LowPass(2200f).Fade(0.01f, 0.05f);
        var air = Signal.Noise(0.6f, 32).HighPass(1800f).Pluck(0.12f, 0.02f);
        return engine.Add(horn, 0.5f, 0.22f).Add(horn, 0.8f, 0.22f).Add(air, 0.05f, 0.2f).Room(0.15f, 0.7f).Level(0.65f);
    }

    /// <summary>Now and then thunder rolls behind the hills.</summary>
    public static Signal Rain()
    {
        var dice = new RandomSource(41);
        const float length = 26f;
        var sheet = Signal.Noise(length + 1f, 41).HighPass(900f).LowPass(7500f).Gain(0.22f)
            .Add(Signal.Noise(length + 1f, 42).LowPass(420f), gain: 0.2f).Loop(1f);
        // About 100 drops a second over the 26 seconds; each rises in pitch by up to 18 percent.
        for (int i = 0; i < 2600; i++)
        {
            float pitch = dice.Range(900f, 4200f);
            HorseSounds.AddRound(sheet, Signal.Tone(0.03f, t => pitch * (1f + (6f * t))).Pluck(0.004f), dice.Range(0f, length), dice.Range(0.02f, 0.14f));
        }
        HorseSounds.AddRound(sheet, Thunder(43), 7f, 0.6f);
        HorseSounds.AddRound(sheet, Thunder(44), 18f, 0.35f);
        return sheet.Level(0.5f);
    }

    private static Signal Thunder(int seed)
    {
        var dice = new RandomSource(seed);
        var roll = Signal.Silence(5f);
        // Rumbles start within 3 seconds and last 1.6, so they end by 4.6 and fit into the 5
        // seconds of silence.
        for (int i = 0; i < 9; i++)
            roll.Add(Signal.Noise(1.6f, seed + i).LowPass(dice.Range(160f, 480f)).Fade(dice.Range(0.05f, 0.3f), 1.1f), dice.Range(0f, 3f), dice.Range(0.3f, 1f));
        return roll.Fade(0.2f, 2f);
    }

    /// <summary>
    /// Starts at 350 Hz times pitch and drops towards 190 within a few hundredths of a second,
    /// which makes it a blow and not a note.
    /// </summary>
    private static Signal Knock(float pitch) => Signal.Tone(0.14f, t => pitch * (190f + (160f * MathF.Exp(-t * 90f)))).Pluck(0.018f)
        .Add(Signal.Noise(0.05f, 33).BandPass(1700f * pitch, 1.4f).Pluck(0.006f), gain: 0.8f);

    /// <summary>
    /// Pitch and loudness swing together about 30 times a second (190 / 2π), so the whistle is
    /// loudest where it is highest.
    /// </summary>
    private static Signal Blow(float seconds) => Signal.Tone(seconds, static t => 2350f + (90f * MathF.Sin(t * 190f)))
        .Add(Signal.Noise(seconds, 34).BandPass(2500f, 3f), gain: 0.35f)
        .Shape(static t => 0.7f + (0.3f * MathF.Sin(t * 190f)))
        .Fade(0.012f, 0.05f);

    /// <summary>
    /// Draws from the caller's dice, so that each call gives another song.
    /// </summary>
    private static Signal Bird(RandomSource dice)
    {
        var song = Signal.Silence(0.05f);
        int notes = dice.Range(2, 7);
        float pitch = dice.Range(2300f, 4300f), bend = dice.Range(-0.35f, 0.5f), step = dice.Range(0.08f, 0.17f);
        for (int i = 0; i < notes; i++)
        {
            // A note fills at most 0.9 of its step, which leaves a gap before the next; bend makes
            // it glide down by up to 35 percent or up by up to 50.
            float length = step * dice.Range(0.5f, 0.9f), start = pitch * dice.Range(0.93f, 1.08f);
            song.Add(Signal.Tone(length, t => start * (1f + (bend * t / length))).Fade(length * 0.3f, length * 0.5f), i * step);
        }
        return song;
    }
}
