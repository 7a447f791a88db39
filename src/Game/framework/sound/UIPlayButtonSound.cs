using Fernhoof;

namespace MurvexHelper;

/// <summary>The sound of a button; the button calls <see cref="onPlay"/> when it is clicked.</summary>
public class UIPlayButtonSound : Component
{
    public eSfxId m_sfxId = eSfxId.Click_01;

    public void onPlay()
    {
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.playSfx((int)m_sfxId);
    }
}
