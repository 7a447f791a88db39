/*
 * Composes the sounds of a race day: the start, the stand, the brass tunes and the small signals
 * for points. The stand is built from two helpers, Voices and Clapping, which lay many small
 * random sounds into one long signal; Cheer and Applause mix both. Tunes are lists of note, time
 * and length that a loop hands to Brass. Add works on the signal it is called on, which is why the
 * loops can drop its result. Every random draw comes from a dice with a seed, so the order of
 * draws is part of the sound.
 */
using Engine.Maths;

namespace Fernhoof.Content.Sounds.Effects;

/// <summary>Gate, crowd, points and fanfares.</summary>
internal static class RaceSounds
{
    /// <summary>A bell, magnets that let go, and all doors at once.</summary>
    public static Signal Gate()
    {
        var doors = Signal.Silence(0.1f);
        // Nine doors, 8 ms apart, from 0.05 to 0.05 + 8 * 0.008 = 0.114 s, so they are heard as
        // one rattling blow. Pitch and noise differ with i, so that no two doors are alike.
        for (int i = 0; i < 9; i++)
            doors.Add(Signal.Noise(0.12f, 60 + i).BandPass(500f + (i * 170f), 1.5f).Pluck(0.016f).Add(Signal.Tone(0.2f, _ => 310f + (i * 41f)).Pluck(0.03f), gain: 0.4f), 0.05f + (i * 0.008f), 0.6f);
        var bell = Signal.Silence(0.1f);
        // The index only changes the noise of the stroke; the tones of the bell stay the same for
        // all nine.
        for (int i = 0; i < 9; i++)
            bell.Add(Stroke(i), i * 0.07f);
        // The bell starts at 0.02 s, just ahead of the first door at 0.05 s, and rings on over the
        // doors at half gain.
        return doors.Add(bell, 0.02f, 0.5f).Room(0.25f, 0.9f).Level(0.8f);
    }

    /// <summary>A stand full of people who talk.</summary>
    public static Signal Crowd() => Voices(13f, 130, 0.75f, 71).Round(static people => people.Add(new Signal([.. people.Samples]).HighPass(1900f), gain: 1.6f)).Level(0.5f);

    /// <summary>The same people when the field comes down the straight: loudest as the first reaches the line.</summary>
    public static Signal Cheer()
    {
        // Both numbers steer all that follows: whistles fall between 5 s before and 3 s after the
        // line, clapping opens 1 s before it, and the loudness peaks on it.
        const float seconds = 19f, line = 12.5f;
        var people = Voices(seconds + 1f, 300, 1.45f, 72);
        people.Add(Signal.Noise(seconds, 73).BandPass(1300f, 0.7f).Shape(static t => 0.7f + (0.3f * MathF.Sin(t * 5.1f))), gain: 0.5f);
        var dice = new RandomSource(74);
        for (int i = 0; i < 9; i++)
        {
            // Two fingers in the mouth: up, and a long way down, with much air.
            float pitch = dice.Range(1900f, 2600f), length = dice.Range(0.4f, 0.7f);
            // The whistle climbs from 0.75 to 1.05 of its pitch in the first 0.3 of its length,
            // then sinks from about 1.04 to 0.65. The two halves nearly meet, so no jump is heard;
            // change them together.
            people.Add(Signal.Tone(length, t => pitch * (t < length * 0.3f ? 0.75f + (t / length) : 1.2f - (0.55f * t / length)))
                .Add(Signal.Noise(length, 90 + i).BandPass(pitch, 4f), gain: 0.8f).Fade(0.04f, 0.15f), dice.Range(line - 5f, line + 3f), 0.08f);
        }
        // The outer Shape works on the whole mix: 0.1 at the start, about 0.3 at 6.25 s, 1 at the
        // line. It holds for 2 s, then falls to 0.5 by 16.5 s, before the last 2.8 s fade out.
        return people.Add(Clapping(seconds, 200, 75).Shape(static t => t > line - 1f ? 1f : 0.3f), gain: 0.7f)
            .Shape(static t => t < line ? 0.1f + (0.9f * MathF.Pow(t / line, 2.2f)) : 1f - (0.25f * Math.Clamp(t - line - 2f, 0f, 2f)))
            .Fade(0.9f, 2.8f).Room(0.2f, 1.2f).Level(0.75f);
    }

    /// <summary>A rocket bursts high above the goal; its stars crackle down.</summary>
    public static Signal Firework()
    {
        var dice = new RandomSource(85);
        var burst = Signal.Tone(0.5f, static t => 48f + (70f * MathF.Exp(-t * 30f))).Pluck(0.07f)
            .Add(Signal.Noise(0.6f, 86).LowPass(static t => 1800f * MathF.Exp(-t * 6f)).Pluck(0.07f, 0.001f), gain: 3f);
        // The power of 1.5 crowds the sparks towards the beginning: a draw of 0.5 gives 0.3 + 1.1
        // * 0.354 = 0.69 s instead of 0.85 s. Each turn draws pitch, time and strength in this
        // order, and one more draw would change all later sparks.
        for (int i = 0; i < 70; i++)
            burst.Add(Signal.Noise(0.012f, 100 + i).BandPass(dice.Range(1800f, 5500f)).Pluck(0.0025f, 0.0005f), 0.3f + (1.1f * MathF.Pow(dice.Value, 1.5f)), dice.Range(0.4f, 2.4f));
        return burst.Room(0.3f, 1.6f).Level(0.7f);
    }

    public static Signal Applause() => Clapping(4.2f, 170, 76).Add(Voices(4.2f, 40, 1.3f, 77), gain: 0.4f).Fade(0.25f, 1.8f).Room(0.2f, 0.9f).Level(0.65f);

    public static Signal Fanfare()
    {
        var tune = Signal.Silence(0.1f);
        foreach (var (note, at, length) in (ReadOnlySpan<(float, float, float)>)
            [(7f, 0f, 0.14f), (7f, 0.16f, 0.14f), (7f, 0.32f, 0.14f), (12f, 0.48f, 0.4f), (11f, 0.92f, 0.16f), (12f, 1.1f, 0.16f), (14f, 1.28f, 0.24f), (16f, 1.56f, 1.1f)])
        {
            tune.Add(Brass.Note(note, length), at, 0.8f);
            tune.Add(Brass.Note(note - 5f, length), at, 0.4f);
        }
        // This chord and the glitter below belong under the last note of the tune, which starts at
        // 1.56 s; if that moves, they must move too.
        foreach (float note in (ReadOnlySpan<float>)[0f, 4f, 7f, 12f])
            tune.Add(Brass.Note(note, 1.1f), 1.56f, 0.4f);
        return tune.Add(RewardSounds.Glitter(1.3f, 78), 1.6f, 0.25f).Room(0.3f, 1.3f).Level(0.75f);
    }

    /// <summary>Not among the first: a few warm notes for the way home.</summary>
    public static Signal KindWords()
    {
        var tune = Signal.Silence(0.1f);
        foreach (var (note, at, length) in (ReadOnlySpan<(float, float, float)>)
            [(7f, 0f, 0.3f), (9f, 0.34f, 0.3f), (4f, 0.68f, 0.55f), (5f, 1.3f, 0.3f), (2f, 1.64f, 0.3f), (0f, 1.98f, 1.1f)])
        {
            tune.Add(Brass.Note(note, length), at, 0.6f);
        }
        // Again the chord enters with the last note, at 1.98 s, and has the same length.
        foreach (float note in (ReadOnlySpan<float>)[-12f, -5f, 4f])
            tune.Add(Brass.Note(note, 1.1f), 1.98f, 0.3f);
        return tune.LowPass(3000f).Room(0.3f, 1.2f).Level(0.6f);
    }

    /// <summary>The bugler calls the runners to the start.</summary>
    public static Signal CallToPost()
    {
        var tune = Signal.Silence(0.1f);
        float at = 0f;
        foreach (var (note, beats) in (ReadOnlySpan<(float, float)>)
            [(0f, 1f), (5f, 1f), (9f, 1f), (12f, 2f), (9f, 1f), (12f, 1f), (9f, 1f), (5f, 2f), (5f, 1f), (9f, 1f), (12f, 1f), (9f, 1f), (5f, 1f), (0f, 1f), (5f, 4f)])
        {
            // A beat is 0.13 s. Each note stops 0.015 s short of its time, so that the same note
            // twice in a row, as 5 and 5 in the middle, is heard as two. The tune has 20 beats,
            // 2.6 s.
            tune.Add(Brass.Note(note, (beats * 0.13f) - 0.015f), at);
            at += beats * 0.13f;
        }
        return tune.Room(0.35f, 1.4f).Level(0.65f);
    }

    /// <summary>
    /// Two clacks, the second 0.065 s later and lower. The pitch is a factor on all the
    /// frequencies, with 1 as the plain sound; the timing does not follow it.
    /// </summary>
    public static Signal Shutter(float pitch) => Signal.Noise(0.025f, 81).BandPass(3100f * pitch, 1.2f).Pluck(0.004f)
        .Add(Signal.Tone(0.03f, _ => 900f * pitch).Pluck(0.004f), gain: 0.5f)
        .Add(Signal.Noise(0.05f, 82).BandPass(1900f * pitch, 1.2f).Pluck(0.008f), 0.065f)
        .Level(0.65f);

    public static Signal PointAppears() => Signal.Tone(0.2f, static t => 480f + (1900f * t)).Fade(0.02f, 0.13f).Add(Chime.Note(19f, 0.3f), 0.07f, 0.5f).Level(0.5f);

    public static Signal PointTaken() => Chime.Run(0.05f, 0.4f, 0.6f, 14f, 21f).Level(0.65f);

    public static Signal PointPerfect() => Chime.Run(0.05f, 0.8f, 1f, 14f, 18f, 21f, 26f).Add(RewardSounds.Glitter(0.7f, 83), 0.12f, 0.3f).Room(0.2f, 0.8f).Level(0.7f);

    /// <summary>
    /// The tone sinks from 300 to about 153 Hz, close to an octave.
    /// </summary>
    public static Signal PointMissed() => Signal.Tone(0.28f, static t => 300f * MathF.Exp(-t * 2.4f), Waves.Hollow).LowPass(950f).Fade(0.01f, 0.16f).Level(0.55f);

    /// <summary>
    /// Go sounds at 1568 Hz, twice this tone, so the start is heard as the octave above the count;
    /// keep the two in step.
    /// </summary>
    public static Signal Count() => Signal.Tone(0.16f, static _ => 784f, Waves.Hollow).LowPass(2800f).Fade(0.004f, 0.08f).Add(HorseSounds.Hoof(1.2f, 84), gain: 0.5f).Level(0.6f);

    public static Signal Go() => Signal.Tone(0.6f, static _ => 1568f, Waves.Hollow).LowPass(4200f).Fade(0.004f, 0.4f).Add(Brass.Note(12f, 0.5f), gain: 0.5f).Add(Brass.Note(19f, 0.5f), gain: 0.4f).Room(0.2f, 0.6f).Level(0.7f);

    public static Signal BetPoint() => Chime.Run(0.07f, 0.6f, 0.8f, 12f, 19f, 16f, 24f).Level(0.65f);

    // The tones of a bell are no multiples of one another.
    private static Signal Stroke(int seed)
    {
        var bell = Signal.Noise(0.02f, seed + 1).HighPass(2500f).Pluck(0.002f, 0.0005f).Gain(0.4f);
        // The Pluck time is divided by the tone, so higher partials die sooner: 0.09 s for the
        // lowest, about 0.022 s for 4.07.
        foreach (var (tone, gain) in (ReadOnlySpan<(float, float)>)[(1f, 0.7f), (1.51f, 0.5f), (2.09f, 1f), (2.74f, 0.5f), (4.07f, 0.3f)])
            bell.Add(Signal.Tone(0.3f, _ => 740f * tone).Pluck(0.09f / tone, 0.001f), gain: gain);
        return bell;
    }

    // Each voice is a throat with two ever changing vowels; together they are a murmur without words.
    private static Signal Voices(float seconds, int count, float excitement, int seed)
    {
        var dice = new RandomSource(seed);
        // The signal is made this much longer than asked, and the same length is given to Loop at
        // the end; both uses must agree.
        const float overlap = 0.8f;
        var people = Signal.Silence(seconds + overlap);
        for (int i = 0; i < count; i++)
        {
            // The latest start leaves 0.3 + 0.8 = 1.1 s, just the longest length drawn, so a voice
            // ends within the signal; Min keeps this true if one of the numbers changes. The
            // length asked for must be above 0.3 s.
            float at = dice.Range(0f, seconds - 0.3f), length = MathF.Min(dice.Range(0.35f, 1.1f), seconds + overlap - at);
            // Excitement lifts the pitch in full, the first vowel band by its root only and the
            // second not at all: 1.45 makes 1.45, 1.2 and 1.
            float pitch = dice.Range(105f, 240f) * excitement, first = dice.Range(350f, 820f) * MathF.Sqrt(excitement), second = dice.Range(1000f, 2100f);
            float syllables = dice.Range(3.5f, 6f), turn = dice.Range(0f, 6f);
            var throat = Signal.Tone(length, t => pitch * (1f + (0.12f * MathF.Sin((t * 4f) + turn))), Waves.Saw).Add(Signal.Noise(length, seed + i), gain: 0.3f);
            // A copy, taken before the next statement filters the throat, so that both vowel bands
            // are cut from the same full voice.
            var upper = new Signal([.. throat.Samples]).BandPass(t => second * (1f + (0.25f * MathF.Sin((t * 9f) + turn))), 3f).Gain(0.5f);
            // The sine is folded to positive, which gives the drawn number of syllables a second;
            // the floor of 0.25 keeps a voice from breaking off between them.
            people.Add(throat.BandPass(t => first * (1f + (0.3f * MathF.Sin((t * 7f) + turn))), 3f).Add(upper)
                .Shape(t => 0.25f + (0.75f * MathF.Abs(MathF.Sin((t * syllables * MathF.PI) + turn)))).Fade(0.08f, 0.2f), at, dice.Range(0.15f, 0.6f));
        }
        return people.Add(Signal.Noise(people.Seconds, seed).BandPass(520f * excitement, 0.6f), gain: 0.16f).Loop(overlap);
    }

    private static Signal Clapping(float seconds, int hands, int seed)
    {
        var dice = new RandomSource(seed);
        var claps = Signal.Silence(seconds);
        for (int i = 0; i < hands; i++)
        {
            float pace = dice.Range(0.19f, 0.3f), pitch = dice.Range(800f, 2000f), loud = dice.Range(0.05f, 0.4f);
            var clap = Signal.Noise(0.03f, seed + i).BandPass(pitch, 1.6f).Pluck(0.005f);
            // Each pair of hands keeps its own pace, give or take 6 percent, so the crowd never
            // falls into step. Stopping 0.05 s early leaves room for the 0.03 s clap.
            for (float at = dice.Range(0f, 0.5f); at < seconds - 0.05f; at += pace * dice.Range(0.94f, 1.06f))
                claps.Add(clap, at, loud);
        }
        return claps;
    }
}
