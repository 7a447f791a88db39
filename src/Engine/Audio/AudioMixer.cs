namespace Engine.Audio;

/// <summary>
/// Adds up everything that sounds, in stereo at 44.1 kHz. The sound card asks for samples from a thread of its own, so a
/// slow frame never tears the music. Volumes glide from one block to the next: nothing clicks.
/// </summary>
public sealed class AudioMixer : IAudioOutput
{
    public const int SampleRate = 44100;
    public const int Channels = 2;

    /// <summary>More one-shots at once are a noise in which nobody misses another.</summary>
    public const int MostOneShots = 24;

    // Leaves room for several sounds at once before they have to be bent.
    private const float Headroom = 0.7f;

    // Who speaks stands before all others.
    private const float SpeechGain = 1.25f;

    // The same clip started twice within so many seconds is one sound, only louder.
    private const float Together = 0.04f;

    private readonly Lock _lock = new();
    private readonly List<AudioMixerVoice> _voices = [];
    private readonly float[] _groupVolumes = [1f, 1f, 1f];
    private readonly Echo _echo = new();
    private readonly SpeechRoom _room = new();
    private float[] _speech = [];
    private volatile bool _hasEcho;
    private volatile bool _isPaused;
    private float _heardVolume = 1f;

    public bool HasEcho { set => _hasEcho = value; }

    public bool IsPaused { set => _isPaused = value; }

    public IAudioVoice? Play(AudioClip clip, in Playback how)
    {
        if (clip.Samples.Length < clip.Channels)
            return null;

        var voice = new AudioMixerVoice(clip, how);
        lock (_lock)
        {
            if (how is { IsLooping: false, Group: AudioGroup.Effects } && IsTooMuch(clip))
                return null;
            _voices.Add(voice);
        }

        return voice;
    }

    public void SetVolume(AudioGroup group, float volume)
    {
        lock (_lock)
            _groupVolumes[(int)group] = Math.Clamp(volume, 0f, 1f);
    }

    /// <summary>Fills the block: left and right in turn, -1 to 1.</summary>
    public void Mix(Span<float> block)
    {
        block.Clear();
        float goal = _isPaused ? 0f : 1f, glide = (goal - _heardVolume) / block.Length;
        if (goal == 0f && _heardVolume == 0f)
            return;
        if (_speech.Length < block.Length)
            _speech = new float[block.Length];
        Span<float> speech = _speech.AsSpan(0, block.Length);
        speech.Clear();

        lock (_lock)
        {
            float loudness = _voices.Exists(static voice => voice.IsSpeaking) ? _groupVolumes[(int)AudioGroup.Speech] : 0f;
            float room = _room.Next(loudness, (float)block.Length / Channels / SampleRate);
            foreach (AudioMixerVoice voice in _voices)
            {
                float share = _groupVolumes[(int)voice.Group] * (voice.MakesRoom ? room : voice.Group == AudioGroup.Speech ? SpeechGain : 1f);
                voice.AddTo(voice.Group == AudioGroup.Speech ? speech : block, share);
            }

            _voices.RemoveAll(static voice => voice.HasEnded);
        }

        _echo.AddTo(speech, _hasEcho);

        // Loud moments are bent softly instead of being cut off.
        for (int i = 0; i < block.Length; i++)
            block[i] = MathF.Tanh((block[i] + speech[i]) * Headroom) * (_heardVolume + (glide * i));
        _heardVolume = goal;
    }

    private bool IsTooMuch(AudioClip clip)
    {
        int oneShots = 0;
        foreach (AudioMixerVoice voice in _voices)
        {
            if (voice.IsLooping || voice.Group != AudioGroup.Effects)
                continue;
            if (++oneShots >= MostOneShots || (voice.Clip == clip && voice.Seconds < Together))
                return true;
        }

        return false;
    }

    /// <summary>How loud the rest may be while somebody speaks.</summary>
    private sealed class SpeechRoom
    {
        private const float Lowered = 0.24f;
        private const float SecondsDown = 0.1f;

        // Slower than the pauses between his words: the music must not pump.
        private const float SecondsUp = 0.8f;

        private float _volume = 1f;

        /// <param name="loudness">Of the speech, 0 to 1: who has turned it down needs less room for it.</param>
        /// <param name="seconds">Since the last call.</param>
        public float Next(float loudness, float seconds)
        {
            float goal = float.Lerp(1f, Lowered, loudness);
            return _volume = goal < _volume
                ? MathF.Max(_volume - ((1f - Lowered) * seconds / SecondsDown), goal)
                : MathF.Min(_volume + ((1f - Lowered) * seconds / SecondsUp), goal);
        }
    }
}
