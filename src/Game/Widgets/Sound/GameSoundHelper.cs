using System.Numerics;
using Engine.Audio;

namespace Fernhoof.Widgets;

/// <summary>Sounds by their rows in the sound table, and those that a horse makes all the time.</summary>
public class GameSoundHelper : SoundHelper
{
    // Metres a second at which the gallop was made.
    private const float RecordedPace = 17f;

    // Seconds from one nicker to the next. All horses of a stable at once are a noise, and one that never ends tires.
    private const float LeastBetweenNickers = 3f;
    private const float MostBetweenNickers = 7f;

    private static readonly eSfxId[] s_gallop = [eSfxId.Horse_Galloping_01, eSfxId.Horse_Galloping_02, eSfxId.Horse_Galloping_Race];

    private float m_gallopSpeed = 1f;
    private bool m_isFieldFar;
    private double m_nextNicker;

    /// <summary>Switched on where walls throw the sound back.</summary>
    public ReverbZone? m_reverbZone;

    // One sentence, though it is put together from pieces.
    protected override float pauseInCombine => 0.03f;

    public static GameSoundHelper getInstance() => getInstance<GameSoundHelper>();

    /// <summary>Plays an effect, or starts one that loops; nothing before the sounds are there.</summary>
    public static void post(eSfxId soundId)
    {
        if (!isNullInstance())
            instance.playSfx((int)soundId);
    }

    /// <summary>The same, heard from where it is made.</summary>
    public static void post(eSfxId soundId, Vector3 position)
    {
        if (!isNullInstance())
            instance.playOneShot((int)soundId, SoundPlace.of(position));
    }

    /// <summary>A horse greets whoever is there, unless another one has just done so.</summary>
    public static void nicker(Vector3 position)
    {
        if (isNullInstance() || getInstance() is not { } sounds || sounds.Time.UnscaledElapsed < sounds.m_nextNicker)
            return;

        sounds.m_nextNicker = sounds.Time.UnscaledElapsed + sounds.m_variety.Range(LeastBetweenNickers, MostBetweenNickers);
        sounds.playOneShot((int)eSfxId.Horse_Idle_02, SoundPlace.of(position));
    }

    public override string getClipPath(int soundId) =>
        findRow(soundId) is { } row ? GameTableHelper.instance.getResourcePath(row.resourceId) ?? "" : "";

    public override string getClipName(int soundId) =>
        findRow(soundId) is { } row ? GameTableHelper.instance.getResourceName(row.resourceId) ?? "" : "";

    public override float getVolume(int soundId) => findRow(soundId)?.volume ?? 0f;

    public override bool isLoop(int soundId) => findRow(soundId)?.isLoop ?? false;

    public void playOneShot(eSfxId soundId, bool isForce = false) => playSfx((int)soundId, isForce);

    public void stop(eSfxId soundId) => stop((int)soundId);

    public int getPlayingSfxCount(eSfxId soundId) => getPlayingSfxCount(getClipName((int)soundId));

    /// <summary>A horse snorts, unless enough of them do already.</summary>
    public void playHorseIdle01Sfx(Vector3 position)
    {
        int count = getPlayingSfxCount(eSfxId.Horse_Idle_01);
        if (Logx.isActive)
            Logx.trace("--------------> horse 01 playing count {0}", count);

        // On a source of its own: those that share one can't be counted.
        if (count < GameSettings.instance.sound.maxPlayingIdle01Count)
            play((int)eSfxId.Horse_Idle_01, isLoop: false, isForce: false, SoundPlace.of(position));
    }

    /// <summary>The player's horse, its breath, and the field around it.</summary>
    public void playGallopSfx()
    {
        foreach (eSfxId sound in s_gallop)
            playOneShot(sound);
    }

    public void stopGallopSfx()
    {
        foreach (eSfxId sound in s_gallop)
            stop(sound);
        setFieldFar(false);
    }

    /// <summary>The rumble of a field that runs on the far side of the course.</summary>
    public void setFieldFar(bool isFar)
    {
        if (isFar == m_isFieldFar)
            return;

        m_isFieldFar = isFar;
        if (isFar)
            playOneShot(eSfxId.Horses_Run_far);
        else
            stop(eSfxId.Horses_Run_far);
    }

    /// <summary>Hooves fall as fast as the horse runs.</summary>
    public void setGallopPace(float metresPerSecond)
    {
        float speed = Math.Clamp(metresPerSecond / RecordedPace, 0.75f, 1.25f);
        if (MathF.Abs(speed - m_gallopSpeed) < 0.01f)
            return;

        m_gallopSpeed = speed;
        foreach (eSfxId sound in s_gallop)
            setSpeed((int)sound, speed);
    }

    public void setEnableReverbZone(bool isEnabled)
    {
        if (m_reverbZone.IsAlive())
            m_reverbZone.Enabled = isEnabled;
    }

    private static SoundRow? findRow(int soundId) => GameTableHelper.instance.getRow<SoundRow>(eTable.Sound, soundId);
}
