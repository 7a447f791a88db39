/*
 * Keeps the player's options in memory and in PreferenceStore, and passes them on to sound, screen
 * and graphics. initialize has to run first: until then the fields hold their starting values and
 * not the stored ones. After that a setter stores the choice and, where something must react at
 * once, tells it. Volumes and full screen have no field here and are read from the store.
 */
using Engine.Audio;
using Fernhoof.Client;
using Fernhoof.Services;

namespace MurvexHelper;

/// <summary>What the player chose in the options. A change is stored and takes effect at once.</summary>
public class OptionHelper : NonMonoSingleton<OptionHelper>
{
    private bool m_isBgmOn = true;
    private bool m_isSfxOn = true;
    private bool m_isRaceCameraOn = true;
    private bool m_isVibrationOn = true;
    private eGraphicQuality m_graphicQuality = eGraphicQuality.Medium;

    public bool isBgmOn => m_isBgmOn;

    public bool isSfxOn => m_isSfxOn;

    public bool isRaceCameraOn => m_isRaceCameraOn;

    public bool isVibrationOn => m_isVibrationOn;

    public eGraphicQuality graphicQuality => m_graphicQuality;

    /// <summary>Reads the stored options and applies them.</summary>
    public virtual void initialize()
    {
        // Goes first, because the pauses and the picture quality below are taken from the fields
        // it fills.
        getPrefValues();
        pauseBgm();
        pauseSfx();
        foreach (AudioGroup group in Enum.GetValues<AudioGroup>())
            applyVolume(group, getVolume(group));
        GameHelper.setQualitySettings(m_graphicQuality);
        // Full screen is off until it has been chosen, unlike the flags that go through read.
        Screen.AskForFull(PreferenceStore.Current.GetInt(PlayerPrefsKey.FullScreen, 0) == 1);
    }

    public void setFullScreen(bool on)
    {
        store(PlayerPrefsKey.FullScreen, on);
        Screen.AskForFull(on);
    }

    public void setBgmOn(bool on)
    {
        // The field is assigned inside the call, before pauseBgm reads it.
        store(PlayerPrefsKey.Bgm, m_isBgmOn = on);
        pauseBgm();
    }

    public void setSfxOn(bool on)
    {
        store(PlayerPrefsKey.Sfx, m_isSfxOn = on);
        pauseSfx();
    }

    /// <summary>0 to 1.</summary>
    public float getVolume(AudioGroup group) => PreferenceStore.Current.GetInt(PlayerPrefsKey.Volumes[(int)group], 100) / 100f;

    public void setVolume(AudioGroup group, float volume)
    {
        // Stored as a whole percent: 0.456 is kept as 46 and read back as 0.46, while applyVolume
        // gets 0.456 now.
        PreferenceStore.Current.SetInt(PlayerPrefsKey.Volumes[(int)group], (int)MathF.Round(volume * 100f));
        applyVolume(group, volume);
    }

    public void setVibrationOn(bool on) => store(PlayerPrefsKey.Vibration, m_isVibrationOn = on);

    public void setRaceCameraOn(bool on) => store(PlayerPrefsKey.RaceCamera, m_isRaceCameraOn = on);

    public void setGraphicQuality(eGraphicQuality graphicQuality)
    {
        if (Logx.isActive)
            Logx.trace("setGraphicQuality {0}", graphicQuality);

        m_graphicQuality = graphicQuality;
        store(PlayerPrefsKey.GraphicQuality, (int)graphicQuality);
        GameHelper.setQualitySettings(graphicQuality);
        // The call carries no value, so the field has to be set by now for a scene that asks for
        // it.
        Receivers.tell<IGraphicScene>(static scene => scene.setVolumeGraphicQuality());
    }

    private void getPrefValues()
    {
        m_isBgmOn = read(PlayerPrefsKey.Bgm);
        m_isSfxOn = read(PlayerPrefsKey.Sfx);
        m_isRaceCameraOn = read(PlayerPrefsKey.RaceCamera);
        m_isVibrationOn = read(PlayerPrefsKey.Vibration);
        m_graphicQuality = (eGraphicQuality)PreferenceStore.Current.GetInt(
            PlayerPrefsKey.GraphicQuality, (int)getDefaultGraphicQuality());
        if (Logx.isActive)
            Logx.trace("getPrefValue GraphicQuality {0}", m_graphicQuality);
    }

    // The ear hears differences, not parts: half way on the slider is a quarter of the strength.
    private static void applyVolume(AudioGroup group, float volume)
    {
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.setVolume(group, volume * volume);
    }

    private void pauseBgm()
    {
        // Paused is the reverse of on. With no SoundHelper nothing happens here, and the field
        // still keeps the choice.
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.setPauseBgm(!m_isBgmOn);
    }

    private void pauseSfx()
    {
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.setPauseSfx(!m_isSfxOn);
    }

    /// <summary>Old devices begin with the plain picture.</summary>
    private static eGraphicQuality getDefaultGraphicQuality() =>
        AndroidHelper.getApiLevel() < 28 ? eGraphicQuality.Low : eGraphicQuality.Medium;

    /// <summary>
    /// A key that was never stored reads as on, which matches the starting values of the fields; a
    /// number other than 1 reads as off.
    /// </summary>
    private static bool read(string key) => PreferenceStore.Current.GetInt(key, 1) == 1;

    private static void store(string key, bool on) => store(key, on ? 1 : 0);

    private static void store(string key, int value)
    {
        PreferenceStore.Current.SetInt(key, value);
        PreferenceStore.Current.Flush();
    }
}
