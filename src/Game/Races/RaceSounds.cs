namespace Fernhoof;

/// <summary>The sounds of a race. A race without a sound service is silent.</summary>
public static class RaceSounds
{
    public static void play(eSfxId sound)
    {
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.playSfx((int)sound);
    }

    /// <summary>The hooves of the field.</summary>
    public static void playGallop()
    {
        play(eSfxId.Horse_Galloping_01);
        play(eSfxId.Horse_Galloping_02);
    }

    public static void stopGallop()
    {
        if (SoundHelper.isNullInstance())
            return;

        SoundHelper.instance.stop((int)eSfxId.Horse_Galloping_01);
        SoundHelper.instance.stop((int)eSfxId.Horse_Galloping_02);
    }
}
