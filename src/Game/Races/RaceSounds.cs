using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The sounds of a race. A race without a sound service is silent.</summary>
public static class RaceSounds
{
    public static void play(eSfxId sound)
    {
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.playSfx((int)sound);
    }

    public static void playAt(eSfxId sound, Vector3 position) => GameSoundHelper.post(sound, position);

    public static void nicker(Vector3 position) => GameSoundHelper.nicker(position);

    /// <summary>The hooves of the field.</summary>
    public static void playGallop() => gameSounds?.playGallopSfx();

    public static void stopGallop() => gameSounds?.stopGallopSfx();

    /// <summary>How fast the player's horse runs now.</summary>
    public static void setPace(float metresPerSecond) => gameSounds?.setGallopPace(metresPerSecond);

    /// <summary>On the back straight the hooves of the field roll over from afar.</summary>
    public static void setSection(eTrackSection section) => gameSounds?.setFieldFar(section == eTrackSection.C2);

    private static GameSoundHelper? gameSounds => SoundHelper.isNullInstance() ? null : SoundHelper.instance as GameSoundHelper;
}
