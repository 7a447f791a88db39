using System.Collections;

namespace Fernhoof.Races;

/// <summary>An image over the screen that lights up and fades: a photo being taken, an injury.</summary>
public class Flash : Component
{
    private const int InjuryFlashes = Define.MAX_RACE_FLASH_COUNT;

    public float flashTimelength = 0.2f;

    /// <summary>Asks for a photo flash; dropped while another one is seen.</summary>
    public bool doCameraFlash;

    private Graphic? flashImage;

    // Shared: a flash begun while another fades starts both anew.
    private double startTime;
    private bool flashing;

    public void CameraFlash() => StartRoutine(coFlash());

    public void InjuryFlash() => StartRoutine(coInjuryFlash());

    protected override void OnStart()
    {
        if (!flashing)
            setAlpha(0f);
    }

    protected override void OnUpdate()
    {
        if (doCameraFlash && !flashing)
            CameraFlash();
        doCameraFlash = false;
    }

    protected override void OnDisabled()
    {
        flashing = false;
        flashImage?.Color = flashImage.Color.WithAlpha(0f);
    }

    private void setAlpha(float alpha)
    {
        flashImage ??= GetComponent<Graphic>()!;
        flashImage.Color = flashImage.Color.WithAlpha(alpha);
    }

    private IEnumerator coFlash()
    {
        startTime = Time.Elapsed;
        flashing = true;
        float share = 0f;
        while (share <= 1f)
        {
            setAlpha(1f - share);
            yield return null;
            share = (float)(Time.Elapsed - startTime) / flashTimelength;
        }

        setAlpha(0f);
        yield return null;
        flashing = false;
    }

    private IEnumerator coInjuryFlash()
    {
        for (int i = 0; i < InjuryFlashes; i++)
            yield return coFlash();
    }
}
