using Engine.Audio;

namespace Fernhoof;

/// <summary>Sounds by their rows in the sound table, and those that a horse makes all the time.</summary>
public class GameSoundHelper : SoundHelper
{
    /// <summary>Switched on where walls throw the sound back.</summary>
    public ReverbZone? m_reverbZone;

    public static GameSoundHelper getInstance() => getInstance<GameSoundHelper>();

    /// <summary>Plays an effect, or starts one that loops; nothing before the sounds are there.</summary>
    public static void post(eSfxId soundId)
    {
        if (!isNullInstance())
            instance.playSfx((int)soundId);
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
    public void playHorseIdle01Sfx()
    {
        int count = getPlayingSfxCount(eSfxId.Horse_Idle_01);
        if (Logx.isActive)
            Logx.trace("--------------> horse 01 playing count {0}", count);

        // On a source of its own: those that share one can't be counted.
        if (count < GameSettings.instance.sound.maxPlayingIdle01Count)
            play((int)eSfxId.Horse_Idle_01, isLoop: false);
    }

    public void playGallopSfx()
    {
        playOneShot(eSfxId.Horse_Galloping_01);
        playOneShot(eSfxId.Horse_Galloping_02);
    }

    public void stopGallopSfx()
    {
        stop(eSfxId.Horse_Galloping_01);
        stop(eSfxId.Horse_Galloping_02);
    }

    public void setEnableReverbZone(bool isEnabled)
    {
        if (m_reverbZone.IsAlive())
            m_reverbZone.Enabled = isEnabled;
    }

    private static SoundRow? findRow(int soundId) => GameTableHelper.instance.getRow<SoundRow>(eTable.Sound, soundId);
}
