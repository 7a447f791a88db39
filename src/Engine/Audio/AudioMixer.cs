namespace Engine.Audio;

/// <summary>
/// Adds up everything that sounds, in stereo at 44.1 kHz. The sound card asks for samples from a thread of its own, so a
/// slow frame never tears the music. Volumes glide from one block to the next: nothing clicks.
/// </summary>
public sealed class AudioMixer : IAudioOutput
{
    public const int SampleRate = 44100;
    public const int Channels = 2;

    // Leaves room for several sounds at once before they have to be bent.
    private const float Headroom = 0.7f;

    private readonly Lock _lock = new();
    private readonly List<Voice> _voices = [];
    private readonly Echo _echo = new();
    private volatile bool _hasEcho;

    public bool HasEcho { set => _hasEcho = value; }

    public IAudioVoice? Play(AudioClip clip, float volume, bool isLooping)
    {
        if (clip.Samples.Length < clip.Channels)
            return null;

        var voice = new Voice(clip, volume, isLooping);
        lock (_lock)
            _voices.Add(voice);
        return voice;
    }

    /// <summary>Fills the block: left and right in turn, -1 to 1.</summary>
    public void Mix(Span<float> block)
    {
        block.Clear();
        lock (_lock)
        {
            foreach (Voice voice in _voices)
                voice.AddTo(block);
            _voices.RemoveAll(static voice => voice.HasEnded);
        }

        _echo.AddTo(block, _hasEcho);

        // Loud moments are bent softly instead of being cut off.
        foreach (ref float sample in block)
            sample = MathF.Tanh(sample * Headroom);
    }

    private sealed class Voice(AudioClip clip, float volume, bool isLooping) : IAudioVoice
    {
        private readonly int _frameCount = clip.Samples.Length / clip.Channels;
        private readonly double _step = (double)clip.SampleRate / SampleRate;
        private volatile float _volume = volume;
        private volatile bool _isPaused;
        private volatile bool _isSilenced;
        private float _heardVolume = volume;
        private double _place;

        public bool HasEnded { get; private set; }

        public float Volume { set => _volume = value; }

        public bool IsPaused { set => _isPaused = value; }

        public void Silence() => _isSilenced = true;

        public void AddTo(Span<float> block)
        {
            float goal = _isPaused || _isSilenced ? 0f : _volume;
            if (_isPaused && _heardVolume == 0f)
            {
                HasEnded = _isSilenced;
                return;
            }

            float glide = (goal - _heardVolume) * Channels / block.Length;
            for (int i = 0; i + 1 < block.Length && !HasEnded; i += Channels)
            {
                _heardVolume += glide;
                int frame = (int)_place;
                float between = (float)(_place - frame);
                for (int channel = 0; channel < Channels; channel++)
                    block[i + channel] += float.Lerp(Read(frame, channel), Read(frame + 1, channel), between) * _heardVolume;
                MoveOn();
            }

            _heardVolume = goal;
            HasEnded |= _isSilenced;
        }

        private void MoveOn()
        {
            _place += _step;
            if (_place < _frameCount)
                return;

            _place -= _frameCount;
            HasEnded = !isLooping;
        }

        private float Read(int frame, int channel)
        {
            if (frame >= _frameCount)
            {
                if (!isLooping)
                    return 0f;
                frame -= _frameCount;
            }

            return clip.Samples[frame * clip.Channels + Math.Min(channel, clip.Channels - 1)] / 32768f;
        }
    }
}
