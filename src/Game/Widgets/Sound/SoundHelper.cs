using System.Collections;
using Engine.Audio;

namespace MurvexHelper;

/// <summary>
/// Music with cross-fades, and effects by id. Effects that loop, can be stopped or follow each other take one of a few
/// single sources; all others share one, and whoever speaks has one for himself. The game's subclass says which clip an id names, how loud it is and whether it loops.
/// </summary>
public class SoundHelper : MonoSingleton<SoundHelper>
{
    // Seconds. Longer sounds are tunes, which would be out of tune with the music.
    private const float LongestVaried = 1.5f;

    // Seconds that a sound may outlive its scene: a click or a jingle is heard to its end, a cheering crowd is not.
    private const float Afterwards = 2f;

    public AudioSource m_bgm = null!;
    public AudioSource m_shareSfx = null!;
    public List<AudioSource> m_singleSfxes = [];

    /// <summary>Effects that follow each other. No other effect takes it in their pauses.</summary>
    public AudioSource m_voice = null!;

    /// <summary>Seconds of each fade of the music; 0 for none.</summary>
    public float m_bgmFadeInOutTime = 0.5f;

    // The takes of each sound; the one heard last comes first.
    private readonly Dictionary<int, List<AudioClip>> m_sfxClips = [];

    // Not the game's own chance: a race must not run otherwise because it is heard.
    protected readonly RandomSource m_variety = new(7);

    // Seconds after which each piece was left. From the beginning each time, only the first bars would ever be heard.
    private readonly Dictionary<int, float> m_leftBgms = [];
    private int m_playBgmId;
    private int m_wantedBgmId;
    private bool m_isPauseSfx;
    private Routine? m_coPlayBgm;
    private Routine? m_coPlaySfxCombine;

    /// <summary>The music that was started last; while the old one still fades out, it is the old one.</summary>
    public int playBgmId => m_playBgmId;

    public bool isPauseBgm => m_bgm.IsMuted;

    public bool isPauseSfx => m_isPauseSfx;

    /// <summary>Seconds between two effects that follow each other.</summary>
    protected virtual float pauseInCombine => 0.2f;

    public virtual void Dispose() => Dispose(true);

    public virtual string getClipPath(int soundId) => needOverride("getClipPath", "");

    public virtual string getClipName(int soundId) => needOverride("getClipName", "");

    public virtual float getVolume(int soundId) => 1f;

    public virtual bool isLoop(int soundId) => needOverride("isLoop", false);

    /// <summary>For the end of a scene: effects stop and their clips are let go. Music goes on, and one-shots that are soon over.</summary>
    public virtual void Dispose(bool disposing)
    {
        if (!disposing)
            return;

        stopCombine(null);
        m_shareSfx.StopOneShots(Afterwards);
        foreach (AudioSource source in m_singleSfxes)
            silence(source);

        var clips = new HashSet<object>(m_sfxClips.Values.SelectMany(static takes => takes));
        m_sfxClips.Clear();
        ResourceStore.ReleaseUnused(clips.Contains);
    }

    /// <summary>
    /// Changes the music, the old piece fading out first. The new one goes on where it was left, if it shall not begin anew.
    /// Nothing for the piece that was asked for last.
    /// </summary>
    public void playBgm(int soundId, bool isAnew = false)
    {
        if (soundId == 0 || soundId == m_wantedBgmId)
            return;

        leaveBgm();
        if (isAnew)
            m_leftBgms.Remove(soundId);
        m_wantedBgmId = soundId;
        m_coPlayBgm?.Stop();
        m_coPlayBgm = StartRoutine(coPlayBgm(soundId));
    }

    public void playBgm(eBgmId soundId, bool isAnew = false) => playBgm((int)soundId, isAnew);

    /// <summary>Lets the music fade to silence.</summary>
    public void fadeInBgm()
    {
        leaveBgm();
        m_wantedBgmId = 0;
        m_coPlayBgm?.Stop();
        m_coPlayBgm = StartRoutine(coLowerBgm());
    }

    /// <summary>Silences the music, which plays on unheard.</summary>
    public void setPauseBgm(bool isPause) => m_bgm.IsMuted = isPause;

    /// <summary>0 to 1, on top of the volume that each sound has.</summary>
    public void setVolume(AudioGroup group, float volume) => AudioOutput.Current?.SetVolume(group, volume);

    /// <summary>Switches effects off; looping ones go on where they were when they are switched on again.</summary>
    public void setPauseSfx(bool isPause)
    {
        m_isPauseSfx = isPause;
        if (isPause)
            m_shareSfx.StopOneShots();
        foreach (AudioSource source in m_singleSfxes.Append(m_voice))
        {
            if (isPause)
                source.Pause();
            else
                source.Resume();
        }
    }

    /// <summary>Plays an effect as its own row says: a looping one until it is stopped, any other once.</summary>
    public void playSfx(int soundId, bool isForce = false)
    {
        if (soundId == 0)
            return;

        if (isLoop(soundId))
            play(soundId, true, isForce);
        else
            playOneShot(soundId);
    }

    public void playOneShot(int soundId) => playOneShot(soundId, SoundPlace.Here);

    /// <summary>Never quite the same twice, as in life.</summary>
    public void playOneShot(int soundId, SoundPlace place)
    {
        if (soundId == 0 || m_isPauseSfx || !m_shareSfx.IsAlive() || chooseTake(soundId) is not { } clip)
            return;

        float volume = getVolume(soundId) * place.volume, speed = 1f;
        if (clip.Length < LongestVaried || place != SoundPlace.Here)
        {
            volume *= m_variety.Range(0.85f, 1f);
            speed = m_variety.Range(0.95f, 1.05f);
        }

        m_shareSfx.PlayOneShot(clip, volume, speed, place.pan);
    }

    /// <summary>
    /// Plays on a single source. When all are busy, isForce takes the first one's place. While effects are off, a loop waits
    /// until they are switched on.
    /// </summary>
    public void play(int soundId, bool isLoop, bool isForce = false) => play(soundId, isLoop, isForce, SoundPlace.Here);

    public void play(int soundId, bool isLoop, bool isForce, SoundPlace place)
    {
        if (soundId == 0 || (m_isPauseSfx && !isLoop) || findEmptySfxSource(isForce) is not { } source)
            return;

        play(source, soundId, isLoop, place);
        if (m_isPauseSfx)
            source.Pause();
    }

    /// <summary>How fast an effect runs that is playing on a single source; 1 as it was made.</summary>
    public void setSpeed(int soundId, float speed)
    {
        if (findSource(soundId) is { } source)
            source.Speed = speed;
    }

    public AudioSource? findEmptySfxSource(bool isForce)
    {
        if (m_singleSfxes.Count == 0)
        {
            if (Logx.isActive)
                Logx.error("Failed findSingleSfxSource, empty list");
            return null;
        }

        AudioSource? source = m_singleSfxes.Find(each => !isBusy(each)) ?? (isForce ? m_singleSfxes[0] : null);
        if (source is null && Logx.isActive)
            Logx.warn("sfx sound is all plyaing!");
        return source;
    }

    /// <summary>Plays sounds one after the other. A new row of them ends the one before, without its cbEnd.</summary>
    public void playCombine(List<int> soundIdList, Action? cbEnd = null, AudioGroup group = AudioGroup.Speech)
    {
        if (soundIdList.Count == 0 || m_isPauseSfx)
            return;

        stopCombine(null);
        m_voice.Group = group;
        m_coPlaySfxCombine = StartRoutine(coPlayCombine(soundIdList, cbEnd));
    }

    /// <summary>Seconds that <see cref="playCombine"/> takes for them.</summary>
    public float getCombineLength(List<int> soundIdList) =>
        soundIdList.Sum(soundId => getSfxClip(soundId) is { } clip ? clip.Length + pauseInCombine : 0f);

    public void stopCombine(List<int>? soundIdList)
    {
        m_coPlaySfxCombine?.Stop();
        silence(m_voice);
        foreach (int soundId in soundIdList ?? [])
            stop(soundId);
    }

    public void stop(int soundId)
    {
        if (findSource(soundId) is { } source)
            silence(source);
    }

    public bool isPlaying(int soundId) => findSource(soundId) is { IsPlaying: true };

    public bool isPlayingLoop(int soundId) => findSource(soundId) is { IsPlaying: true, Loop: true };

    /// <summary>Every single source is busy.</summary>
    public bool isPlayingSfx() => m_singleSfxes.TrueForAll(isBusy);

    public int getPlayingSfxCount(string clipName) =>
        m_singleSfxes.Count(source => isBusy(source) && getName(source.Clip!) == clipName);

    public string getSinglePlayingSfxNames() =>
        string.Join(',', m_singleSfxes.Where(isBusy).Select(static source => getName(source.Clip!)));

    public AudioClip? getSfxClip(int soundId)
    {
        if (m_sfxClips.TryGetValue(soundId, out List<AudioClip>? takes))
            return takes[0];
        if (loadClip(soundId) is not { } clip)
            return null;

        takes = [clip];
        while (AudioClip.Load($"{getClipPath(soundId)}.{takes.Count + 1}") is { } next)
            takes.Add(next);
        m_sfxClips.Add(soundId, takes);
        return clip;
    }

    /// <summary>Sounds that are often heard in a row have several takes: never the same twice.</summary>
    private AudioClip? chooseTake(int soundId)
    {
        AudioClip? last = getSfxClip(soundId);
        if (last is null || m_sfxClips[soundId] is not { Count: > 1 } takes)
            return last;

        int next = m_variety.Range(1, takes.Count);
        (takes[0], takes[next]) = (takes[next], last);
        return takes[0];
    }

    public AudioClip? getBgmClip(int soundId) => loadClip(soundId);

    public AudioClip? loadClip(int soundId)
    {
        string path = getClipPath(soundId);
        AudioClip? clip = string.IsNullOrEmpty(path) ? null : AudioClip.Load(path);
        if (clip is null && Logx.isActive)
            Logx.error("Failed load audio clip {0}", path);
        return clip;
    }

    /// <summary>Lets go of a clip's memory. Whoever plays it still hears it to its end.</summary>
    public static void unload(ref AudioClip? clip)
    {
        AudioClip? unloaded = clip;
        clip = null;
        if (unloaded is not null)
            ResourceStore.ReleaseUnused(asset => ReferenceEquals(asset, unloaded));
    }

    /// <summary>Time stands still while the game is minimised, and so does what it sounds of.</summary>
    protected override void OnApplicationPause(bool paused)
    {
        if (AudioOutput.Current is { } output)
            output.IsPaused = paused;
    }

    private void leaveBgm()
    {
        if (m_bgm.IsPlaying)
            m_leftBgms[m_playBgmId] = m_bgm.Place;
    }

    private IEnumerator coPlayBgm(int soundId)
    {
        if (!m_bgm.IsMuted)
            yield return coLowerBgm();

        m_playBgmId = soundId;
        float level = getVolume(soundId);
        m_bgm.Clip = loadClip(soundId);
        m_bgm.Loop = isLoop(soundId);
        bool isFading = !m_bgm.IsMuted && m_bgmFadeInOutTime > 0f;

        // Silent before it starts: the very first samples would be heard at full volume otherwise.
        m_bgm.Volume = isFading ? 0f : level;
        m_bgm.Play(m_leftBgms.GetValueOrDefault(soundId));
        if (!isFading)
            yield break;

        for (float volume = 0f; volume < level; volume += level / m_bgmFadeInOutTime * TimeHelper.smoothDeltaTime)
        {
            m_bgm.Volume = volume;
            yield return null;
        }

        m_bgm.Volume = level;
    }

    private IEnumerator coLowerBgm()
    {
        if (!m_bgm.IsPlaying || m_bgmFadeInOutTime <= 0f)
            yield break;

        float speed = m_bgm.Volume / m_bgmFadeInOutTime;
        while (m_bgm.Volume > 0f)
        {
            m_bgm.Volume -= speed * TimeHelper.smoothDeltaTime;
            yield return null;
        }

        m_bgm.Stop();
    }

    private IEnumerator coPlayCombine(List<int> soundIdList, Action? cbEnd)
    {
        foreach (int soundId in soundIdList)
        {
            // Effects were switched off meanwhile.
            if (m_isPauseSfx)
                break;

            // A missing clip is passed over: there is nothing to wait for.
            play(m_voice, soundId, isLoop: false, SoundPlace.Here);
            if (m_voice.Clip is { } clip)
                yield return Wait.Seconds(clip.Length + pauseInCombine);
        }

        cbEnd?.Invoke();
    }

    private void play(AudioSource source, int soundId, bool isLoop, SoundPlace place)
    {
        source.Loop = isLoop;
        source.Volume = getVolume(soundId) * place.volume;
        source.Pan = place.pan;
        source.Speed = 1f;
        source.Clip = chooseTake(soundId);
        source.Play();
    }

    private AudioSource? findSource(int soundId)
    {
        string name = getClipName(soundId);
        return m_singleSfxes.Find(isIt) ?? (isIt(m_voice) ? m_voice : null);

        bool isIt(AudioSource source) => source.Clip is { } clip && getName(clip) == name;
    }

    /// <summary>The same for all takes of a sound.</summary>
    private static string getName(AudioClip clip) => clip.Name.Split('.')[0];

    private static bool isBusy(AudioSource source) => source is { Clip: not null } and ({ IsPlaying: true } or { IsPaused: true });

    private static void silence(AudioSource source)
    {
        source.Stop();
        source.Clip = null;
    }

    private static T needOverride<T>(string operation, T nothing)
    {
        if (Logx.isActive)
            Logx.error("Need override {0}", operation);
        return nothing;
    }
}
