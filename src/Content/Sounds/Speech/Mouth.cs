/*
 * Filters air into speech, one sample at a time. Shape sets the pitches for a sound; then Ring
 * sends air through five resonators in a row, and Rush through a separate band filter. The filters
 * remember earlier samples, so one mouth belongs to one run of speech.
 */
namespace Fernhoof.Content.Sounds.Speech;

/// <summary>Rings at the pitches that a sound asks for.</summary>
internal sealed class Mouth
{
    private readonly Resonator[] m_rings = [new(), new(), new(), new(), new()];
    private readonly StateFilter m_teeth = new();

    public void Shape(in Phoneme sound)
    {
        m_rings[0].Tune(sound.First, 75f);
        m_rings[1].Tune(sound.Second, 95f);
        m_rings[2].Tune(sound.Third, 140f);
        m_rings[3].Tune(3450f, 230f);
        m_rings[4].Tune(4300f, 300f);
        // Sounds without a hiss have pitch 0; the filter is kept at 300 or more.
        m_teeth.Tune(MathF.Max(sound.HissPitch, 300f), 1.4f);
    }

    public float Ring(float air)
    {
        foreach (var ring in m_rings)
            air = ring.Feed(air);
        return air;
    }

    public float Rush(float air)
    {
        m_teeth.Feed(air);
        return m_teeth.Band * 0.8f;
    }

    private sealed class Resonator
    {
        private float m_gain;
        private float m_back;
        private float m_farBack;
        private float m_last;
        private float m_before;

        /// <summary>
        /// Leaves the last outputs alone, so the ringing carries over into the next sound. A
        /// greater width makes it die away faster.
        /// </summary>
        public void Tune(float hertz, float width)
        {
            m_farBack = -MathF.Exp(-MathF.Tau * width / Signal.Rate);
            m_back = 2f * MathF.Exp(-MathF.PI * width / Signal.Rate) * MathF.Cos(MathF.Tau * hertz / Signal.Rate);
            // Makes a steady input come out at its own strength, so that five in a row don't
            // change it.
            m_gain = 1f - m_back - m_farBack;
        }

        public float Feed(float input)
        {
            float output = (m_gain * input) + (m_back * m_last) + (m_farBack * m_before);
            m_before = m_last;
            m_last = output;
            return output;
        }
    }
}
