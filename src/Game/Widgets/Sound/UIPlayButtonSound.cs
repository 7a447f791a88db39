namespace MurvexHelper;

/// <summary>The sound of a button, heard with each click that the button on the same object answers.</summary>
public class UIPlayButtonSound : Component, IPointerClick
{
    public eSfxId m_sfxId = eSfxId.Click_01;

    public void onPlay()
    {
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.playSfx((int)m_sfxId);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (GetComponent<Button>() is { Answers: true })
            onPlay();
    }
}
