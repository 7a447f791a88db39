namespace MurvexHelper;

/// <summary>Plays its music and its effect when its object starts.</summary>
public class SoundPlayer : Component
{
    public eBgmId m_bgmId;
    public eSfxId m_sfxId;

    protected override void OnStart()
    {
        if (SoundHelper.isNullInstance())
            return;

        SoundHelper.instance.playBgm(m_bgmId);
        SoundHelper.instance.playSfx((int)m_sfxId);
    }
}
