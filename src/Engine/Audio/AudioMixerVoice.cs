/*
 * Resamples one clip to the mixer's rate and adds it, panned and scaled, to a stereo block. The
 * setters and Silence only store volatile values; AddTo picks them up at the next block and glides
 * to the new volume. AudioMixer.Mix calls AddTo for each block and drops the voice once HasEnded
 * is true, so a silenced voice still gets one block to fade out.
 */
namespace Engine.Audio;

/// <summary>One clip in the mix. The game's thread sets it, the sound card's thread plays it.</summary>
internal sealed class AudioMixerVoice(AudioClip clip, Playback how) : IAudioVoice
{
    // Seconds. What lasts longer is a background, also where it does not loop.
    private const float Lasting = 5f;

    private readonly int _frameCount = clip.Samples.Length / clip.Channels;
    /// <summary>
    /// Panning only lowers the far side: at 0.5 the left plays at 0.5 and the right stays at 1.
    /// </summary>
    private readonly float _left = MathF.Min(1f - how.Pan, 1f);
    private readonly float _right = MathF.Min(1f + how.Pan, 1f);
    private volatile float _volume = how.Volume;
    private volatile float _speed = how.Speed;
    private volatile bool _isPaused;
    private volatile bool _isSilenced;

    // Below 0 until the first block tells how loud the group is.
    private float _heardVolume = -1f;
    /// <summary>
    /// Counted in frames, with a fraction. A start beyond the clip lands on its last frame, so the
    /// first read stays within the samples.
    /// </summary>
    private double _place = Math.Clamp(how.From * clip.SampleRate, 0f, (clip.Samples.Length / clip.Channels) - 1);

    public AudioClip Clip => clip;

    public AudioGroup Group => how.Group;

    public bool IsLooping => how.IsLooping;

    public bool HasEnded { get; private set; }

    /// <summary>How much of the clip has been played.</summary>
    public float Seconds => (float)(_place / clip.SampleRate);

    public bool IsSpeaking => Group == AudioGroup.Speech && !_isPaused && !_isSilenced;

    public bool MakesRoom => Group == AudioGroup.Music || (Group == AudioGroup.Effects && (IsLooping || clip.Length > Lasting));

    public float Volume { set => _volume = value; }

    public float Speed { set => _speed = value; }

    public bool IsPaused { set => _isPaused = value; }

    public void Silence() => _isSilenced = true;

    public void AddTo(Span<float> block, float share)
    {
        float goal = _isPaused || _isSilenced ? 0f : _volume * share;
        if (_heardVolume < 0f)
            _heardVolume = goal;
        // A pause first fades out over one block; after that the place stands still. Silenced
        // while paused, the voice ends here.
        if (_isPaused && _heardVolume == 0f)
        {
            HasEnded = _isSilenced;
            return;
        }

        // Clip frames per output frame: 22050 Hz at speed 1 gives 0.5.
        double step = (double)clip.SampleRate / AudioMixer.SampleRate * _speed;
        float glide = (goal - _heardVolume) * AudioMixer.Channels / block.Length;
        ReadOnlySpan<short> samples = clip.Samples;
        for (int i = 0; i + 1 < block.Length && !HasEnded; i += AudioMixer.Channels)
        {
            _heardVolume += glide;
            // The last frame blends into the first when looping, otherwise into itself.
            int frame = (int)_place, next = frame + 1 < _frameCount ? frame + 1 : IsLooping ? 0 : frame;
            float between = (float)(_place - frame), scale = _heardVolume / 32768f;
            frame *= clip.Channels;
            next *= clip.Channels;
            float left = float.Lerp(samples[frame], samples[next], between) * scale;
            float right = clip.Channels == 1 ? left : float.Lerp(samples[frame + 1], samples[next + 1], between) * scale;
            block[i] += left * _left;
            block[i + 1] += right * _right;
            MoveOn(step);
        }

        // Set exactly, since rounding in the glide could miss the 0 that the pause test needs.
        _heardVolume = goal;
        HasEnded |= _isSilenced;
    }

    private void MoveOn(double step)
    {
        _place += step;
        if (_place < _frameCount)
            return;

        // Keeps the fraction, so a loop has no jump: of 100 frames, 100.5 becomes 0.5.
        _place -= _frameCount;
        HasEnded = !IsLooping;
    }
}
