/*
 * Shows on the gallop button whether the horse dashes and what troubles it. setDash and
 * setZeroCurValue both lead to setActiveGallopEffect, which replaces the fade in progress with a
 * new run of coGallopEffect. m_isGallopEffect holds the state last asked for, which the glow may
 * still be fading towards.
 */
using System.Collections;
using System.Numerics;

namespace Fernhoof.Races;

/// <summary>The gauge round the gallop button, with what troubles the horse.</summary>
public partial class UIRaceNormalGallopGauge : UIRaceGallopGauge
{
    /// <summary>Alpha a second in which the glow of a gallop comes and goes.</summary>
    public float m_gallopEffectActiveSpeed = 3f;

    private StateAnimator m_raceStateAnimator = null!;
    private CanvasGroup m_gallopEffectCanvasGroup = null!;
    private SceneObject? m_injury;
    private SceneObject? m_stamina;
    private Routine? m_coGallopEffect;
    private bool m_isGallopEffect;

    /// <summary>Charges fly to this place of the interface's world.</summary>
    public Vector3 raceStatePosition => m_raceStateAnimator.Transform.Position;

    public void playRaceStateScale() => m_raceStateAnimator.Play("RaceStateScale");

    public override void setDash(bool isDash)
    {
        base.setDash(isDash);
        // Switching off goes through at any value; switching on needs something left in the gauge.
        if (!isDash || m_curValue > 0f)
            setActiveGallopEffect(isDash);
    }

    public override void beginCountDownCase() => Owner.SetActive(true);

    public void setActiveGallopEffect(bool isActive)
    {
        m_isGallopEffect = isActive;
        // Two fades at once would both write the same alpha.
        m_coGallopEffect?.Stop();
        m_coGallopEffect = StartRoutine(coGallopEffect(isActive));
    }

    public void setActiveInjury(bool isActive) => m_injury?.SetActive(isActive);

    public void setActiveStamina(bool isActive) => m_stamina?.SetActive(isActive);

    protected override void setZeroCurValue()
    {
        // Without this check, a glow already told to go out would have its fade started again.
        if (m_isGallopEffect)
            setActiveGallopEffect(false);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_gallopEffectCanvasGroup.Owner.SetActive(false);
    }

    private IEnumerator coGallopEffect(bool isActive)
    {
        SceneObject effect = m_gallopEffectCanvasGroup.Owner;
        if (isActive)
            effect.SetActive(true);
        // Starts from the present alpha, so a fade cut short turns round without a jump.
        yield return CoroutineHelper.coChangeValue(m_gallopEffectCanvasGroup.Alpha, isActive ? 1f : 0f, m_gallopEffectActiveSpeed,
            (alpha, _) => m_gallopEffectCanvasGroup.Alpha = alpha);
        // Reached only when the fade has run out, so the glow stays visible until then.
        if (!isActive)
            effect.SetActive(false);
    }
}
