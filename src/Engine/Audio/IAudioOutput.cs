namespace Engine.Audio;

/// <summary>The sound card, seen from the game. Nothing waits for it: a machine without one plays the same game.</summary>
public interface IAudioOutput
{
    /// <summary>Starts a clip from its beginning; null when it can't be heard.</summary>
    IAudioVoice? Play(AudioClip clip, float volume, bool isLooping);

    /// <summary>Everything sounds as in a large place.</summary>
    bool HasEcho { set; }
}

/// <summary>One sound that is being heard. It may end by itself; calls after that do nothing.</summary>
public interface IAudioVoice
{
    float Volume { set; }

    bool IsPaused { set; }

    void Silence();
}

/// <summary>Where sounds go; null keeps silent. The window's host sets it.</summary>
public static class AudioOutput
{
    public static IAudioOutput? Current { get; set; }
}
