namespace Engine.Audio;

/// <summary>
/// What a large place adds to a sound: four echoes that come back again and again, each time weaker and duller. It comes
/// and goes softly, and costs nothing while it is off.
/// </summary>
internal sealed class Echo
{
    private const float Share = 0.15f;
    private const float Return = 0.62f;
    private const float Dullness = 0.35f;

    // Seconds for the whole way between off and on.
    private const float Glide = 0.25f;

    // Samples. Primes, so that the echoes never fall together and ring; the right ear hears them a little later.
    private static readonly int[] s_delays = [2411, 2903, 3331, 3967];
    private const int RightDelay = 43;

    private readonly Line[] _lines = [.. from channel in Enumerable.Range(0, AudioMixer.Channels)
                                         from delay in s_delays
                                         select new Line(delay + (channel * RightDelay))];

    private float _share;

    public void AddTo(Span<float> block, bool isOn)
    {
        float goal = isOn ? Share : 0f;
        if (goal == 0f && _share == 0f)
            return;

        const float Step = Share / (Glide * AudioMixer.SampleRate);
        for (int i = 0; i + 1 < block.Length; i += AudioMixer.Channels)
        {
            _share = goal > _share ? MathF.Min(_share + Step, goal) : MathF.Max(_share - Step, goal);
            for (int channel = 0; channel < AudioMixer.Channels; channel++)
            {
                float sound = block[i + channel], echoes = 0f;
                for (int line = 0; line < s_delays.Length; line++)
                    echoes += _lines[(channel * s_delays.Length) + line].Pass(sound);
                block[i + channel] = sound + (echoes * _share);
            }
        }

        if (_share > 0f)
            return;
        foreach (Line line in _lines)
            line.Clear();
    }

    private sealed class Line(int delay)
    {
        private readonly float[] _samples = new float[delay];
        private int _place;
        private float _dull;

        public float Pass(float sound)
        {
            float echo = _samples[_place];
            _dull = float.Lerp(echo, _dull, Dullness);
            _samples[_place] = sound + (_dull * Return);
            _place = _place + 1 < _samples.Length ? _place + 1 : 0;
            return echo;
        }

        public void Clear()
        {
            Array.Clear(_samples);
            _dull = 0f;
        }
    }
}
