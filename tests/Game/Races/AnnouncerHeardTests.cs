/*
 * Measures how far the announcer's voice stands above the other sounds of a ridden race, and
 * whether he pauses. While the race runs, TwoCards takes the place of the audio output and plays
 * what the game starts into two mixers, one for the voice and one for the rest. After each frame,
 * listen mixes as much sound as the frame lasted and passes it to a Band per mixer, which yields a
 * level about every tenth of a second. The test then works on the collected pairs of levels.
 */
using Engine.Audio;
using Engine.Hosting;
using Fernhoof.Races;

namespace Fernhoof.Tests;

/// <summary>The announcer stands out from all that a race sounds of.</summary>
public class AnnouncerHeardTests
{
    // Where consonants lie, by which words are told apart.
    private const float Low = 1000f, High = 4000f;

    [Test]
    public void heIsHeardAboveTheRaceAndTakesBreath()
    {
        using var race = new RiddenRace();
        var card = new TwoCards();
        AudioOutput.Current = card;
        try
        {
            race.reach(eRaceCase.Run, 30f);
            while (race.phase == eRaceCase.Run)
            {
                race.host.Frame();
                // Mixes as many seconds as the frame lasted, so that sound and race stay in step.
                card.listen(HeadlessHost.FrameSeconds);
            }
        }
        finally
        {
            // The output is shared by the whole process, so it is given back even when the race
            // throws.
            AudioOutput.Current = null;
        }

        // What is softer is the end of a word, or its echo.
        float spoken = card.heard.Max(static moment => moment.voice) / 15f;
        // Sorted ratios in decibels: a voice of 0.2 over a rest of 0.05 gives about 12. With 200
        // moments, the checks read entry 100, the median, and entry 20, below which a tenth of
        // them lie.
        float[] apart = [.. card.heard.Where(moment => moment.voice > spoken).Select(static moment => 20f * MathF.Log10(moment.voice / moment.rest)).Order()];
        Assert.That(apart[apart.Length / 2], Is.GreaterThan(12f), "dB, in most moments");
        Assert.That(apart[apart.Length / 10], Is.GreaterThan(4f), "dB, hardly ever less");
        float longest = 0f, talk = 0f, silence = 0f;
        foreach ((float voice, _) in card.heard)
        {
            // A pause counts as a breath from the third quiet moment on, as 0.3 is above 0.25 and
            // 0.2 is not. Until then talk goes on growing, so gaps between words do not start it
            // anew.
            silence = voice > spoken ? 0f : silence + TwoCards.Moment;
            talk = silence > 0.25f ? 0f : talk + TwoCards.Moment;
            longest = MathF.Max(longest, talk);
        }

        Assert.That(longest, Is.LessThan(8f), "seconds without a breath");
    }

    /// <summary>Mixes the same sounds twice: the voice alone, and all others as they make room for it.</summary>
    private sealed class TwoCards : IAudioOutput
    {
        public const float Moment = 0.1f;

        private readonly AudioMixer m_voice = new(), m_rest = new();
        private readonly Band m_voiceBand = new(), m_restBand = new();
        private float m_time;

        public TwoCards()
        {
            m_voice.SetVolume(AudioGroup.Music, 0f);
            m_voice.SetVolume(AudioGroup.Effects, 0f);
        }

        public List<(float voice, float rest)> heard { get; } = [];

        public bool HasEcho { set => m_voice.HasEcho = value; }

        public bool IsPaused { set => m_voice.IsPaused = m_rest.IsPaused = value; }

        /// <summary>
        /// Speech is played into m_rest too, at volume 0, so that this mixer also has a speech
        /// voice for which the others make room. Null if either mixer gives no voice.
        /// </summary>
        public IAudioVoice? Play(AudioClip clip, in Playback how) =>
            m_voice.Play(clip, how) is { } first && m_rest.Play(clip, how with { Volume = how.Group == AudioGroup.Speech ? 0f : how.Volume }) is { } second ? new Both(first, second) : null;

        /// <summary>
        /// Volumes that the game asks for are dropped, as passing them on could undo the muting in
        /// the constructor.
        /// </summary>
        public void SetVolume(AudioGroup group, float volume)
        {
        }

        public void listen(float seconds)
        {
            // Truncated before it is multiplied by the channels, so the block holds whole samples
            // for each channel.
            float[] block = new float[(int)(seconds * AudioMixer.SampleRate) * AudioMixer.Channels];
            m_voice.Mix(block);
            m_voiceBand.add(block);
            m_rest.Mix(block);
            m_restBand.add(block);
            m_time += seconds;
            if (m_time < Moment)
                return;

            heard.Add((m_voiceBand.take(), m_restBand.take()));
            m_time = 0f;
        }
    }

    private sealed record Both(IAudioVoice First, IAudioVoice Second) : IAudioVoice
    {
        public float Volume { set => First.Volume = Second.Volume = value; }

        public float Speed { set => First.Speed = Second.Speed = value; }

        public bool IsPaused { set => First.IsPaused = Second.IsPaused = value; }

        public void Silence()
        {
            First.Silence();
            Second.Silence();
        }
    }

    /// <summary>How much of a sound lies between two pitches.</summary>
    private sealed class Band
    {
        /// <summary>
        /// Share of the difference that a one-pole low-pass filter takes over per sample. At 48000
        /// samples a second, 1000 Hz would give about 0.12 and 4000 Hz about 0.41.
        /// </summary>
        private static readonly float s_low = 1f - MathF.Exp(-MathF.Tau * Low / AudioMixer.SampleRate);
        private static readonly float s_high = 1f - MathF.Exp(-MathF.Tau * High / AudioMixer.SampleRate);

        /// <summary>
        /// The state of the filters runs on through take, which resets just the power and the
        /// count; starting from zero each time would add a jump to the next moment.
        /// </summary>
        private float m_below, m_beneath, m_within;
        private double m_power;
        private int m_count;

        public void add(float[] block)
        {
            for (int i = 0; i < block.Length; i += AudioMixer.Channels)
            {
                float sample = (block[i] + block[i + 1]) / 2f;
                m_below += (sample - m_below) * s_low;
                // Takes the low pitches out a second time, from what the first filter left, which
                // makes the cut steeper. The next line then smooths away what lies above High.
                m_beneath += (sample - m_below - m_beneath) * s_low;
                m_within += (sample - m_below - m_beneath - m_within) * s_high;
                m_power += m_within * m_within;
                m_count++;
            }
        }

        public float take()
        {
            // Root of the mean square. The count is at least 1, against a division by zero, and
            // the small addend keeps the ratio and its logarithm finite when a mixer is silent.
            float level = (float)Math.Sqrt(m_power / Math.Max(m_count, 1)) + 1e-6f;
            (m_power, m_count) = (0, 0);
            return level;
        }
    }
}
