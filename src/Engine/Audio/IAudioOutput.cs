namespace Engine.Audio;

/// <summary>What a sound belongs to. Each group has a volume of its own.</summary>
public enum AudioGroup
{
    Effects,
    Music,

    /// <summary>Somebody speaks: music and all that goes on for long make room, and only speech echoes.</summary>
    Speech,
}

/// <summary>How a clip is to be played.</summary>
/// <param name="Volume">0 to 1.</param>
/// <param name="IsLooping">It goes on until it is stopped.</param>
/// <param name="Group">Whose volume it follows.</param>
/// <param name="Speed">1 as recorded; twice as fast is an octave higher.</param>
/// <param name="Pan">-1 left, 1 right.</param>
/// <param name="From">Seconds of the clip that are left out.</param>
public readonly record struct Playback(
    float Volume = 1f, bool IsLooping = false, AudioGroup Group = AudioGroup.Effects, float Speed = 1f, float Pan = 0f, float From = 0f);

/// <summary>The sound card, seen from the game. Nothing waits for it: a machine without one plays the same game.</summary>
public interface IAudioOutput
{
    /// <summary>Starts a clip; null when it can't be heard.</summary>
    IAudioVoice? Play(AudioClip clip, in Playback how);

    /// <summary>0 to 1, for everything of a group, also what is already heard.</summary>
    void SetVolume(AudioGroup group, float volume);

    /// <summary>Speech sounds as in a large place.</summary>
    bool HasEcho { set; }

    /// <summary>Holds everything that sounds, which goes on from there afterwards.</summary>
    bool IsPaused { set; }
}

/// <summary>One sound that is being heard. It may end by itself; calls after that do nothing.</summary>
public interface IAudioVoice
{
    float Volume { set; }

    float Speed { set; }

    bool IsPaused { set; }

    void Silence();
}

/// <summary>Where sounds go; null keeps silent. The window's host sets it.</summary>
public static class AudioOutput
{
    public static IAudioOutput? Current { get; set; }
}
