using Engine.Objects;

namespace Engine.Audio;

/// <summary>
/// Plays one clip that can be stopped, paused and faded, and any number of one-shots beside it. It counts a clip's time
/// itself, in real seconds, so that it says the same with and without a sound card. It falls silent with its object.
/// </summary>
public sealed class AudioSource : Component
{
    private readonly List<(IAudioVoice Voice, double End)> _oneShots = [];
    private IAudioVoice? _voice;
    private float _volume = 1f;
    private float _speed = 1f;
    private bool _isMuted;
    private bool _isStarted;
    private bool _isPaused;
    private double _startedAt;
    private double _pausedAt;

    public AudioClip? Clip { get; set; }

    /// <summary>Takes effect with the next <see cref="Play"/>.</summary>
    public bool Loop { get; set; }

    /// <summary>Takes effect with the next <see cref="Play"/>.</summary>
    public AudioGroup Group { get; set; }

    /// <summary>-1 left, 1 right. Takes effect with the next <see cref="Play"/>.</summary>
    public float Pan { get; set; }

    /// <summary>1 as recorded. Changes also what sounds already.</summary>
    public float Speed
    {
        get => _speed;
        set
        {
            _speed = value;
            if (_voice is not null)
                _voice.Speed = value;
        }
    }

    /// <summary>0 to 1; one-shots started later are scaled by it too.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0f, 1f);
            ApplyVolume();
        }
    }

    /// <summary>Silences the clip without touching its volume, so fades and mute don't undo each other.</summary>
    public bool IsMuted
    {
        get => _isMuted;
        set
        {
            _isMuted = value;
            ApplyVolume();
        }
    }

    /// <summary>False while paused, and once a clip without loop has ended.</summary>
    public bool IsPlaying => _isStarted && !_isPaused
        && (Loop || (Clip is { } clip && Time.UnscaledElapsed - _startedAt < clip.Length / _speed));

    /// <summary>It would go on with <see cref="Resume"/>.</summary>
    public bool IsPaused => _isPaused;

    /// <summary>Seconds from the beginning of the clip to what is heard now; 0 when nothing plays.</summary>
    public float Place => IsPlaying ? (float)((Time.UnscaledElapsed - _startedAt) * _speed % Clip!.Length) : 0f;

    /// <summary>Starts the clip, so many seconds after its beginning.</summary>
    public void Play(float from = 0f)
    {
        Stop();
        if (Clip is not { } clip || !IsActiveAndEnabled)
            return;

        _isStarted = true;
        _startedAt = Time.UnscaledElapsed - (from / _speed);
        _voice = AudioOutput.Current?.Play(clip, new Playback(HeardVolume, Loop, Group, _speed, Pan, from));
    }

    /// <summary>Plays a clip once beside whatever else sounds here. It can't be paused or faded, only ended: <see cref="StopOneShots"/>.</summary>
    public void PlayOneShot(AudioClip clip, float volume = 1f, float speed = 1f, float pan = 0f)
    {
        if (_isMuted || !IsActiveAndEnabled)
            return;

        double now = Time.UnscaledElapsed;
        _oneShots.RemoveAll(shot => shot.End <= now);
        if (AudioOutput.Current?.Play(clip, new Playback(volume * _volume, Group: Group, Speed: speed, Pan: pan)) is { } voice)
            _oneShots.Add((voice, now + (clip.Length / speed)));
    }

    /// <summary>Ends the one-shots that would be heard for longer than that.</summary>
    public void StopOneShots(float seconds = 0f)
    {
        double latest = Time.UnscaledElapsed + seconds;
        foreach ((IAudioVoice voice, double end) in _oneShots)
        {
            if (end > latest)
                voice.Silence();
        }

        _oneShots.RemoveAll(shot => shot.End > latest);
    }

    public void Stop()
    {
        _voice?.Silence();
        _voice = null;
        _isStarted = false;
        _isPaused = false;
    }

    /// <summary>Nothing for a source that is not playing.</summary>
    public void Pause()
    {
        if (!IsPlaying)
            return;

        _isPaused = true;
        _pausedAt = Time.UnscaledElapsed;
        if (_voice is not null)
            _voice.IsPaused = true;
    }

    /// <summary>Goes on where <see cref="Pause"/> stopped it.</summary>
    public void Resume()
    {
        if (!_isPaused)
            return;

        _isPaused = false;
        _startedAt += Time.UnscaledElapsed - _pausedAt;
        if (_voice is not null)
            _voice.IsPaused = false;
    }

    protected internal override void OnDisabled()
    {
        Stop();
        StopOneShots();
    }

    private float HeardVolume => _isMuted ? 0f : _volume;

    private void ApplyVolume()
    {
        if (_voice is not null)
            _voice.Volume = HeardVolume;
    }
}
